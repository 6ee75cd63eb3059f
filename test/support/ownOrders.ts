// The screens that pay by themselves, each with the taps that a family can make on it.
import { roundMoney } from '@/rules/money';
import { Api } from '@/services/api';
import type { Nav } from '@/services/navigation';
import {
  BundlePayment,
  BundleSteps,
  PackageVisit,
  TicketsVisit,
  type Buyer,
  type Order,
  type Purchase,
} from '@/stores';
import type { Activity } from '@/types/activity';

import { chooseDay, optionOf } from './cart';
import type { Draw } from './histories';
import { CONTACT } from './purchase';
import { until } from './stores';

/**
 * One face for three different screens, so that a test can tap, pay and compare amounts without
 * knowing which one it holds. The amounts are functions because each call has to read the stores
 * as they are at that moment.
 */
export type OwnOrder = {
  purchase: Purchase;
  /** What the wallet row and the total read. */
  bill(): { wallet: number; total: number };
  /** What its booking would read. */
  booking(): { price: number; persons: number; date: string | null };
  /** Changes the price, as far as the screen allows it now. */
  tap(): void;
  buy(): Promise<void>;
  /**
   * Ends what the screen's own `open()` started; whoever opened the order has to call it.
   */
  close(): void;
};

type Moves = Pick<Nav, 'open' | 'push' | 'goBack' | 'isInFront'>;

/** Answers the function that opens the screen, which a family may do more than once. */
type Opener = (pick: Draw, nav: Moves) => Promise<() => Promise<OwnOrder>>;

function fillIn(buyer: Buyer) {
  buyer.editContact(CONTACT);
  buyer.state.set({ agreesToTerms: true });
}

/**
 * The price is handed in because each screen derives it differently, while the persons are read
 * from the cart at the time of the call.
 */
const bookingOf = ({ cart }: Order, price: number) => ({
  ...{ price, date: null },
  persons: cart.getReservationForPaymentTerminal().persons,
});

/**
 * Both the option and the count come from `pick`. Zero is never among the counts.
 */
function take(pick: Draw, order: Order, ...names: string[]) {
  order.setCount(optionOf(order.cart, pick(...names)), 'adults', pick(1, 2, 3));
}

/**
 * Nothing has to be fetched beforehand, so the outer function returns the opener at once.
 */
const tickets: Opener = async (pick, nav) => async () => {
  const visit = new TicketsVisit({ id: 601, book_now: 'tavo' }, undefined, nav);
  const { order, purchase, promo } = visit;
  const close = visit.open();
  // Options are looked up in the cart by name, so the order must have loaded before `count` runs.
  await until(() => !order.loading);
  fillIn(visit.buyer);
  const count = () => take(pick, order, 'Adult', 'Short visit');
  const toggleWallet = () => visit.bill.offersWallet && order.cart.set({ useWallet: !order.cart.useWallet });
  count();
  if (pick(true, false, false)) {
    promo.state.set({ typed: 'KIDS10' });
    promo.check();
    // The check runs on after `check()` returns; waiting here keeps the bill from being read
    // halfway.
    await until(() => !promo.state.checking);
  }
  return {
    ...{ purchase, close, buy: visit.buy },
    bill: () => ({ wallet: visit.bill.fromWallet, total: visit.bill.total }),
    // The wallet's part is added back, since the booking is worth the whole price: 70 to pay and
    // 30 from the wallet make 100.
    booking: () => bookingOf(order, roundMoney(visit.bill.total + visit.bill.fromWallet)),
    // The lock is asked at each tap, and a locked purchase returns before `pick` is called, so no
    // draw is used up.
    tap: () => purchase.isLocked || pick(count, toggleWallet)(),
  };
};

const onePackage: Opener = async (pick, nav) => {
  // Drawn and fetched once, outside the returned function, so that every reopening shows the same
  // package.
  const { data } = await Api.getPackages(pick(812, 813), null);
  const { data: activity } = await Api.getActivity(data.activity_id ?? 0);
  return async () => {
    const visit = new PackageVisit(activity, data, nav);
    const { order, purchase } = visit;
    const close = visit.open();
    await until(() => !order.loading);
    fillIn(visit.buyer);
    function tap() {
      if (visit.hasOnePrice) visit.setQuantity(pick(1, 2, 3));
      else if (!purchase.isLocked) take(pick, order, 'Adult', 'Short visit');
    }
    // Makes the first choice, so that the order isn't returned untouched.
    tap();
    return {
      ...{ purchase, close, tap, buy: visit.buy },
      // No wallet takes part here, so the bill's total is also the booking's price.
      bill: () => ({ wallet: 0, total: visit.getTotal() }),
      booking: () => bookingOf(order, visit.getTotal()),
    };
  };
};

const bundle: Opener = async (pick, nav) => {
  const { data } = await Api.getPackages(811, null);
  const params = { packageID: data.id, packageDiscount: data.discount_percentage ?? 0 };
  return async () => {
    const steps = new BundleSteps({ ...params, activities: data.activities as [Activity] }, nav);
    const closeSteps = steps.open();
    await until(() => steps.orders.every((order) => !order.loading));
    // `steps.order` is read anew after each `forward()`, because it then stands for the next
    // activity, which has other options. Holding it in a constant would change the first one
    // twice.
    take(pick, steps.order, 'Adult', 'Short visit');
    await steps.forward();
    steps.order.presetDay();
    take(pick, steps.order, 'Single ticket', 'Family pass');
    await steps.forward();
    closeSteps();
    chooseDay(null);

    // It receives only the package's id and discount, not the steps, so both activities must be
    // filled in before it is made.
    const payment = new BundlePayment(params, nav);
    const close = payment.open();
    fillIn(payment.buyer);
    return {
      ...{ purchase: payment.purchase, close, tap: payment.toggleWallet, buy: payment.makeReservation },
      bill: () => ({ wallet: payment.totals.fromWallet, total: payment.totals.toPay }),
      // The persons come from the first activity's cart alone, while the price is the sum for the
      // bundle.
      booking: () => bookingOf(steps.orders[0], payment.totals.sum),
    };
  };
};

/** All in Riyadh, where points pay too. */
export const ownOrders = { tickets, package: onePackage, bundle };

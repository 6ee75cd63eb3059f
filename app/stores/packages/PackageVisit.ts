/*
 * Holds a one-activity package from choice to payment. `buy` checks buyer and choice, then takes
 * one of two ways: a new guest, or a buyer whose points already stand, pays here through
 * `makeReservation`, and others go through `handOver` to the checkout screen. Both ways read the
 * same order, buyer and quantity, and take their total from `getTotal`, so the price is the same
 * on either. `open` has to run when the screen appears, and the function it returns when the
 * screen goes.
 */
import type { OrderProblem } from '@/rules/booking/order';
import { hasOnePrice } from '@/rules/booking/packages';
import { amountOf, roundMoney } from '@/rules/money';
import { openPaymentPage } from '@/services/destinations';
import type { Nav } from '@/services/navigation';
import type { Activity } from '@/types/activity';
import type { Package } from '@/types/home';
import type { Posting } from '@/types/purchase';

import { searchParams } from '../data/searchParams';
import { ExpStore } from '../experiments';
import { Buyer, Order } from '../orders';
import { NewPaymentsStore, Purchase } from '../payments';
import { ownEvents } from '../payments/events';
import { localState } from '../support/state';
import { wallet } from '../user/wallet';

/** The order of a package of one activity. A new guest pays it here; everybody else in the older checkout. */
export class PackageVisit {
  readonly order: Order;
  readonly buyer = new Buyer();
  readonly purchase: Purchase;
  readonly state = localState({ package_quantities: 0, asksForAddress: false });

  constructor(
    activity: Activity,
    private readonly packageData: Package,
    private readonly nav: Pick<Nav, 'open' | 'isInFront'>,
  ) {
    this.order = new Order(activity);
    this.purchase = new Purchase({
      kind: 'package',
      // A function, so the purchase reads the cart and the quantity as they are when it asks, not
      // as they were at construction.
      basket: () => ({
        activityId: this.order.activity.id,
        bodies: [this.order.cart.getReservationForPaymentTerminal()],
        price: this.getTotal(),
        quantity: this.state.package_quantities,
      }),
      total: () => this.getTotal(),
      usesWallet: () => false,
      openPage: (params) => openPaymentPage(nav, params),
    });
  }

  /** For the screen's effect. Answers its clean-up. */
  readonly open = (): (() => void) => {
    const closePurchase = this.purchase.open();
    void this.order.reload();
    return () => {
      closePurchase();
      this.order.close();
    };
  };

  get hasOnePrice() {
    return hasOnePrice(this.packageData);
  }

  /** Until then the screen shows no prices. */
  get hasAnything() {
    // The total before discount is read, so a choice that a discount brings down to nothing still
    // counts as one.
    return this.state.package_quantities > 0 || this.order.cart.grandTotalWithoutDiscount > 0;
  }

  getTotal(): number {
    if (!this.hasOnePrice) return this.order.getTotal();
    // With one price the cart's tickets don't matter: two packages at 299 make 598.
    return roundMoney(amountOf(this.packageData.package_price) * this.state.package_quantities);
  }

  readonly setQuantity = (package_quantities: number): void => {
    if (this.purchase.isLocked) return;
    this.state.set({ package_quantities });
    searchParams.set({ reservationPersons: package_quantities });
  };

  readonly countChanged = (): void => {
    if (!this.hasAnything) this.purchase.points.fold();
  };

  readonly buy = async (): Promise<void> => {
    const { order, nav } = this;
    // The problem is passed as a function because the check is awaited: a value worked out here
    // could be out of date by the time it is used.
    if (this.purchase.isLocked || !(await order.checkBeforeBuying(() => this.problem, nav.isInFront))) return;
    // Points that stand are this screen's: a checkout would have to give them back.
    const paysHere = this.buyer.kind === 'newGuest' || !!this.purchase.points.redemption;
    if (!paysHere) return this.purchase.passOn((deviceId) => this.handOver(deviceId));
    // The press ends here without paying. Once the address is entered, the screen calls
    // `makeReservation` itself.
    if (this.order.activity.ask_for_delivery_details) return this.state.set({ asksForAddress: true });
    return this.makeReservation();
  };

  readonly makeReservation = (): Promise<void> => {
    this.state.set({ asksForAddress: false });
    return this.purchase.buy({
      signUp: () => this.buyer.signUpGuest(),
      next: () => this.posting(),
    });
  };

  /**
   * The first problem found wins: contact, then day or time, then tickets, then terms. A 'ticket'
   * from the order is set aside, because a package with one price is counted in packages: with a
   * quantity of 2 and an empty cart the order lacks tickets, but the package doesn't.
   */
  private get problem(): OrderProblem | null {
    const { buyer, order } = this;
    const { cart, choiceProblem } = order;
    const hasTickets = this.hasOnePrice
      ? this.state.package_quantities > 0
      : cart.hasTicket && cart.grandTotalWithoutDiscount > 0;
    return (
      buyer.contactProblem('package') ??
      (choiceProblem === 'ticket' ? null : choiceProblem) ??
      (hasTickets ? buyer.termsProblem(cart.hasTerms) : 'ticket')
    );
  }

  private posting(): Posting {
    const { contact } = this.buyer;
    const { activity, cart } = this.order;
    const { package_quantities } = this.state;
    // Kept for `onPaid`, so that the event reports the sum of this posting even if the quantity
    // changes before the answer.
    const amount = this.getTotal();
    const body = cart.getReservationForPaymentTerminal({ contact, versionTag: ExpStore.activeTags });
    return {
      package: {
        reservations_list: [body],
        package_id: this.packageData.id,
        email: contact.email,
        phone: contact.phone,
        use_wallet: false,
        package_quantities,
      },
      onPaid: () => ownEvents.paid(activity, amount),
      onDeclined: () => ownEvents.declined(activity),
    };
  }

  private handOver(device_id: string): void {
    const { packageData } = this;
    const { cart, activity } = this.order;
    const { contact } = this.buyer;
    const total = this.getTotal();
    // Undefined where the options carry the prices. The number of packages is then the cart's
    // adults, so two day passes are handed over as quantity 2.
    const persons = this.hasOnePrice ? this.state.package_quantities : undefined;
    const choice = cart.handOver();
    const body = cart.getReservationForPaymentTerminalNew({
      contact: { ...contact, promotional: '', device_id },
      versionTag: ExpStore.activeTags,
      persons,
    });

    void wallet.getPaymentInfoAndWallet();
    // The order must be in the store before the checkout opens on it. The wallet's balance isn't
    // waited for.
    NewPaymentsStore.handOver({
      body,
      activity,
      total,
      ticketOptions: choice.ticketOptions,
      package: { id: packageData.id, quantity: persons ?? cart.totalAdults },
    });
    this.nav.open('PackageCheckout', {
      ...contact,
      ...choice,
      activity,
      book_now: activity.book_now,
      promotional: '',
      totalPrice: total,
      packageData,
    });
  }
}

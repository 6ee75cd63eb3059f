/*
 * Builds purchases for tests without drawing a screen. `purchaseOf` joins a real `Purchase` to a
 * mocked `openPage`, and its `closePage` plays the family's part on the page opened last.
 * `ticketScreenOf` feeds it from a cart, through functions that read the cart anew on each call,
 * so later changes to the cart count. `openTickets` puts the steps in order: member, filled cart,
 * screen.
 */
import { amountOf, roundMoney } from '@/rules/money';
import type { Basket } from '@/rules/payment/lookUp';
import { Purchase, tellOpener, UserStore, watchPaymentPage, type TicketsStore } from '@/stores';
import type { OwnPageParams, Press, PurchaseKind } from '@/types/purchase';

import { cartOf, optionOf } from './cart';
import { PHONE, pressOnPage } from './checkout';
import { backend, startApp } from './stores';

export const CONTACT = { name: 'Typed Name', email: 'typed@example.test', phone: PHONE };

/** Stands in for a screen that pays by itself, and for the page that it opens. */
export function purchaseOf(kind: PurchaseKind, basket: () => Basket, press: Press, total = () => basket().price) {
  const openPage = jest.fn<void, [OwnPageParams]>();
  // The wallet counts as used once the total differs from the basket's price: 100 against 70 does,
  // while the default total never does.
  const purchase = new Purchase({ kind, basket, total, usesWallet: () => basket().price !== total(), openPage });
  purchase.open();

  // Without a decision the page is closed unpressed. With one, the address that the press led to
  // is passed on before the end, which is either a lost page or a closed one.
  async function closePage(decision?: 'approve' | 'decline', isLost = false) {
    const [params] = openPage.mock.lastCall ?? [];
    if (!params) throw new Error('No payment page was opened');
    const reached = decision && (await pressOnPage(params.url, decision));
    const page = watchPaymentPage(params, tellOpener(params));
    if (reached) page.addressPassed(reached);
    await (isLost ? page.lost() : page.close());
  }

  async function enterPoints(program: 'Qitaf' | 'Alrajhi', amount: string, otp = '1234') {
    const { points } = purchase;
    points.choose(program);
    points.openDialog();
    await points.requestCode(PHONE);
    points.enter({ phone: PHONE, amount, otp });
  }

  return { purchase, openPage, closePage, enterPoints, buy: () => purchase.buy(press) };
}

export async function filledCart(id: number, counts: Record<string, number>, type = 'tavo') {
  const cart = await cartOf(id, type, false);
  // One after another, in the order in which the names are given.
  for (const [name, count] of Object.entries(counts)) cart.setCount(optionOf(cart, name), 'adults', count);
  return cart;
}

export function ticketScreenOf(cart: TicketsStore, promotional = '') {
  const withDelivery = (amount: number) => roundMoney(amount + amountOf(cart.deliveryOption?.price_adult));
  const heard = { onPaid: jest.fn(), onDeclined: jest.fn() };
  const body = () => cart.getReservationForPaymentTerminal({ contact: { ...CONTACT, promotional } });
  // The price leaves the wallet out and the total below takes it in. Delivery is added to both, so
  // it can't pass for a use of the wallet.
  const basket = () => ({
    activityId: cart.activity?.id ?? 0,
    bodies: [body()],
    price: withDelivery(cart.grandTotalWithoutWallet),
  });
  const next = () => ({ body: body(), ...heard });
  return { ...purchaseOf('tickets', basket, { next }, () => withDelivery(cart.grandTotal)), ...heard, cart };
}

export async function startAsMember(city: number, walletBalance = 30) {
  // Written before the app starts, so that the balance fetched below is this one.
  Object.assign(backend.world.users[0] ?? {}, { walletBalance });
  await startApp({ city, member: true });
  await UserStore.getPaymentInfoAndWallet();
}

/** The sample member in Riyadh, with two adults at 50. */
export async function openTickets(balance?: number) {
  await startAsMember(2, balance);
  return ticketScreenOf(await filledCart(601, { Adult: 2 }));
}

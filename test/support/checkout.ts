/*
 * Takes a cart through payment without the real checkout screen. The order is handed to
 * NewPaymentsStore, a screen of mocks is attached to it, the pay helpers fill in a method and pay,
 * and shownPage() plays the bank's page that opens. What came of it is read from the sample
 * server's ledger, requests and redemptions, and from the alerts. One screen is attached at a
 * time, and detach holds the way to release it.
 */
import { orderTotals } from '@/rules/money';
import { ConfigStore, NewPaymentsStore, UserStore, watchPaymentPage, type TicketsStore } from '@/stores';
import type { Generation, HandedOrder, PaymentPageParams, PaymentPageRoute, SuccessParams } from '@/types/payment';

import { cartOf, optionOf } from './cart';
import { asked, backend, startApp, until } from './stores';

export const GOOD_CARD = { number: '4242 4242 4242 4242', expiry: '12/45', cvv: '100' };
export const PHONE = '+966512345678';

let detach = () => {};

/** Hands a cart's order over and stands in for the checkout screen. */
export function checkoutOf(
  cart: TicketsStore,
  generation: Generation,
  order: Partial<HandedOrder> = {},
  promotional = '',
) {
  // The price before the discount is taken because orderTotals gets the discount separately, as
  // promo.
  const { activity, ticketOptions, grandTotalWithoutDiscount: tickets, deliveryOption, discount: promo } = cart;
  const contact = { name: 'Typed Name', email: 'typed@example.test', phone: PHONE, device_id: 'phone-1', promotional };
  // The order is handed over before the screen is attached. The given fields come last, so a test
  // can replace any of the computed ones, the total included.
  NewPaymentsStore.handOver({
    body: cart.getReservationForPaymentTerminalNew({ contact }),
    activity: activity ?? { id: 0 },
    total: orderTotals({ tickets, delivery: deliveryOption?.price_adult, fees: ConfigStore.fees, promo }).total,
    ticketOptions,
    ...order,
  });
  const screen = {
    openPage: jest.fn<void, [PaymentPageRoute, PaymentPageParams]>(),
    showSuccess: jest.fn<void, [SuccessParams]>(),
    goBack: jest.fn(),
  };
  // Releases the screen of an earlier checkout, so that just the new mocks hear from the store.
  // After a test detach has run already and runs again here, so it has to bear a second call.
  detach();
  detach = NewPaymentsStore.attach(generation, screen);
  return screen;
}

export type Screen = ReturnType<typeof checkoutOf>;

type Scene = {
  generation?: Generation;
  balance?: number;
  option?: string;
  count?: number;
  order?: Partial<HandedOrder>;
};

/** The sample member in Riyadh, about to pay for two adults at 50. */
export async function openCheckout({
  generation = 'newer',
  balance = 30,
  option = 'Adult',
  count = 2,
  order,
}: Scene = {}) {
  // The balance is set at the server before the app starts and asks for the wallet.
  Object.assign(backend.world.users[0] ?? {}, { walletBalance: balance });
  await startApp({ city: 2, member: true });
  const [cart] = await Promise.all([cartOf(601, 'tavo'), UserStore.getPaymentInfoAndWallet()]);
  // Needs the activity that cartOf() has loaded, since the option is looked up among the cart's
  // own.
  cart.setCount(optionOf(cart, option), 'adults', count);
  return checkoutOf(cart, generation, order);
}

/** Presses a button of the bank's page. Answers the address that it leads to. */
export const pressOnPage = (url: string, decision: 'approve' | 'decline') =>
  new Promise<string>((resolve) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    // responseURL is the address after all redirects, which is where the bank sends the family
    // back to.
    request.onload = () => resolve(request.responseURL);
    request.setRequestHeader('Content-Type', 'application/x-www-form-urlencoded');
    request.send(`decision=${decision}`);
  });

/** The payment page that the checkout opened last, with its two buttons. */
export function shownPage(screen: Screen) {
  // lastCall is undefined as long as no page was opened, and the test then stops with a clear
  // error.
  const [, params] = screen.openPage.mock.lastCall ?? [];
  if (!params) throw new Error('No payment page was opened');
  const press = (decision: 'approve' | 'decline') => pressOnPage(params.url, decision);
  const page = watchPaymentPage(params, NewPaymentsStore.pageEnded);
  // press() alone decides at the bank without a word to the app, as if the way back were lost.
  // decide() also passes the resulting address on to the watched page.
  return { page, press, decide: async (decision: 'approve' | 'decline') => page.addressChanged(await press(decision)) };
}

/**
 * The saved card and its code are set in the store before pay(), which gets no card here. A new
 * card is handed to pay() itself.
 */
export function payBySavedCard(cardId = 31) {
  NewPaymentsStore.setMethod('creditCard');
  NewPaymentsStore.setCardChoice('saved');
  NewPaymentsStore.selectCard(cardId);
  NewPaymentsStore.setCvv('123');
  return NewPaymentsStore.pay();
}

export function payByNewCard(card = GOOD_CARD) {
  NewPaymentsStore.setMethod('creditCard');
  NewPaymentsStore.setCardChoice('new');
  return NewPaymentsStore.pay({ card });
}

/** The ledger as `{ wallet: 30, card: 70 }`. */
export function debits() {
  const sums: Record<string, number> = {};
  // Adds up by source: entries of wallet 30, card 50 and card 20 give { wallet: 30, card: 70 }. A
  // source without entries is missing, not 0.
  for (const { source, amount } of backend.world.ledger) sums[source] = (sums[source] ?? 0) + amount;
  return sums;
}

export const postedBodies = () =>
  backend
    .requests('POST /reservations')
    .map(({ body }) => (body as { reservation: Record<string, unknown> }).reservation);

/**
 * Joins title and message as "Title: message"; an empty part is left out together with the colon.
 */
export const alerts = () => asked('alert').map(({ title, message }) => [title, message].filter(Boolean).join(': '));

export const warnings = () => alerts().filter((text) => text.startsWith('This order may be paid already')).length;

type Elsewhere = Partial<{ secondsAgo: number; price: number; status: string; persons: number; date: string | null }>;

/** A booking of the sample member's that this run of the app knows nothing of. */
export function bookedElsewhere({ secondsAgo = 30, ...fields }: Elsewhere = {}) {
  const { reservations, clock } = backend.world;
  // Written by the server's clock, not the phone's. With a server one hour ahead, a booking of 30
  // seconds ago is dated 59 minutes and 30 seconds after the phone's time.
  const createdAt = new Date(Date.now() + clock.aheadMs - secondsAgo * 1000).toISOString();
  // The list grows with each booking, and so does the id. The given fields are spread last and win
  // over the defaults; secondsAgo was taken out before and doesn't end up in the booking.
  reservations.push({
    ...{ id: 6000 + reservations.length, userId: 501, deviceId: null, activityId: 601, partner: 'tavo', createdAt },
    ...{ status: 'confirmed', price: 100, persons: 2, date: null, time: null, places: [], tickets: [], order: {} },
    ...fields,
  });
}

/** What became of each redemption. */
export const points = () => backend.world.payments.redemptions.map(({ status }) => status);

export async function answer(button: string) {
  window.deviceControls.pressAlertButton(button);
  // The button may start new work, so this waits until neither the store nor any of its tills has
  // a task.
  await until(() => ![NewPaymentsStore, ...NewPaymentsStore.tills].some(({ task }) => task));
}

// jsdom reports every connection that a test cuts.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => detach());

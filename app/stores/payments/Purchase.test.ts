/*
 * Takes a ticket or package screen from the press to its result, and compares what the family sees
 * with what the backend posted and debited. The tests script single replies by route, so a script
 * has to stand before the call it is meant for. The first ones check how a sum is split and how a
 * reply is read. The middle group leaves an outcome unknown and expects the next press to find the
 * earlier order instead of posting it again. The last ones check that links cannot get past a
 * running payment.
 */
import { chooseDay, optionOf, platformSlot } from '@test/cart';
import { alerts, checkoutOf, debits, payBySavedCard, postedBodies, warnings } from '@test/checkout';
import { CONTACT, filledCart, openTickets, purchaseOf, startAsMember, ticketScreenOf } from '@test/purchase';
import { backend, gate, startApp, until } from '@test/stores';

import { ConfigStore, UserStore } from '@/stores';

import { NewPaymentsStore, watchPaymentPage } from '.';

const PAID = { paid: true };
const FAILED = { paid: false, message: 'Payment Failed' };

// Both rows add up to 258. Of that the tickets are 243, so a wallet of 500 still leaves 15 for the
// card, while a wallet of 30 is used up and leaves 228.
test.each([
  [30, { wallet: 30, card: 228 }],
  [500, { wallet: 243, card: 15 }],
])('with a code and delivery, a wallet of %i pays for the tickets only', async (balance, ledger) => {
  backend.world.config.service_fees = { apply: true, percentage: 5, amount: 2.5 };
  await startAsMember(1, balance);
  const cart = await filledCart(501, { 'Day pass': 2, 'Family pass': 1 });
  cart.set({ discount: { discount: 10 }, useWallet: true });
  const { purchase, buy, closePage } = ticketScreenOf(cart, 'KIDS10');
  // No points are redeemed here, so what is left for points equals what the card pays.
  expect(purchase.points.total).toBe(ledger.card);
  await buy();
  await closePage('approve');

  const [body = {}] = postedBodies();
  expect(body).toMatchObject({ use_wallet: true, comment: 'KIDS10', device_id: expect.any(String) });
  expect(Object.keys(body).filter((key) => /^(checkout_|payment_gateway)|_partner_attributes$/.test(key))).toEqual([]);
  expect([purchase.result, debits()]).toEqual([PAID, ledger]);
  expect(purchase.related).not.toEqual([]);
});

test('the wallet pays alone: three presses post once, the paid order rests, and the balance is new', async () => {
  const { purchase, cart, buy, openPage, onPaid } = await openTickets(150);
  cart.set({ useWallet: true });
  // The first press locks the till before the others run, so they do nothing.
  await Promise.all([buy(), buy(), buy()]);
  // A wallet of 150 covers the 100, so no payment page opens.
  expect([purchase.result, openPage.mock.calls]).toEqual([PAID, []]);
  purchase.closeResult();
  // Closing the result box does not make the order payable again: this press adds no post, no
  // debit and no second `onPaid`.
  await buy();
  expect([postedBodies().length, debits(), onPaid.mock.calls.length]).toEqual([1, { wallet: 100 }, 1]);
  // The balance is fetched anew after the payment, so it has to be awaited: 150 less 100 leaves
  // 50.
  await until(() => ConfigStore.wallet_balance === 50);
});

test('a mandatory option is charged without its line', async () => {
  await startAsMember(1);
  const cart = await filledCart(503, {}, 'booking_platform');
  chooseDay('2037-03-05');
  await until(() => cart.activity?.timeslots?.length);
  cart.selectPlatformSlot(platformSlot(cart, '10:00'));
  for (const option of cart.ticketOptions)
    if (/^(Entry|Duo)/.test(option.name ?? '')) cart.setCount(option, 'adults', 1);
  const whole = cart.getReservationForPaymentTerminal({ contact: CONTACT });
  // Only the posted body loses the mandatory line. The basket keeps the whole reservation, and its
  // price still includes that option.
  const lines = whole.booking_platform_details_attributes?.filter(({ type }) => type !== 'mandatory');
  const basket = { activityId: 503, bodies: [whole], price: cart.grandTotal };
  const next = () => ({ body: { ...whole, booking_platform_details_attributes: lines } });
  const { buy, closePage } = purchaseOf('tickets', () => basket, { next });
  await buy();
  await closePage('approve');
  expect([lines?.length, cart.grandTotal, debits()]).toEqual([2, 42, { card: 42 }]);
});

// A reason given with a refusal or a 422 is shown as it stands, but the text of a 500 is replaced
// by the general failure. A payment link that is no web address counts as a failure, even beside
// code 200.
test.each([
  [{ body: { code: 200 } }, PAID],
  [{ body: { payment_success: false, message: 'Sold out' } }, { paid: false, message: 'Sold out' }],
  [
    { status: 422, body: { message: 'Too late' } },
    { paid: false, message: 'Too late' },
  ],
  [
    { status: 422, body: { error: 'Sold out' } },
    { paid: false, message: 'Sold out' },
  ],
  [{ status: 500, body: { error: 'undefined method' } }, FAILED],
  [{ body: { payment_link: 'javascript:pay()', code: 200 } }, FAILED],
  [{ drop: 'before' } as const, FAILED],
])('the reply %j shows %j', async (script, result) => {
  const { purchase, buy } = await openTickets();
  backend.script('POST /reservations', script);
  await buy();
  expect(purchase.result).toEqual(result);
});

describe('an unknown outcome', () => {
  // The page was approved in each row, so the order is paid whatever the status says. Null means
  // that no result box shows. Even where a failure is shown, the next press asks again and finds
  // the payment, with one post in all.
  test.each([
    ['no status', { drop: 'before' } as const, null],
    ['an empty status', { body: {} }, { paid: false, message: '' }],
    ['a status of the server’s own', { body: { payment_status: 'captured' } }, { paid: false, message: '' }],
    ['a status that sounds like a refusal', { body: { payment_status: 'error' } }, { paid: false, message: '' }],
    ['a pending status', { body: { payment_status: 'payment_pending' } }, null],
  ])('of a page that was closed with %s is found out by the next press', async (_, script, result) => {
    const { purchase, buy, closePage, onPaid } = await openTickets();
    await buy();
    backend.script('GET /payment_status', script);
    await closePage('approve');
    expect([purchase.result, purchase.isLocked]).toEqual([result, false]);
    await buy();
    expect([purchase.result, postedBodies().length, onPaid.mock.calls.length]).toEqual([PAID, 1, 1]);
  });

  // Nobody decided on the page here. A status of paid or declined is shown, while an order that is
  // merely created, or has no status, leaves the screen quiet and free for another press.
  test.each([
    ['paid', PAID],
    ['declined', { paid: false, message: '' }],
    ['created', null],
    [null, null],
  ])('of a page that broke off shows only where the server knows it: %s', async (payment_status, result) => {
    const { purchase, buy, closePage } = await openTickets();
    await buy();
    backend.script('GET /payment_status', { body: { payment_status } });
    await closePage(undefined, true);
    expect([purchase.result, purchase.isBusy, alerts()]).toEqual([result, false, []]);
  });

  test('of an approved page whose status stays empty warns once', async () => {
    const { buy, closePage, purchase } = await openTickets();
    await buy();
    // Two empty answers are scripted, so the closing and the next press both stay in doubt and
    // together warn once. The third press gets the real status.
    backend.script('GET /payment_status', { body: { payment_status: null }, times: 2 });
    await closePage('approve');
    await buy();
    expect([warnings(), postedBodies().length]).toEqual([1, 1]);
    await buy();
    expect([purchase.result, debits()]).toEqual([PAID, { card: 100 }]);
  });

  // The server has taken the order in both cases, but its answer is lost or comes back empty.
  test.each([{ drop: 'after' } as const, { edit: () => ({}) }])(
    'of a post is found at the price before the wallet, however the family would pay now: %j',
    async (script) => {
      const { purchase, cart, buy } = await openTickets(150);
      cart.set({ useWallet: true });
      backend.script('POST /reservations', script);
      await buy();
      expect(purchase.result).toEqual(FAILED);
      // With the wallet unticked the card would have to pay 100. The earlier order must still be
      // recognised, so the match cannot rest on what the wallet leaves.
      cart.set({ useWallet: false });
      await buy();
      expect([purchase.result, debits(), warnings()]).toEqual([PAID, { wallet: 100 }, 0]);
    },
  );

  test('is no success for the tickets that were chosen since: the family is told, and the next press buys', async () => {
    const { purchase, cart, enterPoints, buy, closePage } = await openTickets();
    await enterPoints('Alrajhi', '40');
    await buy();
    backend.script('GET /payment_status', { drop: 'before' });
    await closePage('approve');
    // The order in doubt was for 100. Three adults make 150, so its payment may not count as
    // success for the new choice.
    cart.setCount(optionOf(cart, 'Adult'), 'adults', 3);
    await buy();
    expect([purchase.isPaid, purchase.points.redemption, alerts()]).toEqual([
      false,
      null,
      [expect.stringMatching(/^Already paid/)],
    ]);
    // The 40 points went with the first order, whose card share was 60. The second order pays its
    // full 150 by card.
    await buy();
    await closePage('approve');
    expect([purchase.result, debits()]).toEqual([PAID, { points: 40, card: 60 + 150 }]);
  });

  test('stops a checkout for the same activity, and the screen beneath it stays paid', async () => {
    const { purchase, cart, buy } = await openTickets(150);
    cart.set({ useWallet: true });
    backend.script('POST /reservations', { drop: 'after' });
    await buy();
    // This checkout is built on the same cart, so it concerns the activity whose earlier order is
    // still in doubt.
    checkoutOf(cart, 'newer');
    await payBySavedCard();
    await buy();
    expect([alerts(), purchase.result]).toEqual([[expect.stringMatching(/^Already paid/)], PAID]);
    // The saved card was not charged: the wallet's 100 from the first press is the only debit.
    expect(debits()).toEqual({ wallet: 100 });
  });
});

test('a guest’s package: the lock holds from the sign-up to the end of the page, also against links', async () => {
  await startApp({ city: 1 });
  const cart = await filledCart(505, {});
  const bodies = [cart.getReservationForPaymentTerminal({ contact: CONTACT })];
  const next = () => ({
    package: {
      ...{ package_id: 802, package_quantities: 2, use_wallet: false, email: CONTACT.email, phone: CONTACT.phone },
      reservations_list: bodies,
    },
  });
  const signUp = () => UserStore.signUpAsGuest(CONTACT);
  const { purchase, buy, closePage, openPage } = purchaseOf(
    'package',
    () => ({ activityId: 505, bodies, price: 598, quantity: 2 }),
    { signUp, next },
  );
  // The gate holds back the sign-up reply, so that the second press and both links arrive while
  // the first press is still waiting.
  const [signedUp, link] = [gate(), jest.fn()];
  backend.script('POST /users/guest', { delay: signedUp.closed });

  const presses = [buy(), buy()];
  purchase.leaveFor(link);
  NewPaymentsStore.leaveFor(link);
  signedUp.open();
  await Promise.all(presses);
  // Tried again once the page is open: the press has ended by now, but the page keeps the till
  // locked.
  NewPaymentsStore.leaveFor(link);
  await buy();
  await closePage('approve');

  // The links were dropped, not kept for later, so none is followed even after the payment has
  // ended.
  expect([link.mock.calls, backend.requests('POST /users/guest').length]).toEqual([[], 1]);
  expect(openPage.mock.calls).toMatchObject([[{ reservation_type: 'package' }]]);
  expect(JSON.stringify(backend.requests('POST /package_reservations')[0]?.body)).not.toContain('checkout_');
  expect([purchase.result, purchase.mayLeave, debits()]).toEqual([PAID, true, { card: 598 }]);
});

test('no link is followed over a payment page that no order opened', async () => {
  await startApp({ member: true });
  const link = jest.fn();
  // Without an order there is no till to hold the lock, so the open page itself has to stop links.
  const page = watchPaymentPage({}, () => {});
  NewPaymentsStore.leaveFor(link);
  page.abandon();
  NewPaymentsStore.leaveFor(link);
  // Only the link after `abandon` is followed. The earlier one is not made up for when the page
  // goes.
  expect(link).toHaveBeenCalledTimes(1);
});

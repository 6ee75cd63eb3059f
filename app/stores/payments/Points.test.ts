/*
 * Covers loyalty points over their whole life: entered, redeemed by the press that buys, kept
 * through a failed payment, then spent or given back. `openTickets` sets up a purchase of tickets
 * worth 100, and `openPackage` does the same for a package or a bundle. The state that links the
 * tests is the redemption: while one stands, the screen can't simply be left, and a later press
 * uses it again instead of redeeming anew. The ledgers, `points()` and `debits()`, tell whether
 * points are held, spent or reversed.
 */
import { chooseDay, optionOf } from '@test/cart';
import { alerts, answer, debits, PHONE, points, postedBodies } from '@test/checkout';
import { CONTACT, filledCart, openTickets, purchaseOf, startAsMember } from '@test/purchase';
import { backend, until } from '@test/stores';

import type { PurchaseKind } from '@/types/purchase';

import { NewPaymentsStore } from '.';

const redeemed = () => backend.requests(/\/redeem$/).map(({ body }) => body);
/**
 * Unwraps the posted packages, so that the tests can compare what stands beside the bodies with
 * what is in them.
 */
const postedPackages = () =>
  backend
    .requests('POST /package_reservations')
    .map(({ body }) => (body as { package_reservation: { reservations_list: object[] } }).package_reservation);

async function openPackage(kind: PurchaseKind, total: number) {
  await startAsMember(2);
  chooseDay('2037-03-05');
  const carts = [await filledCart(601, { Adult: 2 })];
  // A bundle needs a second body, which shows whether the points are repeated in the bodies or
  // not.
  if (kind === 'bundle') carts.push(await filledCart(606, { 'Single ticket': 2 }));
  const request = {
    ...{ package_id: kind === 'bundle' ? 811 : 813, use_wallet: false, email: CONTACT.email, phone: CONTACT.phone },
    reservations_list: carts.map((cart) => cart.getReservationForPaymentTerminal({ contact: CONTACT })),
  };
  // The total is the caller's and is not worked out from the carts: the tests pass 136 for the
  // bundle and 100 for the package.
  const basket = { activityId: 601, bodies: request.reservations_list, price: total };
  return purchaseOf(kind, () => basket, { next: () => ({ package: request }) });
}

test('points are redeemed on the press, once, and outlast a declined page', async () => {
  const { purchase, enterPoints, buy, closePage, onDeclined } = await openTickets();
  await enterPoints('Qitaf', '٤٠');
  // After the code has been entered nothing is held yet; it takes the press.
  expect(points()).toEqual([]);
  await Promise.all([buy(), buy()]);
  await closePage('decline');
  // The declined page leaves the points standing, which is why the screen may not be left without
  // asking.
  expect([purchase.result?.paid, purchase.mayLeave, onDeclined.mock.calls.length]).toEqual([false, false, 1]);
  const partner = { transaction_id: purchase.points.redemption?.transactionId, user_phone_number: PHONE };

  await buy();
  await closePage('approve');
  purchase.close();
  // One redemption for three presses. The amount was typed in Arabic-Indic digits and is sent as
  // "40".
  expect(redeemed()).toEqual([{ phoneNumber: '512345678', otp: '1234', amount: '40' }]);
  // Both posts name the same transaction, so the second try is paid with the points of the first.
  expect(postedBodies()).toMatchObject(Array(2).fill({ loyalty_program: 'Qitaf', qitaf_partner_attributes: partner }));
  // Closing after the payment gives nothing back, because the points are spent by then.
  expect([debits(), backend.requests('/reverse')]).toEqual([{ points: 40, card: 60 }, []]);
});

test.each([
  [46.36, { points: 53.64, wallet: 46.36 }],
  [150, { wallet: 100 }],
])('points pay no more than a wallet of %d leaves', async (balance, ledger) => {
  const { cart, enterPoints, buy } = await openTickets(balance);
  await enterPoints('Qitaf', '80');
  cart.set({ useWallet: true });
  await buy();
  expect(debits()).toEqual(ledger);
});

test('Qitaf without a code books without points; Mokafaa stops, also after a cancelled dialog', async () => {
  const { purchase, enterPoints, buy } = await openTickets();
  await enterPoints('Alrajhi', '40');
  purchase.points.openDialog();
  // Cancelling the newly opened dialog doesn't bring back the code entered before, so the press
  // stops with an alert instead of booking without the points.
  purchase.points.cancelDialog();
  await buy();
  expect([alerts(), postedBodies()]).toEqual([['Enter Alrajhi mobile number\tThe OTP entered is incorrect'], []]);

  purchase.points.choose('Qitaf');
  purchase.points.earn();
  await buy();
  // Here the booking goes through without a code: the programme is named so that points can be
  // earned, and no redemption is attached.
  expect([postedBodies(), points()]).toMatchObject([[{ loyalty_program: 'Qitaf', loyalty_earn: true }], []]);
  expect(postedBodies()[0]).not.toHaveProperty('qitaf_partner_attributes');
});

test.each([
  ['0000', {}, 'The code is not correct'],
  ['1234', { drop: 'after' } as const, 'Your points may have been taken. Check them before you redeem again.'],
])('a refused redemption is alerted once and posts nothing: %s, %j', async (otp, script, text) => {
  const { purchase, enterPoints, buy } = await openTickets();
  await enterPoints('Alrajhi', '40', otp);
  backend.script('/alrajhi/redeem', script);
  await buy();
  // After either failure the customer is free to leave, since no redemption is known to stand.
  expect([alerts(), postedBodies(), purchase.mayLeave]).toEqual([[text], [], true]);
  // A lost answer leaves nothing to redeem again, and the next press buys.
  await buy();
  // A wrong code is still there on the second press and is refused again. After a lost answer the
  // points are dropped, so the second press posts an order without them.
  expect([alerts().length, postedBodies().length]).toEqual('drop' in script ? [1, 1] : [2, 0]);
});

test.each([
  [422, 'Not a customer of ours'],
  [500, 'Oops...Something went wrong'],
])('a code that is refused with status %d is answered by "%s"', async (status, text) => {
  const { enterPoints } = await openTickets();
  backend.script('/qitaf/authenticate', { status, body: { error: 'Not a customer of ours' } });
  await enterPoints('Qitaf', '40');
  expect(alerts()).toEqual([text]);
});

test('standing points are given back, after asking, before anything would lose them', async () => {
  const { purchase, cart, enterPoints, buy, closePage, openPage } = await openTickets();
  const left = jest.fn();
  const ways = [
    () => purchase.leaveFor(left),
    () => NewPaymentsStore.leaveFor(left),
    () => purchase.points.choose(null),
    () => {
      // One adult instead of two lowers the total to 50, below the 60 points that stand, so the
      // press must give them back first.
      cart.setCount(optionOf(cart, 'Adult'), 'adults', 1);
      return buy();
    },
  ];
  for (const way of ways) {
    await enterPoints('Qitaf', '60');
    await buy();
    await closePage();
    await way();
    // Until the question is answered the points are still held; asking alone gives nothing back.
    expect(points().at(-1)).toBe('held');
    await answer('OK');
    expect([points().at(-1), purchase.points.redemption]).toEqual(['reversed', null]);
  }
  // The loop opened one page for each of the four ways. The fifth belongs to the last way, whose
  // press goes on to buy once the points are back.
  await until(() => openPage.mock.calls.length > ways.length);
  await closePage('approve');
  // Two of the ways leave the screen, so `left` ran twice. The card paid the lowered 50 in full.
  expect([left.mock.calls.length, debits()]).toEqual([2, { card: 50 }]);
});

test('points above a lowered total go back with their programme, and the same press buys', async () => {
  const { purchase, cart, enterPoints, buy, closePage } = await openTickets();
  await enterPoints('Alrajhi', '60');
  await buy();
  await closePage('decline');
  purchase.points.choose('Alrajhi');
  cart.setCount(optionOf(cart, 'Adult'), 'adults', 1);
  const before = alerts().length;
  await buy();
  await answer('OK');
  await closePage('approve');
  // One question is enough: the same press goes on to pay, and the programme is no longer chosen.
  expect([purchase.result?.paid, purchase.points.panel, alerts().length]).toEqual([true, null, before + 1]);
  expect([points(), debits()]).toEqual([['reversed'], { card: 50 }]);
});

test.each([
  ['refuses', 422, 0],
  // The next start asks again.
  ['fails', 500, 1],
])('points that the server twice %s to give back no longer hold the screen', async (_, status, standing) => {
  const { purchase, enterPoints, buy, closePage } = await openTickets();
  const left = jest.fn();
  await enterPoints('Qitaf', '40');
  await buy();
  await closePage('decline');
  backend.script('/reverse', { status, times: 2 });
  // The first attempt to give the points back keeps the customer here; after the second they are
  // let go, whatever the server said.
  for (const times of [0, 1]) {
    purchase.leaveFor(left);
    await answer('OK');
    expect(left).toHaveBeenCalledTimes(times);
  }
  // A refusal is final, so nothing is kept. After a 500 the points may still be held, so they stay
  // listed for a later attempt.
  expect(NewPaymentsStore.standing).toHaveLength(standing);
});

test('points that may be back already are asked for again before the next press buys', async () => {
  const { purchase, enterPoints, buy, closePage } = await openTickets();
  await enterPoints('Qitaf', '40');
  await buy();
  await closePage('decline');
  // The server gives the points back, but its answer is lost, so the app can't know that it did.
  backend.script('/reverse', { drop: 'after' });
  purchase.points.choose(null);
  await answer('OK');
  await buy();
  // This press only settles the points. The single post is the one whose page was declined.
  expect([purchase.points.redemption, postedBodies().length]).toEqual([null, 1]);
  await buy();
  await closePage('approve');
  expect([purchase.result?.paid, debits()]).toEqual([true, { card: 100 }]);
});

test('a screen that is closed from outside gives its points back', async () => {
  const { purchase, enterPoints, buy } = await openTickets();
  await enterPoints('Alrajhi', '40');
  // A refused post leaves the points redeemed but unspent, which is the state that closing has to
  // clear up.
  backend.script('POST /reservations', { status: 422 });
  await buy();
  purchase.close();
  // `close` returns before the points are back, so the test waits. Nobody is asked, as the screen
  // is already gone.
  await until(() => points()[0] === 'reversed');
});

test('a bundle’s points stand beside its bodies, and go with the press after a failed post', async () => {
  const { purchase, enterPoints, buy, closePage } = await openPackage('bundle', 136);
  await enterPoints('Qitaf', '40');
  backend.script('POST /package_reservations', { status: 500 });
  await buy();
  expect(purchase.result).toEqual({ paid: false, message: 'Payment Failed' });
  await buy();
  await closePage('approve');

  const [first, second] = postedPackages();
  // The second press looks the order up once, finds none and posts the same request again, with
  // the redemption of the first.
  expect([second, redeemed().length, backend.requests('GET /reservations').length]).toEqual([first, 1, 1]);
  expect(first).toMatchObject({ loyalty_program: 'Qitaf', qitaf_partner_attributes: { user_phone_number: PHONE } });
  expect(JSON.stringify(first?.reservations_list)).not.toContain('Qitaf');
  expect(debits()).toEqual({ points: 40, card: 96 });
});

test('a single package repeats its points in its body, and `code` 200 alone is not paid', async () => {
  const { purchase, enterPoints, buy } = await openPackage('package', 100);
  await enterPoints('Alrajhi', '150');
  // The reply is cut down to its code, so nothing in it confirms a payment, and the purchase must
  // not call itself paid.
  backend.script('POST /package_reservations', { edit: () => ({ code: 200 }) });
  await buy();
  // The 150 points entered are cut to the package's price of 100.
  expect([purchase.result?.paid, redeemed()]).toMatchObject([false, [{ phoneNumber: PHONE, amount: '100.00' }]]);
  await buy();

  const keys = { loyalty_program: 'Alrajhi', alrajhi_partner_attributes: {}, device_id: expect.any(String) };
  // There is one post for two presses: the second finds the order paid and doesn't send it again.
  // Unlike a bundle's, the body here carries the points as well.
  expect(postedPackages()).toMatchObject([{ ...keys, reservations_list: [keys] }]);
  expect([purchase.result, debits()]).toEqual([{ paid: true }, { points: 100 }]);
});

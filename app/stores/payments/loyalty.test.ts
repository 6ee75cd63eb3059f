/*
 * Runs the store's loyalty actions against a scripted backend and compares three views of the same
 * points: what the store counts as paid, what the backend holds, has spent or has reversed, and
 * what the family was told. A scripted reply serves one matching request unless `times` says
 * otherwise, so each script stands right before the action it is meant for. The alerts of a test
 * add up, so a later expectation also proves that nothing further was said. Orders cost 100 here,
 * which leaves 60 for the card after 40 points.
 */
import {
  alerts,
  answer,
  debits,
  openCheckout,
  payByNewCard,
  payBySavedCard,
  PHONE,
  points,
  postedBodies,
  shownPage,
} from '@test/checkout';
import { backend, gate, until } from '@test/stores';

import { NewPaymentsStore as store } from '.';

test('redeemed points stay until the server has given them back', async () => {
  await openCheckout();
  // Both calls start before either has a reply. The lock lets one through, so the backend holds
  // one redemption and not two.
  await Promise.all([store.meritRedeem('1111', '40'), store.meritRedeem('1111', '40')]);
  store.setCardChoice('new');
  store.setMethod('tamara');
  expect([store.loyaltyPaidAmount, points()]).toEqual([40, ['held']]);

  // A failed reversal has to keep the 40 counted as paid, because the backend still holds them.
  backend.script('/reverse', { status: 500 });
  await store.cancelRedeem();
  expect([store.loyaltyPaidAmount, alerts().length]).toEqual([40, 1]);

  await store.cancelRedeem();
  // The points came from Merit, but the reversal also clears the choice, so `program` falls back
  // to Qitaf, the newer checkout's default.
  expect([store.loyaltyPaidAmount, store.program, points()]).toEqual([0, 'Qitaf', ['reversed']]);
  await payBySavedCard();
  expect(postedBodies()[0]).toMatchObject({ loyalty_program: null });
  expect(postedBodies()[0]).not.toHaveProperty('merit_partner_attributes');
  expect(debits()).toEqual({ card: 100 });
});

/**
 * The server does its work and the reply is lost, whereas `drop: 'before'` keeps the request from
 * taking effect.
 */
const LOST = { drop: 'after' } as const;

// Each row gives the reply to the cancel button, the reply to the repeated request, and the alerts
// that the second one adds. A lost reply or a code 503 leaves the reversal in doubt, so it must be
// asked for again.
test.each([
  [LOST, {}, []],
  [LOST, { drop: 'before' } as const, []],
  [LOST, { status: 422, body: { error: 'Too late' } }, ['Failed: Too late']],
  [{ body: { code: 503 } }, {}, []],
])(
  'after the answer %j cancelled points are asked for again by the next press, which then shows the sum: %j',
  async (first, second, told) => {
    await openCheckout();
    await store.meritRedeem('1111', '40');
    backend.script('/reverse', first);
    await store.cancelRedeem();
    backend.script('/reverse', second);
    // This press settles the reversal and posts nothing: the rest has just risen from 60 to 100,
    // and the family should see that sum before it is charged.
    await payBySavedCard();
    expect([points(), store.remainingPrice, postedBodies()]).toEqual([['reversed'], 100, []]);
    expect(alerts()).toEqual(['Failed: Oops...Something went wrong', ...told]);
    await payBySavedCard();
    expect(debits()).toEqual({ card: 100 });
  },
);

// Here the server has clearly refused, by status, by code or by an error text, so the next press
// doesn't ask again. The points stay in the order: 40 and a card charge of 60.
test.each([
  { status: 422, body: { error: 'Too late' } },
  { status: 422, body: { message: 'Too late' } },
  { body: { error: 'Too late' } },
  { body: { code: 422, message: 'Too late' } },
])('points that can’t be given back still pay, and the family reads why: %j', async (reply) => {
  await openCheckout();
  await store.meritRedeem('1111', '40');
  backend.script('/reverse', reply);
  await store.cancelRedeem();
  await payBySavedCard();
  expect([alerts(), debits()]).toEqual([['Failed: Too late'], { points: 40, card: 60 }]);
});

test.each(['', { status: 'reversed' }, { message: 'Reversed' }])(
  'a reversal needs no words of its own: %j',
  async (body) => {
    const screen = await openCheckout();
    await store.meritRedeem('1111', '40');
    backend.script('/reverse', { body });
    store.leave();
    await answer('OK');
    // The one alert is the question that "OK" answered. A second would mean that the reply was
    // taken for a refusal.
    expect([alerts().length, screen.goBack.mock.calls.length]).toEqual([1, 1]);
  },
);

// The first two replies leave open whether points were taken, so the text warns before another
// try. The others are refusals and show the server's words, or a general text if it sent none.
test.each([
  [{ drop: 'after' } as const, 'Your points may have been taken. Check them before you redeem again.'],
  [
    { body: { message: 'Transaction successful' } },
    'Your points may have been taken. Check them before you redeem again.: Transaction successful',
  ],
  [{ body: { message: 'Too few points' } }, 'Too few points'],
  [{ body: { code: 422, message: 'Unsuccessful' } }, 'Unsuccessful'],
  [{ body: { error: 'This card is blocked' } }, 'This card is blocked'],
  [{ status: 422, body: '' }, 'Oops...Something went wrong'],
])('after the reply %j to a redemption the family reads: %s', async (script, text) => {
  await openCheckout();
  backend.script('/merit/redeem', script);
  await store.meritRedeem('1111', '40');
  expect([alerts(), store.loyaltyStep]).toEqual([[text], 'start']);
  await store.meritRedeem('1111', '40');
  expect([alerts().length, store.loyaltyPaidAmount]).toEqual([1, 40]);
});

test('points count before the wallet in the older checkout', async () => {
  await openCheckout({ generation: 'older' });
  store.setWalletChecked(true);
  // The wallet holds 30. With 40 points the rest is 100 - 40 - 30 = 30, and unticking the wallet
  // gives 60.
  expect(store.remainingPrice).toBe(70);
  // The phone is typed in its local form. The challenge keeps the international one, which the
  // order must carry below.
  await store.requestCode('Qitaf', '0512345678', '40');
  await store.redeemWithCode('1234');
  expect(store.remainingPrice).toBe(30);
  store.setWalletChecked(false);
  expect(store.remainingPrice).toBe(60);

  await payBySavedCard();
  expect(postedBodies()).toMatchObject([
    { loyalty_program: 'Qitaf', qitaf_partner_attributes: { user_phone_number: PHONE } },
  ]);
  // Leaving after the payment must not reverse the points, since the booking has spent them.
  store.leave();
  expect([debits(), points()]).toEqual([{ points: 40, card: 60 }, ['spent']]);
});

test('the family reads why Qitaf sends no code', async () => {
  await openCheckout();
  backend.script('/qitaf/authenticate', { status: 422, body: { message: 'This phone has no points' } });
  await store.requestCode('Qitaf', PHONE, '40');
  expect([store.loyaltyStep, alerts()]).toEqual(['start', ['This phone has no points']]);
});

test.each(['OK', ''])('a code that was sent needs no words: "%s"', async (body) => {
  await openCheckout();
  // `requestCode` puts an empty object in place of Qitaf's body, so that an empty answer isn't
  // mistaken for a failure.
  backend.script('/qitaf/authenticate', { body });
  await store.requestCode('Qitaf', PHONE, '40');
  expect(store.loyaltyStep).toBe('code');

  backend.script('/mobily/authenticate', { body: '' });
  await store.inquireMobily(PHONE);
  const [option] = store.mobilyOptions;
  if (option) await store.authenticateMobily(option);
  expect([store.loyaltyStep, store.challenge?.program, alerts()]).toEqual(['code', 'Mobily', []]);
});

test('Mobily’s points count only with the right code, and can pay for everything', async () => {
  await openCheckout();
  // Both codes get a reply with a uuid, so a uuid alone must not count as a redemption: after the
  // wrong code the rest is still 100.
  backend.script('/mobily/redeem', { edit: (reply: object) => ({ ...reply, uuid: 'the request’s own' }), times: 2 });
  await store.inquireMobily(PHONE);
  const option = store.mobilyOptions.find(({ redeem_amount }) => redeem_amount === 100);
  if (option) await store.authenticateMobily(option);
  await store.redeemWithCode('0000');
  expect([store.loyaltyStep, store.remainingPrice, alerts()]).toEqual(['code', 100, ['The code is not correct']]);

  await store.redeemWithCode('1234');
  await store.pay();
  expect(debits()).toEqual({ points: 100 });
});

test('switching the programme and leaving both ask, and give the points back', async () => {
  const screen = await openCheckout();
  await store.requestCode('Alrajhi', PHONE, '25');
  await store.redeemWithCode('1234');
  store.chooseProgram('Merit');
  await answer('Confirm');
  // The alert's button returns no promise, and the programme changes only after the reversal, so
  // the test has to wait for it.
  await until(() => store.program === 'Merit');

  await store.meritRedeem('1111', '40');
  store.leave();
  await answer('Cancel');
  expect([points(), screen.goBack.mock.calls.length]).toEqual([['reversed', 'held'], 0]);
  store.leave();
  await answer('OK');
  expect([points(), screen.goBack.mock.calls.length]).toEqual([['reversed', 'reversed'], 1]);
});

test('points that an earlier checkout left standing go back once the next one opens', async () => {
  await openCheckout();
  await store.meritRedeem('1111', '40');
  if (store.order) store.handOver(store.order);
  // Nobody is asked here, and `handOver` gives nothing to await for the reversal.
  await until(() => points()[0] === 'reversed');
});

test('while points are being redeemed, the programme stays and so does the screen', async () => {
  const screen = await openCheckout();
  const reply = gate();
  backend.script('/merit/redeem', { delay: reply.closed });
  store.chooseProgram('Merit');
  const redeeming = store.meritRedeem('1111', '40');
  store.chooseProgram('Mobily');
  store.leave();
  store.leaveFor(screen.goBack);
  expect([store.program, screen.goBack.mock.calls, alerts()]).toEqual(['Merit', [], []]);
  // The gate is opened so that the redemption ends within this test.
  reply.open();
  await redeeming;
});

test('no points are redeemed for an order that turns out to be paid', async () => {
  const screen = await openCheckout();
  backend.script('POST /reservations', { drop: 'after' });
  await payBySavedCard();
  // `redeem` settles the earlier order first. It finds the booking, opens the success screen and
  // sends no request for points.
  await store.meritRedeem('1111', '40');
  expect([points(), screen.showSuccess.mock.calls.length]).toEqual([[], 1]);
});

test('the older checkout offers idle points back after a quarter of an hour, but not over a page', async () => {
  const screen = await openCheckout({ generation: 'older' });
  const timers = jest.spyOn(window, 'setTimeout');
  await store.meritRedeem('1111', '40');
  // 900,000 ms are 15 minutes. The callback is caught here and fired by hand, so the test needn't
  // wait.
  const [fire] = timers.mock.calls.find(([, delay]) => delay === 900_000) ?? [];
  timers.mockRestore();
  await payByNewCard();
  fire?.();
  expect(alerts()).toEqual([]);

  // With the page gone the same callback may ask, and "OK" reverses the points.
  await shownPage(screen).page.close();
  fire?.();
  await answer('OK');
  expect(points()).toEqual(['reversed']);
});

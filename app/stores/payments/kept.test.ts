/*
 * Checks what the payments store still knows after a restart, a rebuilt window or a log-out. Most
 * tests leave an order or a redemption open, by a held or dropped reply or an undecided page, then
 * order again and compare the alerts with the money taken on the server. An order costs 100 here,
 * so a card debit of 100 after two orders means that the second was stopped, and 200 that both
 * were paid. The pattern throughout is that an open order stops one press and lets the next one
 * through.
 */
import { cartOf, optionOf } from '@test/cart';
import {
  alerts,
  answer,
  checkoutOf,
  debits,
  openCheckout,
  payByNewCard,
  payBySavedCard,
  points,
  shownPage,
  warnings,
} from '@test/checkout';
import { openTickets } from '@test/purchase';
import { asked, backend, gate, pause, restartApp, startApp, until } from '@test/stores';

import { secureStore } from '@/platform/secureStore';
import { DataStore, UserStore } from '@/stores';

import { NewPaymentsStore as store } from '.';

type Script = Parameters<typeof backend.script>[1];

const KEY = '@Tavo:payments';
const noted = () => localStorage.getItem(KEY);

/** The phone closes the app; it is opened again, and the same is ordered. */
const orderAfterRestart = () => openCheckout();

/**
 * Orders again in the same run, without the restart that `openCheckout` brings. The answered
 * screen gives access to the payment page.
 */
async function order(pay: () => Promise<unknown> = payBySavedCard) {
  const cart = await cartOf(601, 'tavo');
  cart.setCount(optionOf(cart, 'Adult'), 'adults', 2);
  const screen = checkoutOf(cart, 'newer');
  await pay();
  return screen;
}

test('a payment that was approved while the phone closed the app is known to the next order', async () => {
  const screen = await openCheckout();
  await payByNewCard();
  // The bank has approved, but the page is never told of the address, so only the server knows.
  await shownPage(screen).press('approve');

  const next = await orderAfterRestart();
  expect(alerts()).toEqual([]);
  await payBySavedCard();
  expect([alerts(), debits(), next.showSuccess.mock.calls]).toEqual([
    [expect.stringMatching(/^Already paid/)],
    { card: 100 },
    [],
  ]);
  // The warning has been given, so this press pays. Nothing is open after it, and an empty note is
  // removed, not written.
  await payBySavedCard();
  expect([debits(), noted()]).toEqual([{ card: 200 }, null]);
});

test('it stops one press, too, after Android has rebuilt the app’s window, which the stores outlast', async () => {
  const screen = await openCheckout();
  await payByNewCard();
  const { page, press } = shownPage(screen);
  await press('approve');
  page.abandon();
  // The second `init` reads the note while the order is still in memory. `restore` skips orders
  // whose clock is known; a second copy could warn a second time.
  store.init();
  await pause(20);

  await order();
  expect([alerts(), debits()]).toEqual([[expect.stringMatching(/^Already paid/)], { card: 100 }]);
  await payBySavedCard();
  expect([alerts().length, debits()]).toEqual([1, { card: 200 }]);
});

test.each([
  ['comes late', {}, 'Already paid'],
  ['is lost', { drop: 'after' } as const, 'Failed: Payment Failed'],
])(
  'whoever pays while the window is rebuilt is told once that it is paid, if the reply %s',
  async (_, script, told) => {
    const { cart, buy } = await openTickets();
    const screen = checkoutOf(cart, 'newer');
    const reply = gate();
    backend.script('POST /reservations', { delay: reply.closed, ...script });
    const paying = payBySavedCard();
    // The server has taken the money while the reply is held, which is the moment the window is
    // rebuilt.
    await until(() => debits().card);
    store.attach('newer', screen)();
    reply.open();
    await paying;
    expect(alerts()).toEqual([expect.stringContaining(told)]);
    await buy();
    // With the late reply this text has been shown already and must not come again; with the lost
    // one only a failure was told, and this purchase brings it.
    expect(alerts().filter((text) => text.startsWith('Already paid'))).toHaveLength(1);
  },
);

test('an order that was refused in words costs no warning after a restart either', async () => {
  await openCheckout();
  backend.script('POST /reservations', { body: { reservation_id: 7, message: 'Card declined' } });
  await payBySavedCard();
  await orderAfterRestart();
  // The refused order is asked about once, and a pending status doesn't stop the press. The 100
  // below is therefore the second order's.
  backend.script('/7/payment_status', { body: { payment_status: 'payment_pending' } });
  await payBySavedCard();
  expect(backend.requests('/7/payment_status')).toHaveLength(1);
  expect([alerts(), debits()]).toEqual([['Failed: Card declined'], { card: 100 }]);
});

test('one whose page had reached the return address does, while its status is empty', async () => {
  const screen = await openCheckout();
  await payByNewCard();
  const { page, press } = shownPage(screen);
  // Without its query the address tells only that the page came back, not how it ended.
  const [address = ''] = (await press('approve')).split('?');
  page.addressChanged(address);
  await orderAfterRestart();
  // An empty status can't rule out the approval, so the press is stopped, and the 100 remains that
  // of the first order.
  backend.script('GET /payment_status', { body: { payment_status: null } });
  await payBySavedCard();
  expect([warnings(), debits()]).toEqual([1, { card: 100 }]);
});

test.each([
  ['found among the bookings', {}],
  ['not to be looked up', { status: 500, times: Infinity }],
])('an order whose reply never came is %s: it stops one press', async (_, script) => {
  await openCheckout();
  const reply = gate();
  backend.script('POST /reservations', { delay: reply.closed });
  void payBySavedCard();
  await until(() => debits().card);
  // It was written before the post left, and says nothing of the family.
  expect(noted()).toMatch(/601/);
  expect(noted()).not.toMatch(/Sara|Typed|example|\+966|token|"4242|cus_/);

  await orderAfterRestart();
  // Opened only after the restart, so that the reply comes too late for the run that was waiting
  // for it.
  reply.open();
  backend.script('GET /reservations', script);
  await payBySavedCard();
  expect([warnings(), alerts().length, debits()]).toEqual([1, 1, { card: 100 }]);
  await payBySavedCard();
  expect([warnings(), debits()]).toEqual([1, { card: 200 }]);
});

describe('after a log-out', () => {
  async function logOut() {
    // `logout` asks first, so the button is pressed while its callback is still awaited.
    await new Promise<void>((done) => {
      UserStore.logout(done);
      window.deviceControls.pressAlertButton('Ok');
    });
    // With the log emptied, alerts and warnings are counted from the log-out on.
    window.deviceLog = [];
  }

  // The defaults are the family that ordered; the tests pass other details for somebody else.
  async function comeBack(email = 'sara@example.test', password = 'family123') {
    await UserStore.login(email, password);
    await UserStore.chooseCity(DataStore.tenants[1]!, 'en');
    await UserStore.getPaymentInfoAndWallet();
  }

  // A whole turn of another account, restart included, which the note of the open order has to
  // outlive.
  async function lendPhone() {
    await UserStore.login('khalid@example.test', 'family456');
    await restartApp();
    await logOut();
  }

  // In the same run the order is told as paid; once it has been read back from the note, only as
  // perhaps paid.
  test.each([
    ['at once', 'Already paid', () => {}],
    ['after a restart', 'This order may be paid already', restartApp],
    ['after somebody else’s turn', 'This order may be paid already', lendPhone],
  ])('an order whose reply was lost is still known %s', async (_, warning, pass) => {
    await openCheckout();
    backend.script('POST /reservations', { drop: 'after' });
    await payBySavedCard();
    // The log-out has to succeed, and the order stay known, although one removal from the keychain
    // fails.
    jest.spyOn(secureStore, 'remove').mockRejectedValueOnce(new Error('The keychain is busy'));
    await logOut();
    await pass();
    await comeBack();
    await order();
    expect([alerts(), debits()]).toEqual([[expect.stringContaining(warning)], { card: 100 }]);
    await payBySavedCard();
    expect(debits()).toEqual({ card: 200 });
  });

  test.each<[string, Script, Script, string]>([
    ['whose reply was lost', { drop: 'after' }, { status: 500 }, 'This order may be paid already'],
    ['that was confirmed in words alone', { edit: () => ({ message: 'Booked' }) }, {}, 'Already paid'],
  ])('an order %s is known to its family, also when another has bought the same', async (_, reply, list, warning) => {
    await openCheckout();
    backend.script('POST /reservations', reply);
    await payBySavedCard();
    await logOut();
    await comeBack('khalid@example.test', 'family456');
    await order(payByNewCard);
    // The other account is stopped once as well, and its press takes nothing. Its next order goes
    // through and makes the sum 200.
    expect([warnings(), debits()]).toEqual([1, { card: 100 }]);
    await shownPage(await order(payByNewCard)).decide('approve');
    await logOut();
    await comeBack();
    backend.script('GET /reservations', list);
    await order();
    // The other account's booking of the same activity must not settle the family's order: the
    // family is still warned, and the 200 doesn't grow.
    expect([alerts(), debits()]).toEqual([[expect.stringContaining(warning)], { card: 200 }]);
  });

  test('a guest and the family are each warned of it once', async () => {
    await openCheckout();
    backend.script('POST /reservations', { drop: 'after' });
    await payBySavedCard();
    backend.script('GET /reservations', { status: 500, times: Infinity });
    await logOut();
    await UserStore.chooseCity(DataStore.tenants[1]!, 'en');
    await order(payByNewCard);
    // The guest's press is stopped, but that doesn't use up the warning due to the family.
    expect(warnings()).toBe(1);
    await comeBack();
    await order();
    expect([warnings(), debits()]).toEqual([2, { card: 100 }]);
    await logOut();
    await comeBack();
    await order();
    // The family was told before this log-out, so it isn't warned again and pays its second 100.
    expect([warnings(), debits()]).toEqual([0, { card: 200 }]);
  });

  test('an earlier booking isn’t taken for one that came to nothing', async () => {
    await openCheckout();
    await payBySavedCard();
    // Dropped before it arrives, so this order takes no money. The paid booking before it looks
    // the same and must not be mistaken for it.
    backend.script('POST /reservations', { drop: 'before' });
    await order();
    await logOut();
    await comeBack();
    await order();
    expect([alerts(), debits()]).toEqual([[], { card: 200 }]);
  });
});

test('it is nobody’s business a day later', async () => {
  await openCheckout();
  backend.script('POST /reservations', { drop: 'after' });
  await payBySavedCard();
  // One millisecond more than `DAY_MS`, at which `restore` leaves the order out.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 86_400_001);
  await startApp({ member: true });
  jest.restoreAllMocks();
  expect(store.unsettled).toEqual([]);
});

describe('points that stood when the app was closed', () => {
  test.each([{ drop: 'before' } as const, { status: 401 }])(
    'go back without a word, at the start after the next if need be: %j',
    async (script) => {
      await openCheckout();
      await store.meritRedeem('1111', '40');
      backend.script('/reverse', script);
      await startApp({ member: true });
      await until(() => backend.requests('/reverse').length === 1);
      // Gives the failed return time to be dealt with, so that the points are seen to be still
      // held and not merely not yet returned.
      await pause(20);
      expect(points()).toEqual(['held']);
      await startApp({ member: true });
      await until(() => points()[0] === 'reversed');
      await until(() => !noted());
      expect(asked('alert')).toEqual([]);
    },
  );

  test('stay with an order that may still be paid, until it has failed', async () => {
    const screen = await openCheckout();
    await store.meritRedeem('1111', '40');
    await payByNewCard();
    const { press } = shownPage(screen);
    await orderAfterRestart();
    await press('decline');
    // The decline is known to the server alone. The next press asks for it, and only then are the
    // points free to go back.
    expect(points()).toEqual(['held']);
    await payBySavedCard();
    await until(() => points()[0] === 'reversed');
    // The declined order took nothing, so the 100 is the new order at its full price, without the
    // points.
    expect(debits()).toEqual({ card: 100 });
  });

  test('or for a quarter of an hour', async () => {
    await openCheckout();
    await store.meritRedeem('1111', '40');
    backend.script('POST /reservations', { drop: 'before' });
    await payBySavedCard();
    const timers = jest.spyOn(window, 'setTimeout');
    await startApp({ member: true });
    // A quarter of an hour is 900,000 ms; the limit leaves ten seconds for time that has already
    // passed.
    const isPatient = ([, delay]: unknown[]) => Number(delay) > 890_000;
    await until(() => timers.mock.calls.some(isPatient));
    const [giveBack] = timers.mock.calls.find(isPatient) ?? [];
    timers.mockRestore();
    expect(points()).toEqual(['held']);
    // The timer's function is called by hand instead of waiting for it.
    giveBack?.();
    await until(() => points()[0] === 'reversed');
  });

  test('are told of before the next redemption, if the app was closed over theirs', async () => {
    await openCheckout();
    const reply = gate();
    backend.script('/merit/redeem', { delay: reply.closed });
    void store.meritRedeem('1111', '40');
    // The server holds the points already, while the app is closed before it hears so.
    await until(() => points().length);
    await openCheckout();
    reply.open();
    expect(alerts()).toEqual([]);
    await store.meritRedeem('1111', '40');
    // The first press only warns: there is still a single redemption on the server. The next one
    // goes through and shows 40 without another alert.
    expect([alerts(), points()]).toEqual([[expect.stringMatching(/^Your points may have been taken/)], ['held']]);
    await store.meritRedeem('1111', '40');
    expect([alerts().length, store.loyaltyPaidAmount]).toEqual([1, 40]);
  });

  test('go back with a sign-out', async () => {
    await openCheckout();
    await store.meritRedeem('1111', '40');
    UserStore.logout();
    await answer('Ok');
    await until(() => points()[0] === 'reversed');
    // With no points standing and no order open, the note itself is gone too.
    expect([store.standing, noted()]).toEqual([[], null]);
  });
});

/*
 * Presses pay against a scripted backend that loses, garbles or refuses replies, and checks that a
 * family never pays twice unawares nor gets barred from buying. A press posts the order and may
 * leave it unsettled in the store; the next press looks that entry up and then shows success,
 * warns once, or pays anew. So the number and order of presses matter, and each script has to be
 * set before the press that it is meant for. A drop "after" loses the reply to a post that was
 * carried out, a drop "before" one that charged nothing. Debits come from the backend's side,
 * warnings and alerts from the family's.
 */
import { cartOf, optionOf } from '@test/cart';
import {
  alerts,
  answer,
  bookedElsewhere,
  checkoutOf,
  debits,
  openCheckout,
  payByNewCard,
  payBySavedCard,
  points,
  postedBodies,
  shownPage,
  warnings,
} from '@test/checkout';
import { backend, gate, startApp, until } from '@test/stores';

import { device } from '@/platform/device';
import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';
import type { Reservation } from '@/types/reservation';

import { NewPaymentsStore as store } from '.';

const empty = { edit: () => ({}) };

// The other booking is 30 seconds older than the post, so it can't be this order. The second press
// only warns and notes the account in `toldTo`; the third finds it there and pays 40 in points and
// 60 by card.
test('a booking from another phone is no success: one warning, the points stand, and the next press pays', async () => {
  const screen = await openCheckout();
  bookedElsewhere({ secondsAgo: 30 });
  await store.meritRedeem('1111', '40');
  backend.script('POST /reservations', { status: 503 });
  await payBySavedCard();
  await payBySavedCard();
  expect([warnings(), postedBodies().length, screen.showSuccess.mock.calls]).toEqual([1, 1, []]);

  await payBySavedCard();
  expect([warnings(), debits()]).toEqual([1, { points: 40, card: 60 }]);
  // The first press has no earlier post to look up. The second and third each fetch a fresh list,
  // as a list is shared only within one press.
  expect(backend.requests('GET /reservations')).toHaveLength(2);
});

// In each row the server has booked and charged, but the reply gives no usable proof. The second
// press must find the booking in the list and show success, so the debit stays at 100 and nobody
// is warned.
test.each([
  ['is cut, on a phone that is 3 minutes fast', { drop: 'after' } as const, -180_000],
  ['says nothing', empty, 0],
  ['has only words for it', { edit: () => ({ message: 'Your booking is confirmed' }) }, 0],
  ['sounds like a refusal', { edit: () => ({ message: 'Booked' }) }, 0],
])('a paid order whose reply %s is found', async (_, script, aheadMs) => {
  const screen = await openCheckout();
  // A negative lead puts the server behind the phone. `lookUp` therefore hands on the date of the
  // list's own reply along with the ages measured on the phone.
  backend.world.clock.aheadMs = aheadMs;
  backend.script('POST /reservations', script);
  await payBySavedCard();
  await payBySavedCard();
  expect([debits(), screen.showSuccess.mock.calls.length, warnings()]).toEqual([{ card: 100 }, 1, 0]);
});

/**
 * Rewrites ids and head counts as strings and times without the T and the fraction:
 * 2037-03-05T10:00:00.000Z becomes 2037-03-05 10:00:00 UTC.
 */
const ofAnotherServer = ({ upcoming_reservations: bookings = [] as Reservation[] }) => ({
  upcoming_reservations: bookings.map((booking) => ({
    ...booking,
    ...{ id: String(booking.id), persons: String(booking.persons), reservation_date: '' },
    created_at: booking.created_at?.replace('T', ' ').replace(/\..*/, ' UTC'),
  })),
});

test('a paid order is found in whatever form the bookings come', async () => {
  // The order's own activity id is a string too, so ids must be compared by `isSameId` and not by
  // strict equality.
  const screen = await openCheckout({ order: { activity: { id: '601' as never } } });
  backend.script('POST /reservations', { drop: 'after' });
  backend.script('GET /reservations', { edit: ofAnotherServer });
  await payBySavedCard();
  await payBySavedCard();
  expect([debits(), screen.showSuccess.mock.calls.length, warnings()]).toEqual([{ card: 100 }, 1, 0]);
});

test('a paid package is found, though its reply named only the booking', async () => {
  const screen = await openCheckout({ generation: 'older', order: { package: { id: 813, quantity: 2 } } });
  // A function, because the booking it names exists only once the post has been handled.
  const edit = () => ({ reservation_id: backend.world.reservations.at(-1)?.id });
  backend.script('POST /package_reservations', { edit });
  await payBySavedCard();
  await payBySavedCard();
  expect([debits(), screen.showSuccess.mock.calls.length]).toEqual([{ card: 100 }, 1]);
});

// Each booking resembles the order too much to be ignored and too little to prove a payment. The
// verdict is "unknown", which stops one press: no debit after the second, 100 after the third.
test.each([
  ['the bank is still being asked', { drop: 'before' } as const, { status: 'to_be_defined' }],
  ['the server charges a fee that didn’t show', { drop: 'before' } as const, { price: 102.5 }],
  ['it is for another day', { status: 503 }, { date: '2037-03-06' }],
])('a booking that may be this order warns once, and the next press pays: %s', async (_, script, booking) => {
  const screen = await openCheckout();
  backend.script('POST /reservations', script);
  await payBySavedCard();
  // Booked after the failed post, so its age can't rule it out.
  bookedElsewhere({ secondsAgo: 0, ...booking });
  await payBySavedCard();
  expect([warnings(), debits(), screen.showSuccess.mock.calls]).toEqual([1, {}, []]);
  await payBySavedCard();
  expect([warnings(), debits()]).toEqual([1, { card: 100 }]);
});

test('a lost reply after Apple Pay warns too, while the bank is still being asked', async () => {
  await openCheckout();
  const os = jest.replaceProperty(device, 'os', 'ios');
  window.deviceSetup = { applePay: 'approve' };
  store.setMethod('applePay');
  backend.script('POST /reservations', { drop: 'before' });
  await store.pay();
  bookedElsewhere({ secondsAgo: 0, status: 'to_be_defined' });
  await store.pay();
  expect([warnings(), debits()]).toEqual([1, {}]);
  os.restore();
});

// A refused look-up says nothing about the money, so even a 404 must not count as "no booking".
// Warnings and posts run 0 and 1, then 1 and 1, then 1 and 2 over the three presses.
test.each([404, 500])('a look-up that is refused with a %i stops one press, not the purchase', async (status) => {
  await openCheckout();
  backend.script(/^GET .*(reservations|payment_status)$/, { status, times: Infinity });
  backend.script('POST /reservations', { drop: 'before' });
  for (const attempt of [1, 2, 3]) {
    await payBySavedCard();
    expect([warnings(), postedBodies().length]).toEqual([Number(attempt > 1), attempt < 3 ? 1 : 2]);
  }
});

// A match in the list is a guess. When points were posted with the order, `follow` asks for them
// back: if they return, the booking is someone else's; if there is no answer, the outcome stays
// unknown; otherwise the order counts as paid.
describe('with points in the order, the list alone proves no payment', () => {
  // Leaves an unsettled order of 40 in points and 60 by card, whose first post got no usable
  // reply.
  async function postInVain(script: Parameters<typeof backend.script>[1]) {
    const screen = await openCheckout();
    await store.meritRedeem('1111', '40');
    backend.script('POST /reservations', script);
    await payBySavedCard();
    return screen;
  }

  test('the other phone bought the same: the points come back, and the next press pays the new sum', async () => {
    const screen = await postInVain({ status: 503 });
    bookedElsewhere({ secondsAgo: 0 });
    // Only the first reversal is lost, so the second press learns nothing and warns while the
    // points stay held.
    backend.script('/reverse', { drop: 'before' });
    await payBySavedCard();
    expect([points(), store.remainingPrice, warnings()]).toEqual([['held'], 60, 1]);
    await payBySavedCard();
    // The points are back and the sum has risen from 60 to 100. `follow` clears `toldTo`, so the
    // family is warned again before the larger amount is charged.
    expect([points(), store.remainingPrice, warnings(), debits()]).toEqual([['reversed'], 100, 2, {}]);
    await payBySavedCard();
    expect([warnings(), debits(), screen.showSuccess.mock.calls.length]).toEqual([2, { card: 100 }, 1]);
  });

  test('a server that can’t say whether they are spent stops one press, not the purchase', async () => {
    await postInVain({ status: 503 });
    bookedElsewhere({ secondsAgo: 0 });
    backend.script('/reverse', { status: 500, times: Infinity });
    await payBySavedCard();
    expect([warnings(), debits()]).toEqual([1, {}]);
    await payBySavedCard();
    // Nobody could take the points back, so they still stand and the split remains 40 and 60.
    expect([warnings(), debits()]).toEqual([1, { points: 40, card: 60 }]);
  });

  test('leaving gives them back too', async () => {
    const screen = await postInVain({ status: 503 });
    bookedElsewhere({ secondsAgo: 0 });
    // With points redeemed `mayLeave` is false, so this only asks; going back waits for the
    // reversal after OK.
    store.leave();
    await answer('OK');
    const { showSuccess, goBack } = screen;
    expect([points(), showSuccess.mock.calls.length, goBack.mock.calls.length]).toEqual([['reversed'], 0, 1]);
  });

  // Points that came back can't have paid for the order. The other phone's booking must not show
  // as its success, so the card pays the full 100.
  test('nor does it once they have come back, though the list couldn’t be had then', async () => {
    const screen = await postInVain({ status: 503 });
    bookedElsewhere({ secondsAgo: 0 });
    backend.script('GET /reservations', { status: 500 });
    await store.cancelRedeem();
    expect([points(), warnings()]).toEqual([['reversed'], 1]);
    await payBySavedCard();
    expect([debits(), screen.showSuccess.mock.calls.length]).toEqual([{ card: 100 }, 1]);
  });

  test('points that are spent prove it', async () => {
    const screen = await postInVain({ drop: 'after' });
    await payBySavedCard();
    expect([points(), screen.showSuccess.mock.calls.length, warnings()]).toEqual([['spent'], 1, 0]);
  });
});

describe('when time can’t be trusted', () => {
  // Both spies read this object at every call, so a test can move either clock midway by changing
  // it in place.
  const ahead = { clock: 0, steady: 0 };
  beforeEach(() => {
    // The real functions are bound before they are spied on; otherwise each mock would call itself
    // without end.
    const [clock, steady] = [Date.now.bind(Date), performance.now.bind(performance)];
    jest.spyOn(Date, 'now').mockImplementation(() => clock() + ahead.clock);
    jest.spyOn(performance, 'now').mockImplementation(() => steady() + ahead.steady);
  });
  afterEach(() => {
    Object.assign(ahead, { clock: 0, steady: 0 });
    jest.restoreAllMocks();
  });

  // By the clock about minus an hour has passed since the post, by the steady one a moment.
  // `lookUp` takes the smaller as the least age and the larger as the most, so the order is
  // doubted instead of being written off and charged again.
  test('a clock that was an hour fast and is put right hides no payment', async () => {
    await openCheckout();
    ahead.clock = 3_600_000;
    backend.script('POST /reservations', { drop: 'after' });
    await payBySavedCard();
    ahead.clock = 0;
    await payBySavedCard();
    expect([warnings(), debits()]).toEqual([1, { card: 100 }]);
  });

  test('a list that was long under way makes no earlier booking this order', async () => {
    const screen = await openCheckout();
    bookedElsewhere({ secondsAgo: 20 });
    backend.script('POST /reservations', { drop: 'before' });
    await payBySavedCard();
    const list = gate();
    // Holds the reply back while both clocks jump 28 seconds. Judged by its arrival alone, the
    // post would seem older than a booking made 20 seconds before it, and that booking would pass
    // for this order. The time of asking keeps the least age near zero.
    backend.script('GET /reservations', { delay: list.closed });
    const paying = payBySavedCard();
    // The jump must come after the request is out, or the time of asking would include it.
    await until(() => backend.requests('GET /reservations').length);
    Object.assign(ahead, { clock: 28_000, steady: 28_000 });
    list.open();
    await paying;
    expect([warnings(), screen.showSuccess.mock.calls]).toEqual([1, []]);
  });
});

test('a page closed on an empty status is asked about; a second empty status warns', async () => {
  const screen = await openCheckout();
  const track = jest.spyOn(Segment, 'track');
  await payByNewCard();
  const { page, press } = shownPage(screen);
  await press('approve');
  // One empty status is for the closing page and one for the next press. The third press gets the
  // true status and shows success, with still a single post.
  backend.script('GET /payment_status', { ...empty, times: 2 });
  await page.close();
  expect(track).toHaveBeenCalledWith('paymentFailed', expect.anything());
  await payByNewCard();
  expect([warnings(), screen.showSuccess.mock.calls]).toEqual([1, []]);
  await payByNewCard();
  expect([postedBodies().length, screen.showSuccess.mock.calls.length]).toEqual([1, 1]);
});

test('after a warning, points that the server calls spent no longer hold the checkout', async () => {
  const screen = await openCheckout();
  backend.world.clock.isShown = false;
  await store.meritRedeem('1111', '40');
  backend.script('POST /reservations', { drop: 'after' });
  await payBySavedCard();
  await payBySavedCard();
  backend.script('/reverse', { status: 500 });
  // `left` is the number of times the screen has gone back after each round. The first reversal
  // fails with a 500 and keeps the checkout open; in the second the server calls the points spent,
  // which lets it go.
  for (const left of [0, 1]) {
    store.leave();
    await answer('OK');
    expect(screen.goBack).toHaveBeenCalledTimes(left);
  }
  expect([warnings(), points(), screen.showSuccess.mock.calls]).toEqual([1, ['spent'], []]);
});

describe('an order that is refused in words only', () => {
  // The id gives the unsettled order a reference, so later presses ask for its payment status and
  // not for the list.
  const refusal = { body: { reservation_id: 7, message: 'Card declined' } };

  // `lookUp` tests `isRefused` before it considers a pending payment, so any status it can read
  // confirms the refusal. The second press asks once and pays at once.
  test.each([null, 'payment_pending', 'card_declined'])(
    'is asked about once more, and the next press pays without a warning: %s',
    async (payment_status) => {
      const screen = await openCheckout();
      backend.script('POST /reservations', refusal);
      backend.script('/7/payment_status', { body: { payment_status }, times: Infinity });
      await payBySavedCard();
      await payBySavedCard();
      expect([alerts(), backend.requests('/7/payment_status').length]).toEqual([['Failed: Card declined'], 1]);
      expect([debits(), screen.showSuccess.mock.calls.length]).toEqual([{ card: 100 }, 1]);
    },
  );

  // A failed request or a status that isn't understood confirms nothing, so the refusal seen
  // earlier isn't enough to skip the warning.
  test.each([{ status: 500 }, { body: { payment_status: 'captured' } }])(
    'still warns where nobody says so again: %j',
    async (script) => {
      await openCheckout();
      backend.script('POST /reservations', refusal);
      backend.script('/7/payment_status', script);
      await payBySavedCard();
      await payBySavedCard();
      expect([warnings(), debits()]).toEqual([1, {}]);
    },
  );

  test('is looked for by later presses too, if it named no id', async () => {
    const screen = await openCheckout();
    backend.script('POST /reservations', { edit: () => ({ message: 'Booked' }) });
    await payBySavedCard();
    // One list lacks the booking. For a refused order that gives "refused" and not "unpaid": the
    // new card may go ahead, but the entry is kept, and the last press finds the booking that was
    // paid after all.
    backend.script('GET /reservations', { body: { upcoming_reservations: [], past_reservations: [] } });
    await payByNewCard();
    await shownPage(screen).page.close();
    await payBySavedCard();
    expect([warnings(), debits(), screen.showSuccess.mock.calls.length]).toEqual([0, { card: 100 }, 1]);
  });

  test('isn’t taken for paid once another card has paid', async () => {
    await openCheckout({ generation: 'older', order: { package: { id: 813, quantity: 2 } } });
    const { order } = store;
    backend.script('POST /package_reservations', { body: { message: 'Card declined' } });
    await payBySavedCard();
    await payBySavedCard();
    // Buys the same package again on purpose. The paid press has dropped the refused entry, which
    // had no id and would otherwise match the new booking, so this one is charged and the total is
    // 200.
    if (order) store.handOver(order);
    await payBySavedCard();
    expect([alerts(), debits()]).toEqual([['Failed: Card declined'], { card: 200 }]);
  });
});

test('a booking that was found counts for one order only', async () => {
  const screen = await openCheckout();
  backend.script('POST /reservations', { drop: 'after' });
  await payBySavedCard();
  if (store.order) store.handOver(store.order);
  await payBySavedCard();
  // The booking belongs to the checkout before the hand-over, so the family is told and no success
  // shows. It is now a known booking and can't vouch for the next lost post, which is therefore
  // paid anew.
  expect(alerts().at(-1)).toMatch(/^Already paid/);
  backend.script('POST /reservations', { drop: 'before' });
  await payBySavedCard();
  await payBySavedCard();
  expect([debits(), screen.showSuccess.mock.calls.length]).toEqual([{ card: 200 }, 1]);
});

test('a left order is remembered for each activity', async () => {
  await openCheckout();
  const { order } = store;
  if (!order) throw new Error('No order');
  for (const id of [601, 602]) {
    // The lost order for 602 must not displace the one for 601. Back at 601, the press finds the
    // first payment and charges nothing more.
    store.handOver({ ...order, activity: { id } });
    backend.script('POST /reservations', { drop: id === 601 ? 'after' : 'before' });
    await payBySavedCard();
  }
  store.handOver({ ...order, activity: { id: '601' as never } });
  await payBySavedCard();
  expect([debits(), alerts().at(-1)]).toEqual([{ card: 100 }, expect.stringMatching(/^Already paid/)]);
});

test('an order from before the log-in, which the account’s own bookings can’t show, warns once', async () => {
  await startApp({ city: 2 });
  const cart = await cartOf(601, 'tavo');
  cart.setCount(optionOf(cart, 'Adult'), 'adults', 2);
  checkoutOf(cart, 'newer');
  backend.script('POST /reservations', { drop: 'after' });
  await payByNewCard();
  // The entry keeps the user id it was posted under. After the log-in that differs from the
  // account's, so `lookUp` answers "unknown" without asking, and the press after the warning posts
  // again.
  await UserStore.login('sara@example.test', 'family123');
  await payByNewCard();
  expect([warnings(), postedBodies().length]).toEqual([1, 1]);
  await payByNewCard();
  expect([warnings(), postedBodies().length]).toEqual([1, 2]);
});

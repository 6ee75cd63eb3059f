import {
  alerts,
  answer,
  bookedElsewhere,
  debits,
  openCheckout,
  payByNewCard,
  payBySavedCard,
  points,
  postedBodies,
  shownPage,
  warnings,
} from '@test/checkout';
import { backend } from '@test/stores';

import { Segment } from '@/services/analytics';

import { NewPaymentsStore as store } from '.';

const empty = { edit: () => ({}) };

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
  expect(backend.requests('GET /reservations')).toHaveLength(2);
});

test.each([
  ['is cut, on a phone that is 3 minutes fast', { drop: 'after' } as const, -180_000],
  ['says nothing', empty, 0],
])('a paid order whose reply %s is found', async (_, script, aheadMs) => {
  const screen = await openCheckout();
  backend.world.clock.aheadMs = aheadMs;
  backend.script('POST /reservations', script);
  await payBySavedCard();
  await payBySavedCard();
  expect([debits(), screen.showSuccess.mock.calls.length, warnings()]).toEqual([{ card: 100 }, 1, 0]);
});

test('a page closed on an empty status is asked about; a second empty status warns', async () => {
  const screen = await openCheckout();
  const track = jest.spyOn(Segment, 'track');
  await payByNewCard();
  const { page, press } = shownPage(screen);
  await press('approve');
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
  for (const left of [0, 1]) {
    store.leave();
    await answer('OK');
    expect(screen.goBack).toHaveBeenCalledTimes(left);
  }
  expect([warnings(), points(), screen.showSuccess.mock.calls]).toEqual([1, ['spent'], []]);
});

test('a left order is remembered for each activity', async () => {
  await openCheckout();
  const { order } = store;
  if (!order) throw new Error('No order');
  for (const id of [601, 602]) {
    store.handOver({ ...order, activity: { id } });
    backend.script('POST /reservations', { drop: id === 601 ? 'after' : 'before' });
    await payBySavedCard();
  }
  store.handOver(order);
  await payBySavedCard();
  expect([debits(), alerts().at(-1)]).toEqual([{ card: 100 }, expect.stringMatching(/^Already paid/)]);
});

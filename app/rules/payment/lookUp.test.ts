/*
 * Checks the verdict on a lost order: paid, unpaid or unknown. The first table builds one booking
 * that fits the order, changes a field or the search in each row, and asks twice, with both lists
 * and with one. The last test covers replies without bookings.
 */
import type { Reservation } from '@/types/reservation';

import { bookingOf, type PostedOrder, type Search } from './lookUp';

const POSTED_AT = Date.parse('2030-03-05T10:00:00Z');
const order: PostedOrder = { activityId: 601, day: '2030-03-09', persons: 2, price: 100, isBundle: false };
/**
 * The server's clock stands 60 s after the post. A booking counts as paid from 60 - 30 - 5 = 25 s
 * after the post, and as older when made before 60 - 60 - 120 = -120 s; between the two it leaves
 * a doubt.
 */
const search: Search = {
  order,
  isConfirmedLater: true,
  known: [],
  // The list was under way for half a minute.
  age: { least: 30_000, most: 60_000 },
  serverDate: new Date(POSTED_AT + 60_000).toUTCString(),
};

// The number is when the booking was made, in seconds after the post. A time that can't be read,
// or a missing server date, gives NaN, for which every comparison is false: the booking is neither
// new enough to be paid nor provably older, so the verdict is unknown. Bookings that are filtered
// out, such as those of another activity, leave an empty list, and that gives unpaid.
test.each<[string, seconds: number, Partial<Reservation>, Partial<Search>, string]>([
  ['made when the list was asked for', 30, {}, {}, 'paid'],
  ['made 5 s before it', 25, {}, {}, 'paid'],
  ['made earlier, while it may have been under way', 24, {}, {}, 'unknown'],
  ['made over two minutes before the post', -121, {}, {}, 'unpaid'],
  ['of any age, without the server’s clock', -9000, {}, { serverDate: undefined }, 'unknown'],
  ['without a time', 30, { created_at: null }, {}, 'unknown'],
  ['whose time names no zone', 30, { created_at: '2030-03-05T06:00:30' }, {}, 'unknown'],
  ['whose time ends in "UTC"', 30, { created_at: '2030-03-05 10:00:30 UTC' }, {}, 'paid'],
  ['that is pending', 30, { status: 'pending' }, {}, 'unknown'],
  ['with a status of the server’s own', 30, { status: 'manual' }, {}, 'unknown'],
  ['that was refused', 30, { status: 'rejected' }, {}, 'unpaid'],
  ['whose page is unpaid', 30, { status: 'to_be_defined' }, {}, 'unpaid'],
  ['about which the bank may still be asked', 30, { status: 'to_be_defined' }, { isConfirmedLater: false }, 'unknown'],
  ['that is pending, of an order that was refused', 30, { status: 'pending' }, { isRefused: true }, 'unpaid'],
  ['at another price', 30, { price: 102.5 }, {}, 'unknown'],
  ['for another day', 30, { reservation_date: '2030-03-10' }, {}, 'unknown'],
  ['whose day comes with a time', 30, { reservation_date: '2030-03-09T00:00:00.000Z' }, {}, 'paid'],
  ['whose day is "" for none', 30, { reservation_date: '' }, { order: { ...order, day: null } }, 'paid'],
  ['for more people', 30, { persons: 3 }, {}, 'unknown'],
  ['for "2" people', 30, { persons: '2' as never }, {}, 'paid'],
  ['for nobody knows how many people', 30, { persons: null }, { order: { ...order, persons: 0 } }, 'unknown'],
  ['of a bundle', 30, {}, { order: { ...order, isBundle: true } }, 'unknown'],
  ['of another activity', 30, { activity: { id: 602 } }, {}, 'unpaid'],
  ['of an activity whose id is a text', 30, { activity: { id: '601' as never } }, {}, 'paid'],
  ['of an activity whose id was posted as a text', 30, {}, { order: { ...order, activityId: '601' as never } }, 'paid'],
  ['of an activity without an id', 30, { activity: {} as never }, {}, 'unknown'],
  ['of an unnamed activity', 30, { activity: null }, {}, 'unknown'],
  ['of a table', 30, { partner: 'reserve_out' }, {}, 'unpaid'],
  ['that another order is known by', 30, {}, { known: [7] }, 'unpaid'],
  ['that another order is known by, with its id as a text', 30, { id: '7' as never }, { known: [7] }, 'unpaid'],
])('a booking %s', (_, seconds, fields, changes, verdict) => {
  const created_at = new Date(POSTED_AT + seconds * 1000).toISOString();
  // The row's fields are spread last, so they can replace anything, created_at included. The id 7
  // is the one that the rows with known bookings refer to.
  const booking = {
    ...{ id: 7, status: 'confirmed', activity: { id: 601 }, created_at },
    ...{ reservation_date: '2030-03-09', persons: 2, price: 100 },
    ...fields,
  };
  // The empty upcoming list matters: without it there would be one list, and no row could end as
  // unpaid.
  const reply = { upcoming_reservations: [], past_reservations: [booking] };
  expect(bookingOf(reply, { ...search, ...changes }).verdict).toBe(verdict);
  // One list is enough to find an order, and not to miss one.
  const { verdict: byOneList } = bookingOf({ past_reservations: [booking] }, { ...search, ...changes });
  // A row that is unpaid by both lists turns unknown here, since the booking could stand in the
  // list that didn't come.
  expect(byOneList).toBe(verdict === 'paid' ? 'paid' : 'unknown');
});

test('only both lists prove that there is no booking', () => {
  const upcoming_reservations: Reservation[] = [];
  const replies = [{ upcoming_reservations, past_reservations: [] }, { upcoming_reservations }, null];
  // Only the first reply has two lists; a null reply counts as having none.
  expect(replies.map((reply) => bookingOf(reply, search).verdict)).toEqual(['unpaid', 'unknown', 'unknown']);
});

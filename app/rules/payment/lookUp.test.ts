import type { Reservation } from '@/types/reservation';

import { bookingOf, type Search } from './lookUp';

const SERVER_POST = Date.parse('2030-03-05T10:00:00Z');
// The phone's clock is an hour fast, and the list arrives a minute after the post.
const postedAt = SERVER_POST + 3_600_000;
const search: Search = {
  order: { activity: { id: 601 }, total: 100 },
  postedAt,
  arrivedAt: postedAt + 60_000,
  serverDate: new Date(SERVER_POST + 60_000).toUTCString(),
  earlier: [],
};
const afterPackage = (seconds: number) => ({
  order: { ...search.order, package: {} },
  earlier: [{ id: 1, at: postedAt + seconds * 1000 }],
});

test.each<[string, seconds: number, Partial<Reservation>, Partial<Search>, string]>([
  ['made after the post', 1, {}, {}, 'paid'],
  ['made 5 s before it', -5, {}, {}, 'paid'],
  ['made 6 s before it', -6, {}, {}, 'doubtful'],
  ['made over two minutes before it', -121, {}, {}, 'untried'],
  ['of any age, without the server’s clock', -9000, {}, { serverDate: undefined }, 'doubtful'],
  ['without a time', 1, { created_at: null }, {}, 'doubtful'],
  ['that is pending', 1, { status: 'pending' }, {}, 'doubtful'],
  ['that waits for support', 1, { status: 'manual_support' }, {}, 'doubtful'],
  ['whose page is unpaid', 1, { status: 'to_be_defined' }, {}, 'untried'],
  ['at another price', 1, { price: 50 }, { serverDate: 'soon' }, 'untried'],
  ['that an earlier order paid for', 1, {}, { earlier: [{ id: 7, at: 0 }] }, 'untried'],
  ['of a package, at its share of the price', 1, { price: 50 }, afterPackage(-40), 'paid'],
  ['of the package paid before', -41, {}, afterPackage(-40), 'untried'],
])('a booking %s', (_, seconds, fields, changes, verdict) => {
  const created_at = new Date(SERVER_POST + seconds * 1000).toISOString();
  const booking = { id: 7, status: 'confirmed', activity: { id: 601 }, price: 100, created_at, ...fields };
  expect(bookingOf({ past_reservations: [booking] }, { ...search, ...changes }).verdict).toBe(verdict);
});

test('only a list proves that there is no booking', () => {
  const verdicts = [{ upcoming_reservations: [] }, {}, null].map((reply) => bookingOf(reply, search).verdict);
  expect(verdicts).toEqual(['untried', 'doubtful', 'doubtful']);
});

/*
 * Runs the booking list, the redemption of tickets and the cancelling at partners through
 * DataStore, against a backend that has its own world of reservations. A member is signed in
 * before each test. Scripts replace single replies, and other requests are answered from that
 * world.
 */
import { asked, backend, gate, startApp, until } from '@test/stores';

import { serverText } from '@/rules/failure';

import type { Booking } from '../../../server/payments/state';
import { DataStore, UserStore } from '..';

const LIST = 'GET /reservations';
const CANCEL = /cancel$/;
const table = { partner: 'reserve_out', visit_id: 7001 };

const booking = (id: number, date: string): Booking => ({
  id,
  date,
  userId: 501,
  deviceId: null,
  activityId: 501,
  partner: 'tavo',
  status: 'confirmed',
  time: null,
  createdAt: '2020-01-01T10:00:00Z',
  price: 60,
  persons: 1,
  places: [],
  tickets: [],
  order: {},
});

beforeEach(() => startApp({ member: true }));

test('the bookings arrive with the prize wheel, and stay after a failed reload', async () => {
  backend.world.reservations.push(booking(1, '2020-03-05'), booking(2, '2099-03-05'));
  const upcoming = await DataStore.getReservations();
  expect([upcoming, UserStore.pastReservations]).toMatchObject([[{ id: 2 }], [{ id: 1 }]]);
  // getReservations starts the wheel's load without waiting for it, so the data may come after the
  // list.
  await until(() => DataStore.wheelData.length > 0);

  backend.script(LIST, { status: 500 });
  await expect(DataStore.getReservations()).rejects.toMatchObject({ response: { status: 500 } });
  // The store is written only after a good reply, so this must be the very same array, not just an
  // equal one.
  expect(UserStore.reservations).toBe(upcoming);
  expect(asked('alert')).toHaveLength(1);
});

test.each([
  ['a sign-out', () => UserStore.resetAccount()],
  ['a newer list', () => DataStore.getReservations()],
])('a list that arrives after %s is dropped', async (_, meanwhile) => {
  const late = gate();
  backend.script(LIST, { body: { upcoming_reservations: [{ id: -1 }] }, delay: late.closed });
  const loading = DataStore.getReservations();
  // The device's id is awaited before the request leaves. Without this wait the newer call could
  // be the one that takes the gated reply.
  await until(() => backend.requests(LIST).length === 1);
  await meanwhile();
  late.open();
  // The late call still resolves, but with the list that the store holds by then instead of its
  // own reply.
  expect(await loading).not.toContainEqual({ id: -1 });
  expect(UserStore.reservations).not.toContainEqual({ id: -1 });
});

test('a ticket whose redemption was lost gets its stamp once the next PIN is refused; each PIN alerts once', async () => {
  const ticket = { id: 7, name: { en: '', ar: '' }, kind: '', code: 'A', used: false };
  backend.world.reservations.push({ ...booking(1, '2099-03-05'), tickets: [ticket] });
  for (const script of [{ drop: 'after' } as const, { status: 503 }]) {
    backend.script('POST /redeem_pincode', script);
    await DataStore.redeemTicket('1234', ticket);
  }
  // Neither a lost reply nor a 503 is a refusal, so redeemTicket hasn't asked for the list so far.
  expect(backend.requests(LIST)).toEqual([]);

  // Meant for the reload that the third PIN sets off. It fails without an alert, as redeemTicket
  // passes false for showError after a refusal; the wrong PIN that follows sets off the reload
  // that brings the stamp.
  backend.script(LIST, { status: 500 });
  await DataStore.redeemTicket('1234', ticket);
  await DataStore.redeemTicket('0000', ticket);
  await until(() => UserStore.reservations[0]?.tickets?.[0]?.used);
  expect(asked('alert').map(({ message }) => message)).toEqual([
    ...Array(3).fill('Something went wrong, please try again later'),
    'We could not find a ticket with this pincode',
  ]);
});

test('a booking counts as cancelled only when its partner says so', async () => {
  await expect(DataStore.cancelReservation({ ...table, partner: 'tavo' })).rejects.toBeDefined();
  // The partner "tavo" is not on the list of those that can cancel, so the call rejects before any
  // request is sent.
  expect(backend.requests(CANCEL)).toEqual([]);

  // An error field and an unreadable page both have to become rejections, although a reply
  // arrived. The thrown failure carries that reply, which is where serverText finds the partner's
  // words.
  backend.script(CANCEL, { body: { error: 'Too late' } });
  expect(await DataStore.cancelReservation(table).catch(serverText)).toBe('Too late');
  backend.script(CANCEL, { body: '<html>' });
  await expect(DataStore.cancelReservation(table)).rejects.toBeDefined();

  await expect(DataStore.cancelReservation(table)).resolves.toMatchObject({ status: 200 });
});

/*
 * Drives `TableVisit` against the test backend and checks what the form offers, what is sent to
 * the partner, what is saved and what the family is told. Most tests start from `tableForTwo()`,
 * which signs a member in, chooses a day and two persons, opens the form and taps 19:00.
 * `backend.script` changes a reply and `gate` holds one back, so that a test can act while a
 * request is under way. The variables `close` and `isInFront` are shared by all tests; `open()`
 * sets both anew.
 */
import { asked, backend, gate, startApp, until } from '@test/stores';
import dayjs from 'dayjs';

import type { Activity } from '@/types/activity';
import type { TableReply } from '@/types/partner';
import type { Reservation } from '@/types/reservation';

import { DataStore, TableVisit, UserStore } from '..';

const PROBE = '/reservation/availability';
const RESERVE = '/reservation/reserve';
const SAVE = 'POST /v1/reservations';
/**
 * With the partner's id given, a visit can probe without loading the activity first; the last test
 * leaves the id out to take the other path.
 */
const RESTAURANT = { id: 504, reserve_out_id: 7504 };
const day = dayjs().add(3, 'day');
const date = day.format('YYYY-MM-DD');
/**
 * Open on tomorrow's weekday alone. `day` is two days after tomorrow, so it falls on a closed
 * weekday whenever the tests run.
 */
const tomorrowAlone = [{ day: dayjs().add(1, 'day').format('dddd'), start_time: '12:00', end_time: '22:00' }];

let close = () => {};
/**
 * The visit gets a function that reads this variable, so a test can cover the form after the press
 * and before the reply.
 */
let isInFront = true;
afterEach(() => close());

const probed = (visit: TableVisit) => until(() => !visit.times.loading);

/**
 * Ends the earlier visit before opening the next, so that a test which opens two has only one of
 * them watching the day and the party.
 */
async function open(activity: Activity = RESTAURANT, own?: Reservation) {
  isInFront = true;
  const visit = new TableVisit(activity, own, { isInFront: () => isInFront });
  close();
  close = visit.open();
  await probed(visit);
  return visit;
}

/**
 * The day and the party are set before `open()`, which probes at once with what it finds. The
 * partner's visits are emptied so that earlier bookings take no times away.
 */
async function tableForTwo() {
  backend.world.partners.visits = [];
  await startApp({ member: true, account: { name: 'Sara Ahmed' } });
  DataStore.searchParams.set({ reservationDate: day, reservationPersons: 2 });
  const visit = await open();
  visit.state.set({ time: '19:00' });
  return visit;
}

test('two quick presses book one table, which is kept and costs nothing', async () => {
  const visit = await tableForTwo();
  const times = visit.state.availableTimes;
  expect(backend.requests(PROBE)).toHaveLength(11);
  // In half-hour steps 12:00 to 22:00 makes 21 times; without 20:00, which is not on offer, 20 are
  // left.
  expect([times.length, times[0], times.at(-1), times.includes('20:00')]).toEqual([20, '12:00', '22:00', false]);

  // Both presses come before any reply. The first sets `loading` before it waits for anything, so
  // the second returns at once.
  await Promise.all([visit.makeReservation(), visit.makeReservation()]);
  // The whole query is compared, the order of its parameters included. The comment starts with two
  // blanks: one joins the empty code and the empty wishes, the other stands before the bar.
  expect(backend.requests(RESERVE).map(({ search }) => search.replace(/^\?/, ''))).toEqual([
    `email=sara%40example.test&name=Sara%20Ahmed&countryId=3&phone=%2B971501234567&placeId=7504&areaId=12&date=${date}` +
      '&time=19%3A00&covers=2&waitingList=false&comment=%20%20%7C%20This%20booking%20is%20coming%20from%20TaVO' +
      '&smoking=NO&source=PARTNER&medium=API&partnerId=116&partnerKey=local&remoteIdentifier=local',
  ]);
  const kept = { partner: 'reserve_out', persons: 2, time: '19:00', comment: ' ', reservation_date: date };
  const visit_id = backend.world.partners.visits[0]?.id;
  expect(backend.requests(SAVE)).toMatchObject([{ body: { reservation: { ...kept, visit_id, id: null } } }]);
  expect(visit.state.outcome).toEqual({ booked: true, saved: true });
  expect(await DataStore.getReservations()).toMatchObject([kept]);
  expect(backend.world.ledger).toEqual([]);
});

test('a change empties the times, only the latest batch counts, and a failed one can be tried again', async () => {
  const visit = await tableForTwo();
  visit.setPersons('1');
  // Checked without waiting: the old times must be gone at once, and the tapped 19:00 no longer
  // counts, as it is not on offer.
  expect([visit.state.availableTimes, visit.state.areaId, visit.problem]).toEqual([[], null, 'time']);
  await probed(visit);
  const slow = gate();
  backend.script(PROBE, { delay: slow.closed });
  const older = visit.checkAvailability();
  // A batch is 11 requests: 11 from opening, 11 for one person, and 11 more once the held batch is
  // fully sent.
  await until(() => backend.requests(PROBE).length === 33);

  // For 13 there is an area but no free time. If the older batch still counted when its gate
  // opens, its times would show up here.
  visit.setPersons('13');
  await probed(visit);
  slow.open();
  await older;
  expect([visit.state.availableTimes, visit.state.areaId, visit.choice.time]).toEqual([[], 12, null]);
  await visit.makeReservation();
  expect(JSON.stringify(asked('alert'))).toContain('Please select a time');

  backend.script(PROBE, { status: 500 });
  visit.setPersons('4');
  await probed(visit);
  expect([visit.times.failed, visit.state.areaId]).toEqual([true, null]);
  await visit.times.reload();
  // Nobody tapped again: 19:00 stayed in the state and counts once the new batch offers it.
  expect([visit.times.failed, visit.table?.time]).toEqual([false, '19:00']);
});

test.each([
  ['a past day', dayjs().subtract(1, 'day'), 2, {}, 'date'],
  ['a day after the last', day, 2, { start_date: '2020-01-01', end_date: dayjs().format('YYYY-MM-DD') }, 'date'],
  ['a weekday on which it is closed', day, 2, { available_days: tomorrowAlone }, 'date'],
  ['a negative party', day, -2, {}, 'persons'],
])('%s left by another screen counts as none', async (_, reservationDate, reservationPersons, dates, problem) => {
  await startApp({ member: true, account: { name: 'Sara Ahmed' } });
  DataStore.searchParams.set({ reservationDate, reservationPersons });
  const visit = await open({ ...RESTAURANT, ...dates });
  // An unfit day or party is reported as missing, and the partner isn't even asked.
  expect([visit.problem, backend.requests(PROBE)]).toEqual([problem, []]);
});

// Only an error in words is shown as it stands. The other four end in the general message, also
// the one that has a `result` but no code, status or visit in it.
test.each([
  [{ body: { error: 'We are closed' } }, /^We are closed$/],
  [{ status: 500 }, /load/],
  [{ body: '<html></html>' }, /load/],
  [{ body: { error: null, result: null } }, /load/],
  [{ body: { result: { code: null, status: null, visitId: null } } }, /load/],
])('after the reply %j nothing is kept, and the next press asks again', async (reply, message) => {
  const visit = await tableForTwo();
  backend.script(RESERVE, reply);
  await visit.makeReservation();
  expect(visit.state.outcome).toEqual({ booked: false, message: expect.stringMatching(message) });
  expect(backend.requests(SAVE)).toEqual([]);

  // Without this the next press would do nothing, because a visit with an outcome doesn't book.
  visit.closeFailure();
  await visit.makeReservation();
  expect(visit.state.outcome).toEqual({ booked: true, saved: true });
});

test.each([{ status: 500 }, { body: '<html></html>' }])(
  'a table whose save gets %j is not booked a second time',
  async (reply) => {
    const visit = await tableForTwo();
    const slow = gate();
    backend.script(SAVE, { ...reply, delay: slow.closed });
    const booking = visit.makeReservation();
    await until(() => backend.requests(SAVE).length);
    // The partner has booked by now, but the press isn't over until the save has ended, so another
    // press is still held off.
    expect([visit.state.loading, visit.state.outcome]).toEqual([true, null]);
    slow.open();
    await booking;
    // The outcome stays after the failed save, so this press sends nothing and the partner sees
    // one request in all.
    await visit.makeReservation();
    expect(visit.state.outcome).toEqual({ booked: true, saved: false });
    expect(backend.requests(RESERVE)).toHaveLength(1);
  },
);

// The kept date is 22:00 UTC, which is already the next day at +04:00. The request must still name
// `date`, the day as it is written.
test.each([
  undefined,
  { id: 9, visit_id: 7001, reservation_date: `${date}T22:00:00+00:00`, time: '19:00', persons: 2 },
])('a table is saved without a word, a new one and a changed one: %j', async (own) => {
  await tableForTwo();
  // Has to come after `tableForTwo()`, which empties the partner's visits.
  backend.world.partners.visits = [{ id: 7001, placeId: 7504, date, time: '19:00', covers: 2 }];
  const visit = await open(RESTAURANT, own);
  visit.state.set({ time: '19:00', contact: { name: 'Sara', email: 'sara@example.test', phone: '+971501234567' } });
  // An empty reply to the save, whether it creates or changes the record, counts as saved.
  backend.script(/^(POST|PATCH) .*\/reservations/, { body: '' });
  await visit.makeReservation();
  expect(visit.state.outcome).toEqual({ booked: true, saved: true });
  expect(backend.requests(RESERVE)).toMatchObject([{ query: { date } }]);
});

test.each([
  ['is kept', RESERVE, {}, [], 1],
  ['that is refused is mentioned', RESERVE, { body: { error: 'We are closed' } }, [/Oops.*We are closed/], 0],
  ['that could not be saved is mentioned', SAVE, { status: 500 }, [/Your table is booked, but/], 0],
])('after its form was covered or closed, a table %s', async (_, route, script, told, kept) => {
  const visit = await tableForTwo();
  backend.script(route, script);
  const booking = visit.makeReservation();
  // The form is covered after the press, while the booking is under way; the visit asks whether it
  // is in front only at the end.
  isInFront = false;
  await booking;
  expect(asked('alert').map((alert) => JSON.stringify(alert))).toEqual(told.map((text) => expect.stringMatching(text)));
  expect(await DataStore.getReservations()).toHaveLength(kept);
});

test('nobody hears of the table of an account that has signed out', async () => {
  const visit = await tableForTwo();
  // The delay lets the refusal arrive after the sign-out. The form is covered too, so only the
  // change of account can keep the alert away.
  backend.script(RESERVE, { body: { error: 'We are closed' }, delay: 100 });
  const booking = visit.makeReservation();
  isInFront = false;
  UserStore.resetAccount();
  await booking;
  expect(asked('alert')).toEqual([]);
});

test.each([
  ['sa', '+966', '18'],
  ['il', '+972', undefined],
])('the country %p starts the phone with %p and is sent as %p', async (code, phone, countryId) => {
  const visit = await tableForTwo();
  visit.selectCountry(code);
  await visit.makeReservation();
  const query = backend.requests(RESERVE)[0]?.query;
  // Choosing a country replaces the whole phone by its dialling code. For the second country no
  // `countryId` is sent at all.
  expect([query?.phone, query?.countryId]).toEqual([phone, countryId]);
});

test('a booking that fills the restaurant keeps its own time, and is changed in place', async () => {
  const first = await tableForTwo();
  first.setPersons('12');
  await probed(first);
  await first.makeReservation();
  const [own] = await DataStore.getReservations();
  // Clears what the first visit chose, so that the day and the twelve persons can only come from
  // the kept booking.
  DataStore.searchParams.set({ reservationDate: null, reservationPersons: 1 });

  const visit = await open({ id: 504 }, own);
  // The booking itself uses up 19:00 at the partner, yet the visit must go on offering it to its
  // owner.
  expect(visit.state.availableTimes).not.toContain('19:00');
  expect(visit.table).toMatchObject({ persons: 12, time: '19:00' });
  visit.state.set({ comment: 'A high chair' });
  // The partner confirms the change without a visit id, so the one already kept has to survive.
  // The list of reservations fails once as well, and the booking must still count as saved.
  backend.script(RESERVE, { edit: ({ result }: TableReply) => ({ result: { ...result, visitId: null } }) });
  backend.script('GET /v1/reservations', { status: 500 });
  await visit.makeReservation();

  // The first request was the new booking; this second one ends with the visit id, which makes it
  // a change. The partner therefore still holds one visit below.
  expect(backend.requests(RESERVE)[1]?.search).toMatch(new RegExp(`placeId=7504&.*&visitId=${own?.visit_id}$`));
  expect(visit.state.outcome).toEqual({ booked: true, saved: true });
  expect(backend.world.partners.visits).toHaveLength(1);
  expect(await DataStore.getReservations()).toMatchObject([
    { id: own?.id, visit_id: own?.visit_id, comment: ' A high chair' },
  ]);
});

/*
 * Runs the partner calls of `Api` against the test backend, checking what they make of its replies
 * and, in places, what they sent. The backend answers from its own data unless `script` replaces
 * or edits the reply for a path. `requests` gives back what arrived there, and `world` shows what
 * a call changed.
 */
import { backend, until } from '@test/stores';

import { Constants } from '@/theme/constants';

import { Api } from '../api';

const table = { placeId: 7504, date: '2027-03-05' };

test('the platform’s document becomes options, with their rules and a package’s parts', async () => {
  const { options, capacity } = await Api.getBookingPlatformActivity(90503);
  expect(capacity).toBe(20);
  expect(options).toMatchObject([
    { name: 'Entry', id: '722', price_adult: 15, isRequired: false, rules: [] },
    { name: 'Socks', type: 'mandatory', isRequired: true },
    { name: 'Little sibling', rules: [{ amount: 2, option: '722' }] },
    { name: 'Locker' },
    { name: 'Duo (2 Entry)', type: 'package', totalTickets: 2 },
  ]);

  // Two other spellings of the same keys: `start_time` becomes `start-time` in the first round and
  // `startTime` in the second. The options must come out equal either way.
  const joinings = [(_: string, letter: string) => `-${letter}`, (_: string, letter: string) => letter.toUpperCase()];
  for (const join of joinings) {
    backend.script('/activities/90503', {
      // The lookahead wants `":` after the word, so only keys are respelt and text values keep
      // their underscores.
      edit: (body) => JSON.parse(JSON.stringify(body).replace(/_([a-z])(?=\w*":)/g, join)),
    });
    expect((await Api.getBookingPlatformActivity(90503)).options).toEqual(options);
  }

  // Nulls each `amount`, so the package's name has no count to show: "Duo (2 Entry)" becomes "Duo
  // (Entry)".
  const withoutAmounts = (body: object) =>
    JSON.parse(JSON.stringify(body), (key, value) => (key === 'amount' ? null : value));
  backend.script('/activities/90503', { edit: withoutAmounts });
  expect((await Api.getBookingPlatformActivity(90503)).options.at(-1)?.name).toBe('Duo (Entry)');

  backend.script('/activities/90503', { body: '<html>' });
  await expect(Api.getBookingPlatformActivity(90503)).rejects.toBeDefined();
});

test('the platform’s slots are the free ones, in UTC', async () => {
  // 09:30 at +04:00 is 05:30 in UTC. Slot 4 below names no offset, and its 05:30 is taken as UTC
  // already.
  const slot = { start_time: '2027-03-05T09:30:00+04:00', capacity: 10 };
  backend.script('/availabilities', {
    body: [
      { ...slot, id: 1, taken: 10 },
      { ...slot, id: 2, taken: 4 },
      { ...slot, id: 3, capacity: '10', taken: '9' },
      { ...slot, id: 4, taken: 9, start_time: '2027-03-05T05:30:00' },
    ],
  });
  // Capacity is what is left: 10 - 10 drops slot 1, 10 - 4 gives 6, and the texts '10' and '9'
  // give 1.
  expect(await Api.getBookingPlatformAvailability(90503, '2027-03-05')).toEqual([
    { id: 2, time: '05:30', capacity: 6 },
    { id: 3, time: '05:30', capacity: 1 },
    { id: 4, time: '05:30', capacity: 1 },
  ]);
});

test('supplier prices are those without a transfer, and a reply without any rejects with false', async () => {
  const tour = { CityTourId: '90502' };
  expect((await Api.getRaynaGlobalPrices(tour)).map((price) => price.AdultPrice)).toEqual([185.5, 240, 420]);
  expect(await Api.getRaynaPrices(tour, '500712')).toMatchObject({ AdultPrice: 240 });
  // An unknown time option is no failure as long as the supplier names prices; it just finds none.
  expect(await Api.getRaynaPrices(tour, 1)).toBeUndefined();

  backend.script('/GetTourData', { body: { TourPrice: [] } });
  await expect(Api.getRaynaGlobalPrices(tour)).rejects.toBe(false);
});

test('free tables are gathered from the whole day, each time once, with hours unpadded', async () => {
  const { availability } = await Api.getAvailability({ ...table, persons: 4 });
  // The hour goes out unpadded as well, as 8:30 and not 08:30.
  expect(backend.requests('/availability').map(({ query }) => query.time)).toContain('8:30');
  // Looks at the hours 12 and 20 alone, to keep the expected list short.
  expect(availability.filter((time) => /^(12|20):/.test(time))).toEqual(['12:00', '12:30', '20:30']);

  const free = (time: number[]) => ({ time, available: 'AVAILABLE' });
  // Each probe of the day gets this same reply, so both times come back many times over and must
  // be listed once.
  const results = [{ areaId: 3, previous: free([8, 0]), next: free([12, 0]) }];
  const body = { success: true, result: { results } };
  const mend = backend.script('/availability', { body, times: Infinity });
  expect(await Api.getAvailability({ ...table, persons: 4 })).toEqual({ availability: ['8:00', '12:00'], areaId: 3 });
  // Ends the script, so the next call meets the backend's own data again.
  mend();

  expect(await Api.getAvailability({ ...table, placeId: 1, persons: 4 })).toEqual({ availability: [], areaId: null });
});

test('a web page in place of the free tables is a failure, not a full house', async () => {
  // One lookup sends 11 probes, and each of them has to meet the web page.
  backend.script('/availability', { body: '<html>Back soon</html>', times: 11 });
  await expect(Api.getAvailability({ ...table, persons: 4 })).rejects.toBeDefined();
  // The lookup rejects at the first failed probe while others may still be under way. Waiting for
  // all 11 keeps them from running into the next test.
  await until(() => backend.requests('/availability').length === 11);
});

test('a table is reserved with its comment whole, and is free again once cancelled', async () => {
  const { partnerId, partnerKey } = Constants;
  const guest = {
    partner: 'reserveOut',
    name: 'Sara',
    email: 'sara@example.test',
    phone: '050',
    partnerId,
    partnerKey,
  };
  const reserve = async () =>
    (await Api.makeReservation({ ...guest, ...table, time: '19:00', covers: 10, comment: 'cake & 2 chairs' })).data;

  const { result } = await reserve();
  // An unescaped `&` would end the comment after "cake " in the query.
  expect(backend.requests('/reserve')[0]?.query.comment).toBe('cake & 2 chairs');
  // The table is taken by now. The refusal arrives as data with an `error`, not as a rejection.
  expect(await reserve()).toHaveProperty('error');

  await Api.cancelReservation({ partner: 'reserve_out', visit_id: result?.visitId });
  expect(await reserve()).toHaveProperty('result');
});

test('a supplier booking is cancelled at the supplier', async () => {
  await Api.cancelReservation({ partner: 'rayna', rayna_details: [{ booking_master_id: 41 }] });
  expect(backend.world.partners.cancelled).toEqual(['41']);
});

test('a ride is priced for the product that was asked for', async () => {
  // The 7 is the product; start and end are the same point.
  const { data } = await Api.getCareemPrice(25.2, 55.27, 25.2, 55.27, 7);
  expect(data.estimate).toBe('AED 15-18');
});

/*
 * Checks how the table form reads a party's size, which times it offers and which missing field it
 * reports, and samples the partner's country numbers. The form's cases start from one complete
 * `table`, and each row overrides only what it tests.
 */
import dayjs from 'dayjs';

import { reserveOutCountries } from './reserveOutCountries';
import { offeredTimes, partyOf, tableProblem } from './tableForm';

const table = { day: dayjs('2027-03-05'), persons: 2, time: '19:00' };

test.each([
  ['12', 12],
  ['4 of us', 4],
  ['2.9', 2],
  ['0', null],
  ['-3', null],
  ['', null],
  [null, null],
])('%p is a party of %p', (typed, persons) => expect(partyOf(typed)).toBe(persons));

test.each([
  ['as it is', {}, ['19:00', '12:00']],
  ['for fewer people', { persons: 1 }, ['19:00', '12:00']],
  ['for more people', { persons: 3 }, ['12:00']],
  ['on another day', { day: dayjs('2027-03-06') }, ['12:00']],
  ['without a day', { day: null }, []],
])('a booked table that no longer counts as free is offered %s: %j', (_, change, times) => {
  // The booking counts for 5 March as written. Moved on by four hours it would fall on the 6th,
  // and the first two rows would fail.
  const own = { id: 1, reservation_date: '2027-03-05T22:00:00+00:00', persons: 2, time: '19:00' };
  expect(offeredTimes({ ...table, ...change }, ['12:00'], own)).toEqual(times);
});

// The first five rows lack two fields each, which proves the order of the checks. An address such
// as "no pattern" passes, since only emptiness counts.
test.each([
  [{ day: null, name: '' }, 'date'],
  [{ name: '', email: '' }, 'name'],
  [{ email: '', phone: '' }, 'address'],
  [{ phone: '', persons: null }, 'phone'],
  [{ persons: null, time: null }, 'persons'],
  [{ time: null }, 'time'],
  [{}, null],
])('a form with %j first lacks %p', (change, problem) => {
  const form = { ...table, name: 'Sara', email: 'no pattern', phone: '+971', ...change };
  expect(tableProblem(form, form)).toBe(problem);
});

test('the partner has a number of its own for each of 244 countries', () => {
  const idOf = (code: string) => reserveOutCountries[code]?.country_id;
  expect(new Set(Object.keys(reserveOutCountries).map(idOf)).size).toBe(244);
  expect(['JO', 'AE', 'SA', 'CG', 'CD', 'ZW'].map(idOf)).toEqual([1, 3, 18, 71, 80, 248]);
});

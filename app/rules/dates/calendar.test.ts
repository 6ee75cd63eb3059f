/*
 * Checks the rules of the date picker: which days can be booked, where it starts, which days are
 * known to be closed, how far a search reaches, how taps make a range and how a month is laid out.
 * Where today matters, `now` is passed in, so the results don't hang on the day of the run.
 */
import dayjs from 'dayjs';
import type { DayLimits } from '@/types/activity';

import { bookableDay, isClosedOn, isTooFarToSearch, presetDay, rangeAfterTap, weeksOf } from './calendar';
import { ymd } from './day';

/**
 * A Thursday, half an hour before midnight.
 */
const now = dayjs('2027-05-20T23:30');
/**
 * The far offsets show that limits count by their written day. Converted to UTC, the start would
 * fall on 31 May and the end on 1 July.
 */
const june = { startDate: '2027-06-01T00:00:00+14:00', endDate: '2027-06-30T23:00:00-11:00' };
/**
 * Counted from Sunday as 0, as dayjs does.
 */
const [TUESDAY, THURSDAY, FRIDAY] = [2, 4, 5];
const on = (...weekdays: number[]) => ({ openings: [{ weekdays }] });

test.each<[string, DayLimits, boolean]>([
  ['2027-05-19', {}, false],
  ['2027-05-20', {}, true],
  ['2027-05-20', { todayDisabled: true }, false],
  ['2027-05-31', june, false],
  ['2027-06-01', june, true],
  ['2027-06-30', june, true],
  ['2027-07-01', june, false],
  ['2027-05-31', { startDate: june.startDate, endDate: null }, true],
])('%s under %j can be booked: %s', (day, limits, bookable) => {
  expect(!!bookableDay(dayjs(day), limits, now)).toBe(bookable);
});

// The picker prefers a day after today, so without limits it starts on the 21st. With june and
// Fridays only, it passes over Tuesday 1 June to reach the 4th.
test.each<[DayLimits, string | null]>([
  [{}, '2027-05-21'],
  [june, '2027-06-01'],
  [{ startDate: '2027-01-01', endDate: '2027-05-20' }, null],
  [on(TUESDAY, THURSDAY), '2027-05-25'],
  [{ ...june, ...on(FRIDAY) }, '2027-06-04'],
  [{ openings: [{ weekdays: [] }, { weekdays: [TUESDAY], ...june }] }, '2027-06-01'],
  // The last day on which it takes place is today.
  [{ startDate: '2027-01-01', endDate: '2027-05-23', ...on(THURSDAY) }, '2027-05-20'],
  // Nothing but closed days is left, or the names can't be read.
  [{ startDate: '2027-01-01', endDate: '2027-05-23', ...on(TUESDAY) }, '2027-05-21'],
  [on(-1), '2027-05-21'],
])('under %j the picker starts with %s', (limits, expected) => {
  const day = presetDay(limits, now);
  expect(day && ymd(day)).toBe(expected);
});

// Without readable weekdays, or with no open day left before the end, nothing is known to be
// closed.
test.each<[DayLimits, string, boolean]>([
  [on(FRIDAY), '2027-05-25', true],
  [on(FRIDAY), '2027-05-28', false],
  [on(), '2027-05-25', false],
  [{ startDate: '2027-01-01', endDate: '2027-05-23', ...on(TUESDAY) }, '2027-05-21', false],
])('under %j the activity is known to be closed on %s: %s', (limits, day, closed) => {
  expect(isClosedOn(dayjs(day), limits, now)).toBe(closed);
});

test('a search reaches 90 days ahead', () => {
  expect(['2027-08-18', '2027-08-19'].map((day) => isTooFarToSearch(dayjs(day), now))).toEqual([false, true]);
});

// Only a later day ends the range. The same day or an earlier one starts it anew, as does any tap
// while the start is next.
test.each([
  ['endDate', '2027-06-12', ['2027-06-10', '2027-06-12', 'startDate']],
  ['endDate', '2027-06-10', ['2027-06-10', null, 'endDate']],
  ['endDate', '2027-06-08', ['2027-06-08', null, 'endDate']],
  ['startDate', '2027-06-12', ['2027-06-12', null, 'endDate']],
] as const)('from 10 June, with %s next, a tap on %s gives %j', (focus, day, expected) => {
  const range = rangeAfterTap({ startDate: dayjs('2027-06-10'), endDate: null, focus }, dayjs(day));
  expect([ymd(range.startDate), range.endDate && ymd(range.endDate), range.focus]).toEqual(expected);
});

// February 2026 fills exactly four weeks from a Sunday. 1 May 2027 is a Saturday, so six days of
// April come first, and 6 + 31 = 37 days need six weeks.
test.each([
  ['2026-02-14', 4, '2026-02-01'],
  ['2027-05-31', 6, '2027-04-25'],
])('the month of %s has %i weeks from %s', (day, count, first) => {
  const weeks = weeksOf(dayjs(day));
  expect([weeks.length, ymd(weeks[0]?.[0])]).toEqual([count, first]);
});

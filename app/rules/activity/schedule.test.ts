/*
 * Checks how terms and opening days become schedule rows, which term a search date opens, and when
 * the schedule offers buttons or plain prices. The dated cases vary one shared term, so each row
 * names just the fields that differ.
 */
import type { Activity, ActivityTerm } from '@/types/activity';

import { activeTermOf, datedRows, offersOptionsInSchedule, showsTermPrices, weeklyRows } from './schedule';

const slot = (day: string, start_time: string, end_time: string) => ({ day, start_time, end_time });
/**
 * Both ends are Fridays, which shows whether the last day is counted. The weekdays are in mixed
 * case because they are matched in lower case.
 */
const term = {
  start_date: '2027-03-05',
  end_date: '2027-03-12',
  available_days: [
    slot('Friday', '09:30', '11:30'),
    slot('FRIDAY', '16:00', '18:00:00'),
    slot('saturday', '09:30', '11:30'),
  ],
};
/**
 * The names are passed through unchanged, so the entries are matched against the English weekdays.
 */
const rowsOf = (changes: ActivityTerm) => datedRows({ ...term, ...changes }, (weekday) => weekday);

test('a term lists every slot of each of its days, the last day included', () => {
  expect(rowsOf({})).toEqual([
    { title: 'Fri 5 March 2027', hours: '09:30 AM - 11:30 AM' },
    { title: 'Fri 5 March 2027', hours: '04:00 PM - 06:00 PM' },
    { title: 'Sat 6 March 2027', hours: '09:30 AM - 11:30 AM' },
    { title: 'Fri 12 March 2027', hours: '09:30 AM - 11:30 AM' },
    { title: 'Fri 12 March 2027', hours: '04:00 PM - 06:00 PM' },
  ]);
});

// A term of one Friday has that day's two slots. A missing end must give no rows; dayjs would read
// undefined as now, so it is turned into null first. The number 5 is no weekday name and matches
// nothing.
test.each<[ActivityTerm, number]>([
  [{ end_date: '2027-03-05' }, 2],
  [{ end_date: '2027-03-04' }, 0],
  [{ end_date: null }, 0],
  [{ end_date: undefined }, 0],
  [{ start_date: 'soon' }, 0],
  [{ available_days: null }, 0],
  [{ available_days: [slot(5 as never, '09:30', '11:30')] }, 0],
])('with %j a term has %i rows', (changes, count) => expect(rowsOf(changes)).toHaveLength(count));

// When one time is dropped, the dash goes with it.
test('midnight and noon are twelve, and a time that can’t be read is left out', () => {
  const rows = weeklyRows([slot('Monday', '00:00', '12:00'), slot('Monday', '9:00', 'late')]);
  expect(rows.map(({ hours }) => hours)).toEqual(['12:00 AM - 12:00 PM', '09:00 AM']);
});

// 10 March lies in both dated terms, and the later one wins. 20 March is still inside, as the end
// date counts. With no date or no match the index falls back to 0.
test.each([
  [null, 0],
  ['2027-03-06', 0],
  ['2027-03-10', 1],
  ['2027-03-20', 1],
  ['2027-04-01', 0],
])('a search for %j shows the term %i', (date, index) => {
  const terms = [term, { start_date: '2027-03-10', end_date: '2027-03-20' }, { start_date: null }];
  expect(activeTermOf(terms, date)).toBe(index);
});

// An empty `deal_info` still counts as a deal, since just null and undefined mean none; that alone
// takes the buttons from the second row.
test.each<[Partial<Activity>, boolean, boolean]>([
  [{ book_now: 'rayna', tour_items: [{}] }, true, false],
  [{ book_now: 'rayna', tour_items: [{}], deal_info: '' }, false, false],
  [{ book_now: 'tavo', tour_items: [{}] }, false, false],
  [{ book_now: 'booking_platform', bookingplatform_id: 7, deal_info: 'Save' }, true, true],
  [{ book_now: 'rayna', tour_items: [] }, false, true],
])('the schedule of %j has buttons: %p, and plain prices: %p', (fields, hasButtons, hasPrices) => {
  const activity = { id: 1, ...fields };
  expect([offersOptionsInSchedule(activity), showsTermPrices(activity)]).toEqual([hasButtons, hasPrices]);
});

/*
 * Checks which day and minute calendarEvent gives a calendar entry. Each row holds an activity, a
 * chosen range and the expected start in UTC, with the present fixed at 2 March, 01:17:05 local
 * time.
 */
import { calendarEvent } from './calendarEvent';

// The tests run at UTC+4; 7 March 2027 is a Sunday.
const march = (day: number, hour = 0) => new Date(2027, 2, day, hour, 17, 5);
const open = (day: string, start_time: string) => ({ available_days: [{ day, start_time }] });
const sundayToWednesday = { date: march(7), endDate: march(10) };

test.each([
  ['the first open day of the range', open('Monday', '10:00'), sundayToWednesday, '2027-03-08T06:00'],
  ['an early start stays on its local day', open('Monday', '2:30'), sundayToWednesday, '2027-03-07T22:30'],
  [
    'the last day counts, also as a mere date',
    open('Wednesday', '10:00'),
    { date: march(7), endDate: '2027-03-10' },
    '2027-03-10T06:00',
  ],
  ['no open day: the start of the first day', open('Thursday', '10:00'), sundayToWednesday, '2027-03-06T20:00'],
  ['a single chosen day', open('Sunday', '9:15'), { date: march(7) }, '2027-03-07T05:15'],
  ['no range: today', open('Tuesday', '16:00'), {}, '2027-03-02T12:00'],
  [
    'an activity that begins later: its first day only',
    { ...open('Tuesday', '10:00'), start_date: '2027-03-08' },
    sundayToWednesday,
    '2027-03-07T20:00',
  ],
])('%s', (_, activity, range, start) => {
  // The dates from `march` carry 17 minutes and 5 seconds, so the zeros here show that the entry
  // takes its time from the opening hours alone. Local 10:00 comes out as 06:00, and local 2:30
  // falls on the previous day in UTC.
  expect(calendarEvent(activity, range, march(2, 1)).startDate).toBe(`${start}:00.000Z`);
});

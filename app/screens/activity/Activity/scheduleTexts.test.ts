/*
 * Pins down the wording of the schedule texts: headings, the link to further terms, the rows to
 * choose from and the price lines. The expected strings are whole English texts, so a reworded
 * translation fails here just as a changed rule does.
 */
import type { Activity, ActivityTerm } from '@/types/activity';

import { headingOf, priceLinesOf, termLinesOf, termsLinkOf } from './scheduleTexts';

const week = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
/**
 * Gives each day the same hours, 10:00 to 20:00 unless another end is passed. The day field holds
 * a text that would stand out in a title, since the headings go by day_short.
 */
const open = (days: string[], end_time = '20:00') =>
  days.map((day_short) => ({ day: 'Some day', day_short, start_time: '10:00', end_time }));
const term = { start_date: '2027-03-05', end_date: '2027-03-12', start_time: '16:00', kind: 'Normal' };
const seeSchedule = 'See schedule for timings';

// One set of hours for all days goes into the title and leaves no subtitle. A second closing time
// on Friday takes the hours out, and the title keeps a trailing space. An event with equal dates
// shows the date once.
test.each<[Partial<Activity>, ActivityTerm, string, string | undefined]>([
  [{ available_days: open(week) }, term, 'Every day  from 10:00 AM to 08:00 PM', undefined],
  [{ available_days: open(['Mon', 'Wed']) }, term, 'Every Mon, Wed  from 10:00 AM to 08:00 PM', undefined],
  [{ available_days: open(['Mon']) }, term, 'Mon from 10:00 AM to 08:00 PM', undefined],
  [{ available_days: [...open(week), ...open(['Fri'], '23:00')] }, term, 'Every day ', seeSchedule],
  [{ available_days: [] }, term, '', seeSchedule],
  [{ is_event: true }, term, 'Fri 5 Mar 2027 - Fri 12 Mar 2027', 'Starts Fri 5 Mar 04:00 PM'],
  [
    { is_event: true, is_class_or_workshop: true },
    { ...term, end_date: term.start_date },
    'Fri 5 Mar 2027',
    'Term starts Fri 5 Mar 04:00 PM',
  ],
  [{ is_event: true }, {}, '', seeSchedule],
])('heading %#', (fields, shown, title, subtitle) => {
  // The id is there for the type only. toEqual treats an undefined subtitle like a missing one.
  expect(headingOf({ id: 1, ...fields }, shown)).toEqual({ title, subtitle });
});

// Special kinds go before the count, each named once although Eid comes twice. Otherwise the term
// on show is left out of the count, so three terms give 2.
test.each([
  [['Normal', 'Normal'], true, '1 more term'],
  [['Normal', 'Normal', null], true, '2 more terms'],
  [['Normal', 'Normal'], false, '1 additional dates'],
  [['Eid', 'Normal', 'Ramadan', 'Eid'], true, 'Eid & Ramadan timings are applicable'],
])('terms of the kinds %j, of a class: %p, are offered as %p', (kinds, is_class_or_workshop, text) => {
  const terms = kinds.map((kind) => ({ kind }));
  expect(termsLinkOf({ id: 1, is_class_or_workshop }, terms)).toBe(text);
});

test('a term to choose names its days, its kind and the time of its start', () => {
  expect(termLinesOf({ ...term, kind: 'Ramadan' })).toEqual({
    title: 'Fri 5 March - Fri 12 March (Ramadan)',
    subtitle: 'Term starts Fri 5 March - 04:00 PM',
  });
});

// The first row shows ages replaced by labels, 0 by "<1" and 99 by "13+". In the second, equal
// ages merge and peroverride beats per. An empty price gives empty texts.
test.each([
  [{ per: 'hour', age_from: 0, age_till: 99 }, 'per hour', '<1 - 13+ years:'],
  [{ per: 'hour', peroverride: 'a lap', age_from: 4, age_till: 4 }, 'a lap', '4 years:'],
  [{}, '', ''],
])('the price %j is %p for %p', (price, unit, ages) => expect(priceLinesOf(price)).toEqual({ unit, ages }));

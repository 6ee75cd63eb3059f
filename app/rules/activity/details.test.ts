/*
 * Checks what a details page derives from an activity: its tabs, ticket options, footer action,
 * opening hours and map position. Most cases are records with empty, odd or missing fields.
 */
import type { Activity } from '@/types/activity';
import type { TimeOption, TourItem } from '@/types/ticket';

import { footerActionOf, hoursText, listedOptions, positionOf, tabsOf } from './details';

const tour = (id: number, inPerCent: boolean, ...time_options: TimeOption[]): TourItem => ({
  rayna_id: id,
  price_groups: [{ show_as_percentage: inPerCent, time_options }],
});
/**
 * The end has seconds and the start has none; both must be readable.
 */
const monday = { day: 'Monday', start_time: '09:30', end_time: '17:00:00' };

// An empty array is truthy, so empty terms still give a tab, whereas days are judged by their
// length.
test.each<[string, Partial<Activity>, string[]]>([
  ['a bare record has no tab', { available_days: [], tour_items: [], location_name: '' }, []],
  ['an empty list of terms counts', { activity_terms: [], location_name: 'Zoo' }, ['terms', 'location']],
  ['tickets come first', { available_days: [monday], tour_items: [tour(1, false, { id: 1 })] }, ['prices', 'days']],
  ['the platform’s tickets wait for its options', { bookingplatform_id: 7, tour_items: [tour(1, false)] }, []],
])('%s', (_, fields, tabs) => expect(tabsOf({ id: 1, ...fields })).toEqual(tabs));

test('options are listed tour by tour, by sequence and those without one last, with the greatest per cent', () => {
  // The two share the id 7 and so become one option: 80 to 60 saves 25 per cent, 80 to 40 saves
  // 50, and the greater is listed.
  const sale = { id: 7, sequence: 1, price_adult: 60, original_price_adult: 80 };
  const later = { ...sale, price_adult: 40 };
  // Tour 9 is given first but listed last, because whole-number keys of an object come in
  // ascending order.
  const tour_items = [
    tour(9, true, sale, later),
    tour(2, false, { id: 1 }, { id: 3, sequence: 2 }, { id: 5, sequence: 1 }),
  ];
  expect(listedOptions({ tour_items }).map(({ timeOption, percentOff }) => [timeOption, percentOff])).toEqual([
    ['5', undefined],
    ['3', undefined],
    ['1', undefined],
    ['7', 50],
  ]);
});

// A ticket link outranks `book_now`: one that can't be opened leaves no action instead of falling
// back to booking. "mailto" counts only at the start of the link.
test.each([
  ['tavo', null, 'book'],
  ['tavo', 'https://zoo.test/tickets', 'link'],
  [null, 'https://zoo.test/?via=mailto', 'link'],
  [null, 'mailto:hello@zoo.test', 'message'],
  [null, ' tel:+971 4 123 4567', 'link'],
  ['tavo', 'www.zoo.test/tickets', 'link'],
  ['tavo', 'file:///etc/hosts', undefined],
  ['tavo', 'javascript:alert(1)', undefined],
  ['', '', undefined],
])('the footer of %j with the link %j: %s', (book_now, ticket_url, action) => {
  expect(footerActionOf({ id: 1, book_now, ticket_url })).toBe(action);
});

// "24:00" rolls over to the next midnight and reads 12:00 AM.
test.each([
  [monday, '9:30 AM - 5:00 PM'],
  [{ ...monday, start_time: '12:00', end_time: '24:00' }, '12:00 PM - 12:00 AM'],
  [{ ...monday, end_time: '' }, '9:30 AM'],
])('the hours of %j read %s', (day, text) => expect(hoursText(day)).toBe(text));

// Null becomes 0, and a 0 on either axis is refused; 252 and 553 exceed the limits of 90 and 180.
test.each([
  [25, null],
  [0, 0],
  [252, 55],
  [25, 553],
])('a place at %p, %p has no position', (latitude, longitude) =>
  expect(positionOf({ latitude, longitude })).toBeUndefined(),
);

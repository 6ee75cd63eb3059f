/*
 * Pins the texts that DataStore makes of ages and prices, in English unless a test sets the Arabic
 * locale.
 */
import { autorun } from 'mobx';

import { i18n } from '@/i18n';
import '@test/stores';

import { DataStore } from '..';

// Ages are sorted and neighbours joined: 10, 11, 2, 9, 99 gives 2, then 9-11, then 99 as "13+".
// Duplicates stay, and fourteen entries read as all ages whatever they are.
test.each([
  [[0, 1, 2, 5], '<1-2, 5 yrs.'],
  [[99, 12], '12-13+ yrs.'],
  [[10, 11, 2, 9, 99], '2, 9-11, 13+ yrs.'],
  [[4, 4], '4, 4 yrs.'],
  [Array<number>(14).fill(1), 'All ages'],
  [[], ''],
  [null, ''],
])('the ages %j read "%s"', (ages, text) => {
  expect(DataStore.formatAges(ages)).toBe(text);
});

test.each([
  [[4, 5, 10], '4-5، 10 سنوات'],
  [[10, 11], '10-11 سنة'],
  [[0, 1, 2], '<1-2 سنة'],
  [[2, 12, 99], '2، \u206612-13+\u2069 سنة'],
])('in Arabic the ages %j read "%s"', (ages, text) => {
  i18n.locale = 'ar';
  expect(DataStore.formatAges(ages)).toBe(text);
});

test('a screen that shows ages follows the language', () => {
  const shown = new Set<string>();
  // autorun runs a second time only if formatAges reads the locale observably, which is what puts
  // a second text into the set.
  const stop = autorun(() => shown.add(DataStore.formatAges([4])));
  i18n.locale = 'ar';
  stop();
  expect(shown.size).toBe(2);
});

test.each([
  ['15.0', '15'],
  [0, '0'],
  [1120.5, '1,120.50'],
  ['33.1 AED', '33.10'],
  [-2.5, '-2.5'],
  [null, undefined],
  ['free', undefined],
])('the price %j reads %j', (value, text) => {
  expect(DataStore.formatPrice(value)).toBe(text);
});

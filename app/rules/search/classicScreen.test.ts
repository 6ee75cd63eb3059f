/*
 * Covers the rules of the classic result screen: row keys, the resting place of the folding chips,
 * the categories a search is held to, and the text of the day chip. The Arabic locale is imported
 * for its effect alone; without it dayjs could not write the Arabic month.
 */
import dayjs from 'dayjs';
import 'dayjs/locale/ar';

import type { SubCategory } from '@/types/activity';

import { chipDays, resultRows, scopeOf, snapOffset } from './classicScreen';

const records = (...ids: number[]) => ids.map((id) => ({ id }));

// Activity 1 is also an advert and shows in both places, while the repeated activity 2 collapses
// into one row. Folded, one of three companies stays and a "folded" row stands for the other two.
test.each([
  [false, ['ad-1', 'company-1', 'folded', 'activity-1', 'activity-2']],
  [true, ['ad-1', 'company-1', 'company-2', 'company-3', 'activity-1', 'activity-2']],
])('with all organisers shown %s, every row has a key of its own', (showAllCompanies, keys) => {
  const results = { ads: records(1), companyResults: records(1, 2, 3), searchResults: records(1, 2, 2) };
  expect(resultRows({ ...results, showAllCompanies }).map(({ key }) => key)).toEqual(keys);
});

// A step of 5 collapses at 130 but not at 30, as the bound is 40. Moving back, 130 opens and 160
// still collapses. A step of 10 is a flick, and at 200 the chips are already folded, so neither
// snaps.
test.each([
  [130, 5, 200],
  [30, 5, 0],
  [130, -25, 0],
  [160, -5, 200],
  [130, 10, undefined],
  [200, -5, undefined],
])('a drag that ends at %i after a step of %i snaps to %s', (offset, step, target) => {
  expect(snapOffset(offset, step)).toBe(target);
});

// Sub-category 4 has no name and drops out. "beaches" precedes "Pools" because the sort compares
// by locale, where a plain sort would put capitals first. Sorting stays within each category, so
// Water's come before Art.
test("a search is held to the route's categories, else to the one with the advert's id", () => {
  const sub = (id: number, name: string) => ({ id, name });
  const water = { id: 12, name: 'Water', sub_categories: [sub(1, 'Pools'), sub(2, 'beaches')] };
  const home = { id: 3, name: 'TaVO at Home', sub_categories: [{ id: 4 } as SubCategory, sub(3, 'Art')] };
  const read = (route: Parameters<typeof scopeOf>[0]) => {
    const { names, subCategories, isCompact } = scopeOf(route, [home, water]);
    return [names, subCategories.map(({ id }) => id), isCompact];
  };
  expect(read({ categories: [], category_id: '12' })).toEqual(['Water', [2, 1], false]);
  expect(read({ categories: [water, home] })).toEqual(['Water, TaVO at Home', [2, 1, 3], true]);
  expect(read({})).toEqual(['', [], false]);
});

test.each([
  ['en', '2031-03-07', 'Mar 7'],
  ['en', '2031-03-08', 'Mar 7 - 8'],
  ['ar', '2031-03-08', '7 - 8 مارس'],
])('in %s a chip from 7 March to %s reads %s', (locale, last, text) => {
  expect(chipDays(dayjs('2031-03-07').locale(locale), dayjs(last).locale(locale))).toBe(text);
});

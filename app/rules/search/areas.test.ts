/*
 * Checks the name search and the "all" switch against three areas, one of them without a name.
 */
import { allAreasOrNone, areasNamed } from './areas';

const areas = [
  { id: 1, name: 'Al Quoz' },
  { id: 2, name: null },
  { id: 3, name: 'Mirdif' },
];

// The blank in " mir" counts, because the text is compared untrimmed; that is why Mirdif is not
// found.
test.each([
  ['', [1, 3]],
  ['QUO', [1]],
  [' mir', []],
])('"%s" lists the areas %j', (text, ids) => {
  expect(areasNamed(areas, text).map(({ id }) => id)).toEqual(ids);
});

test('"all" takes every area until all that are listed are chosen, however many others are', () => {
  // Three are chosen and three offered, yet id 3 is not among the chosen, so a comparison of
  // counts would wrongly clear the list.
  expect(allAreasOrNone([{ id: 1 }, { id: 1256 }, { id: 1260 }], areas)).toEqual(areas);
  expect(allAreasOrNone([{ id: 1 }, { id: 3 }], areas)).toEqual([]);
});

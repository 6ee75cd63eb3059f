/*
 * Checks that offsets and places of a three-page row lead back to each other, in both reading
 * directions, with and without looping.
 */
import { offsetOf, pageAt, placeAt, placesOf } from './pager';

const row = (loops: boolean, isRTL: boolean) => ({ count: 3, pageWidth: 100, loops, isRTL });

test.each([
  ['English', row(false, false), [0, 100, 200], [0, 1, 2]],
  ['Arabic', row(false, true), [200, 100, 0], [0, 1, 2]],
  ['English, looping', row(true, false), [0, 100, 200, 300, 400], [2, 0, 1, 2, 0]],
  ['Arabic, looping', row(true, true), [400, 300, 200, 100, 0], [2, 0, 1, 2, 0]],
])('%s: each offset shows its page', (_, given, offsets, pages) => {
  expect(placesOf(given).map((place) => offsetOf(place, given))).toEqual(offsets);
  // 30 is less than half the page width of 100, so rounding still finds the place the row was
  // resting on.
  expect(offsets.map((offset) => pageAt(placeAt(offset + 30, given), given))).toEqual(pages);
});

test('a row that is pulled past its end stays on its outer page', () => {
  expect([-80, 290].map((offset) => placeAt(offset, row(false, false)))).toEqual([0, 2]);
});

/*
 * Checks that ratings are rounded, and that 0 counts as unrated just like null.
 */
import { starsOf } from './results';

test.each([
  [4.6, 5],
  [3.2, 3],
  [0, 5],
  [null, 5],
])('a rating of %p shows %i stars', (rate, stars) => {
  expect(starsOf(rate)).toBe(stars);
});

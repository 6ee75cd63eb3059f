/*
 * Feeds three sets of ages to the pad; in the second, a plain 3 comes last and so reads "over".
 */
import { ageTiles } from './ageTiles';

test.each([
  [
    [0, 1, 12, 99],
    ['0: 1 under', '1: 1 year', '12: 12 year', '99: 13 over'],
  ],
  [
    [2, 3],
    ['2: 2 year', '3: 3 over'],
  ],
  [[0], ['0: 1 under']],
])('the tiles of %j', (ages, tiles) => {
  expect(ageTiles(ages).map(({ age, shown, caption }) => `${age}: ${shown} ${caption}`)).toEqual(tiles);
});

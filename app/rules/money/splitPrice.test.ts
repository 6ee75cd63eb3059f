/*
 * Checks the split of a total row by row: points are taken first, then a ticked wallet, and the
 * rest is what remains, none of them ever below zero.
 */
import { splitPrice } from './splitPrice';

test.each([
  ['an unticked wallet pays nothing', [100, 30, false, 0], [0, 0, 100]],
  ['points come first', [100, 150, true, 40], [40, 60, 0]],
  ['the rest is what both leave', [100, 30, true, 40], [40, 30, 30]],
  ['points never exceed the total', [33.1, 30, true, 40], [33.1, 0, 0]],
  ['a floating tail leaves no rest', [3 * 33.1, 99.3, true, 0], [0, 99.3, 0]],
  ['a wallet in debt adds nothing', [100, -5, true, 0], [0, 0, 100]],
] as const)('%s', (_, [total, balance, ticked, redeemed], [points, wallet, rest]) => {
  expect(splitPrice(total, balance, ticked, redeemed)).toEqual({ points, wallet, rest });
});

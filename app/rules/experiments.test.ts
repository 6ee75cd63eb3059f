/*
 * Pins how one id picks a variant in each experiment: 0.5 still falls to the first of two, but to
 * the second of three.
 */
import { tagsOf, variantOf } from './experiments';

test.each([
  [0.25, '3rd time, show balance, home buy now'],
  [0.5, '3rd time, show balance, home best buys'],
  [0.6, 'on buying, hide balance, home best buys'],
  [0.99, 'on buying, hide balance, home best deals'],
  [0, ''],
  [null, ''],
])('the id %s chooses "%s"', (id, tags) => expect(tagsOf(id)).toBe(tags));

test('an unknown experiment has no variant', () => expect(variantOf('checkout', 0.3)).toBeUndefined());

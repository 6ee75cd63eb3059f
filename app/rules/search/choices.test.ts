/*
 * Taps each place from all four states; "none" comes out only when the tapped place was the single
 * one chosen.
 */
import { environmentAfter } from './choices';

test.each([
  ['none', 'indoor', 'outdoor'],
  ['indoor', 'none', 'both'],
  ['outdoor', 'both', 'none'],
  ['both', 'indoor', 'outdoor'],
])('from %s a tap on indoor gives %s and a tap on outdoor %s', (current, indoor, outdoor) => {
  expect([environmentAfter(current, 'indoor'), environmentAfter(current, 'outdoor')]).toEqual([indoor, outdoor]);
});

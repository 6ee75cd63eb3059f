/*
 * Pins how amounts are rounded, grouped and shown, above all where floating point leaves a tail.
 */
import { formatMoney, priceIfAny, roundMoney, withDecimal } from './amounts';

// `toBe` tells 0 from -0, so 0.3 - 0.1 - 0.2, a tiny negative number, also checks that no -0 comes
// out.
test.each([
  [3 * 33.1, 99.3],
  [1.005, 1.01],
  ['185.50', 185.5],
  [0.3 - 0.1 - 0.2, 0],
  ['free', 0],
  [null, 0],
])('%p is rounded to %p', (value, rounded) => expect(roundMoney(value)).toBe(rounded));

// Numbers are rounded before grouping, texts are not: '1234.5678' keeps its four decimals.
test.each([
  [1234567, '1,234,567'],
  [999, '999'],
  [1234.5, '1,234.5'],
  ['1234.5678', '1,234.5678'],
  [3 * 33.1, '99.3'],
  [-1500, '-1,500'],
  [0, 0],
  ['', ''],
  [undefined, undefined],
])('%p is grouped as %p', (value, text) => expect(withDecimal(value)).toBe(text));

test('a total always has two decimals', () => {
  expect([1234.5, 0].map(formatMoney)).toEqual(['1,234.50', '0.00']);
});

test.each([
  [120, 120],
  ['0.5', '0.5'],
  ['1,250', '1,250'],
  [0, null],
  ['0.0', null],
  [undefined, undefined],
])('of the price %p a card shows %p', (price, shown) => expect(priceIfAny(price)).toBe(shown));

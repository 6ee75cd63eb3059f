/*
 * Checks the printed forms of a price against two sample currencies, one for English and one for
 * Arabic, along with missing amounts, zero and the direction marks.
 */
import { priceText, type PriceForm } from './priceText';

const english = { code: 'AED', name: 'Dirham', isRTL: false };
const arabic = { code: 'SAR', name: 'ريال سعودي', isRTL: true };

// One amount is a number and the other a text, which tells the forms apart: `asSent` keeps
// "120.0", `short` drops decimals that are all zeros, `fixed` writes two without commas and `full`
// two with them.
test.each<[PriceForm, string, string]>([
  ['asSent', '1250.5 AED', '120.0 AED'],
  ['asSentTight', '1250.5AED', '120.0AED'],
  ['asSentCodeFirst', 'AED 1250.5', 'AED 120.0'],
  ['grouped', '1,250.5 AED', '120.0 AED'],
  ['short', '1,250.50 AED', '120 AED'],
  ['shortCodeFirst', 'AED 1,250.50', 'AED 120'],
  ['fixed', '1250.50 AED', '120.00 AED'],
  ['fixedNamed', '1250.50 Dirham', '120.00 Dirham'],
  ['full', '1,250.50 AED', '120.00 AED'],
  ['fullNamed', '1,250.50 Dirham', '120.00 Dirham'],
])('the form %s reads %p and %p, and is empty without an amount', (form, broken, whole) => {
  expect([1250.5, '120.0', null, ''].map((amount) => priceText(amount, form, english))).toEqual([
    broken,
    whole,
    '',
    '',
  ]);
});

test('zero is a price, and a city without a currency leaves the figure', () => {
  expect(priceText(0, 'grouped', english)).toBe('0 AED');
  expect(priceText(5, 'shortCodeFirst', { code: '', isRTL: false })).toBe('5');
});

// U+2066 opens a left-to-right isolate, U+2067 a right-to-left one, and U+2069 closes either. Sign
// and suffix must lie inside. The code "SAR" reads left to right, the Arabic name right to left.
test('in Arabic a price is fenced with its sign and suffix, and reads in the direction of its currency', () => {
  expect(priceText(100, 'full', arabic, { sign: '-' })).toBe('\u2066-100.00 SAR\u2069');
  expect(priceText(100, 'shortCodeFirst', arabic, { suffix: ',-' })).toBe('\u2066SAR 100,-\u2069');
  expect(priceText(100, 'fullNamed', arabic)).toBe('\u2067100.00 ريال سعودي\u2069');
});

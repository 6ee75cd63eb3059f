import { priceText } from '../money/priceText';
import { oldPriceOf, starsOf } from './results';

test.each([
  [4.6, 5],
  [3.2, 3],
  [0, 5],
  [null, 5],
])('a rating of %p shows %i stars', (rate, stars) => {
  expect(starsOf(rate)).toBe(stars);
});

test.each([
  [120, '120 AED', '120 AED'],
  [0, '0 AED', ''],
  ['0.0', '0.0 AED', ''],
  [null, '', ''],
])('%p reads %p as the price and %p as the old price', (price, current, old) => {
  const shown = [price, oldPriceOf({ old_price: price })];
  expect(shown.map((amount) => priceText(amount, 'asSent', { code: 'AED', isRTL: false }))).toEqual([current, old]);
});

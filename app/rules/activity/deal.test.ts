/*
 * Checks how one discount is chosen among price groups whose old price is 200.
 */
import { bestDiscountOf } from './deal';

const group = (id: number, show_as_percentage: boolean, price_adult: number) => ({
  show_as_percentage,
  time_options: [{ id, price_adult, original_price_adult: 200 }],
});

// 149.5 saves 50.5, which beats 20 per cent and rounds to 51. 199.6 saves 0.4, which rounds to 0
// and so counts as none.
test.each([
  ['the greatest figure wins', [group(1, true, 160), group(2, false, 149.5)], { amount: 51, percentage: false }],
  ['of equal figures the lower id wins', [group(2, false, 180), group(1, true, 160)], { amount: 20, percentage: true }],
  ['less than a half is no discount', [group(1, true, 200), group(2, false, 199.6)], undefined],
])('%s', (_, price_groups, best) => {
  expect(bestDiscountOf({ tour_items: [{ rayna_id: 1, price_groups }] })).toEqual(best);
});

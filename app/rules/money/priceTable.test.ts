/*
 * Checks how tour items or a platform's options become a table by tour and option. The helpers
 * `own` and `option` give the same tour id and row id each time, so several options land in one
 * entry and its lists grow.
 */
import type { TimeOption, TourItem } from '@/types/ticket';

import { priceTable } from './priceTable';

type Prices = [original: number | null, price: number];

const option = (adult: Prices, child: Prices = [0, 0]): TimeOption => ({
  id: 5,
  price_group_row_id: 701,
  original_price_adult: adult[0],
  price_adult: adult[1],
  original_price_child: child[0],
  price_child: child[1],
});

const own = (show_as_percentage: boolean, ...time_options: TimeOption[]): TourItem => ({
  belongable_type: 'Tavo::TourItem',
  tavo_tour_item_id: 30,
  price_groups: [{ show_as_percentage, time_options }],
});

// The expected list has one discount for each time, in order. In the first case the child's 30
// beats the adult's 10. In the second, 200 to 150 gives 25 per cent, and the child's 90 per cent
// is ignored because it isn't the first time.
test.each([
  ['the larger of adult and child', [own(false, option([100, 90], [50, 20]))], [30]],
  ['of later times, the adult one', [own(true, option([100, 80]), option([200, 150], [50, 5]))], [20, 25]],
  ['in the unit of the first group', [own(true, option([100, 80])), own(false, option([200, 150]))], [20, 25]],
  ['halves away from zero', [own(true, option([200, 199]), option([200, 201]))], [1, -1]],
  ['a half that the floating tail would lower', [own(true, option([6, 3.45]))], [43]],
  ['none without a price before', [own(true, option([0, 80]), option([null, 80]))], [0, 0]],
  ['no floating tail', [own(false, option([33.1, 30]))], [3.1]],
])('the discount is %s', (_, tour_items, discount) => {
  expect(priceTable({ tour_items })[30]?.[701]?.discount).toEqual(discount);
});

// The supplier's item still carries tour id 30 and its option row id 701 from the helpers, yet it
// must be filed under 12 and 5.
test("own options merge by their row; the supplier's are filed by their id, under the supplier's tour", () => {
  const supplier = { ...own(false, option([60, 50])), belongable_type: 'Rayna::TourItem', rayna_id: 12 };
  expect(priceTable({ tour_items: [own(true, option([100, 80]), option([200, 150])), supplier] })).toMatchObject({
    12: { 5: { id: 5, percentage: false, price_adult: [50] } },
    30: { 701: { id: 701, percentage: true, price_adult: [80, 150], original_price_adult: [100, 200] } },
  });
});

// Id 8 is given first and must keep sequence 0, although 3 is the smaller key.
test("the booking platform's options stand in place of the tour items", () => {
  const activity = { bookingplatform_id: 9, tour_items: [own(false, option([100, 90]))] };
  expect(priceTable(activity)).toEqual({});
  expect(priceTable({ ...activity, time_options: [{ id: 8 }, { id: 3, price_adult: 15 }] })).toMatchObject({
    9: { 3: { sequence: 1, price_adult: [15], price_child: [], discount: [0] }, 8: { sequence: 0 } },
  });
});

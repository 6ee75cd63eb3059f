/*
 * Covers the sums of a bundle, the split of an option's name and the lines of the summary. The
 * expected amounts are final, rounded figures, so they also fix where rounding happens.
 */
import { bundleTotals, splitOptionName, summaryLines } from './packages';

// In the fourth row 99.3 less 15% is 84.405, which becomes 84.41; rounding each step by itself
// would give 3 × 28.14 = 84.42. In the third, 136 is due, so a balance of 500 gives only 136. An
// unticked wallet pays nothing, whatever it holds.
test.each([
  ['a tenth off', [120, 466], 10, 30, false, { sum: 586, fromWallet: 0, toPay: 527.4 }],
  ['the wallet pays a part', [120, 466], 10, 30, true, { sum: 586, fromWallet: 30, toPay: 497.4 }],
  ['the wallet pays no more than is due', [100, 60], 15, 500, true, { sum: 160, fromWallet: 136, toPay: 0 }],
  ['half a fils goes up, once', [33.1, 33.1, 33.1], 15, 0, true, { sum: 99.3, fromWallet: 0, toPay: 84.41 }],
  ['everything off', [50], 100, 30, true, { sum: 50, fromWallet: 0, toPay: 0 }],
])('a bundle: %s', (_, prices, discount, balance, isTicked, totals) => {
  const steps = prices.map((price_total_sell) => ({ price_total_sell }));
  expect(bundleTotals(steps, discount, { balance, isTicked })).toEqual(totals);
});

// Later dashes stay in the detail. Without a dash the whole name is the detail and the title is
// empty.
test.each([
  ['Family - two adults - two children', { title: 'Family', detail: 'two adults - two children' }],
  ['Day pass', { title: '', detail: 'Day pass' }],
  [null, { title: '', detail: '' }],
])('the option %p is split at its first dash', (name, parts) => {
  expect(splitOptionName(name)).toEqual(parts);
});

test('the summary lists adults and children apart, and a delivery without a name', () => {
  const safari = {
    total_adults: 2,
    total_childs: 1,
    activityOptionsName: 'Safari',
    price_adult: 185.5,
    price_child: 95,
  };
  // Each line yields an entry for adults and one for children, and those with a count of 0 drop
  // out, which is why the delivery appears once.
  expect(summaryLines({ tavo_details_attributes: [safari, { total_adults: 1, total_childs: 0 }] })).toEqual([
    { name: 'Safari', count: 2, price: 185.5, forChildren: false },
    { name: 'Safari', count: 1, price: 95, forChildren: true },
    { name: '', count: 1, price: undefined, forChildren: false },
  ]);
});

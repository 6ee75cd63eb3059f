/*
 * Checks what the price block of a ticket option shows and which saving is worked out. The cases
 * for `shownPrice` build an option from an adult and a child pair of prices, and name only the
 * fields they are about.
 */
import { savingOf, shownPrice } from './optionPrice';

type Prices = (number | string)[];

/**
 * In each pair the price now comes first, then the one before. A child price of 0 stays in its
 * list while a missing one leaves the list empty, so a free child can be tested.
 */
const option = ([adult, adultBefore]: Prices, [child, childBefore]: Prices = [], percentage = false) => ({
  price_adult: [adult ?? 0],
  original_price_adult: adultBefore ? [adultBefore] : [],
  price_child: child === undefined ? [] : [child],
  original_price_child: childBefore ? [childBefore] : [],
  percentage,
});

test.each([
  ['the cheaper child price is shown', option([60], [40]), false, { price: 40, listPrice: undefined, isDeal: false }],
  ['a free child leaves the adult price', option([60], [0]), false, { price: 60 }],
  ['price texts are compared as numbers', option(['100.0'], ['95.0']), false, { price: 95 }],
  ['an equal list price is a deal without a line', option([80, '80.0']), false, { listPrice: undefined, isDeal: true }],
  [
    'a discount in money ignores the sale text',
    option([60, 80], [40, 50]),
    true,
    { price: 40, listPrice: 50, isStruck: true, isSale: false },
  ],
  [
    'a sale shows the adult prices',
    option([60, 80], [40, 50], true),
    true,
    { price: 60, listPrice: 80, isStruck: true, isSale: true },
  ],
  [
    'a percentage without its text strikes nothing',
    option([60, 80], [], true),
    false,
    { listPrice: 80, isStruck: false },
  ],
  [
    'a child price without a list price has no line',
    option([60, 80], [40]),
    false,
    { price: 40, listPrice: undefined },
  ],
])('%s', (_, given, hasSaleText, expected) => {
  // Fields that a case doesn't name are ignored, but a named `listPrice: undefined` fails as soon
  // as a list price appears.
  expect(shownPrice(given, hasSaleText)).toMatchObject(expected);
});

test.each([
  [{ original_price_adult: 200, price_adult: 150, percentage: true }, 25],
  [{ original_price_adult: 200, price_adult: '149.5' }, 51],
  [{ original_price_adult: 6, price_adult: 3.45, percentage: true }, 43],
  [{ original_price_adult: 0, price_adult: 150 }, undefined],
])('the saving of %j is %s', (given, saving) => {
  expect(savingOf(given)).toBe(saving);
});

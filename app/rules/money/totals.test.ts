/*
 * Checks the service fee on its own, then whole order summaries, where each row overrides a few
 * fields of one order of 200.
 */
import { orderTotals, serviceFee } from './totals';

/**
 * The cap is reached at a base of 50: 5 per cent of 100 is 5, cut to 2.5, while 40 gives 2.
 */
const fees = { apply: true, percentage: 5, amount: 2.5 };

test.each([
  ['is capped', 100, 0, 2.5],
  ['is a share below the cap', 40, 0, 2],
  ['spares what the wallet pays', 40, 30, 0.5],
  ['is never negative', 40, 50, 0],
])('the service fee %s', (_, base, walletPart, fee) => expect(serviceFee(base, walletPart, fees)).toBe(fee));

// Delivery is added before the discount: 10 per cent of 230 is 23, and 230 - 23 + 2.5 makes 209.5.
test.each([
  ['no fee unless it applies', { fees: { ...fees, apply: false } }, { fee: 0, total: 200 }],
  ['delivery counts for a discount', { delivery: '30', promo: { discount: 10 } }, { promoPart: 23, total: 209.5 }],
  ['the game’s discount', { gameDiscount: 10 }, { gamePart: 20, total: 182.5 }],
  ['a code replaces it', { gameDiscount: 10, promo: { discount: 5 } }, { gamePart: 0, total: 192.5 }],
  ['a code takes no more than the sum', { promo: { discount: 300, absolute: true } }, { promoPart: 200, beforeFee: 0 }],
  [
    'the rounded lines add up',
    { tickets: 33.1, promo: { discount: 15 } },
    { fee: 1.66, promoPart: 4.97, total: 29.79 },
  ],
])('totals: %s', (_, order, totals) => expect(orderTotals({ tickets: 200, fees, ...order })).toMatchObject(totals));

/*
 * Turns the ordered options and a finished price split into the lines and the total of an Apple
 * Pay sheet.
 */
import type { OrderedOption } from '@/types/payment';

import { amountOf, roundMoney } from '../money';
import type { PriceSplit } from '../money/splitPrice';

type Labels = Record<'wallet' | 'points', string>;

/** The lines of the Apple Pay sheet. It asks for what wallet and points leave. */
export function applePayBill(options: OrderedOption[], { wallet, points, rest }: PriceSplit, labels: Labels) {
  // Options without people are dropped before labels are made; two adults and one child read "(3)
  // name".
  const tickets = options
    .map(({ name, adults = 0, childs = 0, price_adult, price_child }) => ({
      count: adults + childs,
      name: name ?? '',
      amount: roundMoney(adults * amountOf(price_adult) + childs * amountOf(price_child)),
    }))
    .filter(({ count }) => count > 0)
    .map(({ count, name, amount }) => ({ label: `(${count}) ${name}`, amount }));
  // An unused part is -0, which isn't below zero, so it gets no line.
  const deductions = [
    { label: labels.wallet, amount: -wallet },
    { label: labels.points, amount: -points },
  ].filter(({ amount }) => amount < 0);
  // The total is taken from the split, not summed from the lines.
  return { lines: [...tickets, ...deductions], total: { label: 'TaVO', amount: rest } };
}

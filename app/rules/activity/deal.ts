import type { Activity } from '@/types/activity';

import { priceTable, type Priced } from '../money/priceTable';
import { isOwnOrSupplied } from './details';

export const hasDealHeader = (activity: Activity) => isOwnOrSupplied(activity) && !!activity.deal_info;

/** The greatest discount of any option, as a whole number. Per cent and money compete by their figures alone. */
export function bestDiscountOf(activity: Priced): { amount: number; percentage: boolean } | undefined {
  let best = { amount: 0, percentage: false };
  for (const { discount, percentage } of Object.values(priceTable(activity)).flatMap((tour) => Object.values(tour))) {
    const amount = Math.max(...discount);
    if (amount > best.amount) best = { amount, percentage };
  }
  const amount = Math.round(best.amount);
  return amount > 0 ? { ...best, amount } : undefined;
}

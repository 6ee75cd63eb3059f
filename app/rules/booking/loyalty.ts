import type { Amount, LoyaltyKeys } from '@/types/ticket';

import { amountOf, roundMoney } from '../money';

const PARTNER_KEYS = {
  Qitaf: 'qitaf_partner_attributes',
  Alrajhi: 'alrajhi_partner_attributes',
  Mobily: 'mobily_partner_attributes',
  Merit: 'merit_partner_attributes',
} as const satisfies Record<string, keyof LoyaltyKeys>;

/** A programme is named without a transaction when it only earns points. */
export function loyaltyKeys(
  program: keyof typeof PARTNER_KEYS | null,
  transaction_id: string | null,
  user_phone_number?: string | null,
): LoyaltyKeys {
  if (!program || transaction_id === null) return { loyalty_program: program };
  return { loyalty_program: program, [PARTNER_KEYS[program]]: { transaction_id, user_phone_number } };
}

/** Only whole riyals count, so 100.9 isn't above 100. */
export const exceedsTotal = (typed: string, total: number) => parseInt(typed, 10) > total;

/** Below zero while more is typed than the order costs. */
export const remainingAfter = (points: Amount, total: number) => roundMoney(total - amountOf(points));

import type { Amount, Contact, LoyaltyKeys, LoyaltyProgram } from '@/types/ticket';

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
  transactionId: Contact['transaction_id'],
  phone?: string | null,
): LoyaltyKeys {
  if (!program || transactionId === null) return { loyalty_program: program };
  // True stands for a redemption that the programme confirmed without an id.
  const transaction = transactionId ? { transaction_id: transactionId === true ? '0' : transactionId } : {};
  return { loyalty_program: program, [PARTNER_KEYS[program]]: { ...transaction, user_phone_number: phone } };
}

/** For the older ticket screens, which redeem points themselves. They don't know "mokafaa". */
export const olderLoyaltyKeys = (program: LoyaltyProgram | null, contact: Contact) =>
  loyaltyKeys(
    program === 'mokafaa' ? null : program,
    contact.transaction_id,
    contact.user_phone_number || contact.phone,
  );

/** Only whole riyals count, so 100.9 isn't above 100. */
export const exceedsTotal = (typed: string, total: number) => parseInt(typed, 10) > total;

/** Below zero while more is typed than the order costs. */
export const remainingAfter = (points: Amount, total: number) => roundMoney(total - amountOf(points));

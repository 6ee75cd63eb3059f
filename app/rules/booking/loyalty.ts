import type { Contact, LoyaltyKeys, LoyaltyProgram } from '@/types/ticket';

export const PARTNER_KEYS = {
  Qitaf: 'qitaf_partner_attributes',
  Alrajhi: 'alrajhi_partner_attributes',
  Mobily: 'mobily_partner_attributes',
  Merit: 'merit_partner_attributes',
} as const satisfies Record<string, keyof LoyaltyKeys>;

/** For the older ticket screens, which redeem points themselves. They don't know "mokafaa". */
export function olderLoyaltyKeys(program: LoyaltyProgram | null, contact: Contact): LoyaltyKeys {
  if (!program || program === 'mokafaa') return { loyalty_program: null };
  const { transaction_id: id, user_phone_number, phone } = contact;
  if (id === null) return { loyalty_program: program };
  // True stands for a redemption that the programme confirmed without an id.
  const transaction = id ? { transaction_id: id === true ? '0' : id } : {};
  return {
    loyalty_program: program,
    [PARTNER_KEYS[program]]: { ...transaction, user_phone_number: user_phone_number || phone },
  };
}

import type { Contact, LoyaltyKeys, LoyaltyProgram } from '@/types/ticket';

const ATTRIBUTES = {
  Qitaf: 'qitaf_partner_attributes',
  Alrajhi: 'alrajhi_partner_attributes',
  Mobily: 'mobily_partner_attributes',
  Merit: 'merit_partner_attributes',
} as const;

type TransactionId = Contact['transaction_id'];
type Phone = string | null | undefined;

function keysOf(program: keyof typeof ATTRIBUTES | null, transactionId: TransactionId, phone: Phone): LoyaltyKeys {
  if (!program || transactionId === null) return { loyalty_program: program };
  // True stands for a redemption that the program confirmed without an id.
  const transaction = transactionId ? { transaction_id: transactionId === true ? '0' : transactionId } : {};
  return { loyalty_program: program, [ATTRIBUTES[program]]: { ...transaction, user_phone_number: phone } };
}

/** For the older ticket screens, which don't know "mokafaa" and send the phone as it was entered. */
export const olderLoyaltyKeys = (program: LoyaltyProgram | null, contact: Contact) =>
  keysOf(program === 'mokafaa' ? null : program, contact.transaction_id, contact.user_phone_number || contact.phone);

/** `localPhone` has a leading 0; without it the contact's phone is sent. */
export function loyaltyKeys(
  program: LoyaltyProgram | null,
  transactionId: TransactionId,
  localPhone: Phone,
  contactPhone?: Phone,
): LoyaltyKeys {
  const phone = localPhone && program !== 'Merit' ? `+966${localPhone.slice(1)}` : localPhone;
  return keysOf(program === 'mokafaa' ? 'Alrajhi' : program, transactionId, phone || contactPhone);
}

import type { LoyaltyProgram, MobilyInquiry, MobilyOption, RedeemReply } from '@/types/payment';

import { amountOf } from '../money';

const SAUDI_CODE = '+966';

const subscriberNumber = (phone: string) => phone.replace(/\s/g, '').replace(/^(\+966)?0?/, '');

/** "0512345678", from either form of a Saudi number. */
export const localPhone = (phone: string) => `0${subscriberNumber(phone)}`;

/** "+966512345678", from either form of a Saudi number. */
export const internationalPhone = (phone: string) => SAUDI_CODE + subscriberNumber(phone);

export const isSaudiPhone = (phone: string) => phone.startsWith(SAUDI_CODE);

/** Only the plainly unfinished is stopped here; the programme knows which numbers it serves. */
export function phoneFault(phone: string): 'required' | 'valid' | null {
  if (!isSaudiPhone(phone)) return 'required';
  return phone.length - SAUDI_CODE.length < 5 ? 'valid' : null;
}

export type AmountProblem = 'missingAmount' | 'maxAmount';

/** Points pay whole amounts, and never more than the order costs. */
export function amountProblem(amount: string, total: number): AmountProblem | null {
  if (!/^0*[1-9]\d*$/.test(amount)) return 'missingAmount';
  return Number(amount) > total ? 'maxAmount' : null;
}

export const isAffordable = ({ redeem_amount }: MobilyOption, total: number) =>
  amountOf(redeem_amount) > 0 && amountOf(redeem_amount) <= total;

/** The programme sends a single option as a record instead of a list. */
export const mobilyOptions = (inquiry: MobilyInquiry | undefined): MobilyOption[] =>
  [inquiry?.options_data?.redeem_options ?? []].flat();

/** A programme that answers true instead of an id is known to the server as "0". */
export function transactionIdOf(program: LoyaltyProgram, reply?: RedeemReply | null): string | null {
  const id = program === 'Qitaf' || program === 'Merit' ? reply?.uuid : reply?.transactionID;
  if (!id) return null;
  return id === true ? '0' : String(id);
}

/*
 * Looks up promo codes and wallet coupons in fixed tables, ignoring how a code was spelled.
 */
import type { PromoReply } from '../../app/types/payment';

/**
 * Keys must be upper case, because lookups are.
 */
const promoCodes = new Map<string, PromoReply & { discount: number }>([
  ['KIDS10', { discount: 10, absolute: false }],
  ['SAVE20', { discount: 20, absolute: true }],
  ['PARTNER15', { discount: 15, partner: 'Sunrise Bank', promo_code_id: 15, activity_id: null }],
]);

/** What they add to the wallet. */
const coupons = new Map([
  ['WELCOME25', { promo_code_id: 25, amount: 25 }],
  ['GIFT100', { promo_code_id: 100, amount: 100 }],
]);

/**
 * Outer spaces and case don't count, so ' save20 ' finds SAVE20; null finds nothing.
 */
export const normalCode = (code: string | null | undefined) => (code ?? '').trim().toUpperCase();
export const promoOf = (code: string | null | undefined) => promoCodes.get(normalCode(code));
export const couponOf = (code: string) => coupons.get(normalCode(code));

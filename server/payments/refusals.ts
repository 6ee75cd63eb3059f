/*
 * Turns the name of a refusal into an error in the caller's language, and holds the checks that
 * decide from the input alone whether a card, code or phone number is refused.
 */
import type { Context } from 'hono';

import { localeOf, Refusal, type Translated } from '../support/http';

/**
 * `satisfies` checks the entries but keeps their exact keys, from which `Reason` is derived.
 */
export const reasons = {
  cardDeclined: { en: 'Your bank declined this card', ar: 'رفض البنك هذه البطاقة' },
  wrongCvv: { en: 'The CVV is missing or wrong', ar: 'رمز التحقق CVV ناقص أو غير صحيح' },
  unknownCard: { en: 'This card can no longer be used', ar: 'لم يعد بالإمكان استخدام هذه البطاقة' },
  numberNotServed: { en: 'This number is not registered', ar: 'هذا الرقم غير مسجّل' },
  wrongCode: { en: 'The code is not correct', ar: 'الرمز غير صحيح' },
  expired: { en: 'This payment has expired', ar: 'انتهت صلاحية عملية الدفع' },
  tooFewPoints: { en: 'You don’t have enough points', ar: 'ليس لديك نقاط كافية' },
  pointsGone: { en: 'The redeemed points are no longer available', ar: 'النقاط المستبدلة لم تعد متاحة' },
  pointsSpent: { en: 'These points have paid for a booking', ar: 'استُخدمت هذه النقاط في دفع حجز' },
  soldOut: { en: 'These tickets are sold out', ar: 'نفدت هذه التذاكر' },
  noContact: { en: 'Please enter your e-mail address', ar: 'يرجى إدخال بريدك الإلكتروني' },
  unknownPromo: { en: 'This code is not valid', ar: 'هذا الرمز غير صالح' },
  usedCoupon: { en: 'You have already used this code', ar: 'سبق أن استخدمت هذا الرمز' },
} satisfies Record<string, Translated>;

export type Reason = keyof typeof reasons;

/**
 * The error is returned, not thrown; that is left to the caller.
 */
export function refusal(c: Context, reason: Reason): Refusal {
  const message = reasons[reason][localeOf(c)];
  return new Refusal(422, message, { message });
}

// What is refused is decided by the data, so that every refusal can be tried by hand.
export const isDeclinedCard = (last4: string | null | undefined) => last4 === '0002';
/**
 * Three to six digits pass unless all are zeros: '0001' is accepted, while '0000' and '12' are
 * wrong.
 */
export const isWrongCode = (code: string) => !/^\d{3,6}$/.test(code) || /^0+$/.test(code);
/**
 * Served numbers have +966, +971 or 0, then a 5 and eight more digits without spaces, and don't
 * end in 99.
 */
export const isUnservedPhone = (phone: string) => !/^(\+966|\+971|0)5\d{8}$/.test(phone) || phone.endsWith('99');

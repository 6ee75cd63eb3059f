/*
 * Turns a named reason into an error with its HTTP status and a message in the language of the
 * request. The error is only made here: the caller has to throw it.
 */
import type { Context } from 'hono';

import { localeOf, Refusal } from '../support/http';

/**
 * Each row is read by position: status, English, Arabic. `as const` keeps the rows as exact
 * tuples, and the keys are the reasons that refusal accepts, so a misspelt one doesn't compile.
 */
const REASONS = {
  wrongLogin: [401, 'Invalid email or password', 'البريد الإلكتروني أو كلمة المرور غير صحيحة'],
  wrongProviderToken: [401, 'This sign-in could not be verified', 'تعذّر التحقق من تسجيل الدخول'],
  notYours: [403, 'This is not your account', 'هذا الحساب ليس حسابك'],
  noGuest: [404, 'No guest account with this email on this device', 'لا يوجد حساب ضيف بهذا البريد على هذا الجهاز'],
  noName: [422, "Name can't be blank", 'الاسم مطلوب'],
  wrongEmail: [422, 'Email is invalid', 'البريد الإلكتروني غير صالح'],
  takenEmail: [422, 'Email has already been taken', 'البريد الإلكتروني مستخدم من قبل'],
  memberEmail: [422, 'This email belongs to an account. Please log in.', 'هذا البريد مسجّل لدينا. يرجى تسجيل الدخول.'],
  noPhone: [422, 'Please add a phone number first', 'يرجى إضافة رقم الهاتف أولًا'],
  wrongCode: [422, 'This code is not valid', 'الرمز غير صحيح'],
  shortPassword: [422, 'Password is too short (minimum is 6 characters)', 'كلمة المرور قصيرة (6 أحرف على الأقل)'],
  otherPassword: [422, "Password confirmation doesn't match", 'تأكيد كلمة المرور غير مطابق'],
  wrongBirthDate: [422, "A child's date of birth is invalid", 'تاريخ ميلاد أحد الأطفال غير صالح'],
} as const;

export function refusal(c: Context, reason: keyof typeof REASONS): Refusal {
  const [status, en, ar] = REASONS[reason];
  // For `noName` in Arabic this gives 422 with that row's third entry. A further language would
  // need a column above and a key here.
  return new Refusal(status, { en, ar }[localeOf(c)]);
}

import { isCityIn } from '../cityGroups';
import { containsEmail, isEmail } from '../text/email';

/** What the sign-up and a guest's completion ask for. */
export type AccountForm = { name: string; email: string; phone: string; password: string; repeatPassword: string };

type Check<Message> = [fails: (form: AccountForm) => boolean, message: Message];

const SIGN_UP_PHONES = [/^(?:\+?971|\+?966|0)\d{9}$/, /^\(?\d{3}\)?[-. ]?\d{3}[-. ]?\d{4}$/];

/** A number of the Emirates or of Saudi Arabia, or ten digits grouped 3-3-4. */
export const isSignUpPhone = (phone: string) => SIGN_UP_PHONES.some((pattern) => pattern.test(phone));

/** The test of the personal step and the profile, for any country. The "+" counts. Abroad a number has up to 15 digits. */
export const hasPhoneLength = (phone: string) =>
  phone.length >= 8 && phone.length <= (/^\+(?!971|966)/.test(phone) ? 16 : 13);

/** The text starts with a number of seven digits or more; leading zeros don't count. */
export const startsWithPhoneNumber = (phone: string | null | undefined) => /^\+?0*[1-9]\d{6}/.test(phone ?? '');

/** The country in which the sign-up's phone field starts. */
export const signUpCountry = (cityId: number | null) => (isCityIn('emiratesPhoneAtSignUp', cityId) ? 'ae' : 'sa');

/** A message is a text's key; `t` checks it where it is shown. */
const firstFault =
  <const Message extends string>(checks: Check<Message>[]) =>
  (form: AccountForm) =>
    checks.find(([fails]) => fails(form))?.[1];

export const signUpFault = firstFault([
  [({ name }) => !name, 'reservation.validation.name'],
  [({ email }) => !email, 'reservation.validation.address'],
  [({ email }) => !isEmail(email), 'reservation.validation.wrong_email'],
  [({ phone }) => !isSignUpPhone(phone), 'reservation.validation.phone'],
  [({ password }) => !password, 'register.new.step1.password_placeholder'],
  [({ repeatPassword }) => !repeatPassword, 'reservation.validation.repeat_required'],
  [({ password, repeatPassword }) => password !== repeatPassword, 'reservation.validation.repeat_match'],
]);

export const completionFault = firstFault([
  [({ name }) => !name, 'reservation.validation.name'],
  [({ email }) => !containsEmail(email), 'reservation.validation.address'],
  [({ phone }) => !startsWithPhoneNumber(phone), 'reservation.validation.phone'],
  [({ password, repeatPassword }) => !password || !repeatPassword, 'register.new.step1.password_placeholder'],
  [({ password, repeatPassword }) => password !== repeatPassword, 'register.password_message'],
]);

/*
 * Decides from city, system and switches which payment methods and loyalty programmes are
 * available, and validates what is typed for them. A validator returns the name of one problem, or
 * null when there is none. The phone checks share a helper that tells an empty number from a
 * malformed one, and the points check combines one of them with the amount check.
 */
import type { Switch } from '@/types/config';
import type { LoyaltyProgram, MobilyOption, PaymentMethod } from '@/types/payment';

import { isCityIn } from '../cityGroups';
import { digitsOf } from '../text/digits';
import { amountProblem, isAffordable, type AmountProblem } from './loyalty';

// What the older checkout offers, and what its forms accept. The newer one has lists and checks of its own.

export const offersLoyalty = (cityId?: number | null) => isCityIn('olderCheckoutLoyalty', cityId);
export const takesStcPay = (cityId?: number | null) => isCityIn('olderCheckoutStcPay', cityId);

/**
 * Compared letter for letter, so a translated name brings no stcPay.
 */
const STC_CITY_NAMES = ['Jeddah', 'Riyadh', 'Eastern Province'];

type Setting = { os: string; cityId?: number | null; cityName: string; enableTamara: Switch; useTamara: boolean };

export function offeredMethods({ os, cityId, cityName, enableTamara, useTamara }: Setting): PaymentMethod[] {
  const methods: PaymentMethod[] = ['creditCard'];
  if (os === 'ios') methods.push('applePay');
  // The switch must be the text "true"; the boolean true doesn't pass.
  if (isCityIn('olderCheckoutTamara', cityId) && enableTamara === 'true' && useTamara) methods.push('tamara');
  if (STC_CITY_NAMES.includes(cityName)) methods.push('stcPay');
  return methods;
}

export const tamaraCountry = (cityId?: number | null) => (isCityIn('emiratesPhoneAtTamara', cityId) ? 'ae' : 'sa');

export type PhoneProblem = 'missingPhone' | 'invalidNumber';

function phoneProblem(phone: string, isValid: boolean): PhoneProblem | null {
  // Emptiness is judged first, so callers may pass the failed pattern of an empty phone and still
  // get "missingPhone".
  if (!phone) return 'missingPhone';
  return isValid ? null : 'invalidNumber';
}

/**
 * The plus sign counts: "+971501234567" has 13 characters.
 */
export const tamaraPhoneProblem = (phone: string) => phoneProblem(phone, phone.length === 13);
export const stcPhoneProblem = (phone: string) => phoneProblem(phone, /^\d{8,15}$/.test(digitsOf(phone)));
/**
 * Ten characters that begin with 05: "0512345678" passes, "05123456789" has one too many.
 */
const localPhoneProblem = (phone: string) => phoneProblem(phone, /^05.{8}$/.test(phone));

type Switches = Record<'enable_merit_ui' | 'enable_mobily_ui' | 'enable_alrajhi_earn_ui', Switch>;

export function offeredPrograms({ enable_merit_ui }: Switches): LoyaltyProgram[] {
  const always: LoyaltyProgram[] = ['Alrajhi', 'Qitaf', 'Mobily'];
  // Any truthy value adds Merit, even the text "false"; an empty text leaves it out.
  return enable_merit_ui ? [...always, 'Merit'] : always;
}

/** Merit has no buttons: its form opens with its tile. */
export const programButtons = (program: LoyaltyProgram, switches: Switches) => ({
  earns: program === 'Alrajhi' ? switches.enable_alrajhi_earn_ui === 'true' : program !== 'Merit',
  pays: program === 'Mobily' ? switches.enable_mobily_ui === 'true' : program !== 'Merit',
});

export type PointsProblem = PhoneProblem | 'missingCard' | 'invalidCard' | AmountProblem;

/** The first fault of a programme's form. `number` is the phone, or Merit's card number. */
export function pointsProblem(program: LoyaltyProgram, number: string, amount: string, total: number) {
  // Mobily returns before the amount is read, so an empty amount is no problem here.
  if (program === 'Mobily') return localPhoneProblem(number);
  // A missing number outranks the amount, but a malformed one comes after it: "12" with 101 of 100
  // gives "maxAmount".
  if (!number) return program === 'Merit' ? 'missingCard' : 'missingPhone';
  const ofMeritCard = number.length > 50 ? 'invalidCard' : null;
  return amountProblem(amount, total) ?? (program === 'Merit' ? ofMeritCard : localPhoneProblem(number));
}

export const affordableOptions = (options: MobilyOption[], total: number) =>
  options.filter((option) => isAffordable(option, total));

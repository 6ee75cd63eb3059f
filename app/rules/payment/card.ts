import type { SavedCard } from '@/types/account';
import type { Failure } from '@/types/failure';
import type { CardDetails, CardFields } from '@/types/payment';

import { digitsOf } from '../text/digits';

function sharedStart(text: string, other: string): number {
  const end = [...text].findIndex((sign, place) => sign !== other[place]);
  return end < 0 ? text.length : end;
}

const reversed = (text: string) => [...text].reverse().join('');

/** Whether a single key made `text` out of `before`, and not at its end. */
function isKeyWithin(text: string, before: string): boolean {
  const start = sharedStart(text, before);
  const end = sharedStart(reversed(text.slice(start)), reversed(before.slice(start)));
  return end > 0 && text.length - start - end <= 1;
}

/**
 * Phones lose the caret's place when a field's text is shaped anew: a key elsewhere than at the end is taken as it is,
 * or not at all.
 */
const shaped = (text: string, before: string, allowed: RegExp, shape: (digits: string) => string) =>
  isKeyWithin(text, before) ? (allowed.test(text) ? text : before) : shape(digitsOf(text));

/** "4242 4242 4242 4242", while it is typed over the text `before`. */
export const formatCardNumber = (text: string, before: string) =>
  shaped(text, before, /^( *\d){0,19} *$/, (digits) => digits.slice(0, 19).replace(/(\d{4})(?=\d)/g, '$1 '));

/** "07/29", likewise. The slash comes with the third digit, so that it can be deleted. */
export const formatExpiry = (text: string, before: string) =>
  shaped(text, before, /^\d{0,2}\/?\d{0,2}$/, (digits) =>
    digits
      .replace(/^[2-9]/, '0$&')
      .replace(/^(\d\d)20(\d\d)$/, '$1$2')
      .slice(0, 4)
      .replace(/^(\d\d)(?=\d)/, '$1/'),
  );

const isAmex = (number: string) => /^3[47]/.test(digitsOf(number));
const cvvLength = (number: string) => (isAmex(number) ? 4 : 3);

/** A phone that fills in the card may give its code first: until there is a number, it keeps the fourth digit. */
export const formatCvv = (text: string, number: string) => digitsOf(text).slice(0, number ? cvvLength(number) : 4);

/** The brands that we have a picture of. */
export function brandOf(number: string): 'visa' | 'mastercard' | null {
  const digits = digitsOf(number);
  if (digits.startsWith('4')) return 'visa';
  return /^(5[1-5]|2[2-7])/.test(digits) ? 'mastercard' : null;
}

function hasValidChecksum(number: string): boolean {
  const weighted = [...number].reverse().map((digit, place) => Number(digit) * (place % 2 ? 2 : 1));
  return weighted.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}

/** The card as the gateway wants it, or null while it is incomplete, mistyped or expired. */
export function readCard(fields: CardFields, today: Date): CardDetails | null {
  const number = digitsOf(fields.number);
  const cvv = digitsOf(fields.cvv);
  const expiry = digitsOf(fields.expiry);
  const month = Number(expiry.slice(0, 2));
  const year = 2000 + Number(expiry.slice(2));
  const isValid =
    /^\d{13,19}$/.test(number) &&
    hasValidChecksum(number) &&
    cvv.length === cvvLength(number) &&
    /^(0[1-9]|1[0-2])\d\d$/.test(expiry) &&
    today < new Date(year, month, 1);
  return isValid ? { number, expiry_month: month, expiry_year: year, cvv } : null;
}

/** The gateway has looked at the card, and won't take it. */
export const isCardRefusal = (failure?: Failure) => [400, 422].includes(failure?.response?.status ?? 0);

/** A number of the usual length that adds up: the form moves on to the next field. */
export const isWholeNumber = (number: string) =>
  digitsOf(number).length === (isAmex(number) ? 15 : 16) && hasValidChecksum(digitsOf(number));

/** Filled in to the end, and wrong. Nobody is scolded while still typing. */
export const isMistyped = (fields: CardFields, today: Date) =>
  digitsOf(fields.number).length >= 13 &&
  digitsOf(fields.expiry).length === 4 &&
  fields.cvv.length >= cvvLength(fields.number) &&
  !readCard(fields, today);

/** The card to choose when this one is removed: the next, else the one before. */
export function cardAfter(cards: SavedCard[], removedId: number): SavedCard | undefined {
  const place = cards.findIndex(({ id }) => id === removedId);
  return cards[place + 1] ?? cards[place - 1];
}

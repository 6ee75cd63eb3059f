import { latinDigits } from './digits';

/** Every country's; none begins another. */
const DIAL_CODE = /^(?:1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|[2-9]\d\d)/;

/** What America, Russia and Hungary dial in front of a number at home only. Elsewhere that's a 0, or nothing. */
const HOME_PREFIXES: Record<string, RegExp> = { 1: /^1/, 7: /^[78](?=\d{10})/, 36: /^06/ };

/** Italy, Ivory Coast, Benin, Gabon and Congo: the 0 is part of the number. */
const CODES_BEFORE_0 = ['39', '225', '229', '241', '242'];

/** The Emirates and Saudi Arabia. */
const LOCAL = /^(?:971|966)/;

/**
 * The number that a phone field's text means, as screens get it: "+", dial code and digits. A text without a code is a
 * home number of the country whose `dialCode` stands there.
 */
export function phoneText(typed: string, dialCode: number): string {
  const own = `+${dialCode}`;
  const text = latinDigits(typed).replace(/[^\d+]/g, '');
  if (own.startsWith(text)) return own;

  // What was typed in front of the code belongs behind it. There, a whole number with a "+" counts alone.
  const inOrder = text.endsWith(own) ? own + text.slice(0, -own.length) : text;
  const last = inOrder.replace(/^.*\+(?=\d{8})/, '+');
  const digits = last.replace(/\D/g, '');
  const hasCode = /^\+[1-9]/.test(last) || (digits.startsWith(`${dialCode}`) && digits.length > 10);
  return international(hasCode ? digits : dialCode + digits);
}

function international(digits: string): string {
  const code = DIAL_CODE.exec(digits)?.[0] ?? '';
  const number = digits.slice(code.length);
  if (/^00[1-9]\d{7}/.test(number)) return international(number.slice(2));

  // Too long for one number: a whole one without its "+" follows the code. Behind ours, one with a 5 is just too long.
  const bringsCode = LOCAL.test(code) ? /^[^05]/.test(number) : LOCAL.test(number) || number.startsWith(code);
  if (code && (digits.length > 13 || number.length > 11) && bringsCode) return international(number);

  const homePrefix = HOME_PREFIXES[code] ?? /^0(?=[1-9])/;
  return `+${code}${CODES_BEFORE_0.includes(code) ? number : number.replace(homePrefix, '')}`;
}

type Dialled = { dialling_code: number; country_code: string };

/** Of those that share the codes 1, 7 and 381. */
const MAIN_COUNTRIES = ['US', 'RU', 'RS'];

/** The country whose flag a number shows: the chosen one while the number fits it, else the one it dials. */
export function countryOfNumber<Country extends Dialled>(
  text: string,
  chosen: Country,
  all: readonly Country[],
): Country {
  const fits = ({ dialling_code }: Dialled) => text.startsWith(`+${dialling_code}`);
  const fitting = fits(chosen) ? [chosen] : all.filter(fits);
  return fitting.find(({ country_code }) => MAIN_COUNTRIES.includes(country_code)) ?? fitting[0] ?? chosen;
}

import { latinDigits } from './digits';

/**
 * The text of a phone field as screens get it: "+" and digits. Arabic digits count, "00" stands for "+", and a number
 * without either is one of the field's country.
 */
export const phoneText = (typed: string, dialCode: number): string =>
  international(typed, dialCode)
    // A whole number pasted behind the dial code may begin with "00". A few digits may be what is left of an edited one.
    .replace(new RegExp(`^\\+(${dialCode})?00(?=\\d{8})`), '+')
    // Or with its bare code. Elsewhere a number may begin like that: "+91 91…" is an Indian mobile.
    .replace(/^\+(971|966)(?=(971|966)0?\d{9}$)/, '+')
    // In the Emirates and Saudi Arabia people type their own number with its 0, also behind the dial code.
    .replace(/^(\+971|\+966)0(?=\d{9}$)/, '$1');

function international(typed: string, dialCode: number): string {
  const latin = latinDigits(typed);
  // A whole number pasted behind the dial code brings its own "+".
  const digits = latin.slice(Math.max(0, latin.search(/\+[^+]+$/))).replace(/\D/g, '');
  if (typed.includes('+') || digits.startsWith(String(dialCode))) return `+${digits}`;
  return digits.startsWith('00') ? `+${digits.slice(2)}` : `+${dialCode}${digits.replace(/^0/, '')}`;
}

type Dialled = { dialling_code: number };

/** The country whose flag a number shows: the chosen one while the number fits it, else the one it dials. */
export function countryOfNumber<Country extends Dialled>(
  text: string,
  chosen: Country,
  all: readonly Country[],
): Country {
  const fits = ({ dialling_code }: Dialled) => text.startsWith(`+${dialling_code}`);
  return fits(chosen) ? chosen : (all.filter(fits).sort((a, b) => b.dialling_code - a.dialling_code)[0] ?? chosen);
}

import { digitsOf, latinDigits } from './digits';

/** Egypt, France, Britain, Germany … write the 0 in front of a number at home only. In Italy it's part of the number. */
const CODES_WITHOUT_0 = '20|33|44|49|61|63|90|91|92|94|212|213|249|880|961|962|963|964|967|970';
const BEFORE_0 = new RegExp(`^\\+(${CODES_WITHOUT_0})0(?=[1-9]\\d{6})`);

/**
 * The text of a phone field as screens get it: "+" and digits. Arabic digits count, "00" stands for "+", and a number
 * without either is one of the field's country. `shown` is what stood in the field before.
 */
export function phoneText(typed: string, dialCode: number, shown = `+${dialCode}`): string {
  const text = international(meantBy(latinDigits(typed), `+${dialCode}`, shown), dialCode);
  // While a digit is being corrected, the number's second one may be a 0 that follows the code.
  if (typed.startsWith('+') && isDeletion(typed, shown)) return text;

  return (
    text
      // No country's code begins with 0: only the "+" of an earlier number was left.
      .replace(/^\+(?=0)/, `+${dialCode}`)
      // A whole number pasted behind the dial code may begin with "00". A few digits may be what is left of an edited one.
      .replace(new RegExp(`^\\+${dialCode}00(?=\\d{8})`), '+')
      // Or with its bare code. Elsewhere a number may begin like that: "+91 91…" is an Indian mobile.
      .replace(/^\+(971|966)(?=(971|966)\d{8})/, '+')
      // In the Emirates and Saudi Arabia people type their own number with its 0, also behind the dial code.
      .replace(/^(\+971|\+966)0(?=\d{9}$)/, '$1')
      .replace(BEFORE_0, '+$1')
  );
}

/** Where the cursor belongs once a field holds `text` for what was typed: in front of the digits it was in front of. */
export function cursorIn(text: string, typed: string, shown: string): number {
  const { behind } = unchanged(typed, shown);
  const rest = digitsOf(typed.slice(typed.length - behind));
  // Digits typed in front of everything have moved behind the code.
  return behind < shown.length && text.endsWith(rest) ? text.length - rest.length : text.length;
}

/** How many characters an edit left alone, in front of it and behind it. */
function unchanged(typed: string, shown: string) {
  const most = Math.min(typed.length, shown.length);
  let before = 0;
  while (before < most && typed[before] === shown[before]) before++;
  let behind = 0;
  while (behind < most - before && typed.at(-1 - behind) === shown.at(-1 - behind)) behind++;
  return { before, behind };
}

function isDeletion(typed: string, shown: string): boolean {
  const { before, behind } = unchanged(typed, shown);
  return typed.length < shown.length && before + behind === typed.length;
}

/** What the field should hold after an edit that its "+" and dial code were in the way of. */
function meantBy(typed: string, ownCode: string, shown: string): string {
  // Behind the bare code a "+" begins another number. Elsewhere it's neither added nor taken away by itself.
  if (typed === `${ownCode}+`) return '+';
  const digits = digitsOf(typed);
  if (digits && digits === digitsOf(shown)) return shown;

  // In front of the code digits don't belong, and a whole number replaces what was there.
  const before = shown.startsWith('+') && typed.endsWith(shown) ? typed.slice(0, -shown.length) : '';
  if (before) return before.startsWith('+') ? before : shown + before;

  // No country's own numbers have twelve digits: pasted, they bring a code.
  const added = shown === ownCode && typed.startsWith(ownCode) ? typed.slice(ownCode.length) : typed;
  return /^[1-9]\d{11}/.test(added.replace(/[^\d+]/g, '')) ? `+${added}` : typed;
}

function international(typed: string, dialCode: number): string {
  // A whole number pasted behind the dial code brings its own "+".
  const digits = typed.slice(Math.max(0, typed.search(/\+[^+]+$/))).replace(/\D/g, '');
  if (typed.includes('+') || digits.startsWith(String(dialCode))) return `+${digits}`;
  return digits.startsWith('00') ? `+${digits.slice(2)}` : `+${dialCode}${digits.replace(/^0/, '')}`;
}

type Dialled = { dialling_code: number; country_code: string };

/** Of those that share the codes 1, 7 and 381. */
const MAIN_COUNTRIES = ['US', 'RU', 'RS'];

const rankOf = ({ dialling_code, country_code }: Dialled) =>
  dialling_code + (MAIN_COUNTRIES.includes(country_code) ? 0.5 : 0);

/** The country whose flag a number shows: the chosen one while the number fits it, else the one it dials. */
export function countryOfNumber<Country extends Dialled>(
  text: string,
  chosen: Country,
  all: readonly Country[],
): Country {
  const fits = ({ dialling_code }: Dialled) => text.startsWith(`+${dialling_code}`);
  return fits(chosen) ? chosen : (all.filter(fits).sort((a, b) => rankOf(b) - rankOf(a))[0] ?? chosen);
}

/*
 * Pins down three things about phone numbers: what a whole typed text means, what becomes of a
 * number entered step by step, and which flag it shows. The first table calls phoneText directly.
 * The second goes through edited, which hands each corrected text and cursor on to the next key.
 * The third asks countryOfNumber with the theme's list of countries.
 */
import { countries, countryByCode } from '@/theme/countries';
import type { Country } from '@/types/country';

import { countryOfNumber, cursorIn, phoneText } from './phone';

// Length decides many rows. In +97100966501234567 the 00 is followed by a whole number, so the 971
// in front is dropped; in +9710012345 only five digits follow the 00, and all stays as typed.
test.each([
  ['+971 50-123 4567', '+971501234567'],
  ['+966٥٠١۲', '+9665012'],
  ['+971+966 50 123 4567', '+966501234567'],
  ['+97150+', '+97150'],
  ['00962 7', '+9627'],
  ['97150', '+97150'],
  ['050 123', '+97150123'],
  ['+9710501234567', '+971501234567'],
  ['+966 ٠٥٠١٢٣٤٥٦٧', '+966501234567'],
  ['+971050123456', '+971050123456'],
  ['+390612345678', '+390612345678'],
  ['+', '+'],
  ['', '+971'],
  ['+97100966 50 123 4567', '+966501234567'],
  ['+00966 50 123 4567', '+966501234567'],
  ['+9710012345', '+9710012345'],
  ['+971971 50 123 4567', '+971501234567'],
  ['+966971 050 123 4567', '+971501234567'],
  ['+97197150', '+97197150'],
  ['+919198765432', '+919198765432', 91],
])('typed "%s" is "%s"', (typed, text, dialCode = 971) => {
  expect(phoneText(typed, dialCode)).toBe(text);
});

/** Types, pastes or (with "<") deletes, as the field does: it places the cursor in a text that it corrects. */
function edited(shown: string, keys: string[], fromEnd: number, dialCode: number): string {
  // Counts the characters behind the cursor. Typing and deleting happen in front of it, so the
  // count holds until a correction changes the text.
  let rest = fromEnd;
  return keys.reduce((text, key) => {
    const at = text.length - rest;
    // At the very start "<" deletes nothing; without Math.max, slice(0, -1) would keep nearly the
    // whole text and double it.
    const typed = (key === '<' ? text.slice(0, Math.max(0, at - 1)) : text.slice(0, at) + key) + text.slice(at);
    const corrected = phoneText(typed, dialCode, text);
    if (corrected !== typed) rest = corrected.length - cursorIn(corrected, typed, text);
    return corrected;
  }, shown);
}

// A string in the list is one paste, a spread string is typed key by key. Pasting 0501234567 four
// from the end of +971 puts it in front of the code, and phoneText moves the code back to the
// front.
test.each([
  ['+971', [...'+91 98765 43210'], 0, '+919876543210'],
  ['', [...'+91 98765 43210'], 0, '+919876543210'],
  ['+971', [...'00966 50 123 4567'], 0, '+966501234567'],
  ['+971', [...'971 050 123 4567'], 0, '+971501234567'],
  ['+971', [...'0501234567'], 4, '+971501234567'],
  ['+971', ['0501234567'], 4, '+971501234567'],
  ['+971', ['+966 50 123 4567'], 4, '+966501234567'],
  ['+971', ['919876543210'], 0, '+919876543210'],
  ['+97150', ['+966501234567'], 0, '+966501234567'],
  ['501234567', ['+971'], 9, '+971501234567'],
  ['+971501234567', ['+'], 4, '+971501234567'],
  ['+971501234567', ['<', '5'], 4, '+971501254567'],
  ['+97150', [...'<<<<<<', ...'0501234567'], 0, '+971501234567'],
  ['+97150', [...'<<<<<', ...'0501234567'], 0, '+971501234567'],
  ['+9198765', ['<'], 7, '+9198765'],
  ['+71501234567', ['9'], 11, '+971501234567'],
  ['+20', [...'01012345678'], 0, '+201012345678', 20],
  ['+971', [...'+2001012244567'], 0, '+201012244567'],
  ['+201012345678', ['<', '1'], 9, '+201012345678'],
  ['0501234567', ['<', '5'], 4, '+971501254567'],
  ['+971', ['971 4 123 4567'], 0, '+97141234567'],
  ['+971', [...'+962 07 9012 3456'], 0, '+962790123456'],
  ['+971', [...'+39 06 1234 5678'], 0, '+390612345678'],
  ['+20', [...'00971 50 123 4567'], 0, '+971501234567', 20],
])('"%s" edited by %j, %i from the end, is "%s"', (shown, keys, fromEnd, text, dialCode = 971) => {
  expect(edited(shown, keys, fromEnd, dialCode)).toBe(text);
});

const flagOf = (text: string, chosen: string) =>
  countryOfNumber(text, countryByCode(chosen) as Country, countries.list).country_code;

// +1212 fits both CA and US: a chosen CA stays, but from AE the main country US wins. +9 fits no
// whole dial code, so the chosen flag remains.
test.each([
  ['+1212', 'CA', 'CA'],
  ['+1212', 'AE', 'US'],
  ['+7916', 'AE', 'RU'],
  ['+381', 'AE', 'RS'],
  ['+97150', 'US', 'AE'],
  ['+9', 'AE', 'AE'],
])('the flag of "%s", chosen %s, is %s', (text, chosen, shown) => {
  expect(flagOf(text, chosen)).toBe(shown);
});

/*
 * Checks the card form's rules: which cards are accepted, how number and expiry are reshaped while
 * typed, and when the form objects. The dates are passed in, so the results don't depend on the
 * day of the run. The formatting tables give the text before a key, the text after it, and what
 * the field then shows.
 */
import { formatCardNumber, formatExpiry, isMistyped, readCard } from './card';

const card = { number: '4242 4242 4242 4242', expiry: '03/27', cvv: '100' };

// Months count from zero in Date, so today is 31 March 2027. A card of 03/27 holds until 1 April,
// and one of 02/27 ended on 1 March.
test.each([
  ['a card in its last month', {}, true],
  ['Arabic digits', { cvv: '١٠٠' }, true],
  ['an Amex card with four digits', { number: '378282246310005', cvv: '1000' }, true],
  ['a mistyped number', { number: '4242 4242 4242 4243' }, false],
  ['an expired card', { expiry: '02/27' }, false],
  ['a thirteenth month', { expiry: '13/29' }, false],
  ['a short CVV', { cvv: '10' }, false],
])('%s', (_, fields, isValid) => {
  expect(readCard({ ...card, ...fields }, new Date(2027, 2, 31)) !== null).toBe(isValid);
});

// A pasted number that shares only its first and last digit with the old one has 17 signs between
// them, so it is shaped anew. A single key within leaves at most one, and the text is kept, or
// refused if it has a dot or a twentieth digit.
test.each([
  ['a fifth digit', '4242', '42424', '4242 4'],
  ['its deletion', '4242 4', '4242 ', '4242'],
  ['a number that is filled in', '4111 1', '4242424242424242', '4242 4242 4242 4242'],
  ['one that is pasted over another', '4111 1111 1111 1112', '4242-4242-4242-4242', '4242 4242 4242 4242'],
  ['the first digit deleted', '4242 4242', '242 4242', '242 4242'],
  ['a gap deleted', '4242 4242', '42424242', '42424242'],
  ['a digit typed before a gap', '4242 4242', '42429 4242', '42429 4242'],
  ['a selection typed over', '4242 4242 4242', '49242', '49242'],
  ['the next digit at the end', '42429 4242', '42429 42421', '4242 9424 21'],
  ['a dot within', '4242 4242', '4242. 4242', '4242 4242'],
  ['a twentieth digit within', '4242 4242 4242 4242 424', '49242 4242 4242 4242 424', '4242 4242 4242 4242 424'],
])('a card number takes its shape at the end, and moves no gap elsewhere: %s', (_, before, text, shown) => {
  expect(formatCardNumber(text, before)).toBe(shown);
});

// "017/29" differs from "07/29" by one sign within, but has three digits before the slash, so the
// old text stays.
test.each([
  ['', '1', '1'],
  ['', '7', '07'],
  ['07/2', '07/', '07'],
  ['07', '072', '07/2'],
  ['', '07/2029', '07/29'],
  ['07/29', '0729', '0729'],
  ['07/29', '0/29', '0/29'],
  ['0/29', '08/29', '08/29'],
  ['07/29', '017/29', '07/29'],
])('an expiry date of "%s" that becomes "%s" shows "%s"', (before, text, shown) => {
  expect(formatExpiry(text, before)).toBe(shown);
});

// Three rows are one CVV digit short, two of them because an Amex card needs four; the form stays
// silent until that digit is there.
test.each([
  ['a card that is still being typed', { number: '4242 4242 4242 4243', cvv: '10' }, false],
  ['an Amex card before its fourth digit', { number: '3782 8224 6310 005' }, false],
  ['a wrong card that is filled in', { number: '4242 4242 4242 4243' }, true],
  ['an Amex card whose first gap has moved', { number: '3 782 8224 6310 005', cvv: '100' }, false],
])('whether the form objects to %s', (_, fields, objects) => {
  expect(isMistyped({ ...card, ...fields }, new Date(2027, 2, 31))).toBe(objects);
});

import { formatCardNumber, formatExpiry, isMistyped, readCard } from './card';

const card = { number: '4242 4242 4242 4242', expiry: '03/27', cvv: '100' };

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

test('numbers and dates take their shape while they are typed', () => {
  expect(['4242', '42424', '4242-4242 '].map(formatCardNumber)).toEqual(['4242', '4242 4', '4242 4242']);
  expect(['1', '7', '07/', '072', '07/2029'].map(formatExpiry)).toEqual(['1', '07', '07', '07/2', '07/29']);
});

test.each([
  ['a card that is still being typed', { number: '4242 4242 4242 4243', cvv: '10' }, false],
  ['an Amex card before its fourth digit', { number: '3782 8224 6310 005' }, false],
  ['a wrong card that is filled in', { number: '4242 4242 4242 4243' }, true],
])('whether the form objects to %s', (_, fields, objects) => {
  expect(isMistyped({ ...card, ...fields }, new Date(2027, 2, 31))).toBe(objects);
});

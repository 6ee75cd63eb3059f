/*
 * Compares the strict and the lenient test on the same texts: addresses with a "+", a blank around
 * them or a doubled dot fail the first and still pass the second.
 */
import { containsEmail, isEmail } from './email';

test.each([
  ['layla@example.com', true, true],
  ['layla.al-hassan_2@mail.example.co.uk', true, true],
  ['layla+kids@example.com', false, true],
  [' layla@example.com ', false, true],
  ['layla..hassan@example.com', false, true],
  ['layla@example.c', false, true],
  ['layla@example', false, false],
  ['layla @example.com', false, false],
  ['', false, false],
  [null, false, false],
])('%j: whole %s, contained %s', (text, whole, contained) => {
  expect([isEmail(text), containsEmail(text)]).toEqual([whole, contained]);
});

// A pattern with several ways to split the same letters would try them all before giving up, and
// the time doubles with each letter; 32 are enough to show it.
test('a long name without "@" is refused at once', () => {
  const start = Date.now();
  expect(isEmail('a'.repeat(32))).toBe(false);
  expect(Date.now() - start).toBeLessThan(500);
});

/*
 * Runs whole sentences through withLinks and checks both halves of its promise: the right
 * addresses are found, and no character of the text is lost.
 */
import { withLinks } from './links';

test.each([
  ['Book at https://zoo.test/a?b=1.', ['https://zoo.test/a?b=1']],
  ['(http://one.test) or\nwww.two.test/map, today', ['http://one.test', 'https://www.two.test/map']],
  ['احجز عبر https://zoo.test، اليوم', ['https://zoo.test']],
  ['javascript:alert(1) tel:123 file:///etc https:///nowhere', []],
  ['', []],
])('%p links to %j and loses nothing', (text, addresses) => {
  const pieces = withLinks(text);
  // A piece without an address adds an empty list, so flatMap leaves it out.
  expect(pieces.flatMap(({ address }) => address ?? [])).toEqual(addresses);
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
});

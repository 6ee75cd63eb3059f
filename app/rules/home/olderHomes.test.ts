/*
 * Checks the rules of the older homes: days left to a booking, the forced sign-up, picture
 * addresses and the weekend's text.
 */
import dayjs from 'dayjs';

import { tenantOf } from '../../../server/data/cities';
import { daysLeft, isSignUpForced, shortcutDays, variantAdvertPicture, variantCardPicture } from './olderHomes';

// The difference runs from noon to the date's midnight and is cut towards zero: 9.5 days give 9,
// and -2.5 give -2. An unreadable or missing date counts as 0.
test.each([
  ['2030-05-11', 0],
  ['2030-05-20', 9],
  ['2030-05-10', 0],
  ['2030-05-08', -2],
  ['soon', 0],
  [null, 0],
])('at noon on the 10th, a booking for %s has %i days left', (date, days) => {
  expect(daysLeft(date, dayjs('2030-05-10T12:00'))).toBe(days);
});

// City 1 stands for Dubai, where the 'buy' half is spared. Start 30 divides by three, but the
// exception for tenth starts wins.
test.each([
  ['on the third start of its half', null, 3, 1, '3rd', true],
  ['for the other half outside Dubai', null, 6, 2, 'buy', true],
  ['not for the other half in Dubai', null, 6, 1, 'buy', false],
  ['not on other starts', null, 4, 1, '3rd', false],
  ['not on a tenth start', null, 30, 1, '3rd', false],
  ['not with an account', 7, 3, 1, '3rd', false],
  ['not outside the experiment', null, 3, 2, undefined, false],
])('signing up is forced %s', (_, id, startups, city, variant, expected) => {
  const version = variant ? { tag: '', variant } : undefined;
  expect(isSignUpForced({ id, startups, tenant: tenantOf(city, 'en') }, version)).toBe(expected);
});

// The width is 0.65 * 400 = 260, and the address's old query is dropped. A Cloudinary address gets
// its size in the path instead.
test('pictures are asked for at their size', () => {
  expect(variantCardPicture('https://a.test/1.jpg?v=2', 400)).toBe('https://a.test/1.jpg?tr=w-260,fo-auto,q-90');
  expect(variantCardPicture('https://cloudinary.test/upload/1', 400)).toBe('https://cloudinary.test/upload/w_260/1');
  expect(variantAdvertPicture({ id: 1, new_screen_image: null, image: 'old?v=2' }, 400)).toBe('old?tr=h-342.6,q-90');
  expect(variantAdvertPicture({ id: 1 }, 400)).toBeUndefined();
});

test("a weekend that isn't known has no text", () => {
  expect(shortcutDays(dayjs('2030-05-11'), dayjs('2030-05-12'))).toBe('May 11 - May 12');
  expect(shortcutDays(dayjs(null), dayjs(null))).toBe('');
});

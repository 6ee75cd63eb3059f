/*
 * Tests what the profile screen relies on: complaints about edited details, the choice of photo
 * and the typed confirmation.
 */
import { detailsFault, isConfirmation, photoOf } from './profile';

// Fields absent from the changes aren't tested, and a name never is. "+966" has 4 characters where
// 8 are needed.
test.each([
  ['nothing edited', {}, undefined],
  ['an empty name', { name: '' }, undefined],
  ['forty letters without "@"', { email: 'a'.repeat(40) }, 'wrong_email'],
  ['an emptied address', { email: '' }, 'wrong_email'],
  ['only the code of another country', { phone: '+966' }, 'phone'],
  ['a new address and number', { email: 'new@example.test', phone: '+966551234567' }, undefined],
])('changes: %s', (_, changes, fault) => {
  expect(detailsFault(changes)).toBe(fault && `reservation.validation.${fault}`);
});

// The cut comes behind the first picture ending, so ".png" in the query doesn't count. Without
// `avatar_url` the full address is ignored.
test.each([
  [null, '/a', 'https://cdn.test/me.JPG?v=1.png', 'https://cdn.test/me.JPG'],
  [null, '/a', 'https://cdn.test/me.jpeg/large', 'https://cdn.test/me.jpeg'],
  [null, '/a', 'https://cdn.test/me?v=1', 'https://cdn.test/me?v=1'],
  [null, null, 'https://cdn.test/missing.png', undefined],
  ['data:image/jpeg;base64,AA', '/a', 'https://cdn.test/me.png', 'data:image/jpeg;base64,AA'],
])('the photo of %s, %s and %s is %s', (avatar, avatar_url, full_avatar_url, shown) => {
  expect(photoOf({ avatar, avatar_url, full_avatar_url })).toBe(shown);
});

// Spaces and case don't count, but the whole text must match, not just a part.
test.each([
  [' Delete ', 'DELETE', true],
  ['حذف ', 'حذف', true],
  ['', 'DELETE', false],
  ["don't delete", 'DELETE', false],
])('"%s" confirms "%s": %s', (typed, word, confirms) => {
  expect(isConfirmation(typed, word)).toBe(confirms);
});

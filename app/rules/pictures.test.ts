/*
 * Checks the addresses that pictures are requested under, by size and by the server's protocol,
 * and the file names they are cached under.
 */
import { cachedPictureName, reachablePicture, sizedPicture, tilePicture } from './pictures';

// At a window of 400, Cloudinary gets 400 × 0.65 = 260 whatever the width. A banner goes by
// height: 375 / 1350 × 540 = 150. Just the first "upload/" is replaced, and an address without one
// stays unchanged.
test.each([
  ['https://pictures.test/a.jpg?v=3', 'Activity', 356.25, 'https://pictures.test/a.jpg?tr=w-356.25,q-90'],
  ['https://pictures.test/a.jpg', 'adBanner', 375, 'https://pictures.test/a.jpg?tr=h-150,q-90'],
  ['https://cloudinary.test/upload/upload/a?v=3', 'adBanner', 10, 'https://cloudinary.test/upload/w_260/upload/a?v=3'],
  ['https://cloudinary.test/a.jpg', 'Activity', 10, 'https://cloudinary.test/a.jpg'],
] as const)('%s as %s at %d', (address, kind, width, expected) => {
  expect(sizedPicture(address, kind, width, 400)).toBe(expected);
});

// Away from Cloudinary a wide tile makes no difference: the width is 260 again.
test.each([
  ['https://cloudinary.test/upload/q_30/a', true, 'https://cloudinary.test/upload/w_600/q_90/a'],
  ['https://cloudinary.test/upload/a', false, 'https://cloudinary.test/upload/w_250/a'],
  ['https://pictures.test/a.jpg?v=3', true, 'https://pictures.test/a.jpg?tr=w-260,q-90'],
])('%s on a tile, wide %p', (address, isWide, expected) => {
  expect(tilePicture(address, isWide, 400)).toBe(expected);
});

// Only a scheme at the very start is rewritten, so "http:" within a path or query stays.
test.each([
  ['http://pictures.test/a.jpg?from=http://b.test', 'https://pictures.test/a.jpg?from=http://b.test'],
  ['HTTP://pictures.test/a.jpg', 'https://pictures.test/a.jpg'],
  ['//pictures.test/a.jpg', '//pictures.test/a.jpg'],
  ['/http:/a.jpg', '/http:/a.jpg'],
  ['data:,http://a', 'data:,http://a'],
])('beside a server on https, %s is asked for as %s', (address, expected) => {
  expect(reachablePicture(address, 'https://api.test')).toBe(expected);
  expect(reachablePicture(address, 'http://localhost:8080')).toBe(address);
});

test('pictures whose addresses end alike get files of their own, with harmless names', () => {
  const names = ['1/cover.jpg', '2/cover.jpg', '2/cover.jpg?v=2', '2/..%2F..'].map((path) =>
    cachedPictureName(`https://pictures.test/${path}`),
  );
  expect(new Set(names).size).toBe(4);
  // Hexadecimal digits leave no room for slashes or dots from the address.
  for (const name of names) expect(name).toMatch(/^[0-9a-f]+\.jpg$/);
});

/*
 * Checks both ways to play a video: `videoAddress` adds the player's settings to a web address,
 * while `embedAddress` builds a new address from the video's id.
 */
import { embedAddress, videoAddress } from './videoAddress';

test.each([
  ['https://videos.test/embed/7', 'https://videos.test/embed/7?rel=0&controls=0&showinfo=0&autoplay=1'],
  ['https://videos.test/7?start=5#top', 'https://videos.test/7?start=5&rel=0&controls=0&showinfo=0&autoplay=1'],
  ['javascript:alert(1)', null],
  ['"><script src="https://evil.test">', null],
])('the video %p is played from %p', (link, address) => {
  expect(videoAddress(link)).toBe(address);
});

// The id is decoded, then encoded once, so "a%2Fb" doesn't end up as "a%252Fb" and a "/" in it
// can't add a path segment. "%2E%2E" gives null because it decodes to nothing but dots.
test.each([
  ['https://youtube.test/watch?v=abc', 'abc'],
  ['https://youtube.test/watch?v=abc&t=10', 'abc'],
  ['https://youtube.test/watch?rev=1&v=abc#end', 'abc'],
  ['https://youtu.test/abc?t=10', 'abc'],
  ['youtube.test/shorts/abc/', 'abc'],
  ['https://youtube.test/watch?v=../a%2Fb?c', '..%2Fa%2Fb%3Fc'],
  ['https://youtube.test/watch?v=100%', '100%25'],
  ['https://youtube.test/watch?v=%2E%2E', null],
  ['https://youtube.test', null],
  [null, null],
])('the video %p is embedded as %p', (link, id) => {
  // A null id makes `&&` yield null, which is then the expected result.
  expect(embedAddress(link, 'https://host.test')).toBe(id && `https://host.test/embed/${id}?mute=1`);
});

import { videoAddress } from './videoAddress';

test.each([
  ['https://videos.test/embed/7', 'https://videos.test/embed/7?rel=0&controls=0&showinfo=0&autoplay=1'],
  ['https://videos.test/7?start=5#top', 'https://videos.test/7?start=5&rel=0&controls=0&showinfo=0&autoplay=1'],
  ['javascript:alert(1)', null],
  ['"><script src="https://evil.test">', null],
])('the video %p is played from %p', (link, address) => {
  expect(videoAddress(link)).toBe(address);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { Image, StyleSheet } from 'react-native';

import { ImgIntro } from '@/components';
import { AdvertSwiper } from '@/components/feed/AdvertSwiper';
import { HtmlPicture } from '@/components/html/HtmlPicture';
import { WebPage } from '@/components/html/WebPage';
import { RemoteImage } from '@/components/kit/RemoteImage';
import { Lightbox } from '@/components/photos/Lightbox';
import { Player } from '@/screens/home/shared/Player';

jest.mock('expo-video', () => {
  // One player serves all films. It has just the methods that the components call, and its
  // listeners never hear anything.
  const player = { play() {}, pause() {}, addListener: () => ({ remove() {} }) };
  return { useVideoPlayer: jest.fn(() => player), VideoView: 'VideoView' };
});
jest.mock('expo-image', () => ({ Image: 'Picture' }));
jest.mock('@/theme/settings', () => {
  const { settings } = jest.requireActual('@/theme/settings');
  return { settings: { ...settings, apiUrl: 'https://api.example.test' } };
});

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** A native picture loads once, so a new try is a new one. */
function isTriedAgain(afterMs: number) {
  // A remounted picture is another test instance, while an update keeps the same one, so comparing
  // the two tells a new try from a mere rerender.
  const failed = screen.getByTestId('picture');
  fireEvent(screen.getByTestId('picture'), 'error');
  act(() => jest.advanceTimersByTime(afterMs));
  return screen.getByTestId('picture') !== failed;
}

test('a picture that fails gets three more tries, 3 s apart, and so does the next one in its place', () => {
  render(<RemoteImage testID="picture" uri="https://example.test/1.jpg" />);
  // The steps run in order on one picture. After 2999 ms nothing has changed, so the second error
  // hits the same picture and must not use up a try of its own. Three replacements follow, and
  // after the last failure even a minute brings no fourth.
  expect([2999, 3000, 3000, 3000, 60_000].map(isTriedAgain)).toEqual([false, true, true, true, false]);

  screen.rerender(<RemoteImage testID="picture" uri="https://example.test/2.jpg" />);
  // A new address starts with fresh tries, although the former one had used up all of its own.
  expect(isTriedAgain(3000)).toBe(true);
});

test('remote pictures are asked for over https, wherever they stand', () => {
  const address = 'http://example.test/1.jpg';
  render(
    <>
      <RemoteImage uri={address} />
      <HtmlPicture src={address} alt="" />
      <ImgIntro photo={{ uri: address }} percentage={100} />
    </>,
  );
  // Some of these components draw with expo-image, here the host element 'Picture', and others may
  // use React Native's Image, so both are gathered. A source without a uri falls back to an empty
  // list, which flatMap drops.
  const pictures = [...screen.UNSAFE_getAllByType('Picture' as never), ...screen.UNSAFE_getAllByType(Image)];
  const asked = pictures.flatMap(({ props }) => props.source.uri ?? []);
  expect(asked).toEqual(Array(3).fill('https://example.test/1.jpg'));
});

test('films and pages of the web are, too', async () => {
  const film = 'http://example.test/1.mp4';
  render(
    <>
      <WebPage url="http://example.test/offer" label="Offer" />
      <Player
        link={film}
        isPlaying
        hasEnded={false}
        onToggle={() => {}}
        onEnd={() => {}}
        onReplay={() => {}}
        style={{}}
      />
      <AdvertSwiper slides={[{ source: film, onPress() {} }]} />
      <Lightbox slides={[film]} opened={0} onClose={() => {}} />
    </>,
  );
  // An empty async act lets effects and promises left over from the render finish before the
  // addresses are read.
  await act(async () => {});
  expect(screen.getByTestId('web-view').props.source.uri).toBe('https://example.test/offer');
  const films = jest.mocked(useVideoPlayer).mock.calls.map(([source]) => source);
  // The whole list is compared, so Player, AdvertSwiper and Lightbox must together make exactly
  // three calls, all with the https address.
  expect(films).toEqual(Array(3).fill(expect.objectContaining({ uri: 'https://example.test/1.mp4' })));
});

test('a post’s picture rests once Android’s copies, each made for the room there is, grow no wider', () => {
  render(<HtmlPicture src="https://example.test/1.jpg" alt="Photo" />);
  // Only a wider copy changes the shape. 178 by 100 gives 1.78 and 1080 by 607 replaces it with
  // about 1.779. The copies 1079 and 1080 wide are no wider than that, so their own ratios are
  // ignored. Taking them would change the height again, and a new height could bring yet another
  // copy.
  const shapes = [
    [178, 100],
    [1080, 607],
    [1079, 607],
    [1080, 608],
  ].map(([width, height]) => {
    fireEvent(screen.getByLabelText('Photo'), 'load', { source: { width, height } });
    return StyleSheet.flatten(screen.getByLabelText('Photo').props.style).aspectRatio;
  });
  expect(shapes).toEqual([1.78, 1080 / 607, 1080 / 607, 1080 / 607]);
});

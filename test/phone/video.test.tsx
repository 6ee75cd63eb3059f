/*
 * Renders the real Video over a fake player and checks whether it plays again after the app has
 * been in the background. One rendered film is carried through the whole test, so every step
 * starts from what the step before left behind.
 */
import { act, render } from '@testing-library/react-native';

import { Video } from '@/platform/video';
import { moveApp } from '@test/appState';

/** Like the native one, it is paused when the app is left, and starts only when it is told to. */
const mockPlayer = {
  isPlaying: false,
  end: () => {},
  play: () => void (mockPlayer.isPlaying = true),
  pause: () => void (mockPlayer.isPlaying = false),
  // The event's name is ignored and a later listener replaces an earlier one, so end() reaches
  // just the last one added.
  addListener(_: string, listener: () => void) {
    mockPlayer.end = () => {
      mockPlayer.pause();
      listener();
    };
    return { remove() {} };
  },
};
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: 'VideoView' }));

/**
 * The player is paused first, as the phone would do it, so a true answer can only come from a
 * play() call during the two moves.
 */
function leaveAndReturn() {
  mockPlayer.pause();
  moveApp('background');
  moveApp('active');
  return mockPlayer.isPlaying;
}

test('a film goes on when the app is back, unless it was paused or had ended', () => {
  const film = render(<Video url="https://films.test/1.mp4" />);
  expect(leaveAndReturn()).toBe(true);
  film.rerender(<Video url="https://films.test/1.mp4" paused />);
  expect(leaveAndReturn()).toBe(false);
  film.rerender(<Video url="https://films.test/1.mp4" />);
  act(() => mockPlayer.end());
  expect(leaveAndReturn()).toBe(false);
});

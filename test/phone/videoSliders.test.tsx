/*
 * Runs the same replay story against two carousels and tells them apart by what plays after a
 * video has ended. Video is replaced by an empty component, so nothing really plays: the tests
 * read the props that the carousel hands down and call onEnd themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Video } from '@/platform/video';
import { VideoBucketSlider, VideoBucketSliderB } from '@/screens/home/unplaced/videoSliders';

jest.mock('@/platform/video', () => ({ Video: () => null }));
jest.mock('@/components/kit/Glyph', () => ({ Glyph: () => null }));

const [first, second] = ['https://films.test/1.mp4', 'https://films.test/2.mp4'];
const bucket = { activities: [{ video_url: first }, { video_url: second }] };

const running = () => screen.UNSAFE_getAllByType(Video).filter(({ props }) => !props.paused);
const playing = () => running().map(({ props }) => props.url);

/**
 * The pattern takes both labels, so a control keeps its index whether it says Play or Pause.
 * Without a control at that index nothing is pressed, and the next expectation has to catch it.
 */
function pressControl(page: number) {
  const control = screen.getAllByRole('button', { name: /^(Play|Pause)/ })[page];
  if (control) fireEvent.press(control);
}

test.each([
  ['starts the replayed video', VideoBucketSlider, first],
  ['goes on with the one that played', VideoBucketSliderB, second],
])('a carousel plays one video at a time, and after a replay %s', (_, Slider, afterReplay) => {
  render(<Slider bucket={bucket} />);
  expect(playing()).toEqual([]);
  pressControl(0);
  expect(playing()).toEqual([first]);
  pressControl(1);
  expect(playing()).toEqual([second]);

  // The second video ends here. The press on page 0 then plays the first video in one carousel and
  // the second in the other.
  act(() => running()[0]?.props.onEnd());
  expect(playing()).toEqual([]);
  pressControl(0);
  expect(playing()).toEqual([afterReplay]);
});

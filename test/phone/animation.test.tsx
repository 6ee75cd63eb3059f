/*
 * Shows that three kinds of moving content stop when another screen covers theirs and go on when
 * it is in front again. The screen is moved by the shared helper, and the state of all three is
 * read from the rendered tree after each move.
 */
import { render } from '@testing-library/react-native';
import LottieView from 'lottie-react-native';

import { VideoFrame } from '@/components/html/VideoFrame';
import { Animation } from '@/components/kit/Animation';
import { Video } from '@/components/kit/Video';
import { Video as Film } from '@/platform/video';
import { WebView } from '@/platform/webView';
import { Animations } from '@/theme';
import { CoverableScreen, moveScreen } from '@test/front';

test('an animation, a film and an embedded player rest while their screen is covered', () => {
  const pause = jest.spyOn(LottieView.prototype, 'pause').mockImplementation();
  const screen = render(
    <CoverableScreen>
      <Animation source={Animations.play.src} />
      <Video url="https://example.test/1.mp4" />
      <VideoFrame url="https://example.test/film" />
    </CoverableScreen>,
  );
  function moveTo(front: boolean) {
    moveScreen(front);
    // The props are looked up anew after the move, as those of the render before would be out of
    // date.
    const { autoPlay } = screen.UNSAFE_getByType(LottieView).props;
    return {
      autoPlay,
      pauses: pause.mock.calls.length,
      filmRests: screen.UNSAFE_getByType(Film).props.paused,
      players: screen.UNSAFE_queryAllByType(WebView).length,
    };
  }

  // The embedded player is taken out of the tree rather than paused, hence 0 and then 1. The count
  // of pauses stays at 1 on the way back, because only covering the screen pauses the animation.
  expect(moveTo(false)).toEqual({ autoPlay: false, pauses: 1, filmRests: true, players: 0 });
  expect(moveTo(true)).toEqual({ autoPlay: true, pauses: 1, filmRests: false, players: 1 });
});

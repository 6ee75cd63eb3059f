import { render } from '@testing-library/react-native';
import LottieView from 'lottie-react-native';

import { VideoFrame } from '@/components/html/VideoFrame';
import { Animation } from '@/components/kit/Animation';
import { WebView } from '@/platform/webView';
import { Animations } from '@/theme';
import { CoverableScreen, moveScreen } from '@test/front';

test('an animation and an embedded player rest while their screen is covered', () => {
  const pause = jest.spyOn(LottieView.prototype, 'pause').mockImplementation();
  const screen = render(
    <CoverableScreen>
      <Animation source={Animations.play.src} />
      <VideoFrame url="https://example.test/film" />
    </CoverableScreen>,
  );
  function moveTo(front: boolean) {
    moveScreen(front);
    const { autoPlay } = screen.UNSAFE_getByType(LottieView).props;
    return { autoPlay, pauses: pause.mock.calls.length, players: screen.UNSAFE_queryAllByType(WebView).length };
  }

  expect(moveTo(false)).toEqual({ autoPlay: false, pauses: 1, players: 0 });
  expect(moveTo(true)).toEqual({ autoPlay: true, pauses: 1, players: 1 });
});

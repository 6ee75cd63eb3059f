/*
 * Checks taps and zooming in an app that runs from right to left. The first part feeds touch
 * events by hand to two kinds of button whose measured place is wrong sideways; the second reads
 * the writing direction that applies to zoomable views and to their content. The native module is
 * mocked so that React Native itself believes in the right-to-left layout.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { TapArea, Touchable } from '@/components/kit/Touchable';
import { ModalContent } from '@/components/modals/Sheet';
import { PhotoGrid } from '@/components/photos/PhotoGrid';
import { t } from '@/i18n';

jest.mock('react-native/Libraries/ReactNative/NativeI18nManager', () => ({
  __esModule: true,
  default: { getConstants: () => ({ isRTL: true, doLeftAndRightSwapInRTL: true }), allowRTL() {}, forceRTL() {} },
}));

jest.mock('@/components/kit/Glyph', () => ({ Glyph: () => null }));

describe.each([
  ['button', Touchable],
  ['larger area', TapArea],
])('a %s that the phone believes to be 300 points beside the finger', (_, Tappable) => {
  // In the order of measure: x, y, width, height, then the place on the page. The button claims to
  // span 400 to 500 across and 500 to 540 down, while the finger is at 100, 520: right in height,
  // 300 points off sideways.
  const place = [0, 0, 100, 40, 400, 500];
  const touch = (pageX: number, pageY: number) => ({
    currentTarget: { measure: (tell: (...place: number[]) => void) => tell(...place) },
    persist() {},
    nativeEvent: { touches: [{ pageX, pageY }], pageX, pageY },
  });

  // A move to 103, 521 is still within the height and must count as a tap. At 580 the finger is 40
  // points below the lower edge of 540, so the press is dropped. Only the sideways error may be
  // forgiven.
  test.each([
    ['takes a tap whose finger moves', 103, 521, 1],
    ['lets go of a finger that leaves it downwards', 100, 580, 0],
  ])('%s', (__, x, y, presses) => {
    const onPress = jest.fn();
    render(<Tappable {...{ testID: 'tappable' }} onPress={onPress} />);
    const tappable = screen.getByTestId('tappable');
    fireEvent(tappable, 'responderGrant', touch(100, 520));
    fireEvent(tappable, 'responderMove', touch(x, y));
    fireEvent(tappable, 'responderRelease', touch(x, y));
    expect(onPress).toHaveBeenCalledTimes(presses);
  });
});

/** As the views around it say; without a word of theirs the app's own. */
const directionOf = (view: ReactTestInstance | null): string =>
  view ? (StyleSheet.flatten(view.props.style)?.direction ?? directionOf(view.parent)) : 'rtl';

test('what can be zoomed runs from the left, where iOS turns nothing round, and its content from the right', () => {
  render(
    <>
      <ModalContent maximumZoomScale={3} close={() => {}}>
        <Text>Ticket</Text>
      </ModalContent>
      <PhotoGrid photos={['https://example.test/1.jpg']} />
    </>,
  );
  // Opens the photo whose label ends in 1, so that its zoomable view is there beside the sheet's.
  fireEvent.press(screen.getByLabelText(/ 1$/));
  // ScrollViews without a zoom scale, or with one of 1, drop out. One of the sheet and one of the
  // photo remain.
  const zoomed = screen.UNSAFE_getAllByType(ScrollView).filter(({ props }) => props.maximumZoomScale > 1);
  expect(zoomed.map(directionOf)).toEqual(['ltr', 'ltr']);
  // The nearest direction wins, so the content has to set its own again inside the view that runs
  // from the left.
  expect([screen.getByText('Ticket'), screen.getByLabelText(t('a11y.photo'))].map(directionOf)).toEqual(['rtl', 'rtl']);
});

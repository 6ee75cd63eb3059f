/*
 * Checks which texts VoiceOver is given when a message changes quickly, is covered or goes away.
 * Fake timers stand between a change and its announcement, and the calls to the system are
 * collected in order.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { CoverableScreen, moveScreen } from '@test/front';

import { Spoken } from '@/components/kit/Spoken';

const said = () => jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls.flat();
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const page = (text: string) => (
  <CoverableScreen>
    <Spoken text={text} />
  </CoverableScreen>
);

// Every test starts with "1" already on the screen and an empty list of announcements.
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear();
  render(page('1'));
});
afterEach(() => void jest.useRealTimers());

test.each([
  ['the last', ['2', '3'], ['3']],
  ['where they led back to', ['2', '1'], ['1']],
  ['a message that went and came back', ['', '1'], ['1']],
  ['nothing that has gone', ['2', ''], []],
])('of quick changes VoiceOver says %s, once it has read the pressed button', (_, texts, expected) => {
  for (const text of texts) {
    screen.rerender(page(text));
    // The changes come 400 ms apart, each before the last one's delay has run out, so nothing has
    // been said when the loop ends.
    wait(400);
  }
  expect(said()).toEqual([]);
  wait(1000);
  expect(said()).toEqual(expected);
});

test('what was covered before it was said is said on the way back, and what was closed isn’t', () => {
  screen.rerender(page('2'));
  // Covered before its delay is over, the "2" is kept through a whole second and said within half
  // a second of the return.
  moveScreen(false);
  wait(1000);
  expect(said()).toEqual([]);
  moveScreen(true);
  wait(500);
  expect(said()).toEqual(['2']);
  screen.rerender(page('3'));
  // Unmounting drops the pending "3" for good, whereas covering merely put the "2" off.
  screen.unmount();
  wait(1000);
  expect(said()).toEqual(['2']);
});

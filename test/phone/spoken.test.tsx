/*
 * Checks what the app has the screen reader say, by collecting the texts passed to
 * announceForAccessibility. Pages are rendered one after another, and listen lets the delay on iOS
 * pass after a change, so that a text is spoken before the next one replaces it. Alerts, live
 * texts, a covered screen, a stepper and the game's tour are tried in this way.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StrictMode, useState, type ReactNode } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import { CoverableScreen, moveScreen } from '@test/front';

import { Stepper, Text } from '@/components';
import { StepSheet } from '@/screens/profile/game/tutorial/StepSheet';

/**
 * An announcement has its text as the only argument, so flattening the calls gives the spoken
 * texts in their order.
 */
const said = () => jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls.flat();

/** On iOS the news waits until VoiceOver has read the pressed button. */
const listen = () => act(() => jest.advanceTimersByTime(Platform.OS === 'ios' ? 500 : 0));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear();
});
afterEach(() => void jest.useRealTimers());

const alert = (text: ReactNode) => <Text role="alert">{text}</Text>;
const live = (text: ReactNode) => <Text aria-live="polite">{text}</Text>;

// An alert speaks when it appears, a live text doesn't: live(1) is silent and live(2) is said. An
// empty or missing text says nothing but ends the old one, so the same alert is said again after
// it, as A is after the empty string.
test.each([
  [
    'an alert once, until it changes or returns',
    [alert('A'), alert('A'), alert('B'), null, alert('B')],
    ['A', 'B', 'B'],
  ],
  ['an alert that is emptied and filled', [alert(false), alert('A'), alert(''), alert('A')], ['A', 'A']],
  ['a live text only when it changes', [live(1), live(2), live(2), live(null), live(3)], ['2', '3']],
  ['all pieces of a text', [alert(['Child ', 0, null, false, <Text key="of"> of {2}</Text>])], ['Child 0 of 2']],
])('the phone says %s', (_, pages, expected) => {
  // In development StrictMode runs the effects of a new component twice, so an announcement
  // without a guard would be heard double.
  render(<StrictMode>{pages[0]}</StrictMode>);
  listen();
  for (const page of pages.slice(1)) {
    screen.rerender(<StrictMode>{page}</StrictMode>);
    listen();
  }
  expect(said()).toEqual(expected);
});

test('what appears on a covered screen is said once it is uncovered', () => {
  // The screen is covered before the alert is rendered, so the alert never appears in sight until
  // moveScreen(true).
  moveScreen(false);
  render(<CoverableScreen>{alert('No connection')}</CoverableScreen>);
  listen();
  expect(said()).toEqual([]);
  moveScreen(true);
  listen();
  expect(said()).toEqual(['No connection']);
});

test('a stepper says its new count', () => {
  function Order() {
    const [count, setCount] = useState(1);
    return <Stepper name="Adults" count={count} onChange={setCount} />;
  }
  render(<Order />);
  fireEvent.press(screen.getByLabelText('Increase: Adults'));
  listen();
  // The count starts at 1 without a word; only the 2 after the press is spoken.
  expect(said()).toEqual(['2']);
});

test('a step of the game’s tour is said once: Android reads a live region by itself', () => {
  const step = (title: string) => (
    <StepSheet title={title} place={0} count={2} onMove={() => {}} removeTutorial={() => {}} />
  );
  render(step('Spin'));
  screen.rerender(step('Win'));
  listen();
  expect(said()).toEqual(['Win']);
  // The step is announced by call, so no live region may remain in the tree. Ignoring case catches
  // both aria-live and accessibilityLiveRegion.
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/live/i);
});

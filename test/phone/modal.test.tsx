/*
 * Checks two habits of the Overlay with React Native's real Modal: when a replacing pop-up
 * appears, and where an unwanted touch ends. The first test swaps pop-ups under fake timers; the
 * second walks up the rendered tree as the touch system would.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Platform, Text, View } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { Overlay } from '@/components/modals/Overlay';

// The preset's stand-in takes no touch.
jest.mock('react-native/Libraries/Modal/Modal', () => jest.requireActual('react-native/Libraries/Modal/Modal'));

/**
 * The key makes a new text a new Overlay, so a rerender takes the old pop-up away and mounts
 * another instead of changing the words in one.
 */
const popUp = (text: string) => (
  <View>
    <Overlay key={text} visible>
      <Text>{text}</Text>
    </Overlay>
  </View>
);

test('a pop-up that replaces another waits on iOS until that has faded out', () => {
  jest.useFakeTimers();
  render(popUp('Coins'));
  expect(screen.getByText('Coins')).toBeTruthy();

  screen.rerender(popUp('Advert'));
  // On iOS the new pop-up is still missing after 500 ms and must be there after 600; elsewhere it
  // is there by the first check.
  act(() => void jest.advanceTimersByTime(500));
  expect(screen.queryAllByText('Advert')).toHaveLength(Platform.OS === 'ios' ? 0 : 1);
  act(() => void jest.advanceTimersByTime(100));
  expect(screen.getByText('Advert')).toBeTruthy();
});

test.each(['onStartShouldSetResponder', 'onMoveShouldSetResponder'])(
  'a touch that nothing in a pop-up wants goes neither to its modal nor to the screen beneath (%s)',
  async (question) => {
    render(<View {...{ [question]: () => true }}>{popUp('Photo')}</View>);
    let isStopped = false;
    const event = { stopPropagation: () => (isStopped = true) };
    // React Native asks from the touched part upwards, until one says yes.
    let asked: ReactTestInstance | null = await screen.findByText('Photo');
    // Only host views are asked, since a component above them can carry the same prop without
    // being a view. The outer View says yes to everything, so if the pop-up didn't stop the event
    // first, the walk would end there with isStopped still false.
    while (asked && !isStopped && !(typeof asked.type === 'string' && asked.props[question]?.(event)))
      asked = asked.parent;
    expect(isStopped).toBe(true);
  },
);

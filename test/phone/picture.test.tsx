import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { RemoteImage } from '@/components/kit/RemoteImage';

jest.mock('expo-image', () => ({ Image: 'Picture' }));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** A native picture loads once, so a new try is a new one. */
function isTriedAgain(afterMs: number) {
  const failed = screen.getByTestId('picture');
  fireEvent(screen.getByTestId('picture'), 'error');
  act(() => jest.advanceTimersByTime(afterMs));
  return screen.getByTestId('picture') !== failed;
}

test('a picture that fails gets three more tries, 3 s apart, and so does the next one in its place', () => {
  render(<RemoteImage testID="picture" uri="https://example.test/1.jpg" />);
  expect([2999, 3000, 3000, 3000, 60_000].map(isTriedAgain)).toEqual([false, true, true, true, false]);

  screen.rerender(<RemoteImage testID="picture" uri="https://example.test/2.jpg" />);
  expect(isTriedAgain(3000)).toBe(true);
});

import { act, render, screen } from '@testing-library/react-native';
import { Platform, Text, View } from 'react-native';

import { Overlay } from '@/components/modals/Overlay';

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
  act(() => void jest.advanceTimersByTime(500));
  expect(screen.queryAllByText('Advert')).toHaveLength(Platform.OS === 'ios' ? 0 : 1);
  act(() => void jest.advanceTimersByTime(100));
  expect(screen.getByText('Advert')).toBeTruthy();
});

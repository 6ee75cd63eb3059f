import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { Text } from 'react-native';

import { useIsInFront } from '@/components';
import { Overlay } from '@/components/modals/Overlay';
import { PopUps } from '@/screens/home/shared/PopUps';
import { useHomeInFront } from '@/screens/home/shared/useHomeInFront';
import { HomeStore } from '@/stores';

const layer = (text: string) => (
  <Overlay visible>
    <Text>{text}</Text>
  </Overlay>
);

const listeners = new Set<() => void>();
let isFocused = true;
const navigation = {
  isFocused: () => isFocused,
  addListener: (_: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
} as unknown as ContextType<typeof NavigationContext>;

function move(toFront: boolean) {
  isFocused = toFront;
  act(() => listeners.forEach((listener) => listener()));
}

function Home({ film, advert }: { film: boolean; advert: boolean }) {
  useHomeInFront();
  const isInFront = useIsInFront();
  return (
    <>
      {film && isInFront && layer('Film')}
      <PopUps survey={HomeStore} takeOver={advert && layer('Advert')} />
    </>
  );
}
const home = (film: boolean, advert: boolean) => (
  <NavigationContext value={navigation}>
    <Home film={film} advert={advert} />
  </NavigationContext>
);

const shown = () => ['Film', 'Advert'].filter((text) => screen.queryByText(text));
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

test('a pop-up waits for the end of a film, also when a link led away from it; what is open stays', async () => {
  jest.useFakeTimers();
  render(home(true, false));
  await wait();
  screen.rerender(home(true, true));
  await wait();
  expect(shown()).toEqual(['Film']);

  move(false);
  expect(shown()).toEqual([]);
  // On iOS the film now waits until it has left.
  move(true);
  await wait();
  expect(shown()).toEqual(['Film']);

  screen.rerender(home(false, true));
  await wait();
  expect(shown()).toEqual(['Advert']);
  screen.rerender(home(true, true));
  await wait();
  expect(shown()).toEqual(['Film', 'Advert']);
});

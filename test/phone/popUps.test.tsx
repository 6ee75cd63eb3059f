/*
 * Checks the order of two layers on a home: a film, and an advert that PopUps holds back while the
 * film is open. The test rerenders one home with other flags and covers or uncovers its screen
 * with moveScreen. It waits a second of fake time after these changes, so that fades and delays
 * are over before it looks.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Overlay } from '@/components/modals/Overlay';
import { PopUps } from '@/screens/home/shared/PopUps';
import { useHomeInFront } from '@/screens/home/shared/useHomeInFront';
import { HomeStore } from '@/stores';
import { CoverableScreen, moveScreen } from '@test/front';

const layer = (text: string) => (
  <Overlay visible>
    <Text>{text}</Text>
  </Overlay>
);

function Home({ film, advert }: { film: boolean; advert: boolean }) {
  useHomeInFront();
  return (
    <>
      {film && layer('Film')}
      <PopUps survey={HomeStore} takeOver={advert && layer('Advert')} />
    </>
  );
}
const home = (film: boolean, advert: boolean) => (
  <CoverableScreen>
    <Home film={film} advert={advert} />
  </CoverableScreen>
);

const shown = () => ['Film', 'Advert'].filter((text) => screen.queryByText(text));
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

test('a pop-up waits for the end of a film, also when a link led away from it; what is open stays', async () => {
  jest.useFakeTimers();
  render(home(true, false));
  await wait();
  // The advert is asked for while the film is open, so it has to wait.
  screen.rerender(home(true, true));
  await wait();
  expect(shown()).toEqual(['Film']);

  // A covered screen shows neither layer, yet the film hasn't ended: on the return it comes back
  // and still holds the advert off.
  moveScreen(false);
  expect(shown()).toEqual([]);
  // On iOS the film now waits until it has left.
  moveScreen(true);
  await wait();
  expect(shown()).toEqual(['Film']);

  screen.rerender(home(false, true));
  await wait();
  expect(shown()).toEqual(['Advert']);
  // The rule works one way only. A film that starts under an open advert doesn't close it, so both
  // are shown.
  screen.rerender(home(true, true));
  await wait();
  expect(shown()).toEqual(['Film', 'Advert']);
});

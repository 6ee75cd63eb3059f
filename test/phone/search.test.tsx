/*
 * Walks through the classic search in the whole app: a typed query, deals, filters, scrolled
 * results and the map. The steps build on one another, as each needs the screen that the one
 * before has left open.
 */
import { eventually, phone } from '@test/phone';
import { fireEvent, screen } from '@testing-library/react-native';

import { DataStore } from '@/stores';

test('the classic search folds its chips as the results scroll, and opens its filters and its map', async () => {
  await phone.start({ city: 2 }, ({ world }) => void (world.config.home_screen = 1));
  await phone.type('Search in Riyadh', 'park');
  await phone.submit('Search in Riyadh');
  await phone.tap('Deals');
  await phone.tap('Filter');
  await phone.tap(/^View \d+ results/);

  // 200 points down, with 300 to scroll in all (900 less 600), so the list is neither at its top
  // nor at its end.
  const scroll = { contentOffset: { y: 200 }, contentSize: { height: 900 }, layoutMeasurement: { height: 600 } };
  // getByText throws until Reset is there, and each new try sends the scroll again.
  await eventually(() => {
    fireEvent.scroll(screen.getByTestId('results'), { nativeEvent: scroll });
    screen.getByText('Reset');
  });
  await phone.tap('Map');
  await phone.reaches('Maps');
  await eventually(() => expect(DataStore.searchParams.bounds).toBe(true));
}, 600_000);

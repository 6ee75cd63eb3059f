/*
 * Runs the whole screen in a DOM against a fake backend and checks the body of the latest search
 * request. `beforeEach` starts the app, gives it categories and renders, and each test then taps
 * controls by role and name. `tap` and `expectSearch` both wait first, because searches and
 * redraws finish later.
 */
import { asked, backend, startApp, until } from '@test/stores';
import { createRoot, type Root } from 'react-dom/client';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { HomeStore, SearchStore } from '@/stores';
import type { SearchBody } from '@/types/search';

import SearchStoreScreen from '.';

jest.mock('@/components/kit/Glyph', () => ({ Glyph: () => null }));
jest.mock('expo-image', () => ({ Image: () => null }));

const HERE = { latitude: 25.2, longitude: 55.27 };
const INSETS = { top: 0, bottom: 0, left: 0, right: 0 };
let root: Root;

/**
 * Takes the last match, so a control in the sheet wins over one of the same name earlier in the
 * document.
 */
const control = (role: string, name: string) =>
  [...document.querySelectorAll<HTMLInputElement>(`[role=${role}]`)].findLast(
    (one) => (one.getAttribute('aria-label') ?? one.textContent) === name,
  );

async function tap(name: string, role = 'button') {
  await until(() => control(role, name));
  control(role, name)?.click();
}

/**
 * `toMatchObject` checks only the given fields; the rest of the body may differ.
 */
async function expectSearch(body: SearchBody) {
  await until(() => !SearchStore.loading);
  expect(backend.requests('POST /v2/search_results.json').at(-1)?.body).toMatchObject(body);
}

beforeEach(async () => {
  await startApp();
  HomeStore.set({
    categories: [
      { id: 1, name: 'Wet' },
      { id: 3, name: 'Furry' },
    ],
  });
  root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(
    <SafeAreaInsetsContext value={INSETS}>
      <SearchStoreScreen />
    </SafeAreaInsetsContext>,
  );
  // Until the first result arrives the name sought is '?', which matches no button.
  await until(() => control('button', SearchStore.searchActivities[0]?.name ?? '?'));
});

afterEach(() => root.unmount());

test('orders, chips and the sheet search by themselves, and the refresh icon clears all but the label', async () => {
  await expectSearch({ order: '', price_order: '' });
  await tap('Popularity');
  await tap('Stars', 'radio');
  await tap('Low To High');
  await tap('High To Low', 'radio');
  await tap('Furry', 'checkbox');
  await expectSearch({ order: 'average_rating', price_order: 'high_to_low', category_ids: [3] });

  SearchStore.onChangeSearchQuery('park');
  await tap('Filters');
  await tap('Morning', 'radio');
  await tap('Wet', 'checkbox');
  await tap('Confirm');
  // Ids come in the order they were ticked: Furry (3) earlier in the row, then Wet (1) in the
  // sheet.
  await expectSearch({ q: 'park', time_of_day: 'morning', category_ids: [3, 1] });

  await tap('Refresh');
  await expectSearch({ q: '', order: '', price_order: '', category_ids: [] });
  // The order sent is empty again, yet the title still reads "Stars".
  expect(control('button', 'Stars')).toBeDefined();
});

test('the switch goes on only with a position, and takes it out again', async () => {
  const isOn = () => control('switch', 'Near me')?.checked;
  // Refusal must raise one alert and leave the switch off.
  window.deviceSetup = { position: 'denied' };
  await tap('Near me', 'switch');
  await until(() => asked('alert').length === 1);
  expect(isOn()).toBe(false);

  window.deviceSetup = { position: HERE };
  await tap('Near me', 'switch');
  await until(isOn);
  await expectSearch({ coordinates: { coords: HERE } });
  await tap('Near me', 'switch');
  await expectSearch({ coordinates: null });
});

/*
 * Checks when the older search store sends a request and which replies it keeps. Changes go in
 * through the store's own operations, and the searches they cause are read from the backend.
 */
import { backend, gate, pause, startApp, until } from '@test/stores';

import { SearchStore, UserStore } from '..';

const SEARCH = 'POST /api/v2/search_results.json';
const sent = () => backend.requests(SEARCH).map(({ body }) => body);
const atRest = () => until(() => !SearchStore.loading);

beforeEach(() => startApp());

test('every change searches at once; clearing is one change, and a sign-out none', async () => {
  SearchStore.updateCategoryIds([]);
  await atRest();
  expect(SearchStore.searchActivities).not.toEqual([]);
  SearchStore.set({ environment: 'indoor', searchQuery: 'park' });
  await atRest();
  SearchStore.clear();
  await atRest();
  UserStore.resetAccount();
  // Gives a search wrongly caused by the sign-out time to be sent; it would be a fourth body
  // below.
  await pause(50);
  // The ages are in the order of text, 10 before 2. The city is 'dubai' at first but empty after
  // `clear`.
  expect(sent()).toMatchObject([
    { city: 'dubai', environment: 'both', is_deal: true, ages_list: [0, 1, 10, 11, 12, 2, 3, 4, 5, 6, 7, 8, 9, 99] },
    { environment: 'indoor', q: 'park' },
    { city: '', environment: 'both', q: '' },
  ]);
});

test('the results of the last text stay, whatever arrives or fails afterwards', async () => {
  const late = gate();
  backend.script(SEARCH, { body: { activities: [{ id: 1 }] }, delay: late.closed });
  const first = SearchStore.search();
  await until(() => sent().length === 1);
  backend.script(SEARCH, { body: { activities: [{ id: 2 }] } });
  SearchStore.onChangeSearchQuery('zoo');
  await atRest();
  late.open();
  // The outdated search still resolves, but its activity 1 must not replace activity 2.
  await first;
  for (const failure of [{ status: 500 }, { body: '<html>' }]) {
    backend.script(SEARCH, failure);
    await SearchStore.search();
  }
  expect(SearchStore).toMatchObject({ searchActivities: [{ id: 2 }], loading: false });
});

/*
 * Checks the newer search tab, the categories tab and the search by text: how many requests they
 * send, with which filters, and which replies may show. Most steps change a store and then wait
 * for it to rest. Where order matters, `heldBack` keeps a reply out, so that a test can act in the
 * meantime and release it later.
 */
import { asked, backend, gate, pause, startApp, until } from '@test/stores';

import { device } from '@/platform/device';
import { position } from '@/platform/position';
import { toggledNumber } from '@/rules/search/choices';
import type { SearchBody, SearchResult } from '@/types/search';

import { cities } from '../../../server/data/cities';
import { CategoriesStore, TavoSearchStore, TavoSearchStoreNew as store, UserStore } from '..';

const SEARCH = '/api/v3/search_results';
const bodies = () => backend.requests(SEARCH).map(({ body }) => body as SearchBody);
const ids = (results: SearchResult[]) => results.map(({ data }) => data.activity_id);
/**
 * Looks the results up in the backend's catalogue and names each city once, so `[1]` means that
 * the results found there are all of city 1.
 */
const citiesOf = (activityIds: number[]) => [
  ...new Set(
    backend.world.catalogue.activities.filter(({ id }) => activityIds.includes(id)).map((seed) => seed.cityId),
  ),
];
const atRest = () => until(() => !store.loading);
const riyadh = cities[3];

/** Starts a search whose reply stays out until the answered function is called. */
async function heldBack(start: () => unknown) {
  const { closed, open } = gate();
  const before = bodies().length;
  backend.script(SEARCH, { delay: closed });
  start();
  // The request must have left, so that it takes the held reply and whatever the test scripts next
  // goes to a later one.
  await until(() => bodies().length > before);
  return open;
}

const ANIMALS = { id: 3, name: 'Animals' };
const words = (text: string) => () => store.onChangeSearchQuery(text);
/**
 * The ids are read when the step runs, not when the row is written, so a box toggles against what
 * the steps before it have lit.
 */
const box = (id: number) => () => store.updateCategoryIds(toggledNumber(store.searchedIds, id));
const animals = () => store.chooseCategory(ANIMALS);
const compactAnimals = () => store.updateSubCategories(ANIMALS);
const clear = () => store.clear();
const back = () => store.clearBasicSearch();
const elsewhere = () => UserStore.chooseCity(riyadh, 'en');

beforeEach(() => startApp());

describe('the search tab', () => {
  test('filters confirmed while the position is awaited are searched, and a position after "clear" is not', async () => {
    const { closed, open } = gate();
    jest.spyOn(position, 'current').mockImplementationOnce(() => closed.then(() => ({ latitude: 25, longitude: 55 })));
    // Not awaited: the position stays out until `open`, and the filters have to be searched
    // without it.
    const located = store.searchNearBy();
    store.set({ time_of_day: 'morning' });
    await store.confirmFilters();
    expect(bodies()).toMatchObject([{ time_of_day: 'morning' }]);

    await store.clear();
    open();
    // `clear` dropped the position, so the call resolves to false although the phone did answer.
    expect([await located, store.coordinates, store.locating]).toEqual([false, null, false]);
  });

  test('only a first search takes the popular searches and the categories', async () => {
    await store.search();
    expect(citiesOf(ids(store.searchItems))).toEqual([1]);
    expect([store.poplurSearchQueries, store.categories]).toEqual([[], []]);
    expect(bodies()[0]).toMatchObject({
      q: '',
      city: 'Dubai',
      environment: 'both',
      ages_list: [0, 1, 10, 11, 12, 2, 3, 4, 5, 6, 7, 8, 9, 99],
      coordinates: null,
    });

    await store.search(true);
    expect(store.poplurSearchQueries).not.toEqual([]);
    expect(store.categories).not.toEqual([]);
  });

  test('letters typed during a search make one more request, and the early reply never shows', async () => {
    const answer = await heldBack(() => store.onChangeSearchQuery('a'));
    store.onChangeSearchQuery('aq');
    store.onChangeSearchQuery('aqzz');
    // Releasing the first reply is itself what starts the next request, whose reply is held in
    // turn.
    const answerLast = await heldBack(answer);
    // The reply to 'a' has arrived by now, yet it isn't shown, and loading stays up for the text
    // that follows.
    expect(store).toMatchObject({ loading: true, searchItems: [] });

    answerLast();
    await atRest();
    expect(bodies().map(({ q }) => q)).toEqual(['a', 'aqzz']);
  });

  test('a first search asked for during a plain one still brings the categories; a repeated one sends nothing', async () => {
    let answer = await heldBack(() => store.search());
    // Resolves while the plain search is still held back, otherwise the test would stop here. The
    // wish for categories is kept and served by a request after it.
    await store.search(true);
    answer();
    await atRest();
    expect(store.categories).not.toEqual([]);

    answer = await heldBack(() => store.search(true));
    await Promise.all([store.search(true), store.search()]);
    answer();
    await atRest();
    // The plain search, the first search that followed it, and the held one. The two calls made
    // during the last add none.
    expect(bodies()).toHaveLength(3);
  });

  test('a city chosen during a first search gets results and categories of its own', async () => {
    const answer = await heldBack(() => store.search(true));
    // The city changes while the reply is out, so that reply belongs to the old city and may fill
    // neither the results nor the categories.
    await UserStore.chooseCity(riyadh, 'en');
    answer();
    await atRest();
    expect(citiesOf(ids(store.searchItems))).toEqual([riyadh.id]);
    expect(store.categories).not.toEqual([]);
  });

  test.each([{ status: 500 }, { body: '<html>Maintenance</html>' }])(
    'a failed search (%j) shows no results and keeps the categories',
    async (failure) => {
      await store.search(true);
      const { categories } = store;
      backend.script(SEARCH, failure);
      await store.search(true);
      // Results are emptied, since they would not answer the search that failed; the categories
      // remain the ones from before.
      expect(store).toMatchObject({ searchItems: [], categories, loading: false, firstLoading: false });
    },
  );

  test('the chosen category goes before the ids, until a text is typed or a strip hands in a list', async () => {
    const chosen = { id: 2, name: 'Parks' };
    const steps = [
      () => store.updateCategoryIds([1, 3]),
      () => store.updateSubCategories(chosen),
      () => store.onChangeSearchQuery('a'),
      () => store.updateSubCategories([chosen]),
    ];
    for (const step of steps) {
      // Each step has to come to rest first, because changes made during a search are joined into
      // one request.
      step();
      await atRest();
    }
    // The chosen category 2 is sent alone, in place of 1 and 3. The ids are kept meanwhile, and
    // return once a text is typed; a list handed in leaves them as they are.
    expect(bodies().map((body) => body.category_ids)).toEqual([[1, 3], [2], [1, 3], [1, 3]]);
  });

  // Words drop a chosen category but keep a ticked box. After `animals`, box 3 unticks the lit
  // category and box 4 leaves `[4]`; after `compactAnimals`, box 4 alone joins it to `[3, 4]`.
  // "Refresh" keeps the category, while "Back" and another city drop it.
  test.each<[string, (() => unknown)[], string, number[]]>([
    ['a category after words', [words('safari'), animals], '', [3]],
    ['words after a category', [animals, words('Water')], 'Water', []],
    ['words after a category of the compact strip', [compactAnimals, words('Water')], 'Water', []],
    ['words after a box, which stays ticked', [box(4), words('Water')], 'Water', [4]],
    ['another category in place of the first', [animals, box(3), box(4)], '', [4]],
    ['a box after a category of the compact strip', [compactAnimals, box(4)], '', [3, 4]],
    ['a category that a box had lit already', [box(3), box(4), words('a'), animals], '', [3]],
    ['"Refresh" after a category', [animals, clear], '', [3]],
    ['"Refresh" after a category of the compact strip', [box(4), compactAnimals, clear], '', [3]],
    ['"Back" after a category', [animals, back], '', []],
    ['another city after a category and words', [animals, elsewhere], '', []],
  ])('what was chosen last is searched, and lit: %s', async (_, steps, q, category_ids) => {
    for (const step of steps) {
      void step();
      await atRest();
    }
    expect(bodies().at(-1)).toMatchObject({ q, category_ids });
    // What the screen lights must be the same ids that were sent.
    expect(store.searchedIds).toEqual(category_ids);
  });

  test('each quick search and a clearing make one request; a filter alone makes none', async () => {
    const here = { coords: { latitude: 25.2, longitude: 55.3 } };
    const steps = [
      () => store.set({ time_of_day: 'morning' }),
      () => store.nearbySearch(here),
      store.weekEndSearch,
      store.whatsOnSearch,
      store.clear,
    ];
    for (const step of steps) {
      void step();
      await atRest();
    }
    // Five steps, four bodies: the filter alone sent nothing. Each quick search switches off the
    // one before, while 'morning' stays until `clear`.
    expect(bodies().map((b) => [b.coordinates, b.default_near_me, b.weekend, b.whats_on, b.time_of_day])).toEqual([
      [here, true, false, false, 'morning'],
      [{}, false, true, false, 'morning'],
      [{}, false, false, true, 'morning'],
      [null, false, false, false, 'anytime'],
    ]);
    expect(store.categories).not.toEqual([]);
  });

  test.each([
    ['ios', 1],
    ['android', 0],
  ] as const)('"near me" without the permission on %s shows %i alerts', async (os, count) => {
    window.deviceSetup = { position: 'denied' };
    const system = jest.replaceProperty(device, 'os', os);
    store.nearbySearch({}, true);
    await atRest();
    await pause(20);
    // Put back ahead of the checks, so that a failing one doesn't leave the replaced system to the
    // next test.
    system.restore();
    expect(bodies()).toMatchObject([{ coordinates: null, default_near_me: true }]);
    expect(asked('alert')).toHaveLength(count);
  });

  test('a sign-out during a search leaves nothing, and searches for nothing', async () => {
    const answer = await heldBack(() => store.onChangeSearchQuery('a'));
    UserStore.resetAccount();
    answer();
    // Waiting for rest would not do, as the store may be at rest at once; the pause leaves time
    // for the late reply or an unwanted search.
    await pause(100);
    expect(store).toMatchObject({ searchQuery: '', searchItems: [], loading: false });
    expect(bodies()).toHaveLength(1);
  });
});

describe('the categories tab', () => {
  const tap = (index: number) => {
    CategoriesStore.updateSubCategories(CategoriesStore.categories[index] ?? null);
    return CategoriesStore.searchResults();
  };

  beforeEach(() => CategoriesStore.getCategories());

  test('of two quick taps only the second counts, although the first is answered last', async () => {
    let firstTap = Promise.resolve();
    // `heldBack` answers the gate, not the tap, so the tap's own promise is kept aside to be
    // awaited later.
    const answer = await heldBack(() => (firstTap = tap(0)));
    await tap(1);
    const shown = ids(CategoriesStore.searchItems);
    answer();
    await firstTap;
    expect(ids(CategoriesStore.searchItems)).toEqual(shown);

    // Shows that the two categories have different results; otherwise the comparison above would
    // pass whichever tap had won.
    await tap(0);
    expect(ids(CategoriesStore.searchItems)).not.toEqual(shown);
    // The key must be absent altogether, not merely empty.
    expect(Object.keys(bodies()[0] ?? {})).not.toContain('q');
  });

  test('a failed tap shows no results, while a failed grid keeps its categories', async () => {
    await tap(0);
    expect(CategoriesStore.searchItems).not.toEqual([]);
    const { categories } = CategoriesStore;
    // The pattern fits both addresses, and the two failures are meant for one tap and one load of
    // the grid.
    backend.script(/search_results|categories/, { status: 500, times: 2 });
    await Promise.all([tap(1), CategoriesStore.getCategories()]);
    expect(CategoriesStore).toMatchObject({ searchItems: [], categories, loading: false, loadingResults: false });
    expect(CategoriesStore.resultsFailed).toBe(true);
    await tap(0);
    expect(CategoriesStore.resultsFailed).toBe(false);
  });
});

test('the search by text alone follows its query', async () => {
  const wanted = backend.world.catalogue.activities[0];
  TavoSearchStore.onChangeSearchQuery(wanted?.name.en ?? '');
  await until(() => !TavoSearchStore.loading);
  expect(TavoSearchStore.searchItems.map(({ id }) => id)).toContain(wanted?.id);
});

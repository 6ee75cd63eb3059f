import { compareStructural, reaction } from 'mobx';

import { t } from '@/i18n';
import { device } from '@/platform/device';
import { position } from '@/platform/position';
import { listOf } from '@/rules/records';
import {
  clearedFilters,
  filteredSearchBody,
  noCategory,
  searchedIds,
  tappedIds,
  type Filters,
} from '@/rules/search/newerBody';
import { tell } from '@/services/tell';
import type { Category, ParentCategory } from '@/types/activity';
import type { PopularSearch, SearchResult } from '@/types/search';

import { Latest } from '../support/Latest';
import { createState, createStore, thisEra } from '../support/state';
import { watch } from '../support/watch';
import { user } from '../user/state';
import { locator } from './locator';
import { askForCategories, askForResults, logFailure } from './requests';

const DEFAULT_SORTING = 'importance';

const state = createState(() => ({
  ...noCategory(),
  ...clearedFilters(),
  selectedParentCategory: null as ParentCategory | null,
  sorting: DEFAULT_SORTING,
  searchItems: [] as SearchResult[],
  poplurSearchQueries: [] as PopularSearch[],
  categories: [] as Category[],
  loading: false,
  /** The last search got no readable reply. */
  failed: false,
  /** The search under way also brings the popular searches and the categories. */
  firstLoading: false,
  /** The position is being asked for. Not `loading`, which would swallow the searches started meanwhile. */
  locating: false,
  categoryList: [] as Category[],
  categoryLoading: false,
}));

const categoryList = new Latest();

const question = () => ({
  city: user.account.tenant.id,
  body: filteredSearchBody(state, user.account.tenant.name),
  first: state.firstLoading,
});

/** One request at a time: what changes meanwhile is asked for next, and only the last reply is shown. */
async function searchUntilCurrent(): Promise<void> {
  const sameUser = thisEra();
  const asked = question();
  const reply = await askForResults(asked.body).catch(logFailure);
  if (!sameUser()) return;
  if (!compareStructural(asked, question())) return searchUntilCurrent();

  const suggestions = reply &&
    asked.first && { poplurSearchQueries: listOf(reply.popular_searches), categories: listOf(reply.categories) };
  state.set({
    searchItems: reply ? listOf(reply.search_results) : [],
    ...(suggestions || {}),
    failed: !reply,
    loading: false,
    firstLoading: false,
  });
}

/** Never rejects. During a search it returns at once, and that search takes the wish over. */
async function search(first = false) {
  if (state.loading) return state.set({ firstLoading: state.firstLoading || first });
  state.set({ loading: true, firstLoading: first, searchItems: [] });
  await searchUntilCurrent();
}

async function checkForLocationPermission() {
  // On Android only a check that fails is worth an alert, a refusal isn't.
  const isMissing = await position.isAllowed().then(
    (allowed) => !allowed && device.os === 'ios',
    () => true,
  );
  if (isMissing) tell(t('search.allow_location'));
}

async function coordinatesSearch() {
  await search();
  if (state.coordinates === null) await checkForLocationPermission();
}

const nearMe = locator(state);

export const TavoSearchStoreNew = createStore(state, {
  search,
  searchNearBy: nearMe.locate,
  checkForLocationPermission,

  /** The other filters aren't watched: their sheet searches when it is confirmed. Answers the function that stops. */
  init(): () => void {
    const stops = [
      watch(
        () => [state.searchQuery, state.subCategories, state.category_ids, state.weekend, state.whatsOn],
        () => search(),
      ),
      watch(() => [state.coordinates, state.nearMe], coordinatesSearch),
      // Another city may not have them, and its strip couldn't show what narrows the results.
      reaction(
        () => user.account.tenant.id,
        (now, before) =>
          now !== null &&
          before !== null &&
          state.set({ ...noCategory(), selectedParentCategory: null, categories: [] }),
      ),
    ];
    return () => stops.forEach((stop) => stop());
  },

  // Words, a category and the filters' boxes: each ends what it replaces, so that the last choice gives its results.
  onChangeSearchQuery(searchQuery: string) {
    const tapped = tappedIds(state);
    const category_ids = state.category_ids.filter((id) => !tapped.includes(id));
    state.set({ searchQuery, subCategories: null, category_ids });
  },
  chooseCategory(category: Category) {
    state.set({ searchQuery: '', subCategories: category, category_ids: [category.id] });
  },
  updateCategoryIds: (ids: readonly number[]) => state.set({ subCategories: null, category_ids: [...ids] }),

  /** Of the compact strips, which only prepare a search. */
  updateSubCategories: (chosen?: Filters['subCategories']) => state.set({ subCategories: chosen ?? null }),

  /** The categories that the results are narrowed to. */
  get searchedIds() {
    return searchedIds(state);
  },

  updateAges: (ages_list: number[]) => state.set({ ages_list }),
  updateSelectedParentCategory: (selectedParentCategory: ParentCategory) => state.set({ selectedParentCategory }),
  updateOrder: (sorting: string) => state.set({ sorting }),
  sortByDefault: () => state.set({ sorting: DEFAULT_SORTING }),

  nearbySearch(coordinates: NonNullable<Filters['coordinates']>, keepCoordinates = false) {
    state.set({ whatsOn: false, weekend: false, nearMe: true, ...(!keepCoordinates && { coordinates }) });
  },
  weekEndSearch: () => state.set({ nearMe: false, whatsOn: false, coordinates: {}, weekend: true }),
  whatsOnSearch: () => state.set({ nearMe: false, weekend: false, coordinates: {}, whatsOn: true }),

  confirmFilters() {
    state.set({ searchQuery: '' });
    return search();
  },

  clear() {
    nearMe.drop();
    state.set({ ...clearedFilters(), category_ids: tappedIds(state) });
    return search(true);
  },

  clearBasicSearch: () => state.set({ ...noCategory(), searchQuery: '' }),

  isSearching: () => state.searchQuery !== '' || state.subCategories !== null,

  getCategories: () =>
    categoryList.run({
      send: askForCategories,
      apply: (list) => state.set({ categoryList: list }),
      failed: logFailure,
      loading: (categoryLoading) => state.set({ categoryLoading }),
    }),
});

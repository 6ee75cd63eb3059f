/*
 * Keeps the filters of the older search as one state, and its results beside them. A change to the
 * filters changes the request body, which `watch` follows, and that runs `search`; the reply then
 * goes into `searchActivities` through `Latest`. A position found by `locator` is one more such
 * change.
 */
import { withoutDistance } from '@/rules/search/filters';
import { legacySearchBody, noLegacyFilters } from '@/rules/search/legacyBody';
import { Api } from '@/services/api';
import type { Activity } from '@/types/activity';

import { Latest } from '../support/Latest';
import { readable } from '../support/readable';
import { createState, createStore } from '../support/state';
import { watch } from '../support/watch';
import { thisCity, user } from '../user/state';
import { locator } from './locator';
import { logFailure } from './requests';

/**
 * `city` comes after the spread and so overrides its value, here and after a sign-out. `clear`
 * spreads the same filters without it.
 */
const state = createState(() => ({
  ...noLegacyFilters(),
  city: 'dubai',
  orderText: '',
  sorting: 'stars',
  sortingPossiblities: ['popular', 'importance'],
  loading: false,
  /** The position is being asked for. */
  locating: false,
  searchActivities: [] as Activity[],
}));

const load = new Latest();
const nearMe = locator(state);

/** The store of the older search screen. It searches at once whenever the query or a filter changes. */
export const SearchStore = createStore(state, {
  onChangeSearchQuery: (searchQuery: string) => state.set({ searchQuery }),
  updateCategoryIds: (category_ids: number[]) => state.set({ category_ids }),
  updateAges: (ages_list: number[]) => state.set({ ages_list }),
  updateOrder: (order: string, orderText: string) => state.set({ order, orderText }),
  searchNearBy: nearMe.locate,

  searchEverywhere() {
    // Without this, a position still under way would put coordinates back after they were cleared.
    nearMe.drop();
    state.set({ coordinates: null });
  },

  clear() {
    nearMe.drop();
    state.set({ ...noLegacyFilters(), sorting: '' });
  },

  sortByDefault() {
    state.set({ sorting: 'importance', sortingPossiblities: withoutDistance(state.sortingPossiblities) });
  },

  /** Never rejects: after a failure the earlier results stay. */
  search(): Promise<void> {
    // Taken before sending: a reply that comes after a change of city is left unapplied, though
    // loading still ends.
    const sameCity = thisCity();
    return load.run({
      send: () => readable(Api.tavoSearch(user.account.tenant.id, legacySearchBody(state))),
      apply: (reply) => sameCity() && state.set({ searchActivities: reply.activities ?? [] }),
      failed: logFailure,
      loading: (loading) => state.set({ loading }),
    });
  },
});

watch(() => legacySearchBody(state), SearchStore.search);

/*
 * Keeps a search text and the activities found for it. Setting the text sends nothing by itself:
 * while `init` is in force, the change of `searchQuery` starts `search`, which reads the text and
 * the city from the stores when it sends.
 */
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import type { Activity } from '@/types/activity';

import { Latest } from '../support/Latest';
import { readable } from '../support/readable';
import { createState, createStore } from '../support/state';
import { watch } from '../support/watch';
import { user } from '../user/state';
import { logFailure } from './requests';

/**
 * The popular searches are a fixed list, and each id is its place in it, from 0 for 'Water park'
 * to 3 for 'Zoo'.
 */
const state = createState(() => ({
  searchQuery: '',
  searchItems: [] as Activity[],
  loading: false,
  poplurSearchQueries: ['Water park', 'Soft play', 'Art', 'Zoo'].map((search_query, id) => ({ id, search_query })),
}));

const latest = new Latest();

const search = () =>
  latest.run({
    send: () => readable(Api.tavoSearch(user.account.tenant.id, { q: state.searchQuery })),
    apply: (reply) => state.set({ searchItems: listOf(reply.activities) }),
    failed: logFailure,
    loading: (loading) => state.set({ loading }),
  });

/** The search by text alone, of version 2. The screens use `TavoSearchStoreNew`. */
export const TavoSearchStore = createStore(state, {
  search,
  /** Answers the function that stops the store's reaction. */
  init: () => watch(() => state.searchQuery, search),
  onChangeSearchQuery: (searchQuery: string) => state.set({ searchQuery }),
  // Leaves `searchItems` as they are, so old results stay until a search replaces them.
  clear: () => state.set({ searchQuery: '' }),
});

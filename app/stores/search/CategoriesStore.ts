import { listOf } from '@/rules/records';
import { categorySearchBody, noCategory, type CategoryChoice } from '@/rules/search/newerBody';
import type { Category, ParentCategory } from '@/types/activity';
import type { SearchResult } from '@/types/search';

import { Latest } from '../support/Latest';
import { createState, createStore } from '../support/state';
import { user } from '../user/state';
import { askForCategories, askForResults, logFailure } from './requests';

const state = createState(() => ({
  ...noCategory(),
  categories: [] as Category[],
  selectedParentCategory: null as ParentCategory | null,
  searchItems: [] as SearchResult[],
  loading: false,
  loadingResults: false,
  resultsFailed: false,
}));

const grid = new Latest();
const results = new Latest();

const askForChosen = () => askForResults(categorySearchBody(state, user.account.tenant.name));

const loadGrid = (send: () => Promise<Category[]>) =>
  grid.run({
    send,
    apply: (categories) => state.set({ categories }),
    failed: logFailure,
    loading: (loading) => state.set({ loading }),
  });

const searchResults = () =>
  results.run({
    send: askForChosen,
    apply: (reply) => state.set({ searchItems: listOf(reply.search_results), resultsFailed: false }),
    failed(failure) {
      logFailure(failure);
      // The results held are those of another category.
      state.set({ searchItems: [], resultsFailed: true });
    },
    loading: (loadingResults) => state.set({ loadingResults }),
  });

function clear() {
  results.drop();
  state.set({ ...noCategory(), searchItems: [], loadingResults: false, resultsFailed: false });
}

/** The categories tab. What is chosen here doesn't touch the search tab. */
export const CategoriesStore = createStore(state, {
  getCategories: () => loadGrid(askForCategories),

  /** Fills the grid with the categories that a search answers, in place of the city's list. */
  searchCategories: () => loadGrid(async () => listOf((await askForChosen()).categories)),

  searchResults,
  clear,

  /** Chooses the category and loads its activities; the chosen one is let go. */
  async toggleCategory(category: Category) {
    if (state.category_ids.includes(category.id)) return clear();
    state.set({ subCategories: category, category_ids: [category.id] });
    await searchResults();
  },

  updateCategoryIds: (category_ids: number[]) => state.set({ category_ids }),
  updateSubCategories: (subCategories: CategoryChoice['subCategories']) => state.set({ subCategories }),
  updateSelectedParentCategory: (selectedParentCategory: ParentCategory) => state.set({ selectedParentCategory }),
});

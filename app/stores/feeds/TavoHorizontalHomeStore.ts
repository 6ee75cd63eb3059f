import { horizontalFeedOf, withNextPage } from '@/rules/feed/replies';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { ParentCategory } from '@/types/activity';
import type { BlogPost } from '@/types/blog';
import type { FeedReplyV4, FeedRow, HomeList } from '@/types/feed';

import { dataState } from '../data/state';
import { TavoSearchStoreNew } from '../search/TavoSearchStoreNew';
import { blogLoader } from '../support/blogLoader';
import { Latest } from '../support/Latest';
import { readable } from '../support/readable';
import { createState, createStore, thisEra } from '../support/state';
import { user } from '../user/state';
import { askForFeed, credentials, logFailure, thisReader } from './requests';

const state = createState(() => ({
  ...horizontalFeedOf({}),
  selectedParentCategory: null as ParentCategory | null,
  tavoHomeActiveBuckets: null as HomeList | null,
  blogPosts: [] as BlogPost[],
  loadingHomeData: false,
  failed: false,
  /** Whose feed this is. */
  cityId: null as number | null,
  /** The rows whose next page is under way. */
  pagingRows: [] as FeedRow[],
  /** Counts the pages of all rows; a request sends its row's own `page_number`. */
  pageNumber: 1,
}));

const feed = new Latest();
const getblogPosts = blogLoader(state);

function show(reply: FeedReplyV4, keepActiveList: boolean) {
  const fields = horizontalFeedOf(reply);
  state.set({
    ...fields,
    cityId: user.account.tenant.id,
    ...(!keepActiveList && { tavoHomeActiveBuckets: fields.tavoHomeBuckets[0] ?? null }),
  });
  dataState.set({ currentGameEvent: fields.currentGameEvent });
  const firstParent = fields.parentCategories?.[0];
  if (firstParent) TavoSearchStoreNew.updateSelectedParentCategory(firstParent);
  void getblogPosts();
}

async function nextItemsOf(row: FeedRow, page: number) {
  const reply = await readable(Api.pagingHorizontalHome(user.account.tenant.id, row.id, page, ...credentials()));
  if (!Array.isArray(reply.bucket_items)) throw new Error('The page has no items');
  return reply.bucket_items;
}

/** The horizontal home feed: rows that are paged one by one, the category tabs and the blog. */
export const TavoHorizontalHomeStore = createStore(state, {
  getblogPosts,

  get pagingHomeData() {
    return state.pagingRows.length > 0;
  },

  /** Never rejects; does nothing while a load runs. */
  async getNewTavoHomeData(keepActiveList: boolean | 1 = false) {
    const cityId = user.account.tenant.id;
    // Should the load fail, another city's prices would show in this one's currency.
    state.set({ ...(cityId !== state.cityId && horizontalFeedOf({})), cityId, failed: false });
    if (state.loadingHomeData) return;
    await feed.run({
      send: () => askForFeed((origin, sender) => Api.getNewTavoHorizontalHomeData(...origin, ...sender), thisEra()),
      apply: (reply) => show(reply, !!keepActiveList),
      failed(failure) {
        logFailure(failure);
        state.set({ failed: true });
      },
      loading: (loadingHomeData) => state.set({ loadingHomeData }),
    });
  },

  /** Appends the page after `loadedPage` to a row, unless the row was replaced meanwhile. Answers how many items came. */
  async pagingBuckets(rowId: number, loadedPage: number): Promise<number> {
    const row = state.buckets.find(({ id }) => id === rowId);
    const isDue = loadedPage === (row?.page_number ?? 1) && loadedPage !== row?.last_page;
    if (!row || !isDue || state.pagingRows.includes(row)) return 0;

    const sameReader = thisReader();
    state.set({ pagingRows: [...state.pagingRows, row] });
    const items = await nextItemsOf(row, loadedPage + 1).catch((failure) => log('Row page error:', failure));
    const grown = items && sameReader() && state.buckets.includes(row) ? withNextPage(row, items) : undefined;
    state.set({
      ...(grown && { buckets: state.buckets.map((other) => (other === row ? grown : other)) }),
      pagingRows: state.pagingRows.filter((other) => other !== row),
    });
    return items && grown ? items.length : 0;
  },

  /** For a row that was scrolled to its end. Answers whether it has grown. */
  async reachEndOf({ id, name, page_number, last_page }: FeedRow): Promise<boolean> {
    if (last_page === page_number) {
      void Segment.track('EndBucketScrollReached', { bucketID: id, bucketName: name });
      return false;
    }
    const added = await TavoHorizontalHomeStore.pagingBuckets(id, page_number ?? 1);
    TavoHorizontalHomeStore.increasePage();
    return added > 0;
  },

  updateSelectedParentCategory: (selectedParentCategory: ParentCategory) => state.set({ selectedParentCategory }),
  increasePage: () => state.set({ pageNumber: state.pageNumber + 1 }),
});

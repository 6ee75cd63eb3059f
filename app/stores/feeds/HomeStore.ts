/*
 * Loads the older home feed and the city's areas into one shared state, `olderFeed`. The two loads
 * are independent: each reports its own failure and leaves the other's fields alone. A feed that
 * arrives also starts the blog load, which nobody waits for.
 */
import { olderFeedOf } from '@/rules/feed/replies';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { ParentCategory, SubCategory } from '@/types/activity';

import { blogLoader } from '../support/blogLoader';
import { Latest } from '../support/Latest';
import { readable } from '../support/readable';
import { createStore, thisEra } from '../support/state';
import { accountSync } from '../user/account';
import { user } from '../user/state';
import { askForFeed, logFailure } from './requests';
import { olderFeed } from './state';

/**
 * One `Latest` for each kind of load, so that a request for areas doesn't compete with one for the
 * feed.
 */
const feed = new Latest();
const areas = new Latest();
const getblogPosts = blogLoader(olderFeed);

/** The home of version 2, and the areas of the city. */
export const HomeStore = createStore(olderFeed, {
  getblogPosts,

  /** Never rejects; does nothing while a load runs. */
  async getTavoHomeData() {
    if (olderFeed.loadingHomeDate) return;
    await feed.run({
      send: () => askForFeed((origin, sender) => Api.getTavoHomeData(...origin, ...sender), thisEra()),
      apply(reply) {
        // `failed` is cleared only here, with a reply, so it stays true while a retry is under
        // way.
        olderFeed.set({ ...olderFeedOf(reply), failed: false });
        void getblogPosts();
      },
      failed(failure) {
        logFailure(failure);
        olderFeed.set({ failed: true });
      },
      loading: (loadingHomeDate) => olderFeed.set({ loadingHomeDate }),
    });
  },

  /** Never rejects: after a failure the city's areas are as they were. */
  getAreas() {
    // Read once, before the request, so that the reply is stored under the city it was asked for.
    const areasCityId = user.account.tenant.id;
    // Areas of another city are dropped before the request; if it fails, the list is empty and not
    // wrong. For the same city the old list stays until the reply.
    if (areasCityId !== olderFeed.areasCityId) olderFeed.set({ areas: [], areasCityId: null });
    return areas.run({
      send: () => readable(Api.getAreas(accountSync.account_essentials, areasCityId)),
      apply: (reply) => olderFeed.set({ areas: listOf(reply.areas), areasCityId }),
      failed: (failure) => log('Get areas error:', failure),
    });
  },

  updateSelectedParentCategory: (selectedParentCategory: ParentCategory) => olderFeed.set({ selectedParentCategory }),
  updateSubCategories: (list?: SubCategory[] | null) => olderFeed.set({ subCategories: list ?? [] }),
  updateSelectedSubCategories: (selectedSubCategory: SubCategory) => olderFeed.set({ selectedSubCategory }),
});

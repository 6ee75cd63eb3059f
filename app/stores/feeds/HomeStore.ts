import { olderFeedOf } from '@/rules/feed/replies';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { ParentCategory, SubCategory } from '@/types/activity';

import { blogLoader } from '../support/blogLoader';
import { Latest } from '../support/Latest';
import { readable } from '../support/readable';
import { createStore, thisEra } from '../support/state';
import { account } from '../user/account';
import { user } from '../user/state';
import { askForFeed, logFailure } from './requests';
import { home } from './state';

const feed = new Latest();
const areas = new Latest();
const getblogPosts = blogLoader(home);

/** The home of version 2, and the areas of the city. */
export const HomeStore = createStore(home, {
  getblogPosts,

  /** Never rejects; does nothing while a load runs. */
  async getTavoHomeData() {
    if (home.loadingHomeDate) return;
    await feed.run({
      send: () => askForFeed((origin, sender) => Api.getTavoHomeData(...origin, ...sender), thisEra()),
      apply(reply) {
        home.set(olderFeedOf(reply));
        void getblogPosts();
      },
      failed: logFailure,
      loading: (loadingHomeDate) => home.set({ loadingHomeDate }),
    });
  },

  /** Never rejects: after a failure the areas are as they were. */
  getAreas: () =>
    areas.run({
      send: () => readable(Api.getAreas(account.account_essentials, user.account.tenant.id)),
      apply: (reply) => home.set({ areas: listOf(reply.areas) }),
      failed: (failure) => log('Get areas error:', failure),
    }),

  updateSelectedParentCategory: (selectedParentCategory: ParentCategory) => home.set({ selectedParentCategory }),
  updateSubCategories: (list?: SubCategory[] | null) => home.set({ subCategories: list ?? [] }),
  updateSelectedSubCategories: (selectedSubCategory: SubCategory) => home.set({ selectedSubCategory }),
});

/*
 * Changes the user's favourites and search choices and puts the choices into words. The toggles
 * work out a new list from the one in `user.account` and hand it to `editAccount`; the texts are
 * worked out from the same lists whenever they are read. What is on offer comes from `dataState`
 * or, for areas, from `olderFeed` or the caller.
 */
import { t } from '@/i18n';
import { askToLogIn } from '@/services/destinations';
import { open, type Nav } from '@/services/navigation';
import { storeReview } from '@/platform/storeReview';
import { everyAgeOrNone } from '@/rules/search/ages';
import { allAreasOrNone } from '@/rules/search/areas';
import { toggledNumber } from '@/rules/search/choices';
import { allOrNone, holds, toggled } from '@/rules/search/filters';
import type { Named } from '@/types/account';
import type { Activity, Area } from '@/types/activity';

import { dataState } from '../data/state';
import { olderFeed } from '../feeds/state';
import { choiceText } from '../support/choiceText';
import { accountSync } from './account';
import { editAccount, user } from './state';

export const preferences = {
  toggleFavorite(activity: Activity, navigation: Pick<Nav, 'open'> = { open }) {
    if (!accountSync.isLoggedIn) return askToLogIn(navigation);
    // Taken before the edit, since an empty list here is what marks a first favourite.
    const before = user.account.favorite_activities;
    // The favourites are shown as cards, which know only `attachment`.
    const attachment = activity.attachment ?? activity.attachments?.[0];
    editAccount({ favorite_activities: toggled(before, { ...activity, attachment }) });
    if (before.length === 0) void storeReview.request();
  },

  toggleAge: (age: number) => editAccount({ ages: toggledNumber(user.account.ages, age) }),
  toggleAllAges: () => editAccount({ ages: everyAgeOrNone(user.account.ages, dataState.ages.length) }),
  toggleCategory: (category: Named) => editAccount({ categories: toggled(user.account.categories, category) }),
  toggleAllCategories: () => editAccount({ categories: allOrNone(user.account.categories, dataState.categories) }),
  toggleArea: (area: Area) => editAccount({ areas: toggled(user.account.areas, area) }),

  /** Those of other cities stay chosen, for the way back. */
  toggleAllAreas(offered: readonly Area[]) {
    const { areas } = user.account;
    // Areas not on offer are set aside first and joined on again. With one area of city 1 chosen,
    // toggling all in city 2 keeps that one and adds those of city 2.
    const elsewhere = areas.filter((area) => !holds(offered, area));
    editAccount({ areas: [...elsewhere, ...allAreasOrNone(areas, offered)] });
  },

  get categoriesText() {
    return choiceText(user.account.categories, dataState.categories.length, t('shared.all_categories'));
  },

  get locationsText() {
    const { areas, tenant } = user.account;
    // `olderFeed` may still hold the areas of another city, and counting against those would give
    // a wrong text.
    const isKnown = olderFeed.areasCityId === tenant.id;
    // The main home brings the areas along.
    const offered = isKnown ? olderFeed.areas : dataState.areas;
    // While no areas are known, all chosen ones count. Filtering against an empty list would drop
    // them and make a real choice look like none.
    const here = isKnown || offered.length > 0 ? areas.filter((area) => holds(offered, area)) : areas;
    return choiceText(here, offered.length, t('areas.all'));
  },
};

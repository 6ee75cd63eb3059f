import { t } from '@/i18n';
import { askToLogIn } from '@/services/destinations';
import { open, type Nav } from '@/services/navigation';
import { storeReview } from '@/platform/storeReview';
import { everyAgeOrNone } from '@/rules/search/ages';
import { allAreasOrNone } from '@/rules/search/areas';
import { toggledNumber } from '@/rules/search/choices';
import { allOrNone, toggled } from '@/rules/search/filters';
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
  toggleAllAreas: (offered: readonly Area[]) => editAccount({ areas: allAreasOrNone(user.account.areas, offered) }),

  get categoriesText() {
    return choiceText(user.account.categories, dataState.categories.length, t('shared.all_categories'));
  },

  get locationsText() {
    // Only the main home brings the areas along.
    const offered = olderFeed.areas.length || dataState.areas.length;
    return choiceText(user.account.areas, offered, t('areas.all'));
  },
};

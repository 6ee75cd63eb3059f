import { freshHome } from '@/rules/home/fields';
import type { Activity, Category, Company } from '@/types/activity';
import type { BlogPost } from '@/types/blog';
import type { City } from '@/types/city';
import type { GameEvent, GamerRank, RankReward, TutorialStep, WheelCode, WheelPrize } from '@/types/game';
import type { BundleEntry } from '@/types/purchase';

import { createState } from '../support/state';

export const dataState = createState(() => ({
  tenants: [] as City[],
  /** The app version of the over-the-air update that is running, if one is. */
  coreVersion: undefined as string | undefined,
  version: '',
  wasConnected: true,

  ...freshHome(),
  /** Undefined until a home has loaded. */
  currentGameEvent: undefined as GameEvent | null | undefined,
  homeStatus: 'loading' as 'loading' | 'loaded' | 'failed',
  /** The server lists none, so a choice of sub-categories never counts as "all". */
  sub_categories: [] as Category[],
  blogPosts: [] as BlogPost[],
  is_AB_testing_home: true,
  loadingSurvey: false,

  // The classic search.
  /** How many searches are under way. */
  loading: 0,
  searchResults: [] as Activity[],
  companyResults: [] as Company[],
  ads: [] as (Activity & { isFeature: true })[],
  totalResults: 0,
  /** The last page asked for. */
  currentPage: 1,
  showAllCompanies: false,
  quickSearchResults: [] as Activity[],

  // The reward game.
  wheelData: [] as WheelPrize[],
  wheelCodes: [] as WheelCode[],
  gameRanking: null as GamerRank[] | null,
  gameRewards: null as RankReward[] | null,
  loadingGameRanking: false,
  gameTranslations: [] as TutorialStep[],

  // What screens hand to each other.
  /** The app was opened by a link or a notification: the homes keep their pop-ups back. */
  fromExternal: false,
  showAds: false,
  loadActivity: null as Activity | null,
  /** A review or a comment was posted since the activity was loaded. */
  needsReload: false,
  /** The step of a package's booking; `reservations` and `allTerms` gather what the steps yield. */
  ticketIndex: 0,
  reservations: [] as BundleEntry[],
  allTerms: '',
}));

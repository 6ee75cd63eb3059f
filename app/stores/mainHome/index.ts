import { askToLogIn } from '@/services/destinations';
import { open } from '@/services/navigation';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { needsLoginReminder } from '@/rules/home/prompts';
import { log } from '@/services/log';
import { rateApp } from '@/services/rating';
import type { AdBanner } from '@/types/home';

import { catchUp } from '../catchUp';
import { ConfigStore } from '../config';
import { homeData } from '../data/home';
import { dataState } from '../data/state';
import { createStore } from '../support/state';
import { accountSync } from '../user/account';
import { user } from '../user/state';
import { watchMainHome } from './reactions';
import { mainHome } from './state';
import { askForTracking, checkTracking } from './tracking';

const FRESH_FOR_MS = 60_000;
const COUNT_KEY = '@Tavo:openCount';
const RATING_AFTER_OPENINGS = 5;

async function countOpening() {
  const before = Number(await storage.get(COUNT_KEY)) || 0;
  await storage.set(COUNT_KEY, String(before + 1));
  if (before === RATING_AFTER_OPENINGS && device.os === 'ios') await rateApp();
}

/** One start loads the configuration several times; asking again would be slow. */
function loadUnlessFresh() {
  const { id, locale } = user.account.tenant;
  const question = JSON.stringify([id, locale, accountSync.account_essentials]);
  const { lastLoad } = mainHome;
  const isFresh = question === lastLoad.question && Date.now() - lastLoad.at < FRESH_FOR_MS;
  if (isFresh && dataState.homeStatus !== 'failed') return;
  // Until the reply comes, another city's prices would show in this one's currency.
  if (id !== lastLoad.cityId) dataState.set({ buckets: [], ad_banners: [], packages: [], collections: [], deal: null });
  mainHome.set({ lastLoad: { question, cityId: id, at: Date.now() } });
  void homeData.getHomeData();
  countOpening().catch((error) => log('Open count error:', error));
}

const nameOf = ({ id, image }: AdBanner) => `${id} ${image}`;

const advertsOf = (kind: string) =>
  dataState.showAds && (device.os !== 'ios' || mainHome.isTrackingAllowed)
    ? dataState.ad_banners.filter((advert) => advert.kind === kind)
    : [];

export const MainHomeStore = createStore(mainHome, {
  init: watchMainHome,
  askForTracking,

  /** For each mount of the screen, and each load of the configuration while it shows. Only the first one of a run prompts. */
  arrive() {
    const isFirst = !mainHome.hasShown;
    mainHome.set({ hasShown: true });
    loadUnlessFresh();
    if (isFirst && needsLoginReminder(user.account)) askToLogIn({ open });
    if (device.os === 'ios') void checkTracking(isFirst);
  },

  retry() {
    catchUp();
    if (ConfigStore.isLoaded) return void homeData.getHomeData();
    // The configuration may choose another home. If it doesn't, the arrival that follows its load asks for this one.
    mainHome.set({ lastLoad: { ...mainHome.lastLoad, at: 0 } });
    dataState.set({ homeStatus: 'loading' });
  },

  get referralAdverts() {
    return advertsOf('referral');
  },

  /** One at a time, and none twice; none at all once a message or a link has led in. */
  get takeOver() {
    if (dataState.fromExternal) return undefined;
    return advertsOf('takeover').find((advert) => !mainHome.closedTakeOvers.includes(nameOf(advert)));
  },

  closeTakeOver(advert: AdBanner) {
    mainHome.set({ closedTakeOvers: [...mainHome.closedTakeOvers, nameOf(advert)] });
  },
});

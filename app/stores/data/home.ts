/*
 * Fills the home screen: asks for a rough position, sends the home request, spreads the reply over
 * the data state and then starts the blog and notes the wallet balance. `homeLoad` lets a newer
 * load supersede an older one, and a change of city during a load makes it start over. Further
 * deals and the home experiment are loaded on their own and leave the state as it is when they
 * fail.
 */
import { device } from '@/platform/device';
import { position } from '@/platform/position';
import { emptyHome, homeFields } from '@/rules/home/fields';
import { Api } from '@/services/api';
import { events } from '@/services/events';
import { log } from '@/services/log';
import { Constants } from '@/theme/constants';

import { keepingClaim } from '../popUps/claim';
import { blogLoader } from '../support/blogLoader';
import { Latest } from '../support/Latest';
import { accountSync } from '../user/account';
import { askForBalance } from '../user/balance';
import { user } from '../user/state';
import { dataState } from './state';

const DEALS_PER_PAGE = 20;

const homeLoad = new Latest();

async function requestHome() {
  // Without a position both coordinates are undefined, and the request goes out all the same.
  const fix = await position.rough();
  const request = Api.getHomeData(accountSync.account_essentials, false, {
    latitude: fix?.latitude,
    longitude: fix?.longitude,
    ad_banners: true,
    headers: true,
    plateform: device.os,
    app_version: Constants.currentVersion,
    brand: device.brand,
  });
  return keepingClaim(request);
}

export const homeData = {
  /** Never rejects. With `announce`, "TENANT_DATA_CHANGED" tells how it went. */
  async getHomeData(announce = false): Promise<void> {
    const cityId = user.account.tenant.id;
    const moved = () => user.account.tenant.id !== cityId;
    let again = false;
    // The one gate for both outcomes. If the city changed since the load began, nothing is applied
    // or announced and `again` is set, so neither the old city's rows nor its failure reach the
    // screen.
    const settle = (success: boolean, change: () => void) => {
      again = moved();
      if (again) return;
      change();
      dataState.set({ homeStatus: success ? 'loaded' : 'failed' });
      if (announce) events.emit('TENANT_DATA_CHANGED', { success });
    };

    const noteBalance = askForBalance();
    dataState.set({ homeStatus: 'loading' });
    await homeLoad.run({
      send: requestHome,
      apply({ data: reply }) {
        if (!reply) return dataState.set({ homeStatus: 'failed' });
        settle(true, () => {
          dataState.set(homeFields(reply));
          noteBalance(reply.wallet_balance);
          void homeData.getblogPosts();
        });
      },
      failed(failure) {
        log('home catch', failure);
        settle(false, homeData.resetHomeData);
      },
    });
    // Waits until the run has ended, then loads for the city of now. `announce` is passed on,
    // since the dropped outcome told nobody.
    if (again) await homeData.getHomeData(announce);
  },

  resetHomeData() {
    dataState.set({ ...emptyHome(), blogPosts: [] });
  },

  getblogPosts: blogLoader(dataState),

  /** Asks only while all pages before `page` were full. */
  async loadMoreDeals(page: number) {
    // The list is replaced, not altered, so comparing references after the await shows whether a
    // reload or another page came in between; if so, this page is dropped.
    const held = dataState.personalDeals;
    // For page 3, 20 * 2 = 40 deals have to be held already.
    if (DEALS_PER_PAGE * (page - 1) > held.length) return;
    const reply = await Api.personalDeals(page).catch(() => undefined);
    const deals = reply?.data?.personal_deals;
    if (deals && dataState.personalDeals === held) dataState.set({ personalDeals: [...held, ...deals] });
  },

  async AB_home_testing() {
    try {
      const reply = await Api.AB_testing(user.account.authentication_token);
      dataState.set({ is_AB_testing_home: !!reply.data.AB_home });
    } catch (error) {
      log('Home experiment error:', error);
    }
  },
};

import { reaction } from 'mobx';

import { device } from '@/platform/device';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { tracking } from '@/platform/tracking';
import { fitting, isRecord } from '@/rules/records';
import { Api, isUnreadable } from '@/services/api';
import { log } from '@/services/log';
import { Constants } from '@/theme/constants';
import type { AppConfig, AppConfigReply } from '@/types/config';

import { mayTabsChange } from '../support/atHome';
import { Latest } from '../support/Latest';
import { createStore } from '../support/state';
import { askForBalance, walletBalance } from '../user/balance';
import { user } from '../user/state';
import { config, defaults } from './state';

const feesOf = ({ service_fees }: AppConfigReply) => ({
  ...config.fees,
  ...fitting(defaults().fees, service_fees ?? {}),
});

/** The known keys that the reply carries, as they came; only the fees are made sure to be numbers. */
function fieldsOf(reply: AppConfigReply): Partial<AppConfig> {
  const { fees: _, ...others } = defaults();
  return {
    ...Object.fromEntries(Object.entries(reply).filter(([key]) => key in others)),
    // Only a plain "no" asks a family to correct its details.
    user_email_valid: reply.user_email_valid !== false,
    user_phone_valid: reply.user_phone_valid !== false,
    fees: feesOf(reply),
  };
}

const cityId = () => user.account.tenant.id || 1;
const asker = () => `${cityId()} ${user.account.authentication_token}`;
let running = 0;
const feesLoad = new Latest();

async function ask(): Promise<AppConfigReply> {
  const { tenant, authentication_token: token } = user.account;
  const { data } = await Api.getAppConfig(tenant.id, device.os, Constants.currentVersion, token ?? '');
  if (isUnreadable(data) || !isRecord(data)) throw new Error('The reply is no configuration');
  return data;
}

export const ConfigStore = createStore(config, {
  get wallet_balance() {
    return walletBalance();
  },

  /** A load has ended, well or not, for the present city. It stays so during reloads, also for another token. */
  get isSettled() {
    return config.endedFor === cityId();
  },

  /** The fields are the server's word for the present city and token: neither defaults nor somebody else's. */
  get isLoaded() {
    return config.loadedFor === asker();
  },

  /** Never rejects: after a failure every field is as it was. */
  async getAppConfig() {
    const askedBy = asker();
    const noteBalance = askForBalance();
    let loaded: Partial<AppConfig> & { loadedFor?: string } = {};
    running += 1;
    config.set({ loadingConfigurations: true });
    try {
      const reply = await ask();
      loaded = { ...fieldsOf(reply), loadedFor: askedBy };
      noteBalance(reply.wallet_balance);
    } catch (error) {
      log('Get Config Error:', error);
    }
    running -= 1;
    // A reply for another city or user is dropped, and the loader then waits for the load that replaced it.
    if (askedBy !== asker()) return config.set({ loadingConfigurations: running > 0 });
    config.set({ ...loaded, loadingConfigurations: false, endedFor: cityId(), loadsEnded: config.loadsEnded + 1 });
  },

  /** For an order that starts. All else in the reply would act on the app: it can close the order, or load the home. */
  getFees(): Promise<void> {
    const askedFor = cityId();
    return feesLoad.run({
      send: ask,
      // Whoever asks: a new guest gets a token meanwhile.
      apply: (reply) => askedFor === cityId() && config.set({ fees: feesOf(reply) }),
      failed: (failure) => log('Get fees error:', failure),
    });
  },

  async getPushNotificationToken() {
    try {
      // While another question is open, iOS drops the one about tracking.
      await tracking.request().catch(() => null);
      const token = await push.requestToken();
      if (!token) return;
      await storage.set('FCMTOKEN', token);
      config.set({ FCMToken: token });
    } catch (error) {
      log('FCM Token Error:', error);
    }
  },
});

/** Tabs that are open keep their generation until their home is in front: a swap takes what is read and typed in them. */
export const watchGeneration = () =>
  reaction(
    () => (mayTabsChange() ? config.home_screen === 1 : null),
    (isClassic) => isClassic !== null && config.set({ isClassic }),
    { fireImmediately: true },
  );

import { device } from '@/platform/device';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { fitting, isRecord } from '@/rules/records';
import { Api, isUnreadable } from '@/services/api';
import { log } from '@/services/log';
import { Constants } from '@/theme/constants';
import type { AppConfig, AppConfigReply } from '@/types/config';

import { createState, createStore } from '../support/state';
import { user } from '../user/state';

const defaults = (): AppConfig => ({
  app_header_style: null,
  app_theme: null,
  cached_version: 0,
  categories_style: null,
  enable_merit_ui: false,
  enable_mobily_ui: true,
  force_update: false,
  navigation_bar: null,
  parent_categories_style: null,
  payment_gateway: 'checkout',
  reservations_style: 'floating',
  search_button_style: 'middle',
  search_field_style: 'below',
  home_screen: 1,
  enable_alrajhi_earn_ui: false,
  enable_tamara: false,
  fees: { apply: false, amount: 2.5, percentage: 5 },
  user_email_valid: false,
  user_phone_valid: false,
  user_name_valid: false,
  wallet_balance: 0,
  website_header_theme: null,
});

export const config = createState(() => ({
  ...defaults(),
  enable_blogs: true,
  enable_reviews: true,
  loadingConfigurations: false,
  FCMToken: null as string | null,
}));

/** The known keys that the reply carries, as they came; only sums are made sure to be numbers. */
function fieldsOf(reply: AppConfigReply): Partial<AppConfig> {
  const { fees, wallet_balance, ...others } = defaults();
  return {
    ...Object.fromEntries(Object.entries(reply).filter(([key]) => key in others)),
    ...fitting({ wallet_balance }, { wallet_balance: reply.wallet_balance }),
    fees: { ...config.fees, ...fitting(fees, reply.service_fees ?? {}) },
  };
}

const asker = () => `${user.account.tenant.id || 1} ${user.account.authentication_token}`;
let running = 0;

export const ConfigStore = createStore(config, {
  /** Only the number 1 chooses the older generation of screens. */
  get isClassic() {
    return config.home_screen === 1;
  },

  /** Never rejects: after a failure every field is as it was. */
  async getAppConfig() {
    const { tenant, authentication_token } = user.account;
    const askedBy = asker();
    let fields: Partial<AppConfig> = {};
    running += 1;
    config.set({ loadingConfigurations: true });
    try {
      const { data } = await Api.getAppConfig(
        tenant.id,
        device.os,
        Constants.currentVersion,
        authentication_token ?? '',
      );
      if (isUnreadable(data) || !isRecord(data)) throw new Error('The reply is no configuration');
      fields = fieldsOf(data);
    } catch (error) {
      log('Get Config Error:', error);
    }
    running -= 1;
    // A reply for another city or user is dropped, and the loader then waits for the load that replaced it.
    config.set(
      askedBy === asker() ? { ...fields, loadingConfigurations: false } : { loadingConfigurations: running > 0 },
    );
  },

  async getPushNotificationToken() {
    try {
      const token = await push.requestToken();
      if (!token) return;
      await storage.set('FCMTOKEN', token);
      config.set({ FCMToken: token });
    } catch (error) {
      log('FCM Token Error:', error);
    }
  },
});

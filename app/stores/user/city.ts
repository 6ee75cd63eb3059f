import { i18n, t, tFrom } from '@/i18n';
import { direction } from '@/platform/direction';
import { mapSeedOf, tenantOf } from '@/rules/city';
import { priceText, type PriceExtras, type PriceForm } from '@/rules/money/priceText';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { City } from '@/types/city';
import type { Amount } from '@/types/ticket';

import { dataState } from '../data/state';
import { accountSync } from './account';
import { followAccount, restartIfDue, settleIn } from './accountCity';
import { deviceRecord } from './deviceRecord';
import { user } from './state';

type Sold = { tenant?: number | null };

export const city = {
  followAccount,

  get cityText() {
    const { id, name } = user.account.tenant;
    return id ? (name ?? '') : t('profile.choose_city');
  },

  get isUAE() {
    return user.account.tenant.country_code === 'AE';
  },

  get currency() {
    return user.account.tenant.currency ?? '';
  },

  /** That of the city in which a record is sold; the present one's where that is unknown. */
  currencyOf({ tenant }: Sold): string {
    return dataState.tenants.find(({ id }) => id === tenant)?.currency || city.currency;
  },

  /**
   * An amount in the city's currency, to be shown; never for a request or an event. Lists hold other cities' activities,
   * and name the city by `extras`.
   */
  priceText(amount: Amount | null | undefined, form: PriceForm, extras: PriceExtras & Sold = {}): string {
    const code = city.currencyOf(extras);
    return priceText(amount, form, { code, name: tFrom('currency', code), isRTL: direction.isRTL }, extras);
  },

  /** Makes the city the account's at once, and restarts the app if the layout has to turn round. */
  async chooseCity(chosen: City, locale: string = i18n.locale, { alwaysRestart = false } = {}) {
    settleIn(tenantOf(chosen, locale));
    // After a restart the server is told by the start.
    if (!(await restartIfDue(alwaysRestart))) await accountSync.saveQuietly();
  },

  setMapCoords() {
    user.set({ mapCoords: mapSeedOf(user.account.tenant.name) });
  },

  /** The city at a position; nothing when none lies near or the look-up fails. */
  async getTenantByLocation(latitude: number, longitude: number): Promise<City | undefined> {
    // It is taken without a tap, and would replace a record that only can't be read just now.
    if (deviceRecord.isUnread) return undefined;
    user.set({ loadingGamePofile: true });
    try {
      const { data } = await Api.getTenantByLocation(accountSync.account_essentials, latitude, longitude);
      return data?.id ? data : undefined;
    } catch (error) {
      log('catch', error);
      return undefined;
    } finally {
      user.set({ loadingGamePofile: false });
    }
  },
};

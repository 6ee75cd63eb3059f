import { i18n, t, tFrom } from '@/i18n';
import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import { restart } from '@/platform/restart';
import { mapSeedOf, subCityOf, tenantOf } from '@/rules/city';
import { priceText, type PriceExtras, type PriceForm } from '@/rules/money/priceText';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { City } from '@/types/city';
import type { Amount } from '@/types/ticket';

import { payments } from '../payments/state';
import { accountSync } from './account';
import { deviceRecord } from './deviceRecord';
import { editAccount, user } from './state';

export const needsOtherDirection = (locale: string) => i18n.RTL.includes(locale) !== direction.isRTL;

/** The layout then turns with the next start. */
const isPaying = () => [payments, ...payments.tills].some(({ task, page }) => task !== null || page !== null);

export const city = {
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

  /** An amount in the city's currency, to be shown; never for a request or an event. */
  priceText(amount: Amount | null | undefined, form: PriceForm, extras?: PriceExtras): string {
    const code = city.currency;
    return priceText(amount, form, { code, name: tFrom('currency', code), isRTL: direction.isRTL }, extras);
  },

  /** Makes the city the account's at once, and restarts the app if the layout has to turn round. */
  async chooseCity(chosen: City, locale: string = i18n.locale, { alwaysRestart = false } = {}) {
    const tenant = tenantOf(chosen, locale);
    editAccount({ tenant, city: subCityOf(tenant, user.account) });
    if (!alwaysRestart && !needsOtherDirection(locale)) return void (await accountSync.saveQuietly());

    try {
      await deviceRecord.write(user);
    } catch (error) {
      // A restart would bring the old city back.
      return log('Save account error:', error);
    }
    // The server is told after the restart, if need be.
    if (isPaying()) return;
    if (needsOtherDirection(locale) && device.os === 'ios') i18n.IosSwitchLanguage(locale);
    else restart();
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

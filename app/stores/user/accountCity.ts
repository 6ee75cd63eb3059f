// No reply moves a phone that has a city. Its city and language change when the family chooses them here, and else once
// after each start and each log-in: when the home is first in front, the phone goes to the city of the account, as last
// heard, since another phone may have moved it there. Until then that city is kept aside, and each save carries it back.
import { action, reaction } from 'mobx';

import { i18n } from '@/i18n';
import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import { restart } from '@/platform/restart';
import { localeKeptIn, subCityOf, tenantOf } from '@/rules/city';
import { log } from '@/services/log';
import type { Tenant } from '@/types/city';

import { dataState } from '../data/state';
import { payments } from '../payments/state';
import { atHome } from '../support/atHome';
import { deviceRecord } from './deviceRecord';
import { editAccount, user, type Holder, type Place } from './state';

const listed = (tenant?: Tenant) => dataState.tenants.find(({ id }) => id === tenant?.id);

/** The account's city, in this phone's language where that city has it; the phone's own if it was chosen here. */
export function accountCity({ account, unsaved }: Holder = user, heard: Partial<Place> = user.atServer.place): Place {
  const { tenant, city } = account;
  if ('tenant' in unsaved || !heard.tenant?.id || heard.tenant.id === tenant.id) return { tenant, city };
  const offered = listed(heard.tenant);
  const language = tenant.locale ?? i18n.locale;
  const theirs = offered
    ? tenantOf(offered, localeKeptIn(offered, language))
    : { ...heard.tenant, locale: heard.tenant.locale ?? language };
  return { tenant: theirs, city: subCityOf(theirs, { tenant: theirs, city: heard.city }) };
}

/** Makes the city the account's: one that the family has chosen here, or the phone's for an account that is made on it. */
export function settleIn(tenant: Tenant = { ...user.account.tenant }): void {
  editAccount({ tenant, city: subCityOf(tenant, user.account) });
  user.set({ followsAccount: false });
}

const needsOtherDirection = (locale: string | null) => !!locale && i18n.RTL.includes(locale) !== direction.isRTL;

const isPaying = () => [payments, ...payments.tills].some(({ task, page }) => task !== null || page !== null);

/** Restarts the app if the layout has to turn round for the city, or if it is to in any case. Answers whether it had to. */
export async function restartIfDue(isDue = false): Promise<boolean> {
  const { locale } = user.account.tenant;
  const turns = needsOtherDirection(locale);
  if (!turns && !isDue) return false;
  try {
    await deviceRecord.write(user);
  } catch (error) {
    // A restart would bring the old city back.
    log('Save account error:', error);
    return true;
  }
  // While something is being paid, the layout turns with the next start.
  if (isPaying()) return true;
  if (turns && locale && device.os === 'ios') i18n.IosSwitchLanguage(locale);
  else restart();
  return true;
}

export const followAccount = action(() => {
  const place = accountCity();
  user.set({ followsAccount: false });
  if (place.tenant.id === user.account.tenant.id || !listed(place.tenant)) return;
  // Not as a choice, which would be saved.
  Object.assign(user.account, place);
  void restartIfDue();
});

export const watchAccountCity = () =>
  reaction(
    () => atHome(() => user.followsAccount && user.initialized && dataState.tenants.length > 0 && !isPaying()),
    (isDue) => isDue && followAccount(),
  );

import { reaction } from 'mobx';

import { i18n, t } from '@/i18n';
import { alert } from '@/platform/alert';
import { direction } from '@/platform/direction';
import { network } from '@/platform/network';
import { storeReview } from '@/platform/storeReview';
import { migratedTenant } from '@/rules/city';
import { Segment } from '@/services/analytics';
import { events } from '@/services/events';
import { log } from '@/services/log';
import { rateApp } from '@/services/rating';

import { accountSync, keepOnDevice } from './account';
import { watchAccountCity } from './accountCity';
import { city } from './city';
import { deviceRecord } from './deviceRecord';
import { editAccount, restoreAccount, user } from './state';

const SAVE_DELAY_MS = 500;

function applyCity(onApplied: () => void) {
  const { locale } = user.account.tenant;
  if (locale) {
    i18n.locale = locale;
    // Also where it is the phone's own: that may be set to another language before the next start.
    direction.force(i18n.RTL.includes(locale));
  }
  city.setMapCoords();
  onApplied();
}

function askForReview(startups: number) {
  if (startups === 20) void storeReview.request();
  if (startups !== 4 && startups !== 12) return;
  alert(t('review.alert.title'), t('review.alert.body'), [
    { text: t('review.alert.no'), style: 'cancel' },
    { text: t('review.alert.yes'), onPress: rateApp },
  ]);
}

function tellAnalytics() {
  const { phone, phoneSaved, tenant, locale } = user.account;
  if (phone && !phoneSaved) {
    Segment.setPhone(phone);
    editAccount({ phoneSaved: true });
  }
  Segment.setCity(tenant.name, tenant.id, locale ?? null);
  Segment.track('cityLoaded', { city: tenant.name, city_id: tenant.id });
}

async function startFresh() {
  try {
    // On iOS the secure store outlives the app, and with it the last owner's token.
    await deviceRecord.clearSecrets();
    await deviceRecord.write(user);
  } catch (error) {
    log('Save account error:', error);
  }
  user.set({ firstTime: true, initialized: true });
  tellAnalytics();
}

export const start = {
  /** Loads the account and starts watching it. Answers the function that stops the watchers. */
  init(onCityApplied: () => void): () => void {
    void start.loadAccount();
    const keepChanges = () => void keepOnDevice().catch((error) => log('Save account error:', error));
    const saveChanges = () => void accountSync.saveQuietly({ ifChanged: true });
    const watchers = [
      // The delay only gathers what changes in one go.
      reaction(() => [Object.values(user.account), user.unsaved], keepChanges, { delay: 1 }),
      reaction(() => user.choices, saveChanges, { delay: SAVE_DELAY_MS }),
      network.onChange((isConnected) => isConnected && saveChanges()),
      reaction(
        () => user.initialized,
        () => events.emit('I18N_MAYBE_CHANGED', {}),
      ),
      // Not its record, which each reply may word anew.
      reaction(
        () => `${user.account.tenant.id} ${user.account.tenant.locale}`,
        () => applyCity(onCityApplied),
      ),
      watchAccountCity(),
    ];
    return () => watchers.forEach((stop) => stop());
  },

  async loadAccount() {
    let stored: Awaited<ReturnType<typeof deviceRecord.read>>;
    try {
      stored = await deviceRecord.read();
    } catch (error) {
      log('Load account error:', error);
      // The home now asks for a city. Until there is one, the next start may still find the family.
      return user.set({ firstTime: false, initialized: true });
    }
    if (!stored) return startFresh();

    restoreAccount(stored.record, stored.unsaved);
    const tenant = migratedTenant(user.account);
    editAccount({ startups: user.account.startups + 1, ...(tenant && { tenant }) });
    askForReview(user.account.startups);

    const refresh = accountSync.updateUser().catch((error) => log('Update user error:', error));
    tellAnalytics();
    const reply = await refresh;
    user.set({ initialized: true });
    void accountSync.saveQuietly({ withImage: true, ifChanged: !reply });
  },

  rate: rateApp,
};

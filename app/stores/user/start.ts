import { reaction } from 'mobx';

import { i18n, t } from '@/i18n';
import { alert } from '@/platform/alert';
import { direction } from '@/platform/direction';
import { storeReview } from '@/platform/storeReview';
import { migratedTenant } from '@/rules/city';
import { Segment } from '@/services/analytics';
import { events } from '@/services/events';
import { log } from '@/services/log';
import { rateApp } from '@/services/rating';

import { account } from './account';
import { city, needsOtherDirection } from './city';
import { deviceRecord } from './deviceRecord';
import { editAccount, mergeAccount, user } from './state';

const SAVE_DELAY_MS = 500;

function savedValues() {
  const { ages, favorite_activities, categories, areas, location, skipped, nationality } = user.account;
  const { authentication_token, tenant, children, promo_code_id, phone, facebook } = user.account;
  return {
    lists: [ages, favorite_activities, categories, areas, children],
    values: [location, skipped, nationality, authentication_token, tenant, promo_code_id, phone, facebook],
  };
}

async function applyCity(onApplied: () => void) {
  const { locale } = user.account.tenant;
  if (locale && (locale !== i18n.locale || needsOtherDirection(locale))) {
    i18n.locale = locale;
    direction.force(i18n.RTL.includes(locale));
    await account.saveQuietly();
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
    await deviceRecord.write(user.account);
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
    // Each watch answers a new record, so that a replaced account counts as a change whatever it holds.
    const watchers = [
      reaction(savedValues, () => user.initialized && account.saveQuietly(), { delay: SAVE_DELAY_MS }),
      reaction(
        () => user.initialized,
        () => events.emit('I18N_MAYBE_CHANGED', {}),
      ),
      reaction(
        () => [user.account.tenant],
        () => applyCity(onCityApplied),
      ),
    ];
    return () => watchers.forEach((stop) => stop());
  },

  async loadAccount() {
    const stored = await deviceRecord.read().catch((error) => log('Load account error:', error));
    if (!stored) return startFresh();

    mergeAccount(stored);
    user.set({ firstTime: false });
    const tenant = migratedTenant(user.account);
    editAccount({ startups: user.account.startups + 1, ...(tenant && { tenant }) });
    // Nothing is saved by itself until the refresh has ended, which a bad connection can put off for long.
    deviceRecord.write(user.account).catch((error) => log('Save account error:', error));
    askForReview(user.account.startups);

    const refresh = account.updateUser().catch((error) => log('Update user error:', error));
    tellAnalytics();
    await refresh;
    user.set({ initialized: true });
  },

  rate: rateApp,
};

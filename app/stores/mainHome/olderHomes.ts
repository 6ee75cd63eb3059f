// What the homes without a route do at their mount. Each answers the function that ends its reactions.
import { reaction, when } from 'mobx';

import { device } from '@/platform/device';
import { isAppReviewDue, isSignUpForced } from '@/rules/home/olderHomes';
import { needsLoginReminder } from '@/rules/home/prompts';
import { askToLogIn } from '@/services/destinations';
import { open } from '@/services/navigation';

import { ConfigStore } from '../config';
import { openingCounterStore } from '../counters/openingCounter';
import { dataState } from '../data/state';
import { ExpStore } from '../experiments';
import { olderFeed } from '../feeds/state';
import { atHome } from '../support/atHome';
import { user } from '../user/state';
import { demandUpdate, handOver, offerDeal, showDeal } from './reactions';
import { mainHome } from './state';
import { checkTracking } from './tracking';

/**
 * Several changes of the tenant within this time lead to one check, made on the account as it is
 * at the end.
 */
const SIGN_UP_DELAY_MS = 500;

const together = (stops: (() => void)[]) => () => stops.forEach((stop) => stop());

/**
 * Runs the effect when `read` comes to a new truthy value; a change to null or false passes
 * silently. A value that is there from the start counts only with `fireImmediately`.
 */
const whenSet = <Value>(read: () => Value | false | null, effect: (value: Value) => void, fireImmediately = false) =>
  reaction(read, (value) => value && effect(value), { fireImmediately });

/** Once in a run, however often the home is mounted. */
function askForReview() {
  const { id, tenant } = user.account;
  if (tenant.id) dataState.set({ showAds: true });
  if (!id || mainHome.hasCountedOpening) return;
  mainHome.set({ hasCountedOpening: true });
  if (tenant.id) openingCounterStore.increament();
  // Read after the line above has raised it, so that the count includes this opening.
  const isAppReview = isAppReviewDue(openingCounterStore.openingCount);
  if (isAppReview || user.activity_to_review) {
    open('ReviewNavigator', { screen: 'ReviewModal', params: { isAppReview } });
  }
}

export function enterOlderHome(): () => void {
  if (device.os === 'ios') void checkTracking(true);
  else if (needsLoginReminder(user.account)) askToLogIn({ open });
  // An activity may have been set before the mount, so its reaction also looks at the value
  // already there. handOver clears it, which lets the same activity be handed over again later.
  return together([
    whenSet(() => atHome(() => dataState.forceUpdate), demandUpdate),
    whenSet(() => dataState.loadActivity, handOver, true),
    whenSet(() => atHome(() => dataState.deal), offerDeal),
    when(() => atHome(() => user.initialized), askForReview),
  ]);
}

function forceSignUpIfDue() {
  if (!isSignUpForced(user.account, ExpStore.getExperimentVersion('signup'))) return;
  user.set({ forceSignup: true });
  askToLogIn({ open }, { forceSignup: true });
}

export function enterVariantHome(): () => void {
  void ConfigStore.getAppConfig();
  if (device.os === 'ios') void checkTracking(true);
  // Taken once, at the mount; no reaction below waits for a later one.
  if (dataState.loadActivity) handOver(dataState.loadActivity);
  // A forced update known before the mount is demanded at once. Deals go straight to showDeal,
  // without the nationality that offerDeal asks for.
  return together([
    whenSet(() => atHome(() => ConfigStore.force_update), demandUpdate, true),
    whenSet(() => atHome(() => olderFeed.deal), showDeal),
    reaction(() => user.account.tenant, forceSignUpIfDue, { delay: SIGN_UP_DELAY_MS }),
  ]);
}

/*
 * Watches the stores for what has to interrupt the main home: a forced update, an activity to open
 * or a deal to show. watchMainHome ties the effects to the state; the older homes use the same
 * effects with reactions of their own. handOver and showDeal change the state before they open a
 * screen, so that what they have dealt with doesn't come up again.
 */
import { reaction } from 'mobx';

import { t } from '@/i18n';
import { openActivity } from '@/services/destinations';
import { open } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { openOutside } from '@/services/openOutside';
import { settings } from '@/theme/settings';
import type { Activity } from '@/types/activity';
import type { Deal } from '@/types/home';

import { config } from '../config/state';
import { dataState } from '../data/state';
import { atHome } from '../support/atHome';
import { editAccount, user } from '../user/state';
import { mainHome } from './state';

export function demandUpdate() {
  alert(t('shared.forceupdatetitle'), t('shared.forceupdatebody'), [
    { text: t('shared.forceupdate'), onPress: () => openOutside(settings.downloadUrl) },
  ]);
}

export function handOver({ id }: Activity) {
  dataState.set({ loadActivity: null });
  openActivity({ open }, id);
}

export function showDeal(deal: Deal) {
  // The date is part of the name: the same deal with another date counts as a new one.
  const name = `${deal.id} ${deal.date}`;
  if (!user.account.id || dataState.fromExternal || mainHome.offeredDeals.includes(name)) return;
  mainHome.set({ offeredDeals: [...mainHome.offeredDeals, name] });
  editAccount({ last_shown_deal: deal.date ?? null });
  open('DealNavigator', { screen: 'DealModal', params: { deal } });
}

export function offerDeal(deal: Deal) {
  if (user.account.nationality.country_name) showDeal(deal);
}

/** Runs `effect` for each value that `read` comes to give, from the moment the home first shows. */
function whenSet<Value>(read: () => Value | false | null, effect: (value: Value) => void) {
  // Until the home shows, the expression gives false. A value that came early is therefore a
  // change when hasShown turns true, and needs no `fireImmediately`.
  return reaction(
    () => mainHome.hasShown && read(),
    (value) => value && effect(value),
  );
}

/** One set for the life of the app, so that what arrives while the loader stands in for the home still counts. */
export function watchMainHome(): () => void {
  // The deal also waits for lastLoad to name the account's city: after a change of city, the old
  // deal stays in dataState until the next load clears it.
  const stops = [
    whenSet(() => atHome(() => config.force_update), demandUpdate),
    whenSet(() => dataState.loadActivity, handOver),
    whenSet(() => atHome(() => mainHome.lastLoad.cityId === user.account.tenant.id && dataState.deal), offerDeal),
    whenSet(
      () => user.initialized && !!user.account.tenant.id,
      () => dataState.set({ showAds: true }),
    ),
  ];
  return () => stops.forEach((stop) => stop());
}

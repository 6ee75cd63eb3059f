import { when } from 'mobx';

import { i18n } from '@/i18n';
import { openedLinkTargets, type LinkTarget } from '@/rules/links/openedLink';
import { DataStore, GameStore, NewPaymentsStore, UserStore } from '@/stores';
import { settings } from '@/theme';

import { navigationRef, open, reset } from '@/services/navigation';

const hosts = { site: settings.siteUrl, app: [settings.apiUrl, settings.dashboardUrl] };

/** What a start may lay over the home by itself. */
const PROMPTS = ['LoginModal', 'Track'];

const showGame = () => open('BetweenNavigator', { screen: 'Game' });

/** The game's tab comes only with the home's reply. Whoever has moved on by then is left alone. */
async function awaitGame(): Promise<void> {
  open('BetweenNavigator', { screen: 'Home' });
  await when(() => GameStore.isEventKnown);
  const stop = navigationRef.addListener('state', look);
  look();

  function look() {
    const route = navigationRef.getCurrentRoute()?.name ?? '';
    if (PROMPTS.includes(route)) return;
    stop();
    if (route === 'Home') showGame();
  }
}

function show(target: LinkTarget): void {
  switch (target.kind) {
    case 'activity': {
      const { id, referral_code } = target;
      return reset('ActivityFlow', { screen: 'Activity', params: { activity: { id, referral_code } } });
    }
    case 'package':
      return reset('ActivityFlow', { screen: 'Package', params: { package: { id: target.id } } });
    case 'collection':
      return reset('ActivityFlow', { screen: 'Explore', params: { id: target.id } });
    case 'blogPost':
      return reset('ActivityFlow', { screen: 'BlogDetails', params: { item: { url: target.url } } });
    case 'review':
      return open('ActivityFlow', { screen: 'ReviewDetails', params: { id: target.id, review_id: target.review_id } });
    case 'bookings':
      return open('BetweenNavigator', { screen: 'Bookings' });
    case 'inviteFriends':
      // Without `initial: false` a profile tab that wasn't open yet would never show the profile itself.
      return open('BetweenNavigator', { screen: 'Profile', params: { screen: 'InviteFriend', initial: false } });
    case 'game':
      return GameStore.isEventKnown ? showGame() : void awaitGame();
    case 'tabBar':
      return open('BetweenNavigator');
    default:
      target satisfies never;
  }
}

/**
 * Follows the link that started the app, or one opened while it runs. Answers false when the choice of the first city
 * let it through, but restarts the app for its language: the link has to be followed again after that.
 */
export async function handleOpenURL(link: string): Promise<boolean> {
  const hadCity = !!UserStore.account.tenant.id;
  DataStore.set({ fromExternal: true });
  // Without a city the home tab asks for one first, and a link would close that question or lie beneath it.
  await when(() => !!UserStore.account.tenant.id);
  const targets = openedLinkTargets(link, hosts);
  if (targets.length > 0) NewPaymentsStore.leaveFor(() => targets.forEach(show));
  return hadCity || i18n.RTL.includes(UserStore.account.tenant.locale ?? '') === i18n.isRTL;
}

import { when } from 'mobx';

import { openedLinkTargets, type LinkTarget } from '@/rules/links/openedLink';
import { DataStore, NewPaymentsStore, UserStore } from '@/stores';
import { settings } from '@/theme';

import { open, reset } from '@/services/navigation';

const hosts = { site: settings.siteUrl, app: [settings.apiUrl, settings.dashboardUrl] };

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
      return open('BetweenNavigator', { screen: 'Game' });
    case 'tabBar':
      return open('BetweenNavigator');
  }
}

/** Follows the link that started the app, or one opened while it runs. */
export async function handleOpenURL(link: string): Promise<void> {
  DataStore.set({ fromExternal: true });
  // Without a city the home tab asks for one first, and a link would close that question or lie beneath it.
  await when(() => !!UserStore.account.tenant.id);
  const targets = openedLinkTargets(link, hosts);
  if (targets.length > 0) NewPaymentsStore.leaveFor(() => targets.forEach(show));
}

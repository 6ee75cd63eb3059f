import { t } from '@/i18n';
import { askToLogIn } from '@/services/destinations';
import { open } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { adTarget, campaignOf } from '@/rules/links/adTarget';
import { openAdTarget } from '@/services/adLinks';
import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';
import type { AdBanner } from '@/types/home';

function joinCampaign(campaigns: { id: string; campaignText?: string | null }) {
  if (!UserStore.isLoggedIn) return askToLogIn({ open });
  if (UserStore.account.is_guest) {
    return alert(t('first.are_you_sure'), t('login.GuestMsg'), [
      { text: t('shared.go_back'), style: 'cancel' },
      { text: t('shared.continue'), onPress: () => open('ActivityFlow', { screen: 'GuestRegisteration' }) },
    ]);
  }
  open('BetweenNavigator', {
    screen: 'Profile',
    params: { screen: 'ReferralHome', params: { campaigns }, initial: false },
  });
}

/** The tap on an advert of the main home. */
export function followAdvert({ kind, url, regions, title, description }: AdBanner): void {
  void Segment.track('adBannerClicked', { kind, url, regions: (regions ?? []).join(','), title });
  const campaign = campaignOf(url);
  if (campaign) return joinCampaign({ id: campaign, campaignText: description });

  const target = adTarget(url);
  if (target?.kind === 'activity')
    void Segment.track('activitySelected', { activity_id: target.id, source: 'adbanner' });
  if (target?.kind === 'category') void Segment.track('byCategorySelected', { id: target.id, source: 'adBanner' });
  openAdTarget(target);
}

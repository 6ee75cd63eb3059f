/*
 * Decides what a tap on an advert does. An address that names a campaign goes to the referral
 * screen, after a log-in or a guest's registration where needed; any other is turned into a target
 * and opened. Each tap is tracked first, whatever follows.
 */
import { t } from '@/i18n';
import { askToLogIn, openGuestRegistration } from '@/services/destinations';
import { open } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { adTarget, campaignOf, type AdTarget } from '@/rules/links/adTarget';
import { openAdTarget } from '@/services/adLinks';
import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';
import type { AdBanner } from '@/types/home';

function joinCampaign(campaigns: { id: string; campaignText?: string | null }) {
  if (!UserStore.isLoggedIn) return askToLogIn({ open });
  if (UserStore.account.is_guest) {
    return alert(t('first.are_you_sure'), t('login.GuestMsg'), [
      { text: t('shared.go_back'), style: 'cancel' },
      { text: t('shared.continue'), onPress: () => openGuestRegistration({ open }) },
    ]);
  }
  // In React Navigation's nested parameters, `initial: false` keeps the first screen of Profile
  // beneath `ReferralHome`, so that going back leads there.
  open('BetweenNavigator', {
    screen: 'Profile',
    params: { screen: 'ReferralHome', params: { campaigns }, initial: false },
  });
}

/** The tap on an advert. `report` may tell of the target before it opens. */
export function openAdvert(ad: AdBanner, report?: (target: AdTarget | null) => void): void {
  const { kind, url, regions, title, description } = ad;
  void Segment.track('adBannerClicked', { kind, url, regions: (regions ?? []).join(','), title });
  const campaign = campaignOf(url);
  // A campaign ends here, so `report` is not called for it.
  if (campaign) return joinCampaign({ id: campaign, campaignText: description });

  const target = adTarget(url);
  report?.(target);
  openAdTarget(target);
}

/** The main home's adverts also report the activity or category that they lead to. */
export const followAdvert = (ad: AdBanner) =>
  openAdvert(ad, (target) => {
    // The target can be null, and then nothing more is reported.
    if (target?.kind === 'activity')
      void Segment.track('activitySelected', { activity_id: target.id, source: 'adbanner' });
    if (target?.kind === 'category') void Segment.track('byCategorySelected', { id: target.id, source: 'adBanner' });
  });

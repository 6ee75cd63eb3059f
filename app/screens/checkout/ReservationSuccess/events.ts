import { socialKit } from '@/platform/socialKit';
import { facebookViewedContentParams } from '@/rules/analytics';
import { selectionOf } from '@/rules/activity/cards';
import { askForTrackingTransparency, Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

const failed = (error: unknown) => log('Viewed content event error:', error);
const spelledOut = (text: string) => text.replace('&', 'and');

export function trackRelatedTap(activity: Activity, booked: Activity): void {
  const content = {
    activity_id: activity.id,
    activity_name: activity.name ?? '',
    related_activity: true,
    vendor_name: activity.location_name ?? '',
    ages: activity.ages ?? [],
    source: 'related_activity_payment',
  };
  const selection = { ...content, categories: selectionOf(activity).categories };
  void Segment.track('activitySelected', { ...selection, originalActivityName: booked.name });

  const names = { activity_name: spelledOut(content.activity_name), vendor_name: spelledOut(content.vendor_name) };
  const view = {
    fb_content: [{ 0: { ...content, ...names } }],
    fb_content_type: 'activity',
    fb_currency: UserStore.account.tenant.currency,
    _valueToSum: 0,
  };
  askForTrackingTransparency(() => {
    Api.fbTrackCustomEvents(view, 'fb_mobile_content_view').catch(failed);
    socialKit.logEvent('fb_mobile_content_view', facebookViewedContentParams(selection)).catch(failed);
  }).catch(failed);
}

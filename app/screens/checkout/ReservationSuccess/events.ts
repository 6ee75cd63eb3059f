/*
 * Reports a tap on a related activity to Segment and as a content view, both from one set of
 * properties; only the Segment event adds the booked activity's name.
 */
import { viewedOf } from '@/rules/activity/contentView';
import { Segment, trackContentView } from '@/services/analytics';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

export function trackRelatedTap(activity: Activity, booked: Activity): void {
  const viewed = { ...viewedOf(activity), related_activity: true, source: 'related_activity_payment' };
  void Segment.track('activitySelected', { ...viewed, originalActivityName: booked.name });
  trackContentView(viewed, { content: 'keyed', currency: UserStore.account.tenant.currency });
}

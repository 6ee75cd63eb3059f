/*
 * Reports feed events with the tenant and a list, by default the one active at the moment of the
 * call.
 */
import { Segment } from '@/services/analytics';
import { TavoHomeStore, UserStore } from '@/stores';

export function trackList(
  event: 'homeListSelected' | 'homeListScroll' | 'endScrollReached',
  list = TavoHomeStore.tavoHomeActiveBuckets,
) {
  const tenantID = UserStore.account.tenant.id;
  void Segment.track(event, { homeListName: list?.tag_line ?? '', tenantID, homeListID: list?.id });
}

/*
 * Turns an advert's link into a typed target and opens the screen that fits it.
 * `navigationHandler` parses the link and reports activities to analytics, then leaves the opening
 * to `openAdTarget`, which also accepts a ready target.
 */
import { openActivity, openCollection } from '@/services/destinations';
import { open } from '@/services/navigation';
import { adTarget, type AdTarget } from '@/rules/links/adTarget';

import { Segment } from './analytics';

/** Follows the link of an advert, or of a video's "Visit" button. */
export function navigationHandler(ad: { link?: string | null }): void {
  const target = adTarget(ad.link);
  if (target?.kind === 'activity') {
    // The event is not awaited, so the screen opens without waiting for analytics.
    void Segment.track('activitySelected', { activity_id: target.id, source: 'adbanner', home: 'home' });
  }
  openAdTarget(target);
}

export function openAdTarget(target: AdTarget | null): void {
  // A null target matches no case, so nothing opens and no error is raised.
  switch (target?.kind) {
    case 'activity':
      return openActivity({ open }, { id: target.id });
    case 'bucket':
      return openCollection({ open }, target.id);
    case 'category':
      return open('Search', { category_id: target.id });
    case 'package':
      return open('ActivityFlow', { screen: 'Package', params: { id: target.id, package: undefined } });
    case 'page':
      return open('ActivityFlow', { screen: 'WebBrowseGeneral', params: { source: target.address } });
  }
}

/*
 * Holds the view count, sharing and ordering of an activity, the last two falling back to a login
 * request.
 */
import { useEffect } from 'react';

import { askToLogInFor, mayBook } from '@/components';
import { askToLogIn } from '@/services/destinations';
import type { Nav } from '@/services/navigation';
import { Actions, ActivityStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';
import type { Package } from '@/types/home';

// What the two pages of a package of one activity have in common.

export function useCountedView(activityId?: number | null): void {
  useEffect(() => {
    // The loose comparison skips null and undefined but lets an id of 0 through. The effect counts
    // again when the id changes, not on other renders.
    if (activityId != null) ActivityStore.countView(activityId);
  }, [activityId]);
}

export function shareActivity(nav: Nav, activity: Activity): void {
  // The share isn't awaited, so the caller hears nothing of its end.
  if (UserStore.isLoggedIn) void Actions.share(activity);
  else askToLogIn(nav);
}

export function openPackageOrder(nav: Nav, activity: Activity, packageData: Package): void {
  if (mayBook()) nav.open('ActivityFlow', { screen: 'SimplePackgeTicket', params: { activity, packageData } });
  else askToLogInFor(nav, activity);
}

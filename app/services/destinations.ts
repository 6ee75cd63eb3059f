// Routes that are opened from many places. Screens hand in `useNav()`, other code `{ open }`.
import type { RouteParams } from '@/types/routes';

import type { Nav } from './navigation';

type Opener = Pick<Nav, 'open'>;
type KnownActivity = NonNullable<RouteParams['Activity']['activity']>;

/** Opens an activity by what is known of it, which shows while the rest loads, or by its id alone. */
export function openActivity({ open }: Opener, activity: KnownActivity | KnownActivity['id']): void {
  // An open screen merges parameters, and its earlier `activity` would win over the id.
  const params = typeof activity === 'object' ? { activity } : { id: activity, activity: undefined };
  open('ActivityFlow', { screen: 'Activity', params });
}

export function openCollection({ open }: Opener, id: number | string): void {
  // An open screen's earlier `id` would win.
  open('ActivityFlow', { screen: 'Explore', params: { bucket: { id }, id: undefined } });
}

/** Shows the log-in pop-up. With `activity`, a log-in returns to it. */
export function askToLogIn({ open }: Opener, params?: RouteParams['LoginModal']): void {
  open('LoginNavigator', { screen: 'LoginModal', ...(params && { params }) });
}

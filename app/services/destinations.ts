// Routes that are opened from many places. Screens hand in `useNav()`, other code `{ open }`.
import type { Company } from '@/types/activity';
import type { ProfileParams, RouteParams } from '@/types/routes';

import type { Nav } from './navigation';

type Opener = Pick<Nav, 'open'>;
type KnownActivity = NonNullable<RouteParams['Activity']['activity']>;

/** Opens an activity by what is known of it, which shows while the rest loads, or by its id alone. */
export function openActivity({ open }: Opener, activity: KnownActivity | KnownActivity['id']): void {
  // An open screen merges parameters, and its earlier `activity` would win over the id.
  const params = typeof activity === 'object' ? { activity } : { id: activity, activity: undefined };
  open('ActivityFlow', { screen: 'Activity', params });
}

/** Lays an activity over the screen, so that the way back leads through every activity that was looked at. */
export function pushActivity(
  { push, isInFront }: Pick<Nav, 'push' | 'isInFront'>,
  activity: KnownActivity | KnownActivity['id'],
): void {
  // A phone's lower screen takes taps until the new one is drawn.
  if (isInFront()) push('Activity', typeof activity === 'object' ? { activity } : { id: activity });
}

export function openVendor({ open }: Opener, company: Company): void {
  open('ActivityFlow', { screen: 'Vendor', params: { company } });
}

export function openCollection({ open }: Opener, id: number | string): void {
  // An open screen's earlier `id` would win.
  open('ActivityFlow', { screen: 'Explore', params: { bucket: { id }, id: undefined } });
}

/** The gateway's page of an order that a screen pays by itself, or of a top-up. */
export function openPaymentPage({ open }: Opener, params: RouteParams['TavoPayment']): void {
  open('ModalNavigator', { screen: 'TavoPayment', params });
}

/** The profile screen is the log-in form for as long as nobody is logged in. With `activity`, a log-in returns to it. */
export function openProfile({ open }: Opener, params?: ProfileParams['Profile']): void {
  open('BetweenNavigator', { screen: 'Profile', params: { screen: 'Profile', params } });
}

/** The form by which a guest becomes a member. */
export function openGuestRegistration({ open }: Opener): void {
  open('ActivityFlow', { screen: 'GuestRegisteration' });
}

/** Shows the log-in pop-up. With `activity`, a log-in returns to it. */
export function askToLogIn({ open }: Opener, params?: RouteParams['LoginModal']): void {
  open('LoginNavigator', { screen: 'LoginModal', ...(params && { params }) });
}

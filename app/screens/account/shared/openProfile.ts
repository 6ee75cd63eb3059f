import type { Nav } from '@/services/navigation';
import type { ProfileParams } from '@/types/routes';

/** The profile screen is the log-in form for as long as nobody is logged in. */
export const openProfile = (nav: Nav, params?: ProfileParams['Profile']) =>
  nav.open('BetweenNavigator', { screen: 'Profile', params: { screen: 'Profile', params } });

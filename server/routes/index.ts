import { accountRoutes } from './accounts';
import { configurationRoutes } from './configuration';
import { eventLogRoutes } from './eventLog';
import { helpRoutes } from './help';
import { referralRoutes } from './referrals';
import { signInRoutes } from './signIn';

/** One entry for each family of routes. */
export const families = [accountRoutes, signInRoutes, helpRoutes, referralRoutes, configurationRoutes, eventLogRoutes];

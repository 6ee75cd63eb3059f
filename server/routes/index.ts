import { accountRoutes } from './accounts';
import { configurationRoutes } from './configuration';
import { eventLogRoutes } from './eventLog';

/** One entry for each family of routes. */
export const families = [accountRoutes, configurationRoutes, eventLogRoutes];

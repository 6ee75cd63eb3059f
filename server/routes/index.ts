import { accountRoutes } from './accounts';
import { configurationRoutes } from './configuration';

/** One entry for each family of routes. */
export const families = [accountRoutes, configurationRoutes];

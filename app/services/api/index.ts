import { partners } from '../partners';
import * as account from './account';
import * as bookings from './bookings';
import * as client from './client';
import * as community from './community';
import * as configuration from './configuration';
import * as content from './content';
import * as eventLog from './eventLog';
import * as game from './game';
import * as home from './home';
import * as loyalty from './loyalty';
import * as payments from './payments';
import * as search from './search';

export { isUnreadable } from './http';

/** The app's one server client: a file for each family of calls. */
export const Api = {
  ...client,
  ...partners,
  ...account,
  ...configuration,
  ...community,
  ...content,
  ...eventLog,
  ...game,
  ...home,
  ...search,
  ...bookings,
  ...loyalty,
  ...payments,
};

import * as account from './account';
import * as bookings from './bookings';
import * as client from './client';
import * as configuration from './configuration';
import * as loyalty from './loyalty';
import * as payments from './payments';

export { isUnreadable } from './http';

/** The app's one server client: a file for each family of calls. */
export const Api = {
  ...client,
  ...account,
  ...configuration,
  ...bookings,
  ...loyalty,
  ...payments,
};

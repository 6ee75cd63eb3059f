import * as account from './account';
import * as client from './client';
import * as configuration from './configuration';

export { isUnreadable } from './http';

/** The app's one server client: a file for each family of calls. */
export const Api = {
  ...client,
  ...account,
  ...configuration,
};

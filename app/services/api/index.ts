import { families } from '../families';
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
export const Api = families(client)
  .and(partners)
  .and(account)
  .and(configuration)
  .and(community)
  .and(content)
  .and(eventLog)
  .and(game)
  .and(home)
  .and(search)
  .and(bookings)
  .and(loyalty)
  .and(payments).all;

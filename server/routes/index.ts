import { accountRoutes } from './accounts';
import { bookingPlatformRoutes } from './bookingPlatform';
import { configurationRoutes } from './configuration';
import { contentRoutes } from './content';
import { eventLogRoutes } from './eventLog';
import { helpRoutes } from './help';
import { homeRoutes } from './home';
import { pictureRoutes } from './pictures';
import { referralRoutes } from './referrals';
import { restaurantPartnerRoutes } from './restaurantPartner';
import { rideHailingRoutes } from './rideHailing';
import { searchRoutes } from './search';
import { signInRoutes } from './signIn';
import { ticketSupplierRoutes } from './ticketSupplier';

/** One entry for each family of routes. */
export const families = [
  accountRoutes,
  signInRoutes,
  helpRoutes,
  referralRoutes,
  configurationRoutes,
  eventLogRoutes,
  bookingPlatformRoutes,
  ticketSupplierRoutes,
  restaurantPartnerRoutes,
  rideHailingRoutes,
  homeRoutes,
  searchRoutes,
  contentRoutes,
  pictureRoutes,
];

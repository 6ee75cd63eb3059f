import { accountRoutes } from './accounts';
import { blogRoutes } from './blog';
import { bookingPlatformRoutes } from './bookingPlatform';
import { communityRoutes } from './community';
import { configurationRoutes } from './configuration';
import { contentRoutes } from './content';
import { contributionRoutes } from './contributions';
import { eventLogRoutes } from './eventLog';
import { feedRoutes } from './feeds';
import { gameRoutes } from './game';
import { helpRoutes } from './help';
import { homeRoutes } from './home';
import { issuedTicketRoutes } from './issuedTickets';
import { loyaltyRoutes } from './loyalty';
import { paymentMethodRoutes } from './paymentMethods';
import { pictureRoutes } from './pictures';
import { referralRoutes } from './referrals';
import { reservationRoutes } from './reservations';
import { restaurantPartnerRoutes } from './restaurantPartner';
import { rideHailingRoutes } from './rideHailing';
import { searchRoutes } from './search';
import { signInRoutes } from './signIn';
import { ticketSupplierRoutes } from './ticketSupplier';
import { walletRoutes } from './wallet';
import { websiteRoutes } from './website';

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
  feedRoutes,
  searchRoutes,
  contentRoutes,
  pictureRoutes,
  issuedTicketRoutes,
  loyaltyRoutes,
  paymentMethodRoutes,
  reservationRoutes,
  walletRoutes,
  communityRoutes,
  gameRoutes,
  blogRoutes,
  websiteRoutes,
  contributionRoutes,
];

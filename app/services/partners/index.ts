import type { PartnerBooking } from '@/types/partner';

import { families } from '../families';
import * as platform from './platform';
import * as restaurants from './restaurants';
import * as rides from './rides';
import * as supplier from './supplier';

/** The calls that go straight to other companies' services; they are part of `Api`. None shows an alert. */
export const partners = families(platform)
  .and(supplier)
  .and(restaurants)
  .and(rides)
  .and({
    cancelReservation: (booking: PartnerBooking) =>
      booking.partner === 'rayna' ? supplier.cancelRayna(booking) : restaurants.cancelReserveOut(booking),
  }).all;

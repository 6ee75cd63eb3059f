import type { PartnerBooking } from '@/types/partner';

import * as platform from './platform';
import * as restaurants from './restaurants';
import * as rides from './rides';
import * as supplier from './supplier';

/** The calls that go straight to other companies' services; they are part of `Api`. None shows an alert. */
export const partners = {
  ...platform,
  ...supplier,
  ...restaurants,
  ...rides,

  cancelReservation: (booking: PartnerBooking) =>
    booking.partner === 'rayna' ? supplier.cancelRayna(booking) : restaurants.cancelReserveOut(booking),
};

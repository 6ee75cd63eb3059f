import { t } from '@/i18n';
import { showError } from '@/services/api/client';
import { tell } from '@/services/tell';
import type { Reservation } from '@/types/reservation';

import { bookings } from '../data/bookings';
import { createState } from '../support/state';
import { reservations } from './reservations';

/** By the bookings' ids. */
const progress = createState(() => ({ underWay: new Set<number>(), agreedByPartner: new Set<number>() }));

export const cancellation = {
  /**
   * Asks the partner, and deletes our record once it has agreed. It would refuse a second time, so a further try only
   * repeats the deletion. Failures are alerts; never rejects.
   */
  async cancelBooking(reservation: Reservation): Promise<void> {
    const { id } = reservation;
    const { underWay, agreedByPartner } = progress;
    if (underWay.has(id)) return;
    underWay.add(id);
    try {
      if (!agreedByPartner.has(id)) await bookings.cancelReservation(reservation);
      agreedByPartner.add(id);
      await reservations.removeReservation(reservation);
    } catch {
      if (agreedByPartner.has(id)) {
        const retry = () => cancellation.cancelBooking(reservation);
        showError({ title: t('shared.network_error'), message: t('shared.data_not_loaded') }, retry);
      } else {
        tell(t('bookings.not_cancelled'), t('bookings.not_cancelled_message'));
      }
    } finally {
      underWay.delete(id);
    }
  },
};

import { Api } from '@/services/api';
import type { TableReservation } from '@/types/reservation';

import { bookings } from '../data/bookings';
import { user } from './state';

export const reservations = {
  /** Keeps a table that the restaurant partner has confirmed. */
  async storeReservation(reservation: TableReservation): Promise<true> {
    if ((reservation.id ?? 0) > 0) {
      await Api.updateReservation(reservation, user.account);
      // The change is saved by now, and a failed reload has its own alert.
      await bookings.getReservations().catch(() => {});
    } else {
      await Api.createReservation(reservation, user.account);
    }
    return true;
  },

  async removeReservation(reservation: { id: number }): Promise<void> {
    await Api.deleteReservation(reservation, user.account);
    user.set({ reservations: user.reservations.filter(({ id }) => id !== reservation.id) });
  },
};

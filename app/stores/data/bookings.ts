import { device } from '@/platform/device';
import { Api, isUnreadable } from '@/services/api';
import type { Account } from '@/types/account';
import type { Failure } from '@/types/failure';
import type { PartnerBooking } from '@/types/partner';
import type { Reservation } from '@/types/reservation';

import { account } from '../user/account';
import { thisAccount, user } from '../user/state';
import { game } from './game';

const CANCELLING_PARTNERS = ['rayna', 'reserve_out'];

let lastAsked = 0;
let lastShown = 0;

export const bookings = {
  /** Resolves with the upcoming bookings. A failure shows the network alert and rejects. */
  async getReservations(): Promise<Reservation[]> {
    const call = ++lastAsked;
    const sameAccount = thisAccount();
    const { data } = await Api.getReservations(user.account.authentication_token, await device.id());
    if (sameAccount() && call > lastShown) {
      lastShown = call;
      user.set({ reservations: data.upcoming_reservations ?? [], pastReservations: data.past_reservations ?? [] });
      void game.getWheelData();
    }
    return user.reservations;
  },

  redeem_via_code: (pin: string, ticket: { id: number }, holder: Account) => Api.redeem_via_code(pin, ticket, holder),

  async getReservationShareURL(reservationId: number) {
    const reply = await Api.getReservationShareURL(account.account_essentials, reservationId, user.account.tenant.id);
    return reply.data;
  },

  /** Cancels at the partner. Rejects unless the partner agreed: only then may the booking be deleted. */
  async cancelReservation(booking: PartnerBooking) {
    if (!CANCELLING_PARTNERS.includes(booking.partner ?? '')) {
      throw { message: 'No partner can cancel this booking' } satisfies Failure;
    }
    const reply = await Api.cancelReservation(booking);
    // Partners refuse with status 200.
    if (isUnreadable(reply.data) || reply.data.error) {
      throw { message: 'The partner refused to cancel', response: reply } satisfies Failure;
    }
    return reply;
  },
};

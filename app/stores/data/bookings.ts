import { t } from '@/i18n';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { wasRefused } from '@/rules/failure';
import { Segment } from '@/services/analytics';
import { Api, isUnreadable } from '@/services/api';
import { tell } from '@/services/tell';
import type { Account } from '@/types/account';
import type { Failure } from '@/types/failure';
import type { PartnerBooking } from '@/types/partner';
import type { Reservation } from '@/types/reservation';

import { accountSync } from '../user/account';
import { thisAccount, user } from '../user/state';
import { gameData } from './game';

const CANCELLING_PARTNERS = ['rayna', 'reserve_out'];

let lastAsked = 0;
let lastShown = 0;

export const bookings = {
  /** Resolves with the upcoming bookings. A failure shows the network alert, unless told otherwise, and rejects. */
  async getReservations(showError = true): Promise<Reservation[]> {
    const call = ++lastAsked;
    const sameAccount = thisAccount();
    const { data } = await Api.getReservations(user.account.authentication_token, await device.id(), showError);
    if (sameAccount() && call > lastShown) {
      lastShown = call;
      user.set({ reservations: data.upcoming_reservations ?? [], pastReservations: data.past_reservations ?? [] });
      void gameData.getWheelData();
    }
    return user.reservations;
  },

  redeem_via_code: (pin: string, ticket: { id: number }, holder: Account) => Api.redeem_via_code(pin, ticket, holder),

  /** Redeems with the venue's PIN, tells the outcome in an alert and reloads the bookings. Never rejects. */
  async redeemTicket(pin: string, ticket: { id: number }): Promise<void> {
    try {
      await bookings.redeem_via_code(pin, ticket, user.account);
    } catch (failure) {
      // An earlier PIN may have redeemed it, and its reply was lost.
      if (wasRefused(failure)) bookings.getReservations(false).catch(() => {});
      const isWrongPin = (failure as Failure).response?.status === 404;
      return tell(t('reservation.oops'), t(isWrongPin ? 'bookings.redeem.not_found' : 'bookings.redeem.error'));
    }
    Segment.track('redeembuttonclicked', { ticketid: ticket.id });
    // A failed reload has its own alert.
    bookings.getReservations().catch(() => {});
    tell(t('bookings.redeem.title'), t('bookings.redeem.desc', { id: ticket.id }));
  },

  /** Fetches the PDF and opens the file. Answers whether it did; a failure shows an alert. */
  async openTicketDocument(reservationId: number): Promise<boolean> {
    const { tenant, authentication_token: token } = user.account;
    try {
      await files.openDocument(Api.ticketDocumentUrl(reservationId, tenant.id, token), `tickets-${reservationId}.pdf`);
      return true;
    } catch {
      // Not logged: the error may quote the address, which holds the token.
      tell(t('shared.network_error'), t('shared.data_not_loaded'));
      return false;
    }
  },

  async getReservationShareURL(reservationId: number) {
    const reply = await Api.getReservationShareURL(
      accountSync.account_essentials,
      reservationId,
      user.account.tenant.id,
    );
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

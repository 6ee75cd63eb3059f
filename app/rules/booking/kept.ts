import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

import type { Reservation, Ticket } from '@/types/reservation';

import { placeTime } from './days';

dayjs.extend(advancedFormat);

const TICKET_PARTNERS = ['rayna', 'tavo', 'booking_platform'];

/** Leaves out tables at restaurants. */
export const ticketBookings = (reservations: readonly Reservation[]) =>
  reservations.filter(({ partner }) => TICKET_PARTNERS.includes(partner ?? ''));

export const isTable = ({ partner }: Reservation) => partner === 'reserve_out';

export const isConfirmed = ({ status }: Reservation) => status === 'confirmed';

/** What a tap on an upcoming booking of the older list leads to; a refusal is named by its text in "bookings". */
export function answerToTap(reservation: Reservation) {
  if (isTable(reservation)) return isConfirmed(reservation) || reservation.can_cancel ? 'actions' : 'not_confirmed';
  if (isConfirmed(reservation)) return 'tickets';
  return reservation.can_cancel ? 'not_editable' : 'not_confirmed';
}

/** The status whose text the badge shows. */
export const shownStatus = ({ status }: Reservation) => (status === 'manual_support' ? 'pending' : status);

/** "Friday March 5th 2027" (Arabic puts the day before the month): the booked day, else the day of the purchase. */
export function bookingDateText({ reservation_date, created_at }: Reservation): string {
  const date = reservation_date ? placeTime(reservation_date) : dayjs(created_at || null);
  return date.isValid() ? date.format(date.locale() === 'ar' ? 'dddd D MMMM YYYY' : 'dddd MMMM Do YYYY') : '';
}

/** Tickets that hold on any day name no last one, and the day of their purchase isn't it. */
export const expiryText = (reservation: Reservation) =>
  isConfirmed(reservation) && reservation.reservation_date ? bookingDateText(reservation) : '';

/** A time as short as "10" is no slot. */
export const slotText = ({ time }: Reservation) => (time && time.length > 2 ? time : '');

export const canRedeem = (ticket: Ticket) => !!ticket.redeem_via_code && !ticket.used;

export const isStamped = (ticket: Ticket) => !!ticket.used && !!ticket.show_redeem;

const capitalised = (text?: string | null) => text && text.charAt(0).toUpperCase() + text.slice(1);

/** What a ticket says under its code, in order; a title is a key of "modals.titles". */
export function ticketDetails({ reservation_date, activity }: Reservation, ticket: Ticket) {
  const rows = [
    ['ticket', ticket.name],
    ['ticket', reservation_date],
    ['booking', ticket.reference],
    ['activity', activity?.name],
    ['branch', activity?.branch],
    ['voucher', ticket.activity_code],
    ['type', capitalised(ticket.kind)],
    ['slot', ticket.slot],
  ] as const;
  return rows.flatMap(([title, value]) => (value ? [{ title, value }] : []));
}

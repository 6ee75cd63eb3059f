import type { Reservation, ReservationsReply } from '@/types/reservation';

import { roundMoney } from '../money';
import { isRecord } from '../records';

/** What an order is known by among the bookings. `total` is its price before wallet and points. */
export type SoughtOrder = { activity: { id: number }; total: number; package?: object };

export type PaidOrder = { id?: number | null; at: number };

/** All times here are the phone's. */
export type Search = {
  order: SoughtOrder;
  postedAt: number;
  /** Orders that are known to be paid: their bookings are not this one's. */
  earlier: PaidOrder[];
  /** When the list arrived, and what its `Date` header read. */
  arrivedAt: number;
  serverDate?: string;
};

export type Sighting = { verdict: 'paid'; reservationId: number } | { verdict: 'doubtful' | 'untried' };

const SURE_WITHIN_MS = 5000;
const DOUBTFUL_WITHIN_MS = 2 * 60_000;

/** "to_be_defined" is not among them: that is a payment page on which nothing was paid. */
const MAY_BE_CHARGED = ['confirmed', 'pending', 'manual_support'];

const createdAt = ({ created_at }: Reservation) => Date.parse(created_at ?? '');

/**
 * A post whose reply was lost left no id to ask by; if it was paid, it stands among the bookings. Finding it there is a
 * guess, so "paid" needs a confirmed booking that the server's own clock puts at the post or after it.
 */
export function bookingOf(reply: ReservationsReply | null, search: Search): Sighting {
  const lists = isRecord(reply) ? [reply.upcoming_reservations, reply.past_reservations].filter(Array.isArray) : [];
  if (lists.length === 0) return { verdict: 'doubtful' };

  const { order, postedAt, earlier, arrivedAt, serverDate } = search;
  const matches = (lists.flat() as Reservation[]).filter(
    ({ id, status, activity, price }) =>
      MAY_BE_CHARGED.includes(status ?? '') &&
      activity?.id === order.activity.id &&
      (order.package !== undefined || roundMoney(price) === roundMoney(order.total)) &&
      !earlier.some((paid) => paid.id === id),
  );
  const serverAhead = Date.parse(serverDate ?? '') - arrivedAt;
  if (Number.isNaN(serverAhead)) return { verdict: matches.length > 0 ? 'doubtful' : 'untried' };

  // A package's bookings have ids of their own, so an earlier package is told apart by its time.
  const lastPaidAt = Math.max(...(order.package ? earlier.map(({ at }) => at) : []));
  const sureSince = serverAhead + Math.max(postedAt - SURE_WITHIN_MS, lastPaidAt + SURE_WITHIN_MS);
  const doubtfulSince = serverAhead + Math.max(postedAt - DOUBTFUL_WITHIN_MS, lastPaidAt);

  const paid = matches.find((booking) => booking.status === 'confirmed' && createdAt(booking) >= sureSince);
  if (paid) return { verdict: 'paid', reservationId: paid.id };
  // A booking without a readable time isn't known to be older.
  return { verdict: matches.every((booking) => createdAt(booking) < doubtfulSince) ? 'untried' : 'doubtful' };
}

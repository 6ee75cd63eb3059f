import type { Reservation, ReservationsReply } from '@/types/reservation';
import type { ReservationBody } from '@/types/ticket';

import { isTable } from '../booking/kept';
import { readableTime, ymd } from '../dates/day';
import { roundMoney } from '../money';
import { isRecord } from '../records';

/** What a posted order is known by among the bookings. */
export type PostedOrder = {
  /** Of a bundle, its first activity. */
  activityId: number;
  /** "YYYY-MM-DD", or null for tickets that hold on any day. */
  day: string | null;
  persons: number;
  /** Before wallet and points. */
  price: number;
  /** Each of its activities has a booking of its own, at a price of the server's. */
  isBundle: boolean;
};

/** An order as a screen holds it: a bundle has a body for each activity, and `quantity` is a package's. */
export type Basket = { activityId: number; bodies: ReservationBody[]; price: number; quantity?: number };

const dayOf = ({ reservation_date }: ReservationBody) => reservation_date?.split('-').reverse().join('-') ?? null;

/** A checkout or a summary may have lain open overnight. */
export const isForPastDay = ({ bodies }: Pick<Basket, 'bodies'>, today = ymd(new Date())) =>
  bodies.some((body) => (dayOf(body) ?? today) < today);

export const postedOrder = ({ activityId, bodies, price }: Basket): PostedOrder => ({
  activityId,
  day: bodies[0] ? dayOf(bodies[0]) : null,
  persons: bodies[0]?.persons ?? 0,
  price,
  isBundle: bodies.length > 1,
});

const linesOf = ({
  tavo_details_attributes: own = [],
  rayna_details_attributes: ofSupplier = [],
  booking_platform_details_attributes: ofPlatform = [],
}: ReservationBody) => [...own, ...ofSupplier, ...ofPlatform];

/**
 * What the family would get: tickets, day, times and delivery, as one text. Who buys, who comes along, a code and the
 * way to pay don't count.
 */
export const choiceOf = ({ bodies, quantity }: Basket): string =>
  JSON.stringify([
    quantity,
    bodies.map((body) => [
      [body.activity_id, body.reservation_date, body.slot_id, body.time, body.delivery_detail_attributes],
      linesOf(body).map((line) => [
        [line.price_group_row_id, line.rayna_id, line.tickable_id, line.total_adults, line.total_childs],
        [line.date_and_time, line.rayna_time_slot_id, line.time],
      ]),
    ]),
  ]);

export type Search = {
  order: PostedOrder;
  /** Nothing is charged before the family has confirmed it on a page or by a code. */
  isConfirmedLater: boolean;
  /** The server has refused it in words. */
  isRefused?: boolean;
  /** Bookings that other orders are known by. */
  known: number[];
  /** The least and the most time that can have passed between the post and the list. */
  age: { least: number; most: number };
  /** What the `Date` header of the list read. */
  serverDate?: string;
};

export type Sighting = { verdict: 'paid'; booking: number } | { verdict: 'unknown' | 'unpaid' };

const SURE_WITHIN_MS = 5000;
const DOUBTFUL_WITHIN_MS = 2 * 60_000;

const NOT_CHARGED = ['cancelled', 'rejected'];

// Servers write the same booking in different ways: numbers as texts, a day with a time, "" for nothing.

export const isSameId = (one: unknown, other: unknown) => String(one) === String(other);

/** Without its zone a time can be hours off. */
function createdAt({ created_at }: Reservation): number {
  const time = readableTime(String(created_at));
  return /:.*(Z|[+-]\d\d:?\d\d)$/.test(time) ? Date.parse(time) : NaN;
}

const isOrder = (booking: Reservation, { activityId, isBundle, day, persons, price }: PostedOrder) =>
  !isBundle &&
  isSameId(booking.activity?.id, activityId) &&
  booking.status === 'confirmed' &&
  String(booking.reservation_date ?? '').slice(0, 10) === (day ?? '') &&
  parseInt(String(booking.persons), 10) === persons &&
  roundMoney(booking.price) === roundMoney(price);

/**
 * A post whose reply was lost left no id to ask by; if it was paid, it stands among the bookings. Finding it there is a
 * guess. "Paid" needs the very order, confirmed, and made by the server's own clock at the post or after it; any other
 * booking of the activity that may be charged leaves a doubt, and so does a list that is missing.
 */
export function bookingOf(reply: ReservationsReply | null, search: Search): Sighting {
  const lists = isRecord(reply) ? [reply.upcoming_reservations, reply.past_reservations].filter(Array.isArray) : [];
  const { order, isConfirmedLater, isRefused, known, age, serverDate } = search;
  // Unless it has refused the order, the server may still be asking the bank about a booking whose status is open.
  const open = isRefused ? ['to_be_defined', 'pending'] : isConfirmedLater ? ['to_be_defined'] : [];
  const notCharged = [...NOT_CHARGED, ...open];
  const bookings = (lists.flat() as Reservation[]).filter(
    (booking) =>
      !notCharged.includes(booking.status ?? '') &&
      isSameId(booking.activity?.id ?? order.activityId, order.activityId) &&
      !isTable(booking) &&
      !known.some((id) => isSameId(id, booking.id)),
  );
  const now = Date.parse(serverDate ?? '');
  const paid = bookings.find(
    (booking) => isOrder(booking, order) && createdAt(booking) >= now - age.least - SURE_WITHIN_MS,
  );
  if (paid) return { verdict: 'paid', booking: paid.id };
  // One without a readable time isn't known to be older.
  const isOlder = (booking: Reservation) => createdAt(booking) < now - age.most - DOUBTFUL_WITHIN_MS;
  return { verdict: lists.length === 2 && bookings.every(isOlder) ? 'unpaid' : 'unknown' };
}

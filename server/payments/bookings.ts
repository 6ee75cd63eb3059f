/*
 * Creates bookings from orders, finds the caller's own, and turns them into the records that the
 * app shows. Ownership ties these together: ownerOf reads user and device from a request,
 * addBooking copies them onto the booking, and belongsTo compares the two later. Tickets are
 * issued as soon as a booking is added, but its record lists them only while the status is
 * 'confirmed'.
 */
import type { Context } from 'hono';
import { randomBytes } from 'node:crypto';

import type { Reservation } from '../../app/types/reservation';
import { activityById, summaryOf } from '../catalogue/summary';
import { areaOf } from '../catalogue/taxonomy';
import type { View } from '../catalogue/view';
import { visitorOf } from '../support/auth';
import { timeOn } from '../support/clock';
import { found, type Translated } from '../support/http';
import type { World } from '../world';
import type { TableOrder, TicketOrder } from './orderBody';
import { dayOf, placesOf, ticketsAmong, type Item } from './pricing';
import { nextId, type Booking, type IssuedTicket, type Owner } from './state';

/**
 * Each byte becomes two hex digits: the default 12 bytes give 24 characters, and the 5 of a ticket
 * code give 10.
 */
export const secret = (bytes = 12) => randomBytes(bytes).toString('hex');

/**
 * Either part may be null. The device id is passed in because it doesn't come from the same place
 * in every request.
 */
export async function ownerOf(c: Context, world: World, deviceId?: string | null): Promise<Owner> {
  return { userId: (await visitorOf(c, world))?.id ?? null, deviceId: deviceId ?? null };
}

/** What was bought with an account is that account's alone; the rest is the phone's. */
export const belongsTo = (thing: Owner, { userId, deviceId }: Owner) =>
  thing.userId === null ? deviceId !== null && thing.deviceId === deviceId : thing.userId === userId;

/** Somebody else's booking is not found. */
export async function ownBooking(c: Context, world: World, id: unknown): Promise<Booking> {
  // Without a device_id in the query, a booking made without an account can't be found: belongsTo
  // never matches a null device.
  const owner = await ownerOf(c, world, c.req.query('device_id'));
  const booking = world.reservations.find((entry) => entry.id === Number(id) && belongsTo(entry, owner));
  return found(booking, 'Reservation');
}

/**
 * One ticket for each place, each with its own id and code.
 */
export const issueTickets = (world: World, count: number, name: Translated, kind = ''): IssuedTicket[] =>
  Array.from({ length: count }, () => ({ id: nextId(world), name, kind, code: secret(5).toUpperCase(), used: false }));

/**
 * Two adults and one child give three tickets: two 'adult' and one 'child'. Where an option has no
 * child price, adult tickets get an empty kind, since there is nothing to tell apart.
 */
const ticketsFor = (world: World, items: Item[]) =>
  ticketsAmong(items).flatMap(({ line, option }) => [
    ...issueTickets(world, line.total_adults, option.name, option.child ? 'adult' : ''),
    ...issueTickets(world, line.total_childs, option.name, 'child'),
  ]);

/**
 * Keeps card and Apple Pay keys out of the stored order: checkout_cvv is dropped, while use_wallet
 * stays.
 */
const withoutPaymentKeys = (order: object) =>
  Object.fromEntries(Object.entries(order).filter(([key]) => !/^(checkout|apple_pay)_/.test(key)));

/** A booking that waits for its payment. */
export function addBooking(world: World, owner: Owner, order: TicketOrder, items: Item[], price: number): Booking {
  // The spread puts userId and deviceId on the booking itself, where belongsTo looks for them.
  const booking = {
    ...owner,
    id: nextId(world),
    activityId: order.activity_id,
    partner: order.partner,
    status: 'to_be_defined',
    date: dayOf(order),
    time: order.time ?? null,
    createdAt: timeOn(world.clock).toISOString(),
    price,
    persons: order.persons,
    places: placesOf(order, items),
    tickets: ticketsFor(world, items),
    order: withoutPaymentKeys(order),
  };
  // Listed while still unpaid, so its owner can already look it up.
  world.reservations.push(booking);
  return booking;
}

/**
 * The part of a table booking that its order decides; id, owner, price and tickets are left to the
 * caller. A missing status counts as confirmed.
 */
export const tableFields = (order: TableOrder) => ({
  activityId: order.activity_id,
  partner: order.partner,
  status: order.status?.toLowerCase() ?? 'confirmed',
  date: order.reservation_date ?? null,
  time: order.time ?? null,
  persons: order.persons,
  order,
});

export const referenceOf = ({ id }: Booking) => `TV-${id}`;

/**
 * Needed for Arabic only: in other locales the stored kind is shown as it is.
 */
const kinds: Record<string, string> = { adult: 'بالغ', child: 'طفل' };

/**
 * An empty ticket kind ends as null in either language, through the `||` below.
 */
export function reservationRecord(booking: Booking, view: View): Reservation {
  const { id, partner, status, date, time, price, persons, order } = booking;
  const { locale, origin, world } = view;
  // Contact details are kept only inside the order, and its fields differ between ticket and table
  // orders, so each may be undefined.
  const { name, email, phone, comment, code, visit_id } = order as Partial<Reservation>;
  const activity = activityById(world, booking.activityId);
  return {
    ...{ id, partner, status, time, price, persons, name, email, phone, comment, code, visit_id },
    reservation_date: date,
    created_at: booking.createdAt,
    can_cancel: partner === 'reserve_out',
    activity: { ...summaryOf(activity, view), branch: areaOf(activity).name[locale] },
    rayna_details: partner === 'rayna' ? [{ booking_master_id: id }] : [],
    tickets: (status === 'confirmed' ? booking.tickets : []).map((ticket) => ({
      id: ticket.id,
      barcode: `${origin}/tickets/${ticket.code}/code.gif`,
      used: ticket.used,
      show_redeem: true,
      redeem_via_code: partner === 'tavo',
      name: ticket.name[locale],
      reference: referenceOf(booking),
      activity_code: ticket.code,
      kind: (locale === 'ar' ? kinds[ticket.kind] : ticket.kind) || null,
      slot: time,
    })),
  };
}

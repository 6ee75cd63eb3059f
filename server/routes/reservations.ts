/*
 * Creates, lists, changes and cancels bookings, and reports how their payment stands. Restaurant
 * tables are stored at once and cost nothing here. Tickets and packages are checked and priced,
 * then stored as bookings, and only then passed to checkOut, so a booking exists before it is
 * paid. Bookings are kept in the world's reservations, and changes to them go through ownBooking,
 * which looks one up for the caller.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';

import { dateAt } from '../catalogue/calendar';
import { gamePromoCodeOf } from '../catalogue/game';
import { packageById } from '../catalogue/promotions';
import { activityById } from '../catalogue/summary';
import { viewOf } from '../catalogue/view';
import {
  addBooking,
  belongsTo,
  issueTickets,
  ownBooking,
  ownerOf,
  reservationRecord,
  tableFields,
} from '../payments/bookings';
import { checkOut } from '../payments/checkout';
import { holdsCardNumber, packageOrder, tableOrder, ticketOrder, type TicketOrder } from '../payments/orderBody';
import { hasRoom, itemsOf, packagePriceOf, priceOf } from '../payments/pricing';
import { refusal } from '../payments/refusals';
import { nextId, rounded, type Booking } from '../payments/state';
import { userOf, visitorOf } from '../support/auth';
import { bodyOf, found, Malformed, Refusal } from '../support/http';
import type { World } from '../world';

/**
 * The app sends a user along with its orders. Any fields are accepted and none are read; the owner
 * is worked out from the request.
 */
const user = z.looseObject({});
const newReservation = z.object({ reservation: z.discriminatedUnion('partner', [ticketOrder, tableOrder]), user });

/**
 * Every ticket order passes through here, alone or in a package. A card number is refused before
 * anything is priced, and the items come back only if there is room for them.
 */
function orderedItems(c: Context, world: World, order: TicketOrder) {
  if (holdsCardNumber(order)) throw new Malformed('A card number in an order');
  const items = itemsOf(world, order);
  if (!hasRoom(world, order, items)) throw refusal(c, 'soldOut');
  return items;
}

/**
 * A booking without a date never becomes past, and one for dateAt(0) itself still counts as
 * upcoming.
 */
const isPast = ({ date }: Booking) => date !== null && date < dateAt(0);

/**
 * Guards changes: only table bookings pass, as tickets are fixed once ordered.
 */
async function ownTable(c: Context, world: World) {
  const booking = await ownBooking(c, world, c.req.param('id'));
  if (booking.partner !== 'reserve_out') throw new Refusal(422, 'Tickets can’t be changed or cancelled');
  return booking;
}

export const reservationRoutes = (world: World) =>
  new Hono()
    .get('/api/v1/reservations', async (c) => {
      const owner = await ownerOf(c, world, c.req.query('device_id'));
      const view = await viewOf(c, world);
      // A try that was declined or given up never became a booking.
      const own = world.reservations.filter((booking) => belongsTo(booking, owner) && booking.status !== 'rejected');
      // The newest booking comes first. reverse works in place, but on the arrays that filter has
      // just made, so the world keeps its own order.
      const records = (bookings: Booking[]) => bookings.reverse().map((booking) => reservationRecord(booking, view));
      return c.json({
        upcoming_reservations: records(own.filter((booking) => !isPast(booking))),
        past_reservations: records(own.filter(isPast)),
      });
    })

    .post('/api/v1/reservations', async (c) => {
      const { reservation: order } = await bodyOf(c, newReservation);
      // A table needs an account, unlike tickets, and skips pricing and checkout.
      if (order.partner === 'reserve_out') {
        const { id: userId } = await userOf(c, world);
        // The activity itself isn't used; the lookup is there for an id that doesn't exist.
        activityById(world, order.activity_id);
        const table = { id: nextId(world), userId, deviceId: null, createdAt: new Date().toISOString(), price: 0 };
        world.reservations.push({ ...table, ...tableFields(order), places: [], tickets: [] });
        return c.json({ reservation_id: table.id });
      }
      const owner = await ownerOf(c, world, order.device_id);
      // A guest must leave an email address, since there is no account to take one from.
      if (owner.userId === null && !order.email) throw refusal(c, 'noContact');
      const items = orderedItems(c, world, order);
      // The price stays with the booking, while whatever else priceOf worked out travels on to the
      // checkout.
      const { price, ...terms } = priceOf(world, order, items, gamePromoCodeOf(world, await visitorOf(c, world)));
      const booking = addBooking(world, owner, order, items, price);
      // The payment takes the booking's id, so the app can later ask for its status or confirm it
      // with the reservation's id.
      const purchase = { id: booking.id, owner, bookings: [booking], keys: order, ...terms };
      return c.json(checkOut(c, world, { ...purchase, purpose: 'reservation' }));
    })

    .post('/api/v1/package_reservations', async (c) => {
      const { package_reservation: request } = await bodyOf(c, z.object({ package_reservation: packageOrder }));
      const { reservations_list: orders, package_quantities } = request;
      const offer = packageById(world, request.package_id);
      // Both lists are compared as text, so number and order must agree: activities 3 and 7 give
      // "3,7", and an order for "7,3" is refused.
      if (String(orders.map((order) => order.activity_id)) !== String(offer.activityIds)) {
        throw new Malformed(`Package ${offer.id} holds other activities`);
      }
      const owner = await ownerOf(c, world, request.device_id);
      const quantity = package_quantities ?? 0;
      // All orders are checked before the first booking is added, so a sold-out second activity
      // leaves no half-booked package behind.
      const parts = orders.map((order) => ({ order, items: orderedItems(c, world, order) }));
      // Each booking costs what it adds to the package's price, so the whole is rounded once.
      const allItems = parts.map(({ items }) => items);
      const priceOfFirst = (count: number) => packagePriceOf(offer, allItems.slice(0, count), quantity);
      // If the price runs 0, 100, 180 as parts are added, the two bookings cost 100 and 80.
      const prices = parts.map((_, index) => rounded(priceOfFirst(index + 1) - priceOfFirst(index)));
      const bookings = parts.map(({ order, items }, index) =>
        addBooking(world, owner, order, items, prices[index] ?? 0),
      );
      // In mode 1 each booking gets tickets in the package's name, as many as packages were
      // ordered, in place of those it had.
      if (offer.mode === 1) for (const booking of bookings) booking.tickets = issueTickets(world, quantity, offer.name);
      // The package's own fields come last and so win over fields of the same name in the first
      // order.
      const keys = { ...orders[0], ...request };
      // This payment covers several bookings, so it gets an id of its own.
      return c.json(checkOut(c, world, { id: nextId(world), purpose: 'package', owner, bookings, keys }));
    })

    .patch('/api/v1/reservations/:id', async (c) => {
      const { reservation } = await bodyOf(c, z.object({ reservation: tableOrder, user }));
      // The stored booking is changed in place and keeps its id and owner. The body has been
      // checked by then, so a bad one changes nothing.
      const table = Object.assign(await ownTable(c, world), tableFields(reservation));
      return c.json({ reservation_id: table.id });
    })

    .delete('/api/v1/reservations/:id', async (c) => {
      const booking = await ownBooking(c, world, c.req.param('id'));
      // Only these two can be cancelled at their partner, which the app does first.
      if (!['reserve_out', 'rayna'].includes(booking.partner)) throw new Refusal(422, 'This booking is not refundable');
      // A new array replaces the old one, so code must read world.reservations afresh and not hold
      // on to it.
      world.reservations = world.reservations.filter((other) => other !== booking);
      return c.json({ reservation_id: booking.id });
    })

    .get('/api/v1/reservations/:id/payment_status', async (c) => {
      // Of several matching payments the latest counts, which for top-ups means the last one
      // started.
      const { userId } = await ownerOf(c, world);
      const id = c.req.param('id');
      // A top-up is asked for without an id.
      const payment = world.payments.all
        .filter((entry) => entry.userId === userId && (id === 'null' ? entry.purpose === 'topUp' : entry.id === +id))
        .at(-1);
      const { status } = found(payment, 'Payment');
      return c.json({ payment_status: status, message: status });
    })

    .post('/api/v2/baskets', async (c) => {
      world.payments.baskets.push(await bodyOf(c, z.looseObject({})));
      return c.json({ id: nextId(world) });
    });

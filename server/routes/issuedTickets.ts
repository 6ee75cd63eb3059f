/*
 * Hands out and redeems the tickets of confirmed bookings. The owner's route and the shared link
 * both end in documentOf, which draws the PDF; a shared link works only after a key has been made
 * for the booking. Redeeming and sharing write straight onto the bookings held in the world.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';

import { activityById, companyOf } from '../catalogue/summary';
import { ownBooking, ownerOf, referenceOf, secret } from '../payments/bookings';
import { codePicture, ticketDocument } from '../payments/documents';
import type { Booking } from '../payments/state';
import { bodyOf, found, originOf, Refusal } from '../support/http';
import type { World } from '../world';

const VENUE_PIN = '1234';

const redeemBody = z.object({ ticket_id: z.number(), redeem_pincode: z.string(), user: z.looseObject({}) });

/**
 * A booking that isn't confirmed and one without tickets get the same 404, so the document has at
 * least one page.
 */
function documentOf(c: Context, world: World, booking: Booking) {
  if (booking.status !== 'confirmed' || booking.tickets.length === 0) throw new Refusal(404, 'Tickets not found');
  const activity = activityById(world, booking.activityId);
  // The second of two tickets is headed "Ticket 2 of 2". Without a date the third line says "Valid
  // on any day", and the filter drops a missing time so that no comma is left hanging.
  const pages = booking.tickets.map(({ name, code }, index) => ({
    title: activity.name.en,
    code,
    lines: [
      `Ticket ${index + 1} of ${booking.tickets.length}: ${name.en}`,
      companyOf(activity).name.en,
      [booking.date ?? 'Valid on any day', booking.time].filter(Boolean).join(', '),
      `Booking number: ${referenceOf(booking)}`,
      `Voucher code: ${code}`,
    ],
  }));
  return c.body(ticketDocument(pages), 200, { 'Content-Type': 'application/pdf' });
}

export const issuedTicketRoutes = (world: World) => {
  // This is a function because bookings come, go and change status between requests. The pairs
  // point at the stored objects, so a change to a ticket found here lasts.
  const issued = () =>
    world.reservations
      .filter(({ status }) => status === 'confirmed')
      .flatMap((booking) => booking.tickets.map((ticket) => ({ booking, ticket })));

  return new Hono()
    .get('/api/v1/reservations/:id', async (c) => documentOf(c, world, await ownBooking(c, world, c.req.param('id'))))

    .get('/tickets/:code/code.gif', (c) => {
      const entry = issued().find(({ ticket }) => ticket.code === c.req.param('code'));
      return c.body(new Uint8Array(codePicture(found(entry, 'Ticket').ticket.code)), 200, {
        'Content-Type': 'image/gif',
      });
    })

    .post('/api/v1/redeem_pincode', async (c) => {
      const { ticket_id, redeem_pincode } = await bodyOf(c, redeemBody);
      const { userId } = await ownerOf(c, world);
      const entry = issued().find(({ booking, ticket }) => ticket.id === ticket_id && booking.userId === userId);
      // A wrong PIN, an unknown id and somebody else's ticket all leave nothing to find, so they
      // get the same refusal.
      const { ticket } = found(redeem_pincode === VENUE_PIN ? entry : undefined, 'Ticket');
      if (ticket.used) throw new Refusal(422, 'This ticket has been redeemed already');
      ticket.used = true;
      return c.text('Redeemed');
    })

    .post('/api/v2/shared_reservations', async (c) => {
      const booking = await ownBooking(c, world, c.req.query('reservation_id'));
      // The key is made once, so sharing again gives the same link and earlier links keep working.
      booking.shareKey ??= secret();
      return c.json({ share_url: `${originOf(c)}/shared_tickets/${booking.shareKey}` });
    })

    .get('/shared_tickets/:key', (c) => {
      const booking = world.reservations.find(({ shareKey }) => shareKey === c.req.param('key'));
      return documentOf(c, world, found(booking, 'Reservation'));
    });
};

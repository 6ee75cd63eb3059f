/*
 * Plays the restaurants' booking partner with three GET routes: ask for a table, reserve it,
 * cancel it. All of them work on the visits kept in the world, and hasTable decides for both
 * asking and reserving. A reservation that names an existing visit moves it instead of adding
 * another.
 */
import { Hono } from 'hono';
import { z } from 'zod';

import { RESTAURANT_IDS_FROM } from '../catalogue/summary';
import type { Visit } from '../partners/state';
import { checked } from '../support/http';
import type { World } from '../world';

const PARTNER = { id: 116, key: 'local' };
const AREA_ID = 12;
const SEATS = 12;
/**
 * Times are minutes since midnight, here 720 to 1320, and a visit may start at either end.
 */
const OPEN = { from: 12 * 60, to: 22 * 60 };
/**
 * At 20:00 there is never a table, whatever the number of guests.
 */
const ALWAYS_FULL = 20 * 60;

/**
 * Hours below ten have one digit: "9:30" passes and "09:30" doesn't. "29:00" fits the pattern too,
 * but lies outside the opening hours and so finds no table.
 */
const tableQuery = z.object({
  placeId: z.coerce.number(),
  date: z.iso.date(),
  covers: z.coerce.number().int().positive(),
  time: z.string().regex(/^(\d|[12]\d):[0-5]\d$/),
});
const reserveQuery = tableQuery.extend({
  name: z.string(),
  email: z.string(),
  phone: z.string(),
  partner: z.never().optional(),
  partnerId: z.coerce.number(),
  partnerKey: z.string(),
  visitId: z.coerce.number().optional(),
});

/**
 * "19:30" goes from 0 to 19 and then to 19 * 60 + 30 = 1170.
 */
const minutesOf = (time: string) => time.split(':').reduce((hours, part) => hours * 60 + Number(part), 0);

/** The restaurant partner. It refuses with status 200 and an `error`. */
export function restaurantPartnerRoutes(world: World) {
  // The partner numbers its places from RESTAURANT_IDS_FROM on, so that offset is added before
  // comparing.
  const isRestaurant = (placeId: number) =>
    world.catalogue.activities.some(
      ({ id, booking }) => booking === 'restaurant' && RESTAURANT_IDS_FROM + id === placeId,
    );

  // Only visits starting at the very same minute share the 12 seats: with 10 taken, 2 more fit and
  // 3 don't. A visit being moved is left out of the count, so it doesn't compete with itself.
  function hasTable({ placeId, date, covers }: Omit<Visit, 'id'>, minutes: number, ownVisit?: number): boolean {
    const seated = world.partners.visits
      .filter((visit) => visit.id !== ownVisit && visit.placeId === placeId && visit.date === date)
      .reduce((sum, visit) => sum + (minutesOf(visit.time) === minutes ? visit.covers : 0), 0);
    return minutes >= OPEN.from && minutes <= OPEN.to && minutes !== ALWAYS_FULL && seated + covers <= SEATS;
  }

  // Tells whether there was such a visit by comparing lengths. A missing id arrives as NaN,
  // matches nothing and gives false.
  function removeVisit(id: number): boolean {
    const { visits } = world.partners;
    world.partners.visits = visits.filter((visit) => visit.id !== id);
    return world.partners.visits.length < visits.length;
  }

  return new Hono()
    .basePath('/partners/reserve-out/partner/v1/reservation')

    .get('/availability', (c) => {
      const wish = checked(c.req.query(), tableQuery);
      if (!isRestaurant(wish.placeId)) return c.json({ success: false });
      // A wish for 12:00 also looks at 11:30, which is before opening and therefore FULL, and at
      // 12:30. Times go out as pairs such as [11, 30].
      const [previous, current, next] = [-30, 0, 30].map((offset) => {
        const minutes = minutesOf(wish.time) + offset;
        return {
          time: [Math.floor(minutes / 60), minutes % 60],
          available: hasTable(wish, minutes) ? 'AVAILABLE' : 'FULL',
        };
      });
      return c.json({ success: true, result: { results: [{ areaId: AREA_ID, previous, current, next }] } });
    })

    .get('/reserve', (c) => {
      const { partnerId, partnerKey, visitId, placeId, date, time, covers } = checked(c.req.query(), reserveQuery);
      const wish = { placeId, date, time, covers };
      if (partnerId !== PARTNER.id || partnerKey !== PARTNER.key) return c.json({ error: 'Unknown partner' });
      if (!isRestaurant(placeId)) return c.json({ error: 'Unknown restaurant' });
      if (!hasTable(wish, minutesOf(time), visitId)) return c.json({ error: 'No table is free at this time' });
      // The old visit goes only after a table was found, so a failed move leaves it untouched.
      if (visitId && !removeVisit(visitId)) return c.json({ error: 'No such reservation' });

      // A moved visit keeps its id and with it its code; a new one takes the next number.
      const id = visitId ?? ++world.partners.lastVisitId;
      world.partners.visits.push({ id, ...wish });
      return c.json({ success: true, result: { code: `T${id}`, status: 'CONFIRMED', visitId: id } });
    })

    .get('/cancel', (c) =>
      c.json(removeVisit(Number(c.req.query('visitId'))) ? { success: true } : { error: 'No such reservation' }),
    );
}

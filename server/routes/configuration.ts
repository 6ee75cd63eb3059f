/*
 * Gives the app its cities, the city nearest to a position, and its start-up configuration. Query
 * values arrive as text and are checked and converted before use. The configuration also works for
 * a visitor without an account, who gets false flags and an empty wallet.
 */
import { Hono } from 'hono';
import { z } from 'zod';

import { cities } from '../data/cities';
import { visitorOf } from '../support/auth';
import { checked } from '../support/http';
import type { World } from '../world';

/**
 * The names, "plateform" included, are those the query must use. A missing tenant_id becomes NaN
 * on conversion and is refused.
 */
const configQuery = z.object({
  tenant_id: z.coerce.number(),
  plateform: z.enum(['android', 'ios']),
  app_version: z.string(),
});
const positionQuery = z.object({ current_lat: z.coerce.number(), current_lng: z.coerce.number() });

/**
 * About 67 km from north to south; the same number of degrees covers less ground from east to
 * west, the further from the equator.
 */
const NEAR_IN_DEGREES = 0.6;

export const configurationRoutes = (world: World) =>
  new Hono()
    .get('/api/v1/tenants', (c) => c.json(cities))

    .get('/api/v2/tenants/auto_matched_tenant', (c) => {
      const { current_lat, current_lng } = checked(c.req.query(), positionQuery);
      // Treats degrees as a flat grid, which is enough to rank cities this close.
      const distance = (city: (typeof cities)[number]) =>
        Math.hypot(city.latitude - current_lat, city.longitude - current_lng);
      const near = cities.filter((city) => distance(city) < NEAR_IN_DEGREES);
      // The filter has already made a new array, so sorting it leaves the shared city list in
      // order. With no city in range the reply has a null id.
      return c.json(near.sort((a, b) => distance(a) - distance(b))[0] ?? { id: null });
    })

    .get('/api/v2/app_configurations', async (c) => {
      // Called just for the check: a bad query is refused, and the values are not used further.
      checked(c.req.query(), configQuery);
      const user = await visitorOf(c, world);
      // The shared configuration is spread last, so an entry there with the same name would
      // replace the value worked out for the user.
      return c.json({
        user_email_valid: !!user?.email,
        user_phone_valid: !!user?.phone,
        user_name_valid: !!user?.name,
        wallet_balance: user?.walletBalance ?? 0,
        ...world.config,
      });
    });

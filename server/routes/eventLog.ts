/*
 * Records analytics events in memory, from two sources with different formats. The app's own log
 * sends a body with key and value pairs, and the social route sends JSON text inside a query
 * value. Both are brought to the same LoggedEvent shape but kept in separate lists.
 */
import { Hono } from 'hono';
import { z } from 'zod';

import { visitorOf } from '../support/auth';
import { bodyOf, checked } from '../support/http';
import type { World } from '../world';

/**
 * userId is null for a visitor without an account, and for social events, which are not tied to a
 * user.
 */
export type LoggedEvent = { name: string; userId: number | null; properties: Record<string, unknown> };

const eventBody = z.object({
  clevertap_events_log: z.object({
    name: z.string().min(1),
    device_id: z.string(),
    clevertap_events_params_logs_attributes: z.array(z.object({ key: z.string(), value: z.unknown() })),
  }),
});
const socialQuery = z.object({ event: z.literal('CUSTOM_APP_EVENTS'), custom_events: z.string() });
/**
 * The loose object keeps the fields it does not name; a plain z.object would strip them, and the
 * event's properties would be lost.
 */
const socialEvents = z.array(z.looseObject({ _eventName: z.string() }));

export const eventLogRoutes = (world: World) =>
  new Hono()
    .post('/api/v1/clevertap_events_logs', async (c) => {
      const { name, clevertap_events_params_logs_attributes: pairs } = (await bodyOf(c, eventBody))
        .clevertap_events_log;
      // If a key comes twice, the later value wins.
      const properties = Object.fromEntries(pairs.map(({ key, value }) => [key, value]));
      const userId = (await visitorOf(c, world))?.id ?? null;
      return c.json({ id: world.events.push({ name, userId, properties }) }, 201);
    })

    .post('/partners/social/:appId/activities', (c) => {
      // Checked in two stages: first that the query holds the text, then, once parsed, that it is
      // a list of named events.
      const events = checked(JSON.parse(checked(c.req.query(), socialQuery).custom_events), socialEvents);
      // Whatever is left after taking out the name becomes the event's properties.
      for (const { _eventName: name, ...properties } of events)
        world.socialEvents.push({ name, userId: null, properties });
      return c.json({ success: true });
    });

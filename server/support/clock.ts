import type { HttpBindings } from '@hono/node-server';
import type { MiddlewareHandler } from 'hono';

/** The clock of the bookings and of the `Date` header. A test sets it apart from the phone's, or hides it. */
export const createClock = () => ({ aheadMs: 0, isShown: true });

type Clock = ReturnType<typeof createClock>;

export const timeOn = ({ aheadMs }: Clock) => new Date(Date.now() + aheadMs);

export const dateHeader =
  (world: { clock: Clock }): MiddlewareHandler<{ Bindings: HttpBindings }> =>
  async ({ env: { outgoing } }, next) => {
    await next();
    outgoing.sendDate = false;
    if (world.clock.isShown && !outgoing.headersSent) outgoing.setHeader('Date', timeOn(world.clock).toUTCString());
  };

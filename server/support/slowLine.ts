import type { MiddlewareHandler } from 'hono';
import { setTimeout as sleep } from 'node:timers/promises';

/** The app waits no more than five seconds for a ride, and then offers none. */
const longestMs = (path: string) => (path.includes('/careem/') ? 4000 : 7000);

const waitMs = (path: string) => Math.random() * (Math.random() < 0.9 ? 1000 : longestMs(path));

/** Holds each reply back for a random time, so that replies overtake each other. Pictures and other files don't wait. */
export const slowLine: MiddlewareHandler = async (c, next) => {
  await next();
  if (/json|html/.test(c.res.headers.get('content-type') ?? ''))
    await sleep(waitMs(c.req.path), undefined, { ref: false });
};

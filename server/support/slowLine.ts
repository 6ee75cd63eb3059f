import type { MiddlewareHandler } from 'hono';
import { setTimeout as sleep } from 'node:timers/promises';

const waitMs = () => Math.random() * (Math.random() < 0.9 ? 1000 : 7000);

/** Holds each reply back for a random time, so that replies overtake each other. Pictures and other files don't wait. */
export const slowLine: MiddlewareHandler = async (c, next) => {
  await next();
  if (/json|html/.test(c.res.headers.get('content-type') ?? '')) await sleep(waitMs(), undefined, { ref: false });
};

import type { Context } from 'hono';

import { cities } from '../data/cities';
import type { User } from '../data/users';
import type { World } from '../world';
import { Refusal } from './http';

/** The token travels in the query, in the body's `user`, or as a Bearer header. */
async function tokenOf(c: Context): Promise<unknown> {
  const isJson = c.req.header('content-type')?.includes('json') && c.req.method !== 'GET';
  const body = isJson ? await c.req.json().catch(() => undefined) : undefined;
  return (
    c.req.query('user[authentication_token]') ??
    body?.user?.authentication_token ??
    c.req.header('authorization')?.replace(/^Bearer /, '')
  );
}

/** Who is asking, if anybody is logged in. */
export async function visitorOf(c: Context, world: World): Promise<User | undefined> {
  const token = await tokenOf(c);
  return world.users.find((user) => user.authentication_token === token);
}

export async function userOf(c: Context, world: World): Promise<User> {
  const user = await visitorOf(c, world);
  if (!user) throw new Refusal(401, 'Please log in first');
  return user;
}

/** The request's city; Dubai when it names none. */
export const cityOf = (c: Context) => cities.find(({ id }) => id === Number(c.req.query('tenant_id'))) ?? cities[0];

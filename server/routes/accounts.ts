import { Hono, type Context } from 'hono';
import { z } from 'zod';

import type { ServerUser } from '../../app/types/account';
import { tenantOf } from '../data/cities';
import type { User } from '../data/users';
import { cityOf, userOf } from '../support/auth';
import { bodyOf, localeOf, Refusal } from '../support/http';
import type { World } from '../world';

export function userRecord({ password, cityId, locale, walletBalance, ...user }: User): ServerUser {
  return { ...user, tenant: tenantOf(cityId, locale), wallet: { balance: walletBalance } };
}

const loginBody = z.object({ user: z.object({ email: z.string(), password: z.string() }) });

const updateBody = z.object({
  user: z.object({
    name: z.string(),
    phone: z.string().nullable(),
    nationality: z.string().length(2).optional(),
    ages_list: z.array(z.number()),
    tenant: z.object({ id: z.number().nullable(), locale: z.enum(['en', 'ar']).nullable() }),
  }),
});

async function ownAccount(c: Context, world: World): Promise<User> {
  const user = await userOf(c, world);
  if (user.id !== Number(c.req.param('id'))) throw new Refusal(403, 'This is not your account');
  return user;
}

export const accountRoutes = (world: World) =>
  new Hono()
    .post('/api/v1/sessions', async (c) => {
      const { email, password } = (await bodyOf(c, loginBody)).user;
      const user = world.users.find((entry) => entry.email === email.toLowerCase() && entry.password === password);
      if (!user) throw new Refusal(401, 'Invalid email or password');
      return c.json(userRecord(Object.assign(user, { cityId: cityOf(c).id, locale: localeOf(c) })));
    })

    .get('/api/v1/users/:id{[0-9]+}', async (c) => c.json(userRecord(await ownAccount(c, world))))

    .patch('/api/v1/users/:id{[0-9]+}', async (c) => {
      const user = await ownAccount(c, world);
      const { tenant, ages_list, ...fields } = (await bodyOf(c, updateBody)).user;
      Object.assign(user, fields, {
        ages: ages_list,
        cityId: tenant.id ?? user.cityId,
        locale: tenant.locale ?? user.locale,
      });
      return c.json(userRecord(user));
    });

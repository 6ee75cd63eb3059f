/*
 * Lets the user behind a request read, edit, verify and delete their account, and serves uploaded
 * profile pictures. Apart from the picture route, each handler starts by resolving the user, and
 * edits write straight to that user object. Both edit routes take name, email and phone through
 * checkedDetails, so they share its rules for blanks and changed addresses. The phone routes share
 * a flag: sending a code sets it, and verifying requires it and clears it.
 */
import { Hono, type Context } from 'hono';
import { randomUUID } from 'node:crypto';
import { z } from 'zod';

import type { Child } from '../../app/types/account';
import { checkEmail, checkFreeEmail, emailField } from '../accounts/members';
import { userRecord } from '../accounts/record';
import { refusal } from '../accounts/refusals';
import type { User } from '../data/users';
import { userOf } from '../support/auth';
import { bodyOf, found, localeOf } from '../support/http';
import type { World } from '../world';

/**
 * A missing birth date becomes null here, so keptDate has just text or null to handle.
 */
const child = z.object({
  id: z.number().optional(),
  firstname: z.string().nullish(),
  lastname: z.string().nullish(),
  gender: z.string().nullish(),
  date_of_birth: z.string().nullable().default(null),
});

const personalData = z.object({ name: z.string().trim(), email: emailField, phone: z.string().nullable() });

const updateBody = z.object({
  user: personalData.extend({
    nationality: z.string().length(2).optional(),
    ages_list: z.array(z.number()),
    tenant: z.object({ id: z.number().nullable(), locale: z.enum(['en', 'ar']).nullable() }),
    children_attributes: z.array(child).default([]),
    favorite_activities: z.array(z.strictObject({ id: z.number() })),
    category_ids: z.array(z.number()),
    area_ids: z.array(z.number()),
    avatar: z
      .string()
      .regex(/^data:image\/\w+;base64,/)
      .nullish(),
  }),
});

const DELETED = { en: 'Your account has been deleted.', ar: 'تم حذف حسابك.' };

/** The app's forms write "YYYYMMDD" or "DD-MM-YYYY"; the server keeps "YYYY-MM-DD". */
function keptDate(c: Context, text: string | null): string | null {
  // An empty string counts as no date and is stored as null.
  if (!text) return null;
  // "20180409" becomes "2018-04-09" in the first step, and "09-04-2018" becomes the same in the
  // second. Text already in the kept form matches neither pattern and passes through unchanged.
  const date = text.replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3').replace(/^(\d\d)-(\d\d)-(\d{4})$/, '$3-$2-$1');
  // The replacements only move digits about, so a day that does not exist, such as "2018-02-31",
  // gets this far and is refused here.
  if (!z.iso.date().safeParse(date).success) throw refusal(c, 'wrongBirthDate');
  return date;
}

export function accountRoutes(world: World) {
  async function ownAccount(c: Context): Promise<User> {
    const user = await userOf(c, world);
    // The id in the path must be the requesting user's own; another user's id is refused even if
    // that account exists.
    if (user.id !== Number(c.req.param('id'))) throw refusal(c, 'notYours');
    return user;
  }

  /** A blank name or address leaves the known one in place. */
  function checkedDetails(c: Context, user: User, { name, email, phone }: z.output<typeof personalData>) {
    // The check for a free address runs only when the address changes, so saving the form with the
    // current one skips it.
    if (email && email !== user.email) checkFreeEmail(c, world, email);
    // Unlike name and email, a blank phone is not ignored: it clears the stored number to null.
    return { name: name || user.name, email: email || user.email, phone: phone || null };
  }

  // A child sent without an id takes the next one from the shared account counter, which is raised
  // before use: with lastId at 7 the new child gets 8. Ids that were sent are kept.
  const keptChild = (c: Context, given: Child): Child => ({
    ...given,
    id: given.id ?? ++world.accounts.lastId,
    date_of_birth: keptDate(c, given.date_of_birth),
  });

  return new Hono()
    .get('/api/v1/users/:id{[0-9]+}', async (c) => c.json(userRecord(c, world, await ownAccount(c))))

    .patch('/api/v1/users/:id{[0-9]+}', async (c) => {
      const user = await ownAccount(c);
      const given = (await bodyOf(c, updateBody)).user;
      // The schema's pattern guarantees the comma, so the part after it is the picture data.
      // Without an avatar this is undefined and the old picture stays.
      const base64 = given.avatar?.split(',')[1];
      // The new values are worked out in full before anything is assigned, so a refused address or
      // birth date leaves the user unchanged. Lists replace the stored ones whole instead of being
      // merged, while nationality, city and locale fall back to the known value. A new picture
      // gets a fresh random file name, and so a new address.
      Object.assign(user, {
        ...checkedDetails(c, user, given),
        nationality: given.nationality ?? user.nationality,
        ages: given.ages_list,
        children: given.children_attributes.map((entry) => keptChild(c, entry)),
        favoriteIds: given.favorite_activities.map(({ id }) => id),
        categoryIds: given.category_ids,
        areaIds: given.area_ids,
        cityId: given.tenant.id ?? user.cityId,
        locale: given.tenant.locale ?? user.locale,
        picture: base64 ? { file: `${randomUUID()}.jpg`, base64 } : user.picture,
      } satisfies Partial<User>);
      return c.json(userRecord(c, world, user));
    })

    .put('/api/v2/users/personal_data', async (c) => {
      const user = await userOf(c, world);
      Object.assign(user, checkedDetails(c, user, await bodyOf(c, personalData)));
      return c.json(userRecord(c, world, user));
    })

    .get('/avatars/:file', (c) => {
      const owner = world.users.find(({ picture }) => picture?.file === c.req.param('file'));
      const { base64 } = found(owner?.picture ?? undefined, 'Picture');
      return c.body(Buffer.from(base64, 'base64'), 200, { 'Content-Type': 'image/jpeg' });
    })

    .get('/api/v1/users/send_verification_code', async (c) => {
      const user = await userOf(c, world);
      if (!user.phone) throw refusal(c, 'noPhone');
      // Verification depends on this flag, so it must be set before a code is accepted.
      user.hasPhoneCode = true;
      return c.text('OK');
    })

    .post('/api/v1/users/verify', async (c) => {
      const user = await userOf(c, world);
      const { code } = await bodyOf(c, z.object({ code: z.string() }));
      if (!user.hasPhoneCode || !/^\d+$/.test(code) || /^0+$/.test(code)) throw refusal(c, 'wrongCode');
      // Clearing the flag makes a request good for one success. A refused code leaves it set, so
      // the user can try again.
      user.hasPhoneCode = false;
      return c.text('OK');
    })

    .get('/api/v1/users/send_confirmation_mail', async (c) => {
      checkEmail(c, (await userOf(c, world)).email);
      return c.text('OK');
    })

    .post('/api/v1/delete_account_requests', async (c) => {
      const user = await userOf(c, world);
      // This puts a new array in place of the old one, so other code must read world.users afresh
      // and not hold on to the array.
      world.users = world.users.filter((other) => other !== user);
      return c.json({ message: DELETED[localeOf(c)] });
    });
}

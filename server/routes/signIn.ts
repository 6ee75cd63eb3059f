/*
 * Logs people in, and creates or completes their accounts. Each route parses its body by a schema,
 * then runs the checks that answer with a worded refusal, and only then makes or changes a user,
 * so a refused request changes no account. A guest is recognised by email and device together, and
 * completing the profile turns that same record into a member.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';

import { countries } from '../../app/theme/countries';
import { checkEmail, checkFreeEmail, createUser, emailField, memberWith } from '../accounts/members';
import { userRecord } from '../accounts/record';
import { refusal } from '../accounts/refusals';
import type { User } from '../data/users';
import { cityOf } from '../support/auth';
import { bodyOf, checked, localeOf, Malformed } from '../support/http';
import type { World } from '../world';

/**
 * The three provider fields must be present but may be null; the route tells the way of logging in
 * by which of them is filled.
 */
const loginBody = z.object({
  user: z.object({
    email: emailField,
    password: z.string(),
    facebook: z.object({ accessToken: z.string(), userID: z.string() }).nullable(),
    apple: z.object({ jwt: z.string() }).nullable(),
    google: z.object({ idToken: z.string() }).nullable(),
  }),
});

/**
 * The tuple demands exactly one device. The name is trimmed here, so one made of spaces arrives
 * empty at `detailsOf` and is refused there.
 */
const person = z.object({
  name: z.string().trim(),
  email: emailField,
  phone: z.string().nullable(),
  ages_list: z.array(z.number()).default([]),
  registered_devices_attributes: z.tuple([z.object({ device_id: z.string().min(1) })]),
});
const guestBody = z.object({ user: person });
const signUpBody = z.object({ user: person.extend({ password: z.string(), nationality: z.string().optional() }) });
const completionBody = z.object({ user: person.extend({ password: z.string(), password_confirmation: z.string() }) });
const phoneQuery = z.object({ plateform: z.enum(['android', 'ios']), app_version: z.string() });

const SHORTEST_PASSWORD = 6;

/**
 * Splits a parsed person into the fields that go on the record and the device id, which is stored
 * in a list of its own. The name is checked first, so its refusal wins when the email is bad too.
 */
function detailsOf(c: Context, { name, email, phone, registered_devices_attributes }: z.output<typeof person>) {
  if (!name) throw refusal(c, 'noName');
  checkEmail(c, email);
  return { details: { name, email, phone }, deviceId: registered_devices_attributes[0].device_id };
}

function checkPassword(c: Context, password: string): void {
  if (password.length < SHORTEST_PASSWORD) throw refusal(c, 'shortPassword');
}

export function signInRoutes(world: World) {
  /** An account begins in the city of the phone that makes it. */
  const newUser = (c: Context, fields: Parameters<typeof createUser>[1]) =>
    createUser(world, { cityId: cityOf(c).id, locale: localeOf(c), ...fields });

  // The email alone is not enough: the same address on another device finds nothing here, and the
  // guest route then makes a separate guest.
  const guestWith = (email: string, deviceId: string) =>
    world.users.find((user) => user.is_guest && user.email === email && user.deviceIds.includes(deviceId));

  function byPassword(c: Context, email: string, password: string): User {
    const user = memberWith(world, email);
    // An unknown email gives undefined, which no password text equals, so it gets the same refusal
    // as a wrong password.
    if (user?.password !== password) throw refusal(c, 'wrongLogin');
    return user;
  }

  /** No provider is asked: the browser's stand-ins give "sample:EMAIL:NAME". A first log-in makes the account. */
  function byProvider(c: Context, token: string): User {
    const [, email, name] = /^sample:([^:]+@[^:]+):(.+)$/.exec(token) ?? [];
    if (!email || !name) throw refusal(c, 'wrongProviderToken');
    return memberWith(world, email) ?? newUser(c, { email, name });
  }

  return new Hono()
    .post('/api/v1/sessions', async (c) => {
      const { email, password, facebook, apple, google } = (await bodyOf(c, loginBody)).user;
      // Providers that are null drop out, leaving the tokens really sent. Two of them, or one
      // beside a filled password, is malformed; an empty password beside a token is fine.
      const [token, another] = [facebook?.accessToken, apple?.jwt, google?.idToken].filter((one) => one !== undefined);
      if (token !== undefined && (another !== undefined || password))
        throw new Malformed('More than one way to log in');
      const user = token === undefined ? byPassword(c, email, password) : byProvider(c, token);
      return c.json({ ...userRecord(c, world, user), ...(facebook && { facebook: { userId: facebook.userID } }) });
    })

    .post('/api/v1/users', async (c) => {
      // Called only for its refusal when the query lacks the phone's platform or version; the
      // result is not used.
      checked(c.req.query(), phoneQuery);
      const { password, nationality, ...given } = (await bodyOf(c, signUpBody)).user;
      const { details, deviceId } = detailsOf(c, given);
      checkFreeEmail(c, world, details.email);
      checkPassword(c, password);
      // The form sends a country's name and the record keeps its code; an absent or unknown name
      // becomes null.
      const code = countries.list.find(({ country_name }) => country_name === nationality)?.country_code ?? null;
      const fields = { password, nationality: code, ages: given.ages_list, deviceIds: [deviceId] };
      return c.json(userRecord(c, world, newUser(c, { ...details, ...fields })), 201);
    })

    .post('/api/v1/users/guest', async (c) => {
      checked(c.req.query(), phoneQuery);
      const { details, deviceId } = detailsOf(c, (await bodyOf(c, guestBody)).user);
      // Must come before the guest is looked up or made, or a member's address could end up on a
      // guest as well.
      if (memberWith(world, details.email)) throw refusal(c, 'memberEmail');
      const guest =
        guestWith(details.email, deviceId) ?? newUser(c, { ...details, is_guest: true, deviceIds: [deviceId] });
      // A returning guest keeps the same record, but its name and phone are overwritten with what
      // was just sent.
      return c.json(userRecord(c, world, Object.assign(guest, details)), 201);
    })

    .post('/api/v1/users/complete_profile', async (c) => {
      const { password, password_confirmation, ...given } = (await bodyOf(c, completionBody)).user;
      const { details, deviceId } = detailsOf(c, given);
      const guest = guestWith(details.email, deviceId);
      if (!guest) throw refusal(c, 'noGuest');
      checkFreeEmail(c, world, details.email);
      checkPassword(c, password);
      if (password !== password_confirmation) throw refusal(c, 'otherPassword');
      // The guest's own object is changed in place, so its id and anything tied to it carry over.
      // With `is_guest` false, `guestWith` no longer finds it.
      return c.json(userRecord(c, world, Object.assign(guest, details, { password, is_guest: false })));
    })

    .post('/api/v1/reset_password', async (c) => {
      const { email } = await bodyOf(c, z.object({ email: emailField }));
      checkEmail(c, email);
      // An address without a member is answered with a null id, not with a refusal.
      return c.json({ id: memberWith(world, email)?.id ?? null });
    });
}

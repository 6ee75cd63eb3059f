/*
 * Answers the three provider sign-ins in the browser without contacting a provider. Each goes
 * through one helper that logs the request, takes an answer from the test setup or else from a
 * dialog, and turns it into a person, null or an error. The callers then reshape that person into
 * the record their provider would give.
 */
import { choose } from '../alert/choose';
import { device } from '../device';
import { record, setup } from '../standIn';
import type { SignIn } from './types';

export type { AppleRecord, FacebookRecord, GoogleRecord } from './types';

const people = {
  first: { id: '1001', name: 'Layla Hassan', email: 'layla.hassan@example.test' },
  second: { id: '1002', name: 'Omar Saleh', email: 'omar.saleh@example.test' },
};

/** The token is "sample:EMAIL:NAME", which only the local server takes. */
async function pickPerson(provider: 'Facebook' | 'Apple' | 'Google') {
  record('signIn', provider.toLowerCase());
  // A preset answer skips the dialog: `??` opens it only when the setup has none.
  const answer =
    setup().signIn ??
    (await choose(`Sign in with ${provider}`, 'A stand-in for the provider: choose a sample person.', {
      first: people.first.name,
      second: people.second.name,
      fail: 'Let it fail',
      cancel: 'Cancel',
    }));
  if (answer === 'fail') throw new Error(`${provider} refused the sign-in.`);
  if (answer === 'cancel') return null;
  // Only "first" and "second" get this far, so both must stay keys of `people`.
  const user = people[answer];
  return { user, token: `sample:${user.email}:${user.name}` };
}

export const signIn: SignIn = {
  async facebook() {
    const person = await pickPerson('Facebook');
    // A cancelled sign-in is null, and `&&` hands that null on.
    return person && { accessToken: person.token, userID: person.user.id };
  },
  supportsApple: device.os === 'ios',
  async apple() {
    const person = await pickPerson('Apple');
    return person && { name: person.user.name, userIdentity: person.user.id, jwt: person.token };
  },
  async google() {
    const person = await pickPerson('Google');
    return person && { idToken: person.token, name: person.user.name, email: person.user.email, user: person.user };
  },
  checkGoogleServices: async () => record('signIn', 'checkGoogleServices'),
  signOut: async () => record('signIn', 'signOut'),
};

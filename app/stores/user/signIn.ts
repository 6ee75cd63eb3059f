import { runInAction } from 'mobx';

import { signIn as providers } from '@/platform/signIn';
import { memberUnlessGuest } from '@/rules/account/record';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Account, ProviderRecords, SignUp } from '@/types/account';

import { thisEra } from '../support/state';
import { accountSync } from './account';
import { settleIn } from './accountCity';
import { editAccount, mergeAccount, thisAccount, thisCity, user } from './state';

type PushToken = string | null;

const NO_PROVIDER: ProviderRecords = { facebook: null, apple: null, google: null };

/** Ways into an account, numbered as they are tried. */
let tried = 0;
/** The newest one that the server has accepted. */
let accepted = 0;

/**
 * What was typed, or what a provider gives, is sent alone, and enters the account only once the server has accepted it.
 * Of two log-ins the one that was tried last holds, whichever is answered first. One that comes to nothing rejects with
 * false, as after a cancel: there is nothing to tell the user.
 */
async function openSession(
  who: Partial<Account> | Promise<Partial<Account> | null | void>,
  password: string,
  pushToken?: PushToken,
  deviceId?: string,
) {
  const number = ++tried;
  const isSame = thisAccount();
  const sameEra = thisEra();
  const sameCity = thisCity();
  const counts = () => sameEra() && number > accepted;

  const given = await who;
  if (!given || !counts()) return Promise.reject(false);
  const identity = { ...NO_PROVIDER, ...given };
  editAccount({ gets_credit_after_signup: user.getsCredit });
  const reply = await Api.login({ ...user.account, ...identity }, password, pushToken, deviceId).catch((failure) =>
    Promise.reject(isSame() ? failure : false),
  );
  if (!counts()) return Promise.reject(false);
  if (!reply.data?.authentication_token) return reply;

  accepted = number;
  if (given.apple) appleNames.delete(given.apple.userIdentity);
  runInAction(() => {
    mergeAccount({ ...identity, gets_credit_after_signup: user.getsCredit, ...memberUnlessGuest(reply.data) });
    user.set({ initialized: true, followsAccount: true, hasLoggedIn: true });
    // A city that was chosen meanwhile is newer than the account's.
    if (!sameCity()) settleIn();
  });
  void accountSync.saveQuietly();
  Segment.login();
  return reply;
}

/** A sign-up too is newer than a log-in that is still under way. */
async function countingAsLogin<Answer>(request: Promise<Answer>) {
  const number = ++tried;
  const reply = await request;
  accepted = Math.max(accepted, number);
  return reply;
}

/** By Apple's user ids. Apple tells a name once, so it stays here until a log-in with it was accepted. */
const appleNames = new Map<string, string>();

/** What a provider throws counts as a cancel: it has said its own word. */
const identities = {
  async facebook() {
    const facebook = await providers.facebook().catch((error) => log('Login fail with error: ', error));
    return facebook && { facebook };
  },

  async apple() {
    const apple = await providers.apple().catch((error) => log('Login fail with error: ', error));
    if (!apple) return null;
    const name = apple.name || (appleNames.get(apple.userIdentity) ?? '');
    appleNames.set(apple.userIdentity, name);
    return { apple: { ...apple, name } };
  },

  async google() {
    const asked = providers.checkGoogleServices().then(providers.google);
    const google = await asked.catch((error) => log('WRONG SIGNIN', error));
    return google && { google, name: google.name ?? '' };
  },
};

const withCredit = (record: SignUp) => ({ ...record, gets_credit_after_signup: user.getsCredit });

/** A log-in through a provider rejects with false when there is nothing to tell the user, as after a cancel. */
export const signIn = {
  login: (email: string, password: string, pushToken?: PushToken, deviceId?: string) =>
    openSession({ email }, password, pushToken, deviceId),

  loginWithFacebook: (pushToken?: PushToken, deviceId?: string) =>
    openSession(identities.facebook(), '', pushToken, deviceId),

  loginWithApple: (pushToken?: PushToken, deviceId?: string) =>
    openSession(identities.apple(), '', pushToken, deviceId),

  loginWithGoogle: (pushToken?: PushToken, deviceId?: string) =>
    openSession(identities.google(), '', pushToken, deviceId),

  // The three sign-ups change nothing: the caller hands the reply's `data` to `mergeAccount`.
  register: (record: SignUp) => countingAsLogin(Api.register(withCredit(record))),
  guest_register: (record: SignUp) => countingAsLogin(Api.guest_register(withCredit(record), user.account.tenant.id)),
  complete_profile: (record: SignUp) =>
    countingAsLogin(Api.complete_profile(withCredit(record), user.account.tenant.id)),
};

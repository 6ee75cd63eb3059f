import { runInAction } from 'mobx';

import { signIn as providers } from '@/platform/signIn';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Account, ProviderRecords, SignUp } from '@/types/account';

import { thisEra } from '../support/state';
import { account } from './account';
import { editAccount, mergeAccount, user } from './state';

type PushToken = string | null;

const NO_PROVIDER: ProviderRecords = { facebook: null, apple: null, google: null };

/** What was typed, or what a provider gave, is sent alone, and enters the account only once the server has accepted it. */
async function openSession(given: Partial<Account>, password: string, pushToken?: PushToken, deviceId?: string) {
  const sameEra = thisEra();
  const identity = { ...NO_PROVIDER, ...given };
  editAccount({ gets_credit_after_signup: user.getsCredit });
  const reply = await Api.login({ ...user.account, ...identity }, password, pushToken, deviceId);
  if (!reply.data?.authentication_token || !sameEra()) return reply;

  runInAction(() => {
    mergeAccount({ ...identity, gets_credit_after_signup: user.getsCredit, ...reply.data });
    user.set({ initialized: true });
  });
  void account.saveQuietly();
  Segment.login();
  return reply;
}

const withCredit = (record: SignUp) => ({ ...record, gets_credit_after_signup: user.getsCredit });

/** A log-in through a provider rejects with false when there is nothing to tell the user, as after a cancel. */
export const signIn = {
  login: (email: string, password: string, pushToken?: PushToken, deviceId?: string) =>
    openSession({ email }, password, pushToken, deviceId),

  async loginWithFacebook(pushToken?: PushToken, deviceId?: string) {
    const facebook = await providers.facebook().catch((error) => log('Login fail with error: ', error));
    return facebook ? openSession({ facebook }, '', pushToken, deviceId) : Promise.reject(false);
  },

  async loginWithApple(pushToken?: PushToken, deviceId?: string) {
    const apple = await providers.apple();
    return apple ? openSession({ apple }, '', pushToken, deviceId) : Promise.reject(false);
  },

  async loginWithGoogle(pushToken?: PushToken, deviceId?: string) {
    await providers.checkGoogleServices();
    const google = await providers.google().catch((error) => log('WRONG SIGNIN', error));
    if (!google) return Promise.reject(false);
    return openSession({ google, name: google.name ?? '' }, '', pushToken, deviceId);
  },

  // The three sign-ups change nothing: the caller hands the reply's `data` to `mergeAccount`.
  register: (record: SignUp) => Api.register(withCredit(record)),
  guest_register: (record: SignUp) => Api.guest_register(withCredit(record), user.account.tenant.id),
  complete_profile: (record: SignUp) => Api.complete_profile(withCredit(record), user.account.tenant.id),
};

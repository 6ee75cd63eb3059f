/*
 * Signs people in through Facebook, Apple or Google and answers the record that the provider gave.
 * Each way answers null when the person cancels, and rejects when its kit or token is missing.
 * Facebook and Google are signed out before each attempt, so that an earlier account doesn't
 * decide the next one.
 */
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';

import { device } from '../device';
import { facebook } from '../socialKit/facebook';
import { vendorKit } from '../vendors';
import type { SignIn } from './types';

export type { AppleRecord, FacebookRecord, GoogleRecord } from './types';

const google = vendorKit('googleSignIn', async (clientIds) => {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure(clientIds);
  return GoogleSignin;
});

/**
 * Refuses everything falsy, so an empty token fails here as well.
 */
function required<Value>(value: Value | null | undefined, what: string): Value {
  if (!value) throw new Error(`${what} is missing.`);
  return value;
}

export const signIn: SignIn = {
  async facebook() {
    const { AccessToken, LoginManager, Settings } = required(await facebook(), 'The Facebook kit');
    // The kit isn't started at launch for those who refused tracking.
    Settings.initializeSDK();
    // After an account that our server refused, the kit would turn away any other.
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(['email', 'public_profile']);
    // The token is read only after a login that wasn't cancelled, and its fields are copied into a
    // plain object.
    return isCancelled ? null : { ...required(await AccessToken.getCurrentAccessToken(), 'The access token') };
  },
  supportsApple: device.os === 'ios',
  async apple() {
    try {
      const { fullName, user, identityToken } = await signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      });
      // Apple gives the name only at the first authorization. A missing part leaves no stray
      // space, and without both the name is an empty string.
      const name = [fullName?.givenName, fullName?.familyName].filter(Boolean).join(' ');
      return { name, userIdentity: user, jwt: required(identityToken, 'The identity token') };
    } catch (error) {
      // Only the person's own cancelling becomes null; the missing token thrown above passes
      // through here and is thrown again.
      if (error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED') return null;
      throw error;
    }
  },
  async google() {
    const kit = required(await google(), 'The Google kit');
    // Whoever comes here isn't logged in. Android would take the last account again, also one that we refused.
    await kit.signOut().catch(() => console.info('The Google kit could not be signed out.'));
    // No data means that the person cancelled.
    const { data } = await kit.signIn();
    if (!data) return null;
    const idToken = required(data.idToken, 'The identity token');
    return { ...data, idToken, name: data.user.name, email: data.user.email };
  },
  async checkGoogleServices() {
    // Rejects where the Play services are missing or too old; the kit may first offer to update
    // them.
    await required(await google(), 'The Google kit').hasPlayServices();
  },
  async signOut() {
    // Each kit is left by itself: one that fails neither stops the other nor makes the sign-out
    // reject, and a missing one is passed over.
    await Promise.allSettled([
      facebook().then((kit) => kit?.LoginManager.logOut()),
      google().then((kit) => kit?.signOut()),
    ]);
  },
};

/*
 * Passes each call on to the Facebook kit, which the first call loads. Without settings for it the
 * kit is null, and the optional chaining makes each call resolve without doing anything.
 */
import { flatParameters } from '../flatParameters';
import { facebook } from './facebook';
import type { SocialKit } from './types';

export const socialKit: SocialKit = {
  start: async () => (await facebook())?.Settings.initializeSDK(),
  async setAdvertiserTracking(enabled) {
    const kit = await facebook();
    kit?.Settings.setAdvertiserIDCollectionEnabled(enabled);
    // Awaited, so that a failure reaches the caller.
    await kit?.Settings.setAdvertiserTrackingEnabled(enabled);
  },
  logEvent: async (name, parameters = {}) =>
    (await facebook())?.AppEventsLogger.logEvent(name, flatParameters(parameters)),
  logPurchase: async (amount, currency, parameters) =>
    (await facebook())?.AppEventsLogger.logPurchase(amount, currency, parameters),
};

/*
 * Writes each call to the device log and contacts no network. Event parameters are logged as they
 * were given, not flattened as on the phone.
 */
import { record } from '../standIn';
import type { SocialKit } from './types';

export const socialKit: SocialKit = {
  start: async () => record('socialKit', 'start'),
  setAdvertiserTracking: async (enabled) => record('socialKit', 'setAdvertiserTracking', { enabled }),
  logEvent: async (name, parameters) => record('socialKit', 'logEvent', { name, parameters }),
  logPurchase: async (amount, currency, parameters) =>
    record('socialKit', 'logPurchase', { amount, currency, parameters }),
};

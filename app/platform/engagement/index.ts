/*
 * Passes engagement calls on to CleverTap on a phone. Each method first awaits the shared kit
 * getter, and where that yields no kit, optional chaining turns the call into nothing instead of
 * an error.
 */
import { device } from '../device';
import { vendorKit } from '../vendors';
import type { Engagement } from './types';

export type { NotificationChannel } from './types';

const cleverTap = vendorKit('cleverTap', () => import('clevertap-react-native'));

export const engagement: Engagement = {
  async start(channels) {
    const kit = await cleverTap();
    kit?.setDebugLevel(0);
    // Off Android the loop runs over an empty list, so no channel is made.
    for (const { id, name, description, importance, badge } of device.os === 'android' ? channels : []) {
      kit?.createNotificationChannel(id, name, description, importance, badge);
    }
    kit?.enableDeviceNetworkInfoReporting(true);
  },
  async logIn(profile) {
    const kit = await cleverTap();
    kit?.onUserLogin(profile);
    kit?.registerForPush();
  },
  updateProfile: async (profile) => (await cleverTap())?.profileSet(profile),
  setLocation: async (latitude, longitude) => (await cleverTap())?.setLocation(latitude, longitude),
  recordEvent: async (name, properties) => (await cleverTap())?.recordEvent(name, properties),
};

/*
 * Stands in for the engagement service in the browser: a call is only noted through `record`, with
 * its arguments. As on a phone, the channels are left out unless the device poses as Android.
 */
import { device } from '../device';
import { record } from '../standIn';
import type { Engagement } from './types';

export type { NotificationChannel } from './types';

export const engagement: Engagement = {
  start: async (channels) => record('engagement', 'start', { channels: device.os === 'android' ? channels : [] }),
  logIn: async (profile) => record('engagement', 'logIn', { profile }),
  updateProfile: async (profile) => record('engagement', 'updateProfile', { profile }),
  setLocation: async (latitude, longitude) => record('engagement', 'setLocation', { latitude, longitude }),
  recordEvent: async (name, properties) => record('engagement', 'recordEvent', { name, properties }),
};

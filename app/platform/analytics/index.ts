/*
 * Sends events to Firebase Analytics with their properties flattened first; when `firebase()`
 * yields no kit, the event is dropped without an error.
 */
import { flatParameters } from '../flatParameters';
import { vendorKit } from '../vendors';
import type { Analytics } from './types';

const firebase = vendorKit('firebase', () => import('@react-native-firebase/analytics'));

export const analytics: Analytics = {
  async logEvent(name, properties) {
    const kit = await firebase();
    await kit?.logEvent(kit.getAnalytics(), name, flatParameters(properties));
  },
};

/*
 * Imitates push messages in the browser: the `openNotification` control runs whatever listeners
 * are started, and `setup().pushToken` decides permission and token alike.
 */
import { offerControls, record, setup } from '../standIn';
import type { Push } from './types';

const listeners = new Set<() => void>();

offerControls({ openNotification: () => listeners.forEach((listener) => listener()) });

export const push: Push = {
  start(onOpened) {
    record('push', 'start');
    listeners.add(onOpened);
    return () => void listeners.delete(onOpened);
  },
  async requestPermission() {
    record('push', 'requestPermission');
    return setup().pushToken !== null;
  },
  async requestToken() {
    record('push', 'requestToken');
    // The default replaces only undefined; null stays null and means refused.
    const { pushToken = 'browser-push-token' } = setup();
    return pushToken;
  },
};

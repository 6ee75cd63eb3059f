/*
 * Keeps the app's values in the browser's local storage, with async methods so that a thrown
 * storage error becomes a rejection.
 */
import { DEVICE_KEY_PREFIX } from '../standIn';
import type { Storage } from './types';

export const storage: Storage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  async clear() {
    // `Object.keys` gives a finished list, so removing entries can't make the loop skip any.
    for (const key of Object.keys(localStorage)) {
      if (!key.startsWith(DEVICE_KEY_PREFIX)) localStorage.removeItem(key);
    }
  },
};

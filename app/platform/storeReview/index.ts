/*
 * Asks for the store's review sheet and turns a missing sheet or an error into false, so `request`
 * doesn't reject. Rating by hand opens the page that belongs to the running system.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';

import { device } from '../device';
import { links } from '../links';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  async request() {
    try {
      if (!(await isAvailableAsync())) return false;
      await requestReview();
      return true;
    } catch {
      console.info('The store review is not available.');
      return false;
    }
  },
  rate: (pages) => links.open(pages[device.os]),
};

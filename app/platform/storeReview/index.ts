import { isAvailableAsync, requestReview } from 'expo-store-review';

import { device } from '../device';
import { links } from '../links';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  async request() {
    try {
      if (await isAvailableAsync()) await requestReview();
    } catch {
      console.info('The store review is not available.');
    }
  },
  rate: (pages) => links.open(pages[device.os]),
};

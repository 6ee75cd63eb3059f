import { device } from '../device';
import { record } from '../standIn';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  async request() {
    record('storeReview', 'request');
    return true;
  },
  rate: async (pages) => record('storeReview', 'rate', { url: pages[device.os] }),
};

/*
 * Logs review and rating requests instead of opening anything. A review counts as available unless
 * the setup says otherwise.
 */
import { device } from '../device';
import { record, setup } from '../standIn';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  async request() {
    record('storeReview', 'request');
    return setup().storeReview !== 'unavailable';
  },
  rate: async (pages) => record('storeReview', 'rate', { url: pages[device.os] }),
};

import { device } from '../device';
import { record } from '../standIn';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  request: async () => record('storeReview', 'request'),
  rate: async (pages) => record('storeReview', 'rate', { url: pages[device.os] }),
};

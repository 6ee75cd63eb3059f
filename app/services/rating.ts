import { storeReview } from '@/platform/storeReview';
import { settings } from '@/theme/settings';

import { log } from './log';

/** Inside the app where the store offers that, else on the store's page. Answers whether either opened. */
export async function rateApp(): Promise<boolean> {
  if (await storeReview.request()) return true;
  try {
    await storeReview.rate({ android: settings.playStorePageUrl, ios: settings.appStorePageUrl });
    return true;
  } catch (error) {
    log('Rate error:', error);
    return false;
  }
}

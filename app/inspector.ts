import { navigationRef, open } from '@/services/navigation';
import * as stores from '@/stores';

/** What journeys and the browser's console reach as `window.app`. Phones don't offer it. */
export const inspector = {
  open,
  route: () => navigationRef.getCurrentRoute()?.name,
  params: () => navigationRef.getCurrentRoute()?.params,
  stores,
};

export type Inspector = typeof inspector;

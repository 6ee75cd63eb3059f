import type { City } from '@/types/city';
import type { GameEvent } from '@/types/game';

import { createState } from '../support/state';

export const data = createState(() => ({
  tenants: [] as City[],
  currentGameEvent: null as GameEvent | null,
  /** The app was opened by a link or a notification: the homes keep their pop-ups back. */
  fromExternal: false,
  showAds: false,
}));

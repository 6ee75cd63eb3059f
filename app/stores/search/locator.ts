import { position } from '@/platform/position';
import { Segment } from '@/services/analytics';
import { tellNoPosition } from '@/services/currentPosition';
import type { PositionRecord } from '@/types/search';

import { Latest } from '../support/Latest';

type Filters = { set(patch: { coordinates?: PositionRecord; locating?: boolean }): void };

/** Takes the phone's position into a search's filters, or says that it can't. */
export function locator(filters: Filters) {
  const positions = new Latest();
  return {
    /** Answers whether the position was taken. */
    async locate(): Promise<boolean> {
      let taken = false;
      await positions.run({
        send: () => position.current(),
        apply(coords) {
          Segment.setLocation(coords.latitude, coords.longitude);
          filters.set({ coordinates: { coords, timestamp: Date.now() } });
          taken = true;
        },
        failed: () => void tellNoPosition(),
        loading: (locating) => filters.set({ locating }),
      });
      return taken;
    },

    /** The position under way is no longer wanted. */
    drop() {
      positions.drop();
      filters.set({ locating: false });
    },
  };
}

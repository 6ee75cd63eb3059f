import { createState } from '../support/state';

/** What the main home has done already. It lives here because another city, account or tab bar mounts the screen anew. */
export const mainHome = createState(() => ({
  hasShown: false,
  hasCountedOpening: false,
  /** For whom and when the home was last asked for. */
  lastLoad: { question: '', cityId: null as number | null, at: 0 },
  offeredDeals: [] as string[],
  closedTakeOvers: [] as string[],
  /** On iOS, adverts that cover or push aside the home wait for the tracking permission. */
  isTrackingAllowed: false,
}));

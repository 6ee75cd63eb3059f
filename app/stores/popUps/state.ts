import type { TakeOverAd } from '@/types/feed';

import { createState } from '../support/state';

export const popUps = createState(() => ({
  /** The day's coins, from the reply that granted them until the family closes their pop-up. */
  claim: null as { accountId: number | null } | null,
  /** Each refresh of the account reloads a feed, whose reply would ask for this survey again. */
  closedSurvey: null as string | null,
  isTakeOverOpen: false,
  /** Each reply brings a record of its own, so the same advert in a new reply isn't this one. */
  seenTakeOver: null as TakeOverAd | null,
}));

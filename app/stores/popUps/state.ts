import type { TakeOverAd } from '@/types/feed';

import { createState } from '../support/state';

export const popUps = createState(() => ({
  /** The day's coins, from the reply that granted them until the family closes their pop-up. */
  claim: null as { accountId: number | null } | null,
  /** A home that loads again may be told to ask it once more. */
  closedSurvey: null as string | null,
  isTakeOverOpen: false,
  /** Each reply brings a record of its own, so the same advert in a new reply isn't this one. */
  seenTakeOver: null as TakeOverAd | null,
}));

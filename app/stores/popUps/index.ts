import type { Doubts } from '@/rules/home/correction';
import { isRecord } from '@/rules/records';
import { open } from '@/services/navigation';
import type { TakeOverAd } from '@/types/feed';
import type { SurveyEvent } from '@/types/home';

import { ConfigStore } from '../config';
import { dataState } from '../data/state';
import { createStore } from '../support/state';
import { accountSync } from '../user/account';
import { user } from '../user/state';
import { popUps } from './state';

export type SurveyHolder = { showSurvey: boolean; surveyEvent: SurveyEvent; set(patch: { showSurvey: false }): void };

const surveyOf = ({ surveyEvent }: SurveyHolder) => `${user.account.id} ${user.account.tenant.id} ${surveyEvent.id}`;

/** What is due to pop up, whichever home is in use. A survey stays with the store of the home that brought it. */
export const PopUpsStore = createStore(popUps, {
  get isClaimDue() {
    return popUps.claim?.accountId === user.account.id && (accountSync.isLoggedIn || user.account.is_guest);
  },

  closeClaim: () => popUps.set({ claim: null }),

  isSurveyDue: (home: SurveyHolder) => home.showSurvey && surveyOf(home) !== popUps.closedSurvey,

  closeSurvey(home: SurveyHolder) {
    popUps.set({ closedSurvey: surveyOf(home) });
    home.set({ showSurvey: false });
  },

  /** Null unless the server has said so of this very account, and still gives its record: else none could be corrected. */
  get doubts(): Doubts | null {
    const doubts = { phone: !ConfigStore.user_phone_valid, email: !ConfigStore.user_email_valid };
    const isKnown = accountSync.isLoggedIn && user.initialized && user.atServer.refusal === null;
    return ConfigStore.isLoaded && isKnown && (doubts.phone || doubts.email) ? doubts : null;
  },

  /** A feed's advert stays due while it is open, which keeps the pop-ups after it waiting. */
  isTakeOverDue(advert: TakeOverAd | null) {
    const isNew = isRecord(advert) && Object.keys(advert).length > 0 && advert !== popUps.seenTakeOver;
    return isNew && !!user.account.id && !dataState.fromExternal;
  },

  openTakeOver(data: TakeOverAd) {
    if (popUps.isTakeOverOpen || data === popUps.seenTakeOver) return;
    popUps.set({ isTakeOverOpen: true });
    open('DealNavigator', { screen: 'TakeOverAd', params: { data } });
  },

  /** For the return to the home. `latest` may have come while the advert was open, and counts as seen with it. */
  closeTakeOver(latest: TakeOverAd | null) {
    if (popUps.isTakeOverOpen) popUps.set({ isTakeOverOpen: false, seenTakeOver: latest });
  },
});

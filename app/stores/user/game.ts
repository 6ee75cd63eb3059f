/*
 * Loads the game profile and the game promo codes into the user state and sets them back to empty.
 * Both loads run through `loadForAccount`, which drops a reply once another account is in use. A
 * reply is laid over the empty values from `belongings()`, so a field it lacks keeps its empty
 * value.
 */
import { fitting, isRecord, listOf } from '@/rules/records';
import { Api, isUnreadable } from '@/services/api';
import { log } from '@/services/log';

import { Latest } from '../support/Latest';
import { accountSync } from './account';
import { loadForAccount } from './load';
import { belongings, user } from './state';

const profileLoad = new Latest();
const promoCodeLoad = new Latest();

/**
 * Both loads spread this in, so `loadingGamePofile` follows the promo codes as well as the
 * profile.
 */
const outcomes = {
  loading: (loadingGamePofile: boolean) => user.set({ loadingGamePofile }),
  failed: (failure: unknown) => log('catch', failure),
};

/** A user who has nothing yet gets an empty reply. */
function laidOver<Shape extends object>(empty: Shape, reply: unknown): Shape {
  // An error page must throw before `apply` sets anything, or it would pass as an empty reply and
  // wipe the profile on show. Null is let through as empty.
  if (reply !== null && isUnreadable(reply)) throw new Error('The reply is no JSON');
  return isRecord(reply) ? { ...empty, ...fitting(empty, reply) } : empty;
}

export const player = {
  getGameProfile: (eventId: number) =>
    loadForAccount(profileLoad, {
      ...outcomes,
      send: () => Api.getGameProfile(accountSync.account_essentials, eventId, user.account.tenant.id),
      apply(reply) {
        const gamePofile = laidOver(belongings().gamePofile, reply);
        // Set in one go, so that the transactions are those of the profile shown.
        user.set({ gamePofile, gameTransactions: listOf(gamePofile.coins_history) });
      },
    }),

  clearGameProfile: () => user.set({ gamePofile: belongings().gamePofile, gameTransactions: [] }),

  removeTutorial() {
    accountSync.editAccount({ gameTutorial: false });
    void accountSync.saveQuietly();
  },

  /** An order shows the discount that the server gives now, and none while that is unknown. */
  async getUserPromoCodes(eventId?: number | null) {
    user.set({ userGamePromoCodes: belongings().userGamePromoCodes });
    // The fallback token is the account of everybody who isn't logged in.
    if (!user.account.authentication_token) return;
    await loadForAccount(promoCodeLoad, {
      ...outcomes,
      send: () => Api.getGamePromoCodes(accountSync.account_essentials, eventId, user.account.tenant.id),
      apply: (reply) => user.set({ userGamePromoCodes: laidOver(belongings().userGamePromoCodes, reply) }),
    });
  },
};

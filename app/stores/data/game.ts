/*
 * Loads the prize wheel, the leaderboard and the tutorial texts of the game into the data state.
 * The wheel guards its own reply against a change of account and against codes claimed meanwhile.
 * The other two hand a send, an apply and a failure step to `loadForAccount`, each with its own
 * `Latest`, so that neither load supersedes the other.
 */
import { t } from '@/i18n';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import { tellWhy } from '@/services/tell';
import type { WheelCode } from '@/types/game';

import { Latest } from '../support/Latest';
import { accountSync } from '../user/account';
import { loadForAccount } from '../user/load';
import { thisAccount, user } from '../user/state';
import { dataState } from './state';

const rankingLoad = new Latest();
const tutorialLoad = new Latest();

/**
 * Compared by id, as a reply brings new objects for the same codes.
 */
const holds = (codes: WheelCode[], code: WheelCode) => codes.some(({ id }) => id === code.id);

export const gameData = {
  async getWheelData() {
    const token = user.account.authentication_token;
    if (!token) return;
    const sameAccount = thisAccount();
    // Kept from before the request. With codes 7 and 8 listed and 7 dropped while the reply is on
    // its way, a reply of 7 and 8 leaves just 8. A code that wasn't listed before counts as new
    // and stays.
    const listed = dataState.wheelCodes;
    const wheel = (await Api.getWheelData(token).catch(() => undefined))?.data;
    if (!wheel || !sameAccount()) return;
    // The reply may be older than a claim that ended meanwhile.
    const isSpent = (code: WheelCode) => holds(listed, code) && !holds(dataState.wheelCodes, code);
    const wheelCodes = listOf(wheel.wheel_price_codes).filter((code) => !isSpent(code));
    dataState.set({ wheelData: listOf(wheel.wheel_prices), wheelCodes });
  },

  /** Spends the code; the reply is the prize won. */
  getWheelCodes: (codeId: number) => Api.getWheelCodes(user.account.authentication_token, codeId),

  dropWheelCode: (codeId: number) =>
    dataState.set({ wheelCodes: dataState.wheelCodes.filter(({ id }) => id !== codeId) }),

  getGameRanking: (eventId = dataState.currentGameEvent?.id) =>
    loadForAccount(rankingLoad, {
      send: () => Api.getGameRanking(accountSync.account_essentials, eventId, user.account.tenant.id),
      apply({ ranks_with_rewards: ranks }) {
        // Thrown before anything is set, so an error page leaves the old ranking in place and ends
        // in `failed` with an alert.
        if (!ranks) throw new Error('The reply is no leaderboard');
        dataState.set({ gameRanking: ranks.gamer_ranks ?? [], gameRewards: ranks.game_ranks_rewards ?? [] });
      },
      failed(failure) {
        log('catch', failure);
        tellWhy(t('game.rankingFailed'), failure);
      },
      loading: (loadingGameRanking) => dataState.set({ loadingGameRanking }),
    }),

  getGameTutorialTranslations: () =>
    loadForAccount(tutorialLoad, {
      send: () => Api.getGameTutorialTranslations(accountSync.account_essentials, user.account.tenant.id),
      apply({ steps }) {
        if (!steps) throw new Error('The reply holds no steps');
        dataState.set({ gameTranslations: steps });
      },
      // Logged without an alert: the store asks for these texts by itself when the game event
      // changes.
      failed: (failure) => log('catch game translation:', failure),
    }),
};

import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { Api } from '@/services/api';
import { log } from '@/services/log';

import { Latest } from '../support/Latest';
import { account } from '../user/account';
import { loadForAccount } from '../user/load';
import { thisAccount, user } from '../user/state';
import { dataState } from './state';

const rankingLoad = new Latest();
const tutorialLoad = new Latest();

export const gameData = {
  async getWheelData() {
    const token = user.account.authentication_token;
    if (!token) return;
    const sameAccount = thisAccount();
    const wheel = (await Api.getWheelData(token).catch(() => undefined))?.data;
    if (!wheel || !sameAccount()) return;
    dataState.set({ wheelData: wheel.wheel_prices ?? [], wheelCodes: wheel.wheel_price_codes ?? [] });
  },

  /** Spends the code; the reply is the prize won. */
  getWheelCodes: (codeId: number) => Api.getWheelCodes(user.account.authentication_token, codeId),

  getGameRanking: (eventId = dataState.currentGameEvent?.id) =>
    loadForAccount(rankingLoad, {
      send: () => Api.getGameRanking(account.account_essentials, eventId, user.account.tenant.id),
      apply({ ranks_with_rewards: ranks }) {
        if (!ranks) throw new Error('The reply is no leaderboard');
        dataState.set({ gameRanking: ranks.gamer_ranks ?? [], gameRewards: ranks.game_ranks_rewards ?? [] });
      },
      failed(failure) {
        log('catch', failure);
        alert(t('game.rankingFailed'));
      },
      loading: (loadingGameRanking) => dataState.set({ loadingGameRanking }),
    }),

  getGameTutorialTranslations: () =>
    loadForAccount(tutorialLoad, {
      send: () => Api.getGameTutorialTranslations(account.account_essentials, user.account.tenant.id),
      apply({ steps }) {
        if (!steps) throw new Error('The reply holds no steps');
        dataState.set({ gameTranslations: steps });
      },
      failed: (failure) => log('catch game translation:', failure),
    }),
};

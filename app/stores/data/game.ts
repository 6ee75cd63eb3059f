import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { Api } from '@/services/api';
import { log } from '@/services/log';

import { account } from '../user/account';
import { thisAccount, user } from '../user/state';
import { data } from './state';

/** Answers a test that holds while the same account plays the same event in the same city. */
function thisGame(): () => boolean {
  const game = () => `${user.account.tenant.id} ${data.currentGameEvent?.id}`;
  const sameAccount = thisAccount();
  const asked = game();
  return () => sameAccount() && game() === asked;
}

export const game = {
  async getWheelData() {
    const token = user.account.authentication_token;
    if (!token) return;
    const sameAccount = thisAccount();
    const wheel = (await Api.getWheelData(token).catch(() => undefined))?.data;
    if (!wheel || !sameAccount()) return;
    data.set({ wheelData: wheel.wheel_prices ?? [], wheelCodes: wheel.wheel_price_codes ?? [] });
  },

  /** Spends the code; the reply is the prize won. */
  getWheelCodes: (codeId: number) => Api.getWheelCodes(user.account.authentication_token, codeId),

  async getGameRanking(): Promise<'error' | undefined> {
    const sameGame = thisGame();
    data.set({ loadingGameRanking: true });
    try {
      const eventId = data.currentGameEvent?.id;
      if (!eventId) throw new Error('No game is on');
      const reply = await Api.getGameRanking(account.account_essentials, eventId, user.account.tenant.id);
      const ranks = reply.data?.ranks_with_rewards;
      if (!ranks) throw new Error('The reply is no leaderboard');
      if (sameGame()) data.set({ gameRanking: ranks.gamer_ranks ?? [], gameRewards: ranks.game_ranks_rewards ?? [] });
      return undefined;
    } catch (error) {
      log('catch', error);
      if (sameGame()) alert(t('game.rankingFailed'));
      return 'error';
    } finally {
      data.set({ loadingGameRanking: false });
    }
  },

  async getGameTutorialTranslations(): Promise<'error' | undefined> {
    const sameGame = thisGame();
    try {
      const reply = await Api.getGameTutorialTranslations(account.account_essentials, user.account.tenant.id);
      const steps = reply.data?.steps;
      if (!steps) throw new Error('The reply holds no steps');
      if (sameGame()) data.set({ gameTranslations: steps });
      return undefined;
    } catch (error) {
      log('catch game translation:', error);
      return 'error';
    }
  },
};

import { t } from '@/i18n';
import { serverText } from '@/rules/failure';
import { amountOf } from '@/rules/money';
import { Api } from '@/services/api';
import { tell } from '@/services/tell';
import type { SavedCard } from '@/types/account';
import type { Failure } from '@/types/failure';

import { config } from '../config/state';
import { Latest } from '../support/Latest';
import { account } from './account';
import { loadForAccount } from './load';
import { editAccount, user } from './state';

const latest = new Latest();

function showFailure(failure: Failure) {
  const body = failure.response?.data;
  const text = serverText(failure) ?? (typeof body === 'string' ? body : '');
  tell(t('newTicketCheckout.Failed'), text || t('shared.data_not_loaded'));
}

export const wallet = {
  setPaymentInfo: (cards: SavedCard[]) => editAccount({ payment_informations: cards }),

  getUserSavedPaymentInfo: (userId: number | null) => Api.getSavedPaymentInfo(userId, account.account_essentials),

  getPaymentInfoAndWallet: () =>
    loadForAccount(latest, {
      send: () => wallet.getUserSavedPaymentInfo(user.account.id),
      apply({ payment_informations, wallet_balance }) {
        const balance = amountOf(wallet_balance);
        editAccount({ payment_informations: payment_informations ?? [], wallet: { ...user.account.wallet, balance } });
        config.set({ wallet_balance: balance });
      },
      failed: showFailure,
    }),
};

import { t } from '@/i18n';
import { serverText } from '@/rules/failure';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import { tell } from '@/services/tell';
import type { SavedCard } from '@/types/account';
import type { Failure } from '@/types/failure';

import { Latest } from '../support/Latest';
import { accountSync } from './account';
import { askForBalance, capBalance } from './balance';
import { city } from './city';
import { loadForAccount } from './load';
import { editAccount, user } from './state';

const latest = new Latest();

function showFailure(failure: Failure) {
  const body = failure.response?.data;
  const text = serverText(failure) ?? (typeof body === 'string' ? body : '');
  tell(t('newTicketCheckout.Failed'), text || t('shared.data_not_loaded'));
}

let loading: Promise<'error' | undefined> = Promise.resolve(undefined);

function loadCardsAndBalance(failed: (failure: Failure) => void): Promise<'error' | undefined> {
  // Without a token the server would answer for the account that all such phones share.
  if (!accountSync.isLoggedIn) return Promise.resolve(undefined);
  const noteBalance = askForBalance();
  loading = loadForAccount(latest, {
    send: () => wallet.getUserSavedPaymentInfo(user.account.id),
    apply({ payment_informations, wallet_balance }) {
      wallet.setPaymentInfo(payment_informations ?? []);
      noteBalance(wallet_balance);
    },
    failed,
  });
  return loading;
}

export const wallet = {
  get isWalletAvailable() {
    return city.isUAE || ['SA', 'BH', 'QA'].includes(user.account.tenant.country_code ?? '');
  },

  /** The log; null, without asking, for an account that has no wallet. The balance that comes with it counts everywhere. */
  async getWalletLog() {
    const { wallet: own, authentication_token: token } = user.account;
    if (own.id == null) return null;
    const noteBalance = askForBalance();
    const { data } = await Api.getWallet(own.id, token);
    noteBalance(data.balance);
    return listOf(data.transaction_logs);
  },

  /** For asking somebody for money, which isn't offered yet: the reply is of no use. */
  async walletRequest() {
    const { wallet: own, authentication_token: token } = user.account;
    tell(t('shared.coming_soon'));
    if (own.id != null) await Api.getWalletRequest(own.id, token).catch((error) => log('Wallet request error:', error));
  },

  setPaymentInfo: (cards: SavedCard[]) => editAccount({ payment_informations: cards }),

  getUserSavedPaymentInfo: (userId: number | null) => Api.getSavedPaymentInfo(userId, accountSync.account_essentials),

  getPaymentInfoAndWallet: () => loadCardsAndBalance(showFailure),

  /** Near a payment an alert "Failed" would be taken for its result. */
  reloadBalance(): void {
    void loadCardsAndBalance((failure) => log('Wallet reload error:', failure));
  },

  /** After a payment: until the server answers, at most what it left shows. */
  paid(left = Infinity): void {
    capBalance(left);
    wallet.reloadBalance();
  },

  /** Ends with the load that is under way, well or not. */
  balanceArrived: (): Promise<unknown> => loading,
};

/*
 * Sends a typed amount to the server, opens the payment page that comes back, and turns the page's
 * final status into a result for the screen. submit and settle are the two halves, joined by the
 * callback that goes with the page, and they share one observable state. Account and balance are
 * refreshed only after a paid status.
 */
import { topUpAmount } from '@/rules/account/wallet';
import { webAddress } from '@/rules/links/webAddress';
import { verdictOf } from '@/rules/payment/routing';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import { tell } from '@/services/tell';
import type { PaymentStatus } from '@/types/payment';
import type { OwnPageParams } from '@/types/purchase';

import { localState } from '../support/state';
import { accountSync } from './account';
import { city } from './city';
import { thisAccount, user } from './state';
import { wallet } from './wallet';

/** Adding money to the wallet by card: one for each visit of the wallet screen. */
export class TopUp {
  readonly state = localState({
    promptVisible: false,
    isPosting: false,
    result: null as 'added' | 'failed' | null,
  });

  constructor(private readonly openPage: (params: OwnPageParams) => void) {}

  closePrompt = () => this.state.set({ promptVisible: false });

  closeResult = () => this.state.set({ result: null });

  /** A text that is no amount leaves the prompt open. Never rejects. */
  submit = async (text: string): Promise<void> => {
    const amount = topUpAmount(text);
    const { wallet: own, authentication_token: token } = user.account;
    if (amount === null || own.id == null || this.state.isPosting) return;

    // Taken before the request, since afterwards it would compare a new account with itself.
    const isSame = thisAccount();
    this.state.set({ isPosting: true });
    // A failed request and a link that is no web address end alike, without a url.
    const url = await Api.addToWallet(own.id, token, amount)
      .then(({ data }) => webAddress(data.payment_link))
      .catch((error) => log('Top-up error:', error));
    // Comes before the comparison of accounts, or a change of account would leave isPosting set
    // for good.
    this.state.set({ isPosting: false, promptVisible: false });

    if (!isSame()) return;
    if (!url) return this.state.set({ result: 'failed' });
    void Segment.track('walletToppedUp', { wallet: own.id, amount, currency: city.currency });
    this.openPage({ url, callback: this.settle });
  };

  /**
   * An arrow field, because it is passed on as a bare callback and must keep its this.
   */
  private settle = (status: PaymentStatus): void => {
    switch (verdictOf(status)) {
      case 'paid':
        this.state.set({ result: 'added' });
        // Not awaited: the result shows at once, and a failed refresh can't turn a paid top-up
        // into a failed one.
        accountSync.updateUser().catch((error) => log('Update user error:', error));
        wallet.reloadBalance();
        return void Segment.track('transferSuccessful', {});
      case 'pending':
        // Not a failure: that would invite paying twice.
        return tell('payment pending');
      case 'unpaid':
      case 'refused':
        this.state.set({ result: 'failed' });
        return void Segment.track('transferFailed', {});
    }
  };
}

import { splitPrice } from '@/rules/money/splitPrice';

import { config } from '../config/state';
import { user } from '../user/state';
import { isNewer, payments } from './state';

export const walletBalance = () => (isNewer() ? (user.account.wallet.balance ?? 0) : config.wallet_balance);

export const currentSplit = (walletTicked = payments.walletChecked) =>
  splitPrice(payments.order?.total ?? 0, walletBalance(), walletTicked, payments.redemption?.amount ?? 0);

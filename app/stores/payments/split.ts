/*
 * Splits the handed order's total by wallet balance and redeemed points; a missing order or
 * redemption counts as 0.
 */
import { splitPrice } from '@/rules/money/splitPrice';

import { walletBalance } from '../user/balance';
import { payments } from './state';

export const currentSplit = (walletTicked = payments.walletChecked) =>
  splitPrice(payments.order?.total ?? 0, walletBalance(), walletTicked, payments.redemption?.amount ?? 0);

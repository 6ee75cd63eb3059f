import { amountOf } from '@/rules/money';

import { createState } from '../support/state';
import { editAccount, user } from './state';

// The wallet's balance, whatever name it is read by: the configuration, the home, the saved cards and the account's
// record all come with one.

const purse = createState(() => ({ amount: 0, owner: null as string | null }));
let questions = 0;
let heard = 0;

const ownerNow = () => `${user.account.id} ${user.account.tenant.id}`;

/** Until a reply has named it for this account and city, the record's counts. */
export const walletBalance = (): number =>
  purse.owner === ownerNow() ? purse.amount : amountOf(user.account.wallet.balance);

function setBalance(amount: number, owner = ownerNow()): void {
  purse.set({ amount, owner });
  // Each save sends the record back to the server, which must not be told an old balance.
  editAccount({ wallet: { ...user.account.wallet, balance: amount } });
}

/**
 * To be called as a question leaves whose reply may name the balance. Of all replies the one that was asked for last
 * counts, and none that was asked for before a payment ended.
 */
export function askForBalance(): (balance: unknown) => void {
  const asked = ++questions;
  const owner = ownerNow();
  return (balance) => {
    if (balance == null || asked < heard || owner !== ownerNow()) return;
    heard = asked;
    setBalance(amountOf(balance as number | string), owner);
  };
}

/** A payment has ended, which left at most this. */
export function capBalance(left: number): void {
  heard = ++questions;
  if (left < walletBalance()) setBalance(left);
}

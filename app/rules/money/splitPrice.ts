import { roundMoney } from './amounts';

export type PriceSplit = { points: number; wallet: number; rest: number };

const within = (amount: number, limit: number) => roundMoney(Math.max(0, Math.min(amount, limit)));

/** Who pays what: redeemed points first, then the ticked wallet, and the chosen method the rest. */
export function splitPrice(total: number, balance: number, walletTicked: boolean, redeemed: number): PriceSplit {
  const due = Math.max(0, roundMoney(total));
  const points = within(redeemed, due);
  const wallet = walletTicked ? within(balance, due - points) : 0;
  return { points, wallet, rest: roundMoney(due - points - wallet) };
}

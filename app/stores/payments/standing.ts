import { transactionIdOf } from '@/rules/payment/loyalty';
import { mayHaveGoneThrough } from '@/rules/payment/routing';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { LoyaltyProgram, RedeemReply } from '@/types/payment';

import { thisEra } from '../support/state';
import { account } from '../user/account';
import { beforeSignOut } from '../user/signOut';
import { user } from '../user/state';
import { keep } from './kept';
import { settled, type TillTurn } from './lock';
import { isNewer, payments, type Till } from './state';

// Redeemed points stand until the order is paid or the server has given them back, also without a screen.

/** For as long may a bank take to approve. */
export const PATIENCE_MS = 15 * 60_000;

function setStanding(standing: string[]): void {
  payments.set({ standing });
  void keep();
}

/** They are spent, or back on the family's account. */
export const dropStanding = (transactionId?: string): void =>
  setStanding(payments.standing.filter((id) => id !== transactionId));

/** Redeems once. Without a transaction in the answer, `mayBeTaken` says whether the points may be gone all the same. */
export async function takePoints(
  { wait }: TillTurn,
  program: LoyaltyProgram,
  send: () => Promise<{ data: RedeemReply }>,
) {
  const isSameUser = thisEra();
  const taking = settled(send()).then(({ data, failure }) => {
    const transactionId = transactionIdOf(program, data);
    // Noted even if the screen has gone meanwhile: the next start gives them back.
    if (transactionId && isSameUser()) setStanding([...payments.standing, transactionId]);
    return { transactionId, failure, mayBeTaken: !failure || mayHaveGoneThrough(failure) };
  });
  return wait(taking);
}

/** What the server refuses to give back is spent. Without an answer it is asked again at the next start. */
export async function returnPoints(transactionId: string) {
  const isSameUser = thisEra();
  const request = Api.cancelRedeem({}, account.account_essentials, user.account.tenant.id, transactionId);
  const { failure } = await settled(request);
  if (failure) log('Reversal error:', failure);
  const answer = !failure ? 'returned' : mayHaveGoneThrough(failure) ? 'none' : 'refused';
  if (answer !== 'none' && isSameUser()) dropStanding(transactionId);
  return { answer, failure } as const;
}

/** For points that no screen shows any more. An order that they were posted with may still be paid: it gets its time. */
export function letGo(transactionId: string): void {
  const order = payments.unsettled.find((entry) => entry.transactionId === transactionId);
  const rest = order ? order.posted.clock + PATIENCE_MS - Date.now() : 0;
  const giveBack = () => payments.standing.includes(transactionId) && void returnPoints(transactionId);
  if (rest > 0) setTimeout(giveBack, Math.min(rest, PATIENCE_MS));
  else giveBack();
}

beforeSignOut(() => Promise.all(payments.standing.map(returnPoints)));

/** Nothing of the points shows any more. */
export function clearPoints(till: Till): void {
  if (till === payments) {
    if (payments.redemption) payments.set({ stcReservationId: null });
    payments.set({ challenge: null, loyaltyPayClicked: false });
    if (isNewer()) payments.set({ earnsWith: null, chosenProgram: null });
  }
  till.set({ redemption: null, wasWarned: false });
}

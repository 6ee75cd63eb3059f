import { t } from '@/i18n';
import { serverText, wasRefused } from '@/rules/failure';
import { transactionIdOf } from '@/rules/payment/loyalty';
import { captureError, mayHaveGoneThrough, refusesPoints } from '@/rules/payment/routing';
import { isRecord } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import { tell } from '@/services/tell';
import type { Failure } from '@/types/failure';
import type { LoyaltyProgram, RedeemReply } from '@/types/payment';

import { thisEra } from '../support/state';
import { accountSync } from '../user/account';
import { beforeSignOut } from '../user/signOut';
import { user } from '../user/state';
import { keep } from './kept';
import { asValue, type TillTurn } from './lock';
import { isNewer, payments, type Till } from './state';

// Redeemed points stand until the order is paid or the server has given them back, also without a screen.

/** For as long may a bank take to approve. */
export const PATIENCE_MS = 15 * 60_000;

function note(patch: Partial<Pick<typeof payments, 'standing' | 'isRedeeming'>>): Promise<void> {
  payments.set(patch);
  return keep();
}

/** They are spent, or back on the family's account. */
export const dropStanding = (transactionId?: string): void =>
  void note({ standing: payments.standing.filter((id) => id !== transactionId) });

/** Without their transaction nobody can ask for the points. The next press goes on. */
function tellOfLostPoints(said?: string): null {
  void note({ isRedeeming: false });
  tell(t('loyalty.mayBeTaken'), said);
  return null;
}

/** Redeems once. Answers the transaction; without one, the family has been told why. */
export async function takePoints(
  { wait }: TillTurn,
  program: LoyaltyProgram,
  send: () => Promise<{ data: RedeemReply }>,
  alertRefusal: (failure: object) => void,
): Promise<string | null> {
  // The app was closed before an answer came.
  if (payments.isRedeeming) return tellOfLostPoints();
  const isSameUser = thisEra();
  await wait(note({ isRedeeming: true }));
  const answer = asValue(send()).then(({ data, failure }) => {
    const transactionId = transactionIdOf(program, data);
    const reply: Failure = failure ?? { response: { status: 200, data } };
    const isRefused =
      !transactionId && (failure ? !mayHaveGoneThrough(failure) : isRecord(data) && refusesPoints(data));
    // Noted even if the screen has gone meanwhile: the next start gives them back.
    if (isSameUser() && transactionId)
      void note({ isRedeeming: false, standing: [...payments.standing, transactionId] });
    if (isSameUser() && isRefused) void note({ isRedeeming: false });
    return { transactionId, isRefused, reply };
  });
  const { transactionId, isRefused, reply } = await wait(answer);
  if (isRefused) alertRefusal(reply);
  else if (!transactionId) return tellOfLostPoints(serverText(reply, 'message'));
  return transactionId;
}

/** A programme may refuse in a success. By its own code, if it has one, a fault of the moment is no last word. */
function refusalIn(reply: RedeemReply): number | undefined {
  const code = Number(reply.code);
  if (code >= 400) return code;
  return captureError(reply) ? 422 : undefined;
}

/** What the server refuses to give back is spent. Without an answer it is asked again at the next start. */
export async function returnPoints(transactionId: string) {
  const isSameUser = thisEra();
  const { account_essentials: essentials } = accountSync;
  const request = Api.cancelRedeem({}, essentials, user.account.tenant.id, transactionId).then((reply) => {
    const status = refusalIn(reply.data ?? {});
    if (status) throw { response: { ...reply, status } } satisfies Failure;
    return reply;
  });
  const { failure } = await asValue(request);
  if (failure) log('Reversal error:', failure);
  const answer = !failure ? 'returned' : wasRefused(failure) ? 'refused' : 'none';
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
  till.set({ redemption: null, failedReversal: null });
}

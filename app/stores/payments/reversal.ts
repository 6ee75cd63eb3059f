import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { serverText } from '@/rules/failure';
import { isForPastDay, type Basket } from '@/rules/payment/lookUp';
import { tell } from '@/services/tell';

import { tellProblem } from '../orders/problems';
import { markUnpaidWith, settleEarlier } from './doubt';
import { isLocked, lockTill, type TillTurn } from './lock';
import { clearPoints, returnPoints } from './standing';
import { payments, type Till } from './state';

/** Answers whether no points show any more. The family is told of each new reason why they aren't back. */
async function giveBack({ till, wait }: TillTurn): Promise<boolean> {
  const { redemption, failedReversal } = till;
  if (redemption) {
    const { answer, failure } = await wait(returnPoints(redemption.transactionId));
    if (answer === 'returned') markUnpaidWith(redemption.transactionId);
    else {
      const reason = serverText(failure) ?? serverText(failure, 'message') ?? t('loyalty.error');
      if (answer !== failedReversal) tell(t('newTicketCheckout.Failed'), reason);
      till.set({ failedReversal: answer });
      // The second time they are let go all the same: they would hold the family on this screen for good.
      if (!failedReversal) return false;
    }
  }
  clearPoints(till);
  return true;
}

/** Gives standing points back, and only then forgets them and goes on with `afterwards`. */
export async function reverse(afterwards?: () => void, till: Till = payments): Promise<void> {
  let isClear = false;
  await lockTill(till, 'redeeming', async (turn) => {
    // While the outcome stays unknown the server decides: it won't give back the points of a paid booking.
    if (till.redemption) await settleEarlier(turn);
    if (!till.isPaid) isClear = await giveBack(turn);
  });
  if (isClear) afterwards?.();
}

/**
 * As `settleEarlier`, for a press that posts points too. Those that may be back at their programme already would only be
 * refused, so they are given back first; the press then shows the new sum, and the next one pays it. Nor is anything paid
 * for a day that has passed.
 */
export async function settleEarlierAndPoints(
  turn: TillTurn,
  order: Pick<Basket, 'activityId' | 'bodies'>,
): Promise<boolean> {
  if (!(await settleEarlier(turn, order.activityId))) return false;
  if (tellProblem(isForPastDay(order) ? 'date' : null)) return false;
  const { redemption, failedReversal } = turn.till;
  if (!redemption || failedReversal !== 'none') return true;
  await giveBack(turn);
  return false;
}

export function askToReverse(afterwards?: () => void, till: Till = payments): void {
  const { redemption } = till;
  const confirmed = () => {
    if (till.redemption === redemption) void reverse(afterwards, till);
  };
  alert(t('shared.back'), t('loyalty.cancelLoyalty'), [
    { text: t('shared.cancel'), style: 'cancel' },
    { text: t('shared.ok').toUpperCase(), onPress: confirmed },
  ]);
}

/** Goes `elsewhere` once the tills hold no points, asking about each. It comes to nothing while money is moving. */
export function leaveTills(tills: Till[], elsewhere: () => void): void {
  const unpaid = tills.filter(({ isPaid }) => !isPaid);
  if (unpaid.some((till) => isLocked(till))) return;
  const holder = unpaid.find(({ redemption }) => redemption);
  if (holder) askToReverse(() => leaveTills(tills, elsewhere), holder);
  else elsewhere();
}

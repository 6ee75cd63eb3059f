import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { serverText } from '@/rules/failure';
import { tell } from '@/services/tell';

import { markUnpaidWith, mayPay } from './doubt';
import { isLocked, lockTill } from './lock';
import { clearPoints, returnPoints } from './standing';
import { payments, type Till } from './state';

/** Gives standing points back, and only then forgets them and goes on with `afterwards`. */
export async function reverse(afterwards?: () => void, till: Till = payments): Promise<void> {
  let isClear = false;
  await lockTill(till, 'redeeming', async (turn) => {
    // While the outcome stays unknown the server decides: it won't give back the points of a paid booking.
    if (till.redemption) await mayPay(turn);
    if (till.isPaid) return;
    const { redemption } = till;
    if (redemption) {
      const { answer, failure } = await turn.wait(returnPoints(redemption.transactionId));
      // The second time they are let go all the same: they would hold the family on this screen for good.
      if (answer !== 'returned' && !till.hasReversalFailed) {
        till.set({ hasReversalFailed: true });
        return tell(t('newTicketCheckout.Failed'), serverText(failure) ?? t('loyalty.error'));
      }
      if (answer === 'returned') markUnpaidWith(redemption.transactionId);
    }
    clearPoints(till);
    isClear = true;
  });
  if (isClear) afterwards?.();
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

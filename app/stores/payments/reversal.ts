import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { serverText } from '@/rules/failure';
import { mayHaveGoneThrough } from '@/rules/payment/routing';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Redemption } from '@/types/payment';

import { account } from '../user/account';
import { user } from '../user/state';
import { isSurelyUnpaid } from './doubt';
import { isLocked, lockTill, settled } from './lock';
import { isNewer, payments, type Till } from './state';

const requestReversal = ({ transactionId }: Redemption) =>
  Api.cancelRedeem({}, account.account_essentials, user.account.tenant.id, transactionId);

/** For a till that is gone without anybody having been asked. */
export function reverseQuietly(till: Till): void {
  if (till.redemption && !isLocked(till))
    requestReversal(till.redemption).catch((error) => log('Reversal error:', error));
}

function forgetLoyaltyForm(): void {
  if (payments.redemption) payments.set({ stcReservationId: null });
  payments.set({ challenge: null, loyaltyPayClicked: false });
  if (isNewer()) payments.set({ earnsWith: null, chosenProgram: null });
}

/** Gives standing points back, and only then forgets them and goes on with `afterwards`. */
export async function reverse(afterwards?: () => void, till: Till = payments): Promise<void> {
  let isClear = false;
  await lockTill(till, 'redeeming', async (turn) => {
    const { redemption } = till;
    if (redemption) {
      // While the outcome stays unknown the server decides: it won't give back the points of a paid booking.
      if (!(await isSurelyUnpaid(turn)) && till.isPaid) return;
      const { failure } = await turn.wait(settled(requestReversal(redemption)));
      const isRefused = !!failure && !mayHaveGoneThrough(failure);
      // Refused after a warning, or twice, they are gone. Keeping them would hold the family on this screen for good.
      if (failure && !(isRefused && till.wasWarned)) {
        if (isRefused) till.set({ wasWarned: true });
        return alert(t('newTicketCheckout.Failed'), serverText(failure) ?? t('loyalty.error'));
      }
    }
    if (till === payments) forgetLoyaltyForm();
    till.set({ redemption: null, wasWarned: false });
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

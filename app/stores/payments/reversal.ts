import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { serverText } from '@/rules/failure';
import { Api } from '@/services/api';
import type { Redemption } from '@/types/payment';

import { account } from '../user/account';
import { user } from '../user/state';
import { settled, withLock } from './lock';
import { isSurelyUnpaid } from './outcome';
import { isNewer, payments } from './state';

export const requestReversal = ({ transactionId }: Redemption) =>
  Api.cancelRedeem({}, account.account_essentials, user.account.tenant.id, transactionId);

/** Gives standing points back, and only then forgets them and goes on with `afterwards`. */
export async function reverse(afterwards?: () => void): Promise<void> {
  let isClear = false;
  await withLock('redeeming', async (turn) => {
    const { redemption } = payments;
    if (redemption) {
      // While the outcome stays unknown the server decides: it won't give back the points of a paid booking.
      if (!(await isSurelyUnpaid(turn)) && payments.isPaid) return;
      const { failure } = await turn.wait(settled(requestReversal(redemption)));
      if (failure) return alert(t('newTicketCheckout.Failed'), serverText(failure) ?? t('loyalty.error'));
      payments.set({ redemption: null, stcReservationId: null });
    }
    payments.set({ challenge: null, loyaltyPayClicked: false });
    if (isNewer()) payments.set({ earnsWith: null, chosenProgram: null });
    isClear = true;
  });
  if (isClear) afterwards?.();
}

export function askToReverse(afterwards?: () => void): void {
  const { redemption } = payments;
  const confirmed = () => {
    if (payments.redemption === redemption) void reverse(afterwards);
  };
  alert(t('shared.back'), t('loyalty.cancelLoyalty'), [
    { text: t('shared.cancel'), style: 'cancel' },
    { text: t('shared.ok').toUpperCase(), onPress: confirmed },
  ]);
}

import { t } from '@/i18n';
import { device } from '@/platform/device';
import { showsFailure, verdictOf } from '@/rules/payment/routing';
import { tell } from '@/services/tell';
import type { PaymentPageEnd, SuccessParams } from '@/types/payment';

import { alertPaid, alertPending, lastUnsettled, markFailed, markPaid } from './doubt';
import { events } from './events';
import { isNewer, payments } from './state';

export const failureText = (message?: unknown) =>
  typeof message === 'string' && message ? message : t('newTicketCheckout.PaymentFailed');

export const alertFailure = (message?: unknown) => tell(t('newTicketCheckout.Failed'), failureText(message));

/** The checkout has gone when Android built the app's window anew meanwhile. */
export function showSuccess(success: SuccessParams): void {
  const { navigation } = payments;
  payments.set({ challenge: null, stcReservationId: null });
  if (navigation) navigation.showSuccess(success);
  else alertPaid();
}

export const outcome = {
  /** For the payment page's screen, after it has closed itself: opens the success screen, or says what went wrong. */
  pageEnded(end: PaymentPageEnd) {
    const { page, order } = payments;
    const entry = lastUnsettled(payments);
    if (!page || !order) return;
    payments.set({ page: null });
    if (end.by === 'leaving' || !entry) return;
    if (!end.status) return tell(t('newPayment.mayBePaid'));

    const verdict = verdictOf(end.status);
    const isLoss = end.by === 'loss';
    if (end.by !== 'address' && verdict === 'paid') events.paidOnPage(order);
    if (end.by !== 'address' && showsFailure(verdict)) events.failedOnPage(order);

    if (verdict === 'paid') {
      markPaid(entry);
      return entry.screen?.showPaid();
    }
    if (verdict === 'pending' && (isLoss || isNewer() || device.os === 'ios')) alertPending(payments);
    // A page that was closed in the instant of its approval can still turn out paid, so "untried" settles nothing.
    if (showsFailure(verdict)) markFailed(entry, verdict);
    // The instalment provider has shown its refusal itself.
    const isShown = end.by === 'status' || (verdict === 'unpaid' && page === 'TamaraPayment');
    if (verdict !== 'pending' && (isLoss || !isShown)) tell('Failed', 'Payment Faild please try again.');
  },
};

import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { device } from '@/platform/device';
import { bookingOf, verdictOf } from '@/rules/payment/routing';
import { isRecord } from '@/rules/records';
import { Api } from '@/services/api';
import type { PaymentPageEnd, SuccessParams } from '@/types/payment';

import { belongings, user } from '../user/state';
import { events } from './events';
import { settled, type Turn } from './lock';
import { askPaymentStatus } from './paymentPage';
import { isNewer, payments, type Unsettled } from './state';

export function alertFailure(message?: unknown): void {
  const text = typeof message === 'string' && message ? message : t('newTicketCheckout.PaymentFailed');
  alert(t('newTicketCheckout.Failed'), text);
}

const alertPending = () => alert(isNewer() ? 'payment pending' : t('newTicketCheckout.PaymentPending'));

function notePaid(id?: number | null): void {
  payments.set({ paidOrders: [...payments.paidOrders, { id, at: Date.now() }] });
  // The game's discount may be used up: no order shows it again before the server has been asked.
  user.set({ userGamePromoCodes: belongings().userGamePromoCodes });
}

/** The order is paid: its points are spent and must not be given back, and nothing can pay for it again. */
export function finish(success: SuccessParams, reservationId?: number | null): void {
  notePaid(reservationId);
  payments.set({ isPaid: true, unsettled: null, redemption: null, challenge: null, stcReservationId: null });
  payments.navigation?.showSuccess(success);
}

type Finding = { verdict: ReturnType<typeof verdictOf> | 'unknown'; reservationId?: number | null };

async function lookUp({ order, wait }: Turn, { reference, postedAt }: Unsettled): Promise<Finding> {
  if (reference?.reservationID != null) {
    const status = await wait(askPaymentStatus(reference));
    if (!status) alert(t('shared.network_error'), t('shared.data_not_loaded'));
    return { verdict: status ? verdictOf(status) : 'unknown', reservationId: reference.reservationID };
  }
  // This request alerts its own failure.
  const request = device.id().then((id) => Api.getReservations(user.account.authentication_token, id));
  const { data } = await wait(settled(request));
  if (!isRecord(data)) return { verdict: 'unknown' };
  const bookings = [...(data.upcoming_reservations ?? []), ...(data.past_reservations ?? [])];
  const booking = bookingOf(order, postedAt, bookings, payments.paidOrders);
  return { verdict: booking ? 'paid' : 'untried', reservationId: booking?.id };
}

/**
 * Finds out what became of an attempt whose outcome is unknown, and opens the success screen if it was paid. Answers
 * whether the order is sure to be unpaid: only then may money move again.
 */
export async function isSurelyUnpaid(turn: Turn): Promise<boolean> {
  const { unsettled } = payments;
  if (!unsettled) return true;
  const { verdict, reservationId } = await lookUp(turn, unsettled);
  if (verdict === 'paid') finish(unsettled.success, reservationId);
  if (verdict === 'pending') alertPending();
  if (verdict !== 'untried' && verdict !== 'failed') return false;
  payments.set({ unsettled: null });
  return true;
}

/**
 * Whoever reads "Failed" goes back and orders again, although the first order may have been paid. Answers whether this
 * press may go on; after being told once, the family may buy more.
 */
export async function isNoRepeat({ order, wait }: Turn): Promise<boolean> {
  const earlier = payments.leftUnsettled;
  if (!earlier || earlier.order.activity.id !== order.activity.id) return true;
  const { verdict, reservationId } = await lookUp({ order: earlier.order, wait }, earlier);
  if (verdict === 'unknown') return false;
  payments.set({ leftUnsettled: null });
  if (verdict === 'pending') alertPending();
  if (verdict === 'paid') {
    notePaid(reservationId);
    alert(t('newPayment.alreadyPaid.title'), t('newPayment.alreadyPaid.message'));
  }
  return verdict === 'untried' || verdict === 'failed';
}

export const outcome = {
  /** For the payment page's screen, after it has closed itself: opens the success screen, or says what went wrong. */
  pageEnded(end: PaymentPageEnd) {
    const { page, order, unsettled } = payments;
    if (!page || !order || !unsettled) return;
    payments.set({ page: null });
    if (end.by === 'leaving') return;

    const verdict = end.by === 'status' ? verdictOf(end.status) : end.paid ? 'paid' : 'failed';
    if (end.by === 'status' && verdict === 'paid') events.paidOnPage(order);
    if (end.by === 'status' && verdict === 'failed') events.failedOnPage(order);

    if (verdict === 'paid') return finish(unsettled.success, unsettled.reference?.reservationID);
    if (verdict === 'pending' && (isNewer() || device.os === 'ios')) alertPending();
    // A page that was closed in the instant of its approval can still turn out paid, so "untried" settles nothing.
    if (verdict !== 'failed') return;
    payments.set({ unsettled: null });
    if (end.by === 'address' && page === 'TavoPaymentNew') alert('Failed', 'Payment Faild please try again.');
  },
};

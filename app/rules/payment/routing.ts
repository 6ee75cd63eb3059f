import type { Activity } from '@/types/activity';
import type { Failure } from '@/types/failure';
import type {
  CaptureReply,
  Charge,
  Generation,
  Order,
  PaymentPageParams,
  PaymentPageRoute,
  PaymentReference,
  PaymentStatus,
  ReservationReply,
  SuccessParams,
} from '@/types/payment';
import type { Reservation } from '@/types/reservation';

import { webAddress } from '../links/webAddress';
import { roundMoney } from '../money';

export type Posted = { generation: Generation; by: Charge['by']; isPackage: boolean };

export type Next =
  | { to: 'success'; tracksCashback: boolean }
  | { to: 'page'; route: PaymentPageRoute; params: PaymentPageParams }
  | { to: 'code'; reservationId: number }
  | { to: 'refusal'; offersReversal: boolean };

export const referenceOf = (reply: ReservationReply, isPackage: boolean): PaymentReference =>
  isPackage
    ? { reservationID: reply.package_reservation_id, reservation_type: 'package' }
    : { reservationID: reply.reservation_id };

/** What follows the reply to a posted order: always exactly one thing. */
export function routeReply(reply: ReservationReply, { generation, by, isPackage }: Posted): Next {
  if (by === 'stcPay' && reply.require_otp && reply.message === 'success' && reply.reservation_id != null) {
    return { to: 'code', reservationId: reply.reservation_id };
  }

  const olderSingle = generation === 'older' && !isPackage;
  const url = webAddress(reply.payment_link);
  const route = olderSingle && by === 'tamara' ? 'TamaraPayment' : 'TavoPaymentNew';
  const page: Next | null = url ? { to: 'page', route, params: { url, ...referenceOf(reply, isPackage) } } : null;
  const paidWithoutCard = reply.payment_success === true;
  const paidByCard = reply.checkout_payment_success === true;

  if (olderSingle && paidWithoutCard) return { to: 'success', tracksCashback: true };
  if (page) return page;
  // A link that can't be opened still means that the payment isn't done.
  if (reply.payment_link) return { to: 'refusal', offersReversal: false };

  if (generation === 'newer') {
    const paid = paidWithoutCard || paidByCard || reply.code === 200;
    return paid ? { to: 'success', tracksCashback: false } : { to: 'refusal', offersReversal: false };
  }
  if (paidWithoutCard) return { to: 'success', tracksCashback: false };
  if (paidByCard) return { to: 'success', tracksCashback: true };
  return { to: 'refusal', offersReversal: olderSingle && by !== 'stcPay' && reply.checkout_payment_success == null };
}

/** An order that the wallet had a part in earns no cashback, whoever paid the rest. */
export function successParams(activity: Activity, reply: ReservationReply, byWallet: boolean): SuccessParams {
  return {
    activity: { ...activity, relatedActivities: reply.related_activities ?? [] },
    ...(byWallet && { isWalletOrLoyality: true }),
    gameCashback: reply.game_event_cashback ?? 0,
    gameEventCoins: reply.game_event_coins ?? null,
  };
}

export const captureError = (reply: CaptureReply): string | undefined =>
  [reply.error, reply.response?.error_type].find((text): text is string => typeof text === 'string' && text !== '');

export type Verdict = 'paid' | 'pending' | 'untried' | 'failed';

export function verdictOf({ payment_status }: PaymentStatus): Verdict {
  if (payment_status === 'paid') return 'paid';
  if (payment_status === 'payment_pending') return 'pending';
  return payment_status === null ? 'untried' : 'failed';
}

/** Only a refusal in so many words proves that nothing was charged. */
export const mayHaveGoneThrough = ({ response }: Failure) => !response || response.status >= 500;

const CLOCK_TOLERANCE_MS = 2 * 60_000;

export type PaidOrder = { id?: number | null; at: number };

/** A post whose reply was lost left no id to ask by; if it was paid, it stands among the bookings. */
export function bookingOf(order: Order, postedAt: number, bookings: Reservation[], earlier: PaidOrder[]) {
  // A package's bookings have ids of their own, so an earlier package is told apart by its time.
  const since = Math.max(postedAt - CLOCK_TOLERANCE_MS, ...(order.package ? earlier.map(({ at }) => at) : []));
  return bookings.find(
    ({ id, status, activity, price, created_at }) =>
      status === 'confirmed' &&
      activity?.id === order.activity.id &&
      (order.package !== undefined || roundMoney(price) === roundMoney(order.total)) &&
      Date.parse(created_at ?? '') >= since &&
      !earlier.some((paid) => paid.id === id),
  );
}

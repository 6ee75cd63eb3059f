import type { Activity } from '@/types/activity';
import type { Failure } from '@/types/failure';
import type {
  CaptureReply,
  Charge,
  Generation,
  PaymentPageParams,
  PaymentPageRoute,
  PaymentReference,
  PaymentStatus,
  ReservationReply,
  SuccessParams,
} from '@/types/payment';

import { wasUnjudged } from '../failure';
import { webAddress } from '../links/webAddress';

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

/** Servers write the code as a number or as text. */
export const isOk = ({ code }: CaptureReply) => Number(code) === 200;

/** Whether the family has yet to confirm an order that was posted this way, with `rest` left to pay. */
export function isConfirmedLater(by: Charge['by'], rest: number): boolean {
  const answers: Record<Charge['by'], boolean> = {
    none: rest > 0,
    newCard: false,
    savedCard: false,
    applePay: false,
    tamara: true,
    stcPay: true,
  };
  return answers[by];
}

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
    // A card that was refused outweighs the code: the next press asks what holds.
    const isAccepted = isOk(reply) && reply.checkout_payment_success !== false;
    const paid = paidWithoutCard || paidByCard || isAccepted;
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

/**
 * What became of an order's money. "untried": the family hasn't confirmed anything yet. "refused": in words of the
 * server's own, which prove nothing. "unknown": nobody has said. Both show as a failure.
 */
export type Verdict = 'paid' | 'pending' | 'untried' | 'unpaid' | 'refused' | 'unknown';

/** The whole status: a failed refund is a payment. */
const NOT_PAID = /^(payment[ _-]?)?(declined|failed|cancell?ed|expired|rejected|refused|voided|unpaid|not[ _-]?paid)$/i;

/** Such words may speak of a success, perhaps of one to come, unless a "not" or "un" stands before them. */
const MAY_BE_PAID =
  /(?<!un|n[o'’]t[ _-](\w+ )?)(success|succeeded|completed|settled|accepted|charged|paid|approved|authori[sz]ed|captured|confirmed|refund|pending|processing|initiated|to_be_defined)|نجاح|تأكيد|مؤكد|(?<!ي)تم الدفع/i;

const refusesInWords = (said: unknown) => typeof said === 'string' && said.trim() !== '' && !MAY_BE_PAID.test(said);

export function verdictOf({ payment_status }: PaymentStatus): Verdict {
  if (payment_status === 'paid') return 'paid';
  if (payment_status === 'payment_pending') return 'pending';
  if (payment_status === null) return 'untried';
  if (NOT_PAID.test(payment_status ?? '')) return 'unpaid';
  return refusesInWords(payment_status) ? 'refused' : 'unknown';
}

export const showsFailure = (verdict: Verdict) => ['unpaid', 'refused', 'unknown'].includes(verdict);

/** The server has said what became of the money, or that the bank is at it. */
export const isKnown = (verdict: Verdict) => ['paid', 'pending', 'unpaid'].includes(verdict);

/** Only a refusal in so many words proves that nothing was charged. */
export const mayHaveGoneThrough = (failure: Failure) => wasUnjudged(failure);

/**
 * Whether a reply that shows no success proves no failure either. An error, a code or a flag does; a `message` may as well
 * tell of a success in the server's own words.
 */
export function leavesOpen(reply: CaptureReply): boolean {
  const { code, payment_link, payment_success, checkout_payment_success } = reply;
  if (payment_link || captureError(reply)) return false;
  if (code != null) return !(Number(code) >= 400);
  const flags = [payment_success, checkout_payment_success].filter((flag) => flag != null);
  return flags.length === 0 || flags.some(Boolean);
}

/** What a reply that shows no success says of the order's money. */
export function refusalOf(reply: CaptureReply): Verdict {
  if (!leavesOpen(reply)) return 'unpaid';
  return refusesInWords(reply.message) ? 'refused' : 'unknown';
}

/**
 * Whether a reply without a transaction refuses the points. Unlike an order's, its `message` counts: a redemption that
 * went through has a transaction to show, or at least speaks of success.
 */
export const refusesPoints = (reply: CaptureReply): boolean =>
  !leavesOpen(reply) || (!!reply.message && !/\bsuccess/i.test(reply.message));

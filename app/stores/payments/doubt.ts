import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { device } from '@/platform/device';
import { bookingOf } from '@/rules/payment/lookUp';
import { leavesOpen, mayHaveGoneThrough, referenceOf, verdictOf, type Verdict } from '@/rules/payment/routing';
import { isRecord } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { ReservationReply } from '@/types/payment';

import { belongings, user } from '../user/state';
import { wallet } from '../user/wallet';
import { settled, type TillTurn } from './lock';
import { askPaymentStatus } from './paymentPage';
import { isNewer, payments, type Till, type Unsettled } from './state';

// What keeps an order from being paid twice when nobody knows what became of an attempt.

export function alertPending(till: Till): void {
  alert(till === payments && !isNewer() ? t('newTicketCheckout.PaymentPending') : 'payment pending');
}

const alertDoubt = () => alert(t('newPayment.mayBePaid'));

/** A doubt is also kept by its activity, where it outlives the screen. Null says that the till's doubt is settled. */
export function setUnsettled(till: Till, unsettled: Unsettled | null): void {
  const others = payments.allUnsettled.filter(
    (other) => other !== till.unsettled && other.order.activity.id !== unsettled?.order.activity.id,
  );
  payments.set({ allUnsettled: unsettled ? [...others, unsettled] : others });
  till.set({ unsettled });
}

function notePaid(id?: number | null): void {
  payments.set({ paidOrders: [...payments.paidOrders, { id, at: Date.now() }] });
  // The game's discount may be used up: no order shows it again before the server has been asked.
  user.set({ userGamePromoCodes: belongings().userGamePromoCodes });
}

/** The order is paid: its points are spent and must not be given back, and nothing can pay for it again. */
export function markPaid(till: Till, reservationId?: number | null): void {
  notePaid(reservationId);
  setUnsettled(till, null);
  till.set({ isPaid: true, redemption: null });
}

type Posted = { reply?: ReservationReply; failure?: object; postedAt: number };

/** Posts an order once, and never again by itself. It counts as unsettled until the server says otherwise. */
export async function postOnce(
  { till, wait }: TillTurn,
  attempt: Pick<Unsettled, 'order' | 'showPaid' | 'walletLeft'>,
  send: () => Promise<{ data: ReservationReply }>,
): Promise<Posted> {
  const before = till.unsettled;
  const unsettled = { ...attempt, postedAt: Date.now() };
  setUnsettled(till, unsettled);
  const { data, failure } = await wait(settled(send()));
  const reply = isRecord(data) ? (data as ReservationReply) : undefined;
  if (!reply) log('make reservation Error:', failure);

  const isOpen = failure ? mayHaveGoneThrough(failure) : leavesOpen(reply ?? {});
  setUnsettled(till, isOpen ? { ...unsettled, reference: referenceOf(reply ?? {}, !!attempt.order.package) } : before);
  return { reply, failure, postedAt: unsettled.postedAt };
}

/** "doubtful" is an answer that settles nothing; "unknown" is no answer. */
type Finding = { verdict: Exclude<Verdict, 'unsaid'> | 'doubtful' | 'unknown'; reservationId?: number | null };

async function lookUp({ wait }: TillTurn, { order, reference, postedAt, told }: Unsettled): Promise<Finding> {
  if (told === 'paid') return { verdict: 'paid' };
  if (reference?.reservationID != null) {
    const status = await wait(askPaymentStatus(reference));
    if (!status) alert(t('shared.network_error'), t('shared.data_not_loaded'));
    const verdict = status ? verdictOf(status) : 'unknown';
    return { verdict: verdict === 'unsaid' ? 'doubtful' : verdict, reservationId: reference.reservationID };
  }
  // This request alerts its own failure.
  const request = device.id().then((id) => Api.getReservations(user.account.authentication_token, id));
  const reply = await wait(request.catch(() => null));
  if (!reply) return { verdict: 'unknown' };
  const clocks = { postedAt, arrivedAt: Date.now(), serverDate: reply.date };
  return bookingOf(reply.data, { order, earlier: payments.paidOrders, ...clocks });
}

/** A guess must not bar a purchase for good: it stops one press, with a warning. */
function warnsOf(unsettled: Unsettled): boolean {
  if (unsettled.told) return false;
  unsettled.told = 'doubtful';
  alertDoubt();
  return true;
}

/**
 * Finds out what became of an attempt whose outcome is unknown, and shows the success if it was paid. Answers whether
 * money may move again: the order is unpaid, or nobody can tell and the family goes on after a warning.
 */
export async function isSurelyUnpaid(turn: TillTurn): Promise<boolean> {
  const { till } = turn;
  const { unsettled } = till;
  if (!unsettled) return true;
  const { verdict, reservationId } = await lookUp(turn, unsettled);
  switch (verdict) {
    case 'paid':
      markPaid(till, reservationId);
      unsettled.showPaid();
      return false;
    case 'pending':
      alertPending(till);
      return false;
    case 'unknown':
      return false;
    case 'doubtful':
      till.set({ wasWarned: true });
      return !warnsOf(unsettled);
    case 'untried':
    case 'failed':
      setUnsettled(till, null);
      return true;
  }
}

/**
 * Whoever reads "Failed" goes back and orders again, although the first order may have been paid. Answers whether this
 * press may go on; after being told once, the family may buy more.
 */
export async function isNoRepeat(turn: TillTurn, activityId: number): Promise<boolean> {
  const earlier = payments.allUnsettled.find(({ order }) => order.activity.id === activityId);
  if (!earlier || earlier === turn.till.unsettled) return true;
  const { verdict, reservationId } = await lookUp(turn, earlier);
  if (verdict === 'unknown' || (verdict === 'doubtful' && warnsOf(earlier))) return false;
  payments.set({ allUnsettled: payments.allUnsettled.filter((other) => other !== earlier) });
  if (verdict === 'pending') alertPending(turn.till);
  if (verdict === 'paid') {
    earlier.told = 'paid';
    notePaid(reservationId);
    // The balance that this order shows may be what the earlier one has spent.
    wallet.reloadBalance(earlier.walletLeft);
    alert(t('newPayment.alreadyPaid.title'), t('newPayment.alreadyPaid.message'));
  }
  return verdict !== 'paid' && verdict !== 'pending';
}

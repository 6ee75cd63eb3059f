import { t } from '@/i18n';
import { device } from '@/platform/device';
import { bookingOf, isSameId } from '@/rules/payment/lookUp';
import { leavesOpen, mayHaveGoneThrough, referenceOf, verdictOf, type Next } from '@/rules/payment/routing';
import { isRecord } from '@/rules/records';
import { Api, isUnreadable } from '@/services/api';
import { log } from '@/services/log';
import { tell } from '@/services/tell';
import type { Reply } from '@/types/failure';
import type { ReservationReply } from '@/types/payment';
import type { ReservationsReply } from '@/types/reservation';

import { belongings, user } from '../user/state';
import { wallet } from '../user/wallet';
import { DAY_MS, keep } from './kept';
import { settled, type TillTurn } from './lock';
import { askPaymentStatus } from './paymentPage';
import { clearPoints, dropStanding, letGo, PATIENCE_MS, returnPoints } from './standing';
import { isNewer, payments, type Moment, type Till, type Unsettled } from './state';

// What keeps an order from being paid twice when nobody knows what became of an attempt.

export function alertPending(till: Till): void {
  tell(till === payments && !isNewer() ? t('newTicketCheckout.PaymentPending') : 'payment pending');
}

const now = (): Moment => ({ clock: Date.now(), steady: performance.now() });

/** By each of the two clocks. The steady one of an earlier run can't be read any more. */
const passed = (since: Moment, until: Moment) =>
  since.steady === null ? [-Infinity, DAY_MS] : [until.clock - since.clock, (until.steady ?? 0) - since.steady];

/** The last attempt to pay the order that the till holds now. */
export const lastAttempt = ({ visit }: Till) => payments.unsettled.findLast(({ screen }) => screen?.visit === visit);

function setUnsettled(unsettled: Unsettled[]): Promise<void> {
  payments.set({ unsettled });
  return keep();
}

const settle = (attempt: Unsettled) => void setUnsettled(payments.unsettled.filter((other) => other !== attempt));

/** Nothing was charged. Points that were posted with it and that no screen shows any more go back. */
export function markFailed(attempt: Unsettled): void {
  const { transactionId } = attempt;
  settle(attempt);
  const isShown = [payments, ...payments.tills].some(({ redemption }) => redemption?.transactionId === transactionId);
  if (transactionId && !isShown) letGo(transactionId);
}

/** Whoever gets the points of an order back hasn't paid with them. An order that has an id can still be asked about. */
export const markUnpaidWith = (returned: string) =>
  void setUnsettled(
    payments.unsettled.filter(({ transactionId, reference }) => transactionId !== returned || reference),
  );

const know = (booking?: number | null) =>
  booking != null && payments.set({ knownBookings: [...payments.knownBookings, booking] });

function noteBooked(attempt: Unsettled, booking?: number | null): void {
  const { screen, transactionId } = attempt;
  settle(attempt);
  know(booking);
  dropStanding(transactionId);
  if (screen && transactionId && screen.till.redemption?.transactionId === transactionId) clearPoints(screen.till);
  // The game's discount may be used up: no order shows it again before the server has been asked.
  user.set({ userGamePromoCodes: belongings().userGamePromoCodes });
  wallet.paid(screen?.walletLeft);
}

/** The order is paid: nothing can pay for it again. Points that it hasn't spent go back. */
export function markPaid(attempt: Unsettled, booking?: number | null): void {
  noteBooked(attempt, booking);
  const { till } = attempt.screen ?? {};
  if (till?.redemption) letGo(till.redemption.transactionId);
  till?.set({ isPaid: true, redemption: null });
}

type Screen = Omit<NonNullable<Unsettled['screen']>, 'till' | 'visit'>;
export type Post = Pick<Unsettled, 'order' | 'reference' | 'isConfirmedLater'> & {
  isPackage: boolean;
  send(): Promise<{ data: ReservationReply }>;
  read(reply: ReservationReply): Next;
};

/** Posts an order once, and never again by itself. It counts as unsettled until the server says otherwise. */
export async function postOnce({ till, wait }: TillTurn, post: Post, screen: Screen) {
  const { order, reference, isConfirmedLater, isPackage, send, read } = post;
  const { visit, redemption } = till;
  const attempt: Unsettled = {
    ...{ order, reference, isConfirmedLater, posted: now(), userId: user.account.id },
    transactionId: redemption?.transactionId,
    screen: { ...screen, till, visit },
  };
  await wait(setUnsettled([...payments.unsettled, attempt]));

  const { data, failure } = await wait(settled(send()));
  if (failure || isUnreadable(data) || !isRecord(data)) {
    log('make reservation Error:', failure);
    if (failure && !mayHaveGoneThrough(failure)) markFailed(attempt);
    return { failure };
  }
  const reply: ReservationReply = data;
  const next = read(reply);
  const named = referenceOf(reply, isPackage);
  if (named.reservationID != null) {
    attempt.reference = named;
    know(reply.reservation_id);
  }
  if (next.to === 'page') attempt.isConfirmedLater = true;
  if (next.to === 'success') markPaid(attempt, reply.reservation_id);
  else if (next.to === 'page' || (next.to === 'refusal' && leavesOpen(reply))) void keep();
  else markFailed(attempt);
  return { reply, next };
}

type Finding = { verdict: 'paid' | 'pending' | 'unpaid' | 'doubtful'; booking?: number; isGuess?: boolean };
type Bookings = { asked: Moment; arrived: Moment; reply: Reply<ReservationsReply> | null };

async function askForBookings(): Promise<Bookings> {
  const asked = now();
  const request = device.id().then((id) => Api.getReservations(user.account.authentication_token, id, false));
  const reply = await request.catch(() => null);
  return { asked, arrived: now(), reply };
}

async function lookUp(attempt: Unsettled, bookings: () => Promise<Bookings>): Promise<Finding> {
  const { order, posted, reference, isConfirmedLater } = attempt;
  if (attempt.userId !== user.account.id) return { verdict: 'doubtful' };
  if (reference?.reservationID != null) {
    const verdict = verdictOf((await askPaymentStatus(reference)) ?? {});
    if (verdict === 'paid') return { verdict };
    // A pending payment comes to its end within the bank's time.
    if (verdict === 'pending' && Math.max(...passed(posted, now())) < PATIENCE_MS) return { verdict };
    return { verdict: verdict === 'failed' || (verdict === 'untried' && isConfirmedLater) ? 'unpaid' : 'doubtful' };
  }
  const { asked, arrived, reply } = await bookings();
  if (!reply) return { verdict: 'doubtful' };
  const age = { least: Math.min(...passed(posted, asked)), most: Math.max(...passed(posted, arrived)) };
  const { data, date: serverDate } = reply;
  const sighting = bookingOf(data, { order, isConfirmedLater, known: payments.knownBookings, age, serverDate });
  return { ...sighting, isGuess: true };
}

function showPaid({ till }: TillTurn, attempt: Unsettled, booking?: number): void {
  const { screen } = attempt;
  const isShown = !!screen && screen.till.visit === screen.visit && screen.isUnchanged();
  if (isShown) {
    markPaid(attempt, booking);
    screen.showPaid();
  } else noteBooked(attempt, booking);
  if (!isShown || screen.till !== till) tell(t('newPayment.alreadyPaid.title'), t('newPayment.alreadyPaid.message'));
}

/** Undefined when no points that still stand were posted with it. */
async function askForPoints({ wait }: TillTurn, { transactionId, screen }: Unsettled) {
  if (!transactionId || !payments.standing.includes(transactionId)) return undefined;
  const { answer } = await wait(returnPoints(transactionId));
  if (answer === 'returned') markUnpaidWith(transactionId);
  if (answer === 'returned' && screen) clearPoints(screen.till);
  return answer;
}

/** "stopped" has told the family why. */
async function follow(turn: TillTurn, attempt: Unsettled, bookings: () => Promise<Bookings>) {
  const { verdict, booking, isGuess } = await turn.wait(lookUp(attempt, bookings));
  if (verdict === 'doubtful') return verdict;
  if (verdict === 'unpaid') {
    markFailed(attempt);
    return verdict;
  }
  if (verdict === 'pending') {
    alertPending(turn.till);
    return 'stopped';
  }
  const answer = isGuess && (await askForPoints(turn, attempt));
  if (answer === 'none') return 'doubtful';
  if (answer === 'returned') {
    // The booking in the list is another order's. The family is warned anew, since the sum has changed.
    know(booking);
    attempt.isTold = false;
    return 'doubtful';
  }
  showPaid(turn, attempt, booking);
  return 'stopped';
}

/**
 * The one rule for a press: money may move once every earlier attempt of this order, and of its activity on any other
 * screen, has failed. One that was paid shows as this order's success if the same tickets are still chosen; else the
 * family is told of it, and may then buy more. A guess must not bar a purchase for good: it stops one press.
 */
export async function mayPay(turn: TillTurn, activityId?: number): Promise<boolean> {
  const { till } = turn;
  const earlier = payments.unsettled.filter(
    ({ order, screen }) => isSameId(order.activityId, activityId) || screen?.visit === till.visit,
  );
  // A booking that fits several of them is the last one's.
  earlier.reverse();
  let list: Promise<Bookings> | undefined;
  const doubtful: Unsettled[] = [];
  for (const attempt of earlier) {
    const outcome = await follow(turn, attempt, () => (list ??= askForBookings()));
    if (outcome === 'stopped') return false;
    if (outcome === 'doubtful') doubtful.push(attempt);
  }
  if (doubtful.every(({ isTold }) => isTold)) return true;
  for (const attempt of doubtful) attempt.isTold = true;
  tell(t('newPayment.mayBePaid'));
  return false;
}

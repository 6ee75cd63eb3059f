import { t } from '@/i18n';
import { device } from '@/platform/device';
import { bookingOf, isSameId } from '@/rules/payment/lookUp';
import {
  mayHaveGoneThrough,
  referenceOf,
  refusalOf,
  verdictOf,
  type Next,
  type Verdict,
} from '@/rules/payment/routing';
import { isRecord } from '@/rules/records';
import { Api, isUnreadable } from '@/services/api';
import { log } from '@/services/log';
import { tell } from '@/services/tell';
import type { Reply } from '@/types/failure';
import type { ReservationReply } from '@/types/payment';
import type { ReservationsReply } from '@/types/reservation';

import { beforeSignOut } from '../user/signOut';
import { belongings, user } from '../user/state';
import { wallet } from '../user/wallet';
import { DAY_MS, keep } from './kept';
import { asValue, type TillTurn } from './lock';
import { askPaymentStatus } from './paymentPage';
import { clearPoints, dropStanding, letGo, PATIENCE_MS, returnPoints } from './standing';
import { isNewer, payments, type Moment, type Till, type Unsettled } from './state';

// What keeps an order from being paid twice when nobody knows what became of its money: see docs/payments.md.

export function alertPending(till: Till): void {
  tell(till === payments && !isNewer() ? t('newTicketCheckout.PaymentPending') : 'payment pending');
}

/** For a payment that no screen can show any more. */
export const alertPaid = () => tell(t('newPayment.alreadyPaid.title'), t('newPayment.alreadyPaid.message'));

const now = (): Moment => ({ clock: Date.now(), steady: performance.now() });

/**
 * By each of the two clocks. The steady one of an earlier run can't be read any more: then any time up to a day may have
 * passed, and "at least" -Infinity, which no booking's age fulfils. So after a restart a lost order is never taken for
 * paid; at most it is doubted.
 */
const passed = (since: Moment, until: Moment) =>
  since.steady === null ? [-Infinity, DAY_MS] : [until.clock - since.clock, (until.steady ?? 0) - since.steady];

/** The last post of the order that the till holds now, while its outcome is open. */
export const lastUnsettled = ({ orderToken }: Till) =>
  payments.unsettled.findLast(({ screen }) => screen?.orderToken === orderToken);

function setUnsettled(unsettled: Unsettled[]): Promise<void> {
  payments.set({ unsettled });
  return keep();
}

// As after a restart, no screen acts for them any more.
beforeSignOut(async () => {
  for (const entry of payments.unsettled) Object.assign(entry, { screen: undefined });
});

const settle = (entry: Unsettled) => void setUnsettled(payments.unsettled.filter((other) => other !== entry));

/** Nothing was charged. Points that were posted with it and that no screen shows any more go back. */
export function markUnpaid(entry: Unsettled): void {
  const { transactionId } = entry;
  settle(entry);
  const isShown = [payments, ...payments.tills].some(({ redemption }) => redemption?.transactionId === transactionId);
  if (transactionId && !isShown) letGo(transactionId);
}

/** It has shown as a failure. Only a proof settles it. */
export function markFailed(entry: Unsettled, verdict: Verdict): void {
  if (verdict === 'unpaid') return markUnpaid(entry);
  entry.isRefused = verdict === 'refused';
  void keep();
}

/** Whoever gets the points of an order back hasn't paid with them. An order that has an id can still be asked about. */
export const markUnpaidWith = (returned: string) =>
  void setUnsettled(
    payments.unsettled.filter(({ transactionId, reference }) => transactionId !== returned || reference),
  );

const know = (booking?: number | null) =>
  booking != null && payments.set({ knownBookings: [...payments.knownBookings, booking] });

function noteBooked(entry: Unsettled, booking?: number | null): void {
  const { order, screen, transactionId } = entry;
  // From now on this booking would be taken for an order that was refused without an id.
  const isMistakable = (other: Unsettled) =>
    other.isRefused &&
    !other.reference &&
    other.userId === entry.userId &&
    isSameId(other.order.activityId, order.activityId);
  void setUnsettled(payments.unsettled.filter((other) => other !== entry && !isMistakable(other)));
  know(booking);
  dropStanding(transactionId);
  if (screen && transactionId && screen.till.redemption?.transactionId === transactionId) clearPoints(screen.till);
  // The game's discount may be used up: no order shows it again before the server has been asked.
  user.set({ userGamePromoCodes: belongings().userGamePromoCodes });
  wallet.paid(screen?.walletLeft);
}

/** The order is paid: nothing can pay for it again. Points that it hasn't spent go back. */
export function markPaid(entry: Unsettled, booking?: number | null): void {
  noteBooked(entry, booking);
  const { till } = entry.screen ?? {};
  if (till?.redemption) letGo(till.redemption.transactionId);
  till?.set({ isPaid: true, redemption: null });
}

type Screen = Omit<NonNullable<Unsettled['screen']>, 'till' | 'orderToken'>;
export type Post = Pick<Unsettled, 'order' | 'reference' | 'isConfirmedLater'> & {
  isPackage: boolean;
  send(): Promise<{ data: ReservationReply }>;
  read(reply: ReservationReply): Next;
};

/** Posts an order once, and never again by itself. It counts as unsettled until the server says otherwise. */
export async function postOnce({ till, wait }: TillTurn, post: Post, screen: Screen) {
  const { order, reference, isConfirmedLater, isPackage, send, read } = post;
  const { orderToken, redemption } = till;
  const entry: Unsettled = {
    ...{ order, reference, isConfirmedLater, posted: now(), userId: user.account.id },
    transactionId: redemption?.transactionId,
    toldTo: new Set(),
    screen: { ...screen, till, orderToken },
  };
  await wait(setUnsettled([...payments.unsettled, entry]));

  const { data, failure } = await wait(asValue(send()));
  if (failure || isUnreadable(data) || !isRecord(data)) {
    log('make reservation Error:', failure);
    if (failure && !mayHaveGoneThrough(failure)) markUnpaid(entry);
    return { failure };
  }
  const reply: ReservationReply = data;
  const next = read(reply);
  const named = referenceOf(reply, isPackage);
  if (named.reservationID != null) {
    entry.reference = named;
    know(reply.reservation_id);
  }
  if (next.to === 'page') entry.isConfirmedLater = true;
  if (next.to === 'success') markPaid(entry, reply.reservation_id);
  else if (next.to === 'refusal') markFailed(entry, refusalOf(reply));
  else if (next.to === 'page') void keep();
  else markUnpaid(entry);
  return { reply, next };
}

type Finding = { verdict: Exclude<Verdict, 'untried'>; booking?: number; isGuess?: boolean };
type Bookings = { asked: Moment; arrived: Moment; reply: Reply<ReservationsReply> | null };

async function askForBookings(): Promise<Bookings> {
  const asked = now();
  const request = device.id().then((id) => Api.getReservations(user.account.authentication_token, id, false));
  const reply = await request.catch(() => null);
  return { asked, arrived: now(), reply };
}

async function lookUp(entry: Unsettled, bookings: () => Promise<Bookings>): Promise<Finding> {
  const { order, posted, reference, isConfirmedLater, isRefused } = entry;
  if (entry.userId !== user.account.id) return { verdict: 'unknown' };
  if (reference?.reservationID != null) {
    const verdict = verdictOf((await askPaymentStatus(reference)) ?? {});
    if (verdict === 'paid' || verdict === 'unpaid') return { verdict };
    if (verdict === 'untried' && isConfirmedLater) return { verdict: 'unpaid' };
    if (isRefused && verdict !== 'unknown') return { verdict: 'refused' };
    // A pending payment comes to its end within the bank's time.
    const isPending = verdict === 'pending' && Math.max(...passed(posted, now())) < PATIENCE_MS;
    return { verdict: isPending ? verdict : 'unknown' };
  }
  const { asked, arrived, reply } = await bookings();
  if (!reply) return { verdict: 'unknown' };
  const age = { least: Math.min(...passed(posted, asked)), most: Math.max(...passed(posted, arrived)) };
  const { data, date: serverDate } = reply;
  const { knownBookings: known } = payments;
  const sighting = bookingOf(data, { order, isConfirmedLater, isRefused, known, age, serverDate });
  if (isRefused && sighting.verdict === 'unpaid') return { verdict: 'refused' };
  return { ...sighting, isGuess: true };
}

function showPaid({ till }: TillTurn, entry: Unsettled, booking?: number): void {
  const { screen } = entry;
  const isShown = !!screen && screen.till.orderToken === screen.orderToken && screen.isUnchanged();
  if (isShown) {
    markPaid(entry, booking);
    screen.showPaid();
  } else noteBooked(entry, booking);
  if (!isShown || screen.till !== till) alertPaid();
}

/** Undefined when no points that still stand were posted with it. */
async function askForPoints({ wait }: TillTurn, { transactionId, screen }: Unsettled) {
  if (!transactionId || !payments.standing.includes(transactionId)) return undefined;
  const { answer } = await wait(returnPoints(transactionId));
  if (answer === 'returned') markUnpaidWith(transactionId);
  if (answer === 'returned' && screen) clearPoints(screen.till);
  return answer;
}

/** Finds out what became of an earlier post. If it is paid or pending, the family has been told. */
async function follow(
  turn: TillTurn,
  entry: Unsettled,
  bookings: () => Promise<Bookings>,
): Promise<Finding['verdict']> {
  const { verdict, booking, isGuess } = await turn.wait(lookUp(entry, bookings));
  if (verdict === 'unpaid') markUnpaid(entry);
  if (verdict === 'pending') alertPending(turn.till);
  if (verdict !== 'paid') return verdict;
  const answer = isGuess && (await askForPoints(turn, entry));
  if (answer === 'none') return 'unknown';
  if (answer === 'returned') {
    // The booking in the list is another order's. The family is warned anew, since the sum has changed.
    know(booking);
    entry.toldTo.clear();
    return 'unknown';
  }
  showPaid(turn, entry, booking);
  return verdict;
}

/**
 * The one rule for a press, which answers whether money may move now. Every earlier post of this order, and of its
 * activity on any other screen, must be known to be unpaid. One that was paid shows as this order's success if the same
 * tickets are still chosen; else the family is told of it, and may then buy more. A guess must not bar a purchase for
 * good: it stops one press.
 */
export async function settleEarlier(turn: TillTurn, activityId?: number): Promise<boolean> {
  const { till } = turn;
  const earlier = payments.unsettled.filter(
    ({ order, screen }) => isSameId(order.activityId, activityId) || screen?.orderToken === till.orderToken,
  );
  // A booking that fits several of them is the last one's.
  earlier.reverse();
  let list: Promise<Bookings> | undefined;
  const unknown: Unsettled[] = [];
  for (const entry of earlier) {
    const verdict = await follow(turn, entry, () => (list ??= askForBookings()));
    if (verdict === 'paid' || verdict === 'pending') return false;
    if (verdict === 'unknown') unknown.push(entry);
  }
  const { id } = user.account;
  if (unknown.every(({ toldTo }) => toldTo.has(id))) return true;
  for (const { toldTo } of unknown) toldTo.add(id);
  tell(t('newPayment.mayBePaid'));
  return false;
}

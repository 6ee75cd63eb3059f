/*
 * Settles a payment: checks that the wallet and the points still cover their shares, then either
 * declines it with its bookings or marks it paid. For a paid one it writes the ledger, confirms
 * the bookings, takes their places and brings the user's account up to date. All of this changes
 * the shared world in place, and the payment's null status is what lets an outcome be reached only
 * once.
 */
import { awardPoints } from '../accounts/points';
import { awardCoins, playerOf } from '../catalogue/game';
import { activityById } from '../catalogue/summary';
import type { User } from '../data/users';
import { takePlaces } from '../partners/slots';
import type { Translated } from '../support/http';
import type { World } from '../world';
import { saveCard } from './cards';
import { rounded, type Booking, type Payment, type Source } from './state';

/** The one way in which a balance changes. */
export function bookToWallet(world: World, user: User, amount: number, description: Translated): void {
  // A zero change leaves no log entry, so callers can pass an empty wallet share or missing
  // cashback as it is.
  if (amount === 0) return;
  user.walletBalance = rounded(user.walletBalance + amount);
  world.payments.walletLogs.unshift({ userId: user.id, description, amount, created_at: new Date().toISOString() });
}

export const bookingsOf = (world: World, { bookingIds }: Payment) =>
  world.reservations.filter(({ id }) => bookingIds.includes(id));

export const totalOf = (bookings: Booking[]) => rounded(bookings.reduce((sum, { price }) => sum + price, 0));

function confirm(world: World, booking: Booking): void {
  booking.status = 'confirmed';
  for (const { slotId, persons } of booking.places) {
    takePlaces(world, activityById(world, booking.activityId), booking.date ?? '', slotId, persons);
  }
}

/** Its points stay held, for the next try or for their reversal. */
export function decline(world: World, payment: Payment): void {
  // A paid payment can't be declined afterwards, and a second decline does nothing.
  if (payment.status !== null) return;
  payment.status = 'declined';
  for (const booking of bookingsOf(world, payment)) booking.status = 'rejected';
}

/** Cashback is for payments of one activity that the wallet had no part in. */
function closeAccounts(world: World, payment: Payment, user: User): void {
  // No booking means a top-up: the wallet gains the rest, and the rewards below are skipped.
  const [booking] = bookingsOf(world, payment);
  if (!booking) return bookToWallet(world, user, payment.rest.amount, { en: 'Top-up', ar: 'شحن المحفظة' });
  const { name, cashback } = activityById(world, booking.activityId);
  bookToWallet(world, user, -payment.wallet, name);
  // A package of two bookings earns none, nor does a single booking with 5 from the wallet.
  if (payment.bookingIds.length === 1 && payment.wallet === 0) {
    bookToWallet(world, user, cashback ?? 0, { en: `Cashback: ${name.en}`, ar: `استرداد نقدي: ${name.ar}` });
  }
  awardPoints(user, 'reservation');
  awardCoins(world, user, totalOf(bookingsOf(world, payment)), name[user.locale]);
  if (payment.prizeId !== undefined) playerOf(world, user).redeemed.push(payment.prizeId);
}

/** Debits every source in one step, or none: the wallet and the points may have gone while a page was open. */
export function settle(world: World, payment: Payment): boolean {
  // A repeated call debits nothing more and repeats the first outcome.
  if (payment.status !== null) return payment.status === 'paid';
  const { id: paymentId, userId, wallet, points, rest } = payment;
  const user = world.users.find(({ id }) => id === userId);
  const held = world.payments.redemptions.find(({ id }) => id === points?.transactionId);
  // Both checks come before the first debit, so a failure leaves nothing half paid. Without a user
  // the balance counts as 0, and any wallet share declines the payment.
  if (wallet > (user?.walletBalance ?? 0) || (points && held?.status !== 'held')) {
    decline(world, payment);
    return false;
  }

  payment.status = 'paid';
  if (held) held.status = 'spent';
  const debits: { source: Source; amount: number }[] = [
    { source: 'points', amount: points?.amount ?? 0 },
    { source: 'wallet', amount: wallet },
    rest,
  ];
  // A price of 100 with 30 from the wallet and no points gives two entries: wallet 30 and the rest
  // 70.
  world.ledger.push(...debits.filter(({ amount }) => amount > 0).map((debit) => ({ paymentId, userId, ...debit })));
  for (const booking of bookingsOf(world, payment)) confirm(world, booking);

  if (user && payment.cardToSave) saveCard(world, user.id, payment.cardToSave);
  if (user) closeAccounts(world, payment, user);
  return true;
}

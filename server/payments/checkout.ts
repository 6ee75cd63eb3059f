/*
 * Starts the payment for bookings that already exist. checkOut finds the method that the order's
 * keys name, takes partner points and then the wallet off the total, and records the payment. It
 * ends in one of four replies: paid, a link to a payment page, a request for a code, or declined.
 * Keys that contradict each other throw before anything is recorded, so a malformed order leaves
 * no payment behind and doesn't disturb earlier ones.
 */
import type { Context } from 'hono';

import type { LoyaltyProgram, ReservationReply } from '../../app/types/payment';
import { activityById, summariesOf } from '../catalogue/summary';
import { activitiesIn, anonymousViewOf } from '../catalogue/view';
import { cityOf } from '../support/auth';
import { localeOf, Malformed, originOf } from '../support/http';
import type { World } from '../world';
import { belongsTo, secret } from './bookings';
import { cardsOf } from './cards';
import type { PaymentKeys } from './orderBody';
import { isDeclinedCard, isUnservedPhone, isWrongCode, reasons, type Reason } from './refusals';
import { bookingsOf, decline, settle, totalOf } from './settlement';
import { rounded, type Booking, type Owner, type Payment } from './state';

const RELATED_COUNT = 4;

/**
 * A method counts as named when any of its keys has a value. With none, the result is undefined
 * and checkOut falls back to the payment page.
 */
function methodOf(keys: PaymentKeys) {
  const named = {
    newCard: keys.checkout_payment_token,
    savedCard: keys.checkout_customer_id || keys.checkout_cvv,
    applePay: keys.apple_pay_token_data,
    tamara: keys.payment_gateway === 'tamara' || keys.tamara_phone,
    stcPay: keys.checkout_payment_channel || keys.checkout_stc_number,
  };
  const methods = (Object.keys(named) as (keyof typeof named)[]).filter((method) => named[method]);
  if (methods.length > 1) throw new Malformed(`One order with the keys of ${methods.join(' and ')}`);
  return methods[0];
}

/**
 * Finds the redemption behind a partner's record; undefined when the order has no such record.
 */
function pointsOf(world: World, keys: PaymentKeys) {
  const records: [LoyaltyProgram, { transaction_id: string } | undefined][] = [
    ['Qitaf', keys.qitaf_partner_attributes],
    ['Alrajhi', keys.alrajhi_partner_attributes],
    ['Mobily', keys.mobily_partner_attributes],
    ['Merit', keys.merit_partner_attributes],
  ];
  const [named, ...others] = records.filter(([, record]) => record);
  if (!named) return undefined;
  // Program and id must both match, so a Qitaf transaction sent as a Mobily one isn't found.
  const held = world.payments.redemptions.find(
    ({ id, program }) => program === named[0] && id === named[1]?.transaction_id,
  );
  // The redemption's status isn't looked at here: checkOut answers one that is no longer held with
  // a refusal, not an error.
  if (!held || others.length > 0) throw new Malformed('A partner record without its one redemption');
  return held;
}

/**
 * Each call replaces the payment's key, so the payment carries only that of its latest link.
 */
export function pageLink(c: Context, payment: Payment): string {
  payment.pageKey = secret();
  return `${originOf(c)}/pay/${payment.pageKey}?locale=${localeOf(c)}`;
}

/** What every reply about a payment that goes on, or is paid, carries. */
function aboutPayment(c: Context, world: World, payment: Payment): ReservationReply {
  const bookings = bookingsOf(world, payment);
  const booked = bookings.map(({ activityId }) => activityId);
  // The city is that of the first booked activity, whichever one the caller is browsing.
  const view = { ...anonymousViewOf(c, world), cityId: activityById(world, booked[0]).cityId };
  const related = activitiesIn(view).filter((activity) => activity.book_now && !booked.includes(activity.id));
  // Coins go to accounts only, and only while a game is on: one for each whole unit of the price,
  // so 99.5 gives 99.
  return {
    reservation_id: payment.id,
    ...(payment.purpose === 'package' && { package_reservation_id: payment.id }),
    related_activities: summariesOf(related.slice(0, RELATED_COUNT), view),
    game_event_cashback: null,
    game_event_coins: payment.userId !== null && world.game.type ? Math.floor(totalOf(bookings)) : null,
  };
}

/**
 * Which success flag is sent depends on the rest: payment_success when points and wallet covered
 * everything, checkout_payment_success when something was left for the method.
 */
export const paidReply = (c: Context, world: World, payment: Payment): ReservationReply => ({
  ...aboutPayment(c, world, payment),
  code: 200,
  message: 'success',
  ...(payment.rest.amount > 0 ? { checkout_payment_success: true } : { payment_success: true }),
});

type Purchase = {
  id: number;
  purpose: Payment['purpose'];
  owner: Owner;
  bookings: Booking[];
  keys: PaymentKeys;
  prizeId?: number;
  /** The most that the wallet may pay. */
  walletLimit?: number;
};

/** Splits the price, and has the named method pay the rest: at once, on a page, or after a code. */
export function checkOut(c: Context, world: World, purchase: Purchase): ReservationReply {
  const { id, purpose, owner, bookings, keys, prizeId, walletLimit = Infinity } = purchase;
  const method = methodOf(keys);
  const held = pointsOf(world, keys);
  const user = world.users.find((entry) => entry.id === owner.userId);
  const total = totalOf(bookings);
  const points = held?.amount ?? 0;
  if (points > total) throw new Malformed('More points than the order costs');
  // The wallet comes after the points and can't exceed what they leave. With a total of 200, 50 in
  // points and a balance of 30, the wallet pays 30 and the rest is 120. With a total of 40 and 25
  // in points it pays 15, and nothing is left.
  const wallet = keys.use_wallet ? rounded(Math.min(user?.walletBalance ?? 0, total - points, walletLimit)) : 0;
  const source = method === 'tamara' ? 'instalments' : method === 'stcPay' ? 'carrier' : 'card';

  // A page or a code of an earlier try must not pay as well.
  for (const earlier of world.payments.all) if (belongsTo(earlier, owner)) decline(world, earlier);
  const payment: Payment = {
    ...{ ...owner, id, purpose, status: null, wallet, prizeId },
    bookingIds: bookings.map((booking) => booking.id),
    currency: cityOf(c).currency,
    points: held && { transactionId: held.id, amount: points },
    rest: { source, amount: rounded(total - points - wallet) },
  };
  // Recorded before the method is tried, so that a declined try goes through decline() like any
  // other payment.
  world.payments.all.push(payment);

  // The 402 is part of the body, beside a message in the caller's language unless one is passed
  // in.
  const declined = (reason: Reason, message = reasons[reason][localeOf(c)]): ReservationReply => {
    decline(world, payment);
    return { checkout_payment_success: false, code: 402, message };
  };
  // When settle() doesn't succeed, the caller is told that the payment expired.
  const atOnce = () => (settle(world, payment) ? paidReply(c, world, payment) : declined('expired'));
  const onPage = () => ({ ...aboutPayment(c, world, payment), payment_link: pageLink(c, payment) });

  // Checked ahead of the method, so no card token is used up for points that are gone.
  if (held && held.status !== 'held') return declined('pointsGone');
  // With nothing left to pay, the named method is not consulted at all.
  if (payment.rest.amount === 0) return atOnce();
  switch (method) {
    case 'newCard': {
      const token = keys.checkout_payment_token ?? '';
      const card = world.payments.cardTokens.get(token);
      // A token works once: it is gone even if the card is then declined, and another try needs a
      // new one.
      world.payments.cardTokens.delete(token);
      if (!card) return declined('unknownCard');
      if (isDeclinedCard(card.last4)) return declined('cardDeclined');
      // The flag may come as a boolean or as text. The card is only noted on the payment here, not
      // yet saved.
      if (String(keys.checkout_save_payment) === 'true') payment.cardToSave = card;
      return onPage();
    }
    case 'savedCard': {
      // Only the user's own cards are searched, and both customer id and last digits must match.
      // Without a user the list is empty, which ends as an unknown card.
      const card = (user ? cardsOf(world, user) : []).find(
        ({ customer_id, last4 }) => customer_id === keys.checkout_customer_id && last4 === keys.checkout_last4,
      );
      if (!card) return declined('unknownCard');
      if (isWrongCode(keys.checkout_cvv ?? '')) return declined('wrongCvv');
      // A saved card with an accepted code is settled right away, without a page.
      return isDeclinedCard(card.last4) ? declined('cardDeclined') : atOnce();
    }
    case 'applePay':
      return atOnce();
    case 'tamara':
      return isUnservedPhone(keys.tamara_phone ?? '') ? declined('numberNotServed') : onPage();
    case 'stcPay':
      if (isUnservedPhone(keys.checkout_stc_number ?? '')) return declined('numberNotServed', 'request_invalid');
      // Nothing is settled yet: the payment stays open, waiting for the code.
      return { reservation_id: id, require_otp: true, message: 'success' };
    default:
      // No method was named although something is left to pay, so the page takes over.
      return onPage();
  }
}

/*
 * Pins how replies, payment statuses and return addresses become a next step or a verdict about
 * the money. Explicit errors, failing codes and false flags give a firm "unpaid", a message alone
 * gives "refused" at most, and what might still mean a payment stays "unknown".
 */
import type { CaptureReply, ReservationReply } from '@/types/payment';

import { readReturnAddress } from './returnAddress';
import { refusalOf, routeReply, verdictOf, type Verdict } from './routing';

const payment_link = 'https://pay.example.test/1';

// The expectations stand for the newer checkout, the older one with a single order, and the older
// one with a package. A link outweighs payment_success except for the older single order. Code 200
// is a success in the newer checkout alone, and not beside a false card flag or a link that can't
// be opened.
test.each<[ReservationReply, newer: string, older: string, olderPackage: string]>([
  [{ payment_link, payment_success: true }, 'page', 'success', 'page'],
  [{ payment_link, checkout_payment_success: false }, 'page', 'page', 'page'],
  [{ payment_success: true, checkout_payment_success: false }, 'success', 'success', 'success'],
  [{ checkout_payment_success: true }, 'success', 'success', 'success'],
  [{ code: 200 }, 'success', 'refusal', 'refusal'],
  [{ code: '200' as never, message: 'Card declined' }, 'success', 'refusal', 'refusal'],
  [{ checkout_payment_success: false }, 'refusal', 'refusal', 'refusal'],
  [{ checkout_payment_success: false, code: 200 }, 'refusal', 'refusal', 'refusal'],
  [{ payment_link: 'javascript:pay()', code: 200 }, 'refusal', 'refusal', 'refusal'],
  [{ require_otp: true, message: 'success', reservation_id: 7 }, 'code', 'code', 'code'],
  [{ require_otp: true, message: 'request_invalid', reservation_id: 7 }, 'refusal', 'refusal', 'refusal'],
])('the reply %j leads to: %s, %s, %s', (reply, ...expected) => {
  // Posted as stcPay, because no other way of paying leads to the code step.
  const next = (generation: 'newer' | 'older', isPackage: boolean) =>
    routeReply(reply, { generation, isPackage, by: 'stcPay' }).to;
  expect([next('newer', false), next('older', false), next('older', true)]).toEqual(expected);
});

// The code is read before the flags, so 200 beside a false flag stays open, while "402" settles
// the matter whatever the message says. A code that is no number, such as "success", proves no
// failure.
test.each<[CaptureReply, Verdict]>([
  [{}, 'unknown'],
  [{ reservation_id: 7, code: 201 }, 'unknown'],
  [{ payment_success: 'true' as never }, 'unknown'],
  [{ checkout_payment_success: false }, 'unpaid'],
  [{ checkout_payment_success: false, code: 200 }, 'unknown'],
  [{ code: 'success' as never }, 'unknown'],
  [{ code: '402' as never, message: 'Booked' }, 'unpaid'],
  [{ error: 'The code is not correct' }, 'unpaid'],
])('a reply that shows no success says of the order: %j %s', (reply, verdict) => {
  expect(refusalOf(reply)).toBe(verdict);
});

// A "not", "n’t" or "un" in front turns a word of success into a refusal: "Unsuccessful" is
// refused, "Successfully done" is not. A blank message says nothing.
test.each([
  ['refused', ['Card declined', 'Booked', 'Unsuccessful', 'Not approved', 'It couldn’t be confirmed', 'لم يتم الدفع']],
  ['refused', ['Unable to complete the transaction', 'Card not accepted', 'You have not been charged']],
  ['unknown', ['Your booking is confirmed', 'Successfully done', 'Payment pending', 'تم الدفع', 'تم الحجز بنجاح', ' ']],
])('an order whose reply has only words for it is %s: %j', (verdict, messages) => {
  expect(messages.map((message) => refusalOf({ message }))).toEqual(messages.map(() => verdict));
});

// The whole status must match to be "unpaid", so "declined" is firm but "card_declined" merely
// refused. "refund_failed" stays unknown, since a refund speaks of an earlier payment.
test.each([
  ['unpaid', ['declined', 'Payment failed', 'CANCELED', 'cancelled', 'payment_expired', 'unpaid', 'not_paid']],
  ['refused', ['error', 'card_declined', 'Payment declined by issuer', 'not_approved', 'unsettled', 'not_completed']],
  [
    'unknown',
    ['authorized', 'captured', 'success', 'processing', 'initiated', 'to_be_defined', 'refund_failed', '', undefined],
  ],
  ['unknown', ['succeeded', 'completed', 'settled', 'accepted', 'charged']],
])('the order is %s by each payment status of %j', (verdict, statuses) => {
  expect(statuses.map((payment_status) => verdictOf({ payment_status }))).toEqual(statuses.map(() => verdict));
});

// Origin and path are compared first, and a mismatch gives null. After a second "?" the text
// belongs to the status itself, as in "authorized?paymentStatus=approved", which is why its
// beginning decides. A status behind "#" is no parameter and leaves "unknown".
test.each([
  ['https://app.test/reservations/7/payments/new?reservation_id=7&status=authorized', 'paid'],
  ['https://app.test/reservations/7/payments/new?status=declined&was=status=authorized', 'unpaid'],
  ['https://app.test/payments/new?status=authorized?paymentStatus=approved', 'paid'],
  ['https://app.test/payments/new?status=declined?paymentStatus=declined', 'unpaid'],
  ['https://app.test/payments/new?paymentStatus=approved', 'unknown'],
  ['https://app.test/reservations/7/payments/new#status=authorized', 'unknown'],
  ['https://app.test/pay?next=/payments/new&status=authorized', null],
  ['https://app.test.evil.test/payments/new?status=authorized', null],
  ['https://app.test@evil.test/payments/new?status=authorized', null],
  ['about:blank', null],
])('the address %s says %s', (address, said) => {
  expect(readReturnAddress(address, ['https://app.test'])).toBe(said);
});

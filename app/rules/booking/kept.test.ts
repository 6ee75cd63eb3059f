/*
 * Pins down what a kept booking shows and allows: its date, expiry, slot, badge, redeem state and
 * the answer to a tap. Each case builds a bare reservation or ticket with an id and the few fields
 * the rule reads. The date cases lean on `placeTime`, so the clock of the machine that runs them
 * matters.
 */
import { answerToTap, bookingDateText, canRedeem, expiryText, isStamped, shownStatus, slotText } from './kept';

// An offset is cut off before parsing, so 22:30+00:00 stays on the 5th in whatever zone the tests
// run. The "Z" row is converted instead: 22:30 UTC on the 4th is the 5th only where the clock is
// at least an hour and a half ahead of UTC. An unreadable booked day gives nothing and doesn't
// fall back on the purchase.
test.each([
  ['the booked day', { reservation_date: '2027-03-05', created_at: '2027-01-01T12:00:00' }, 'Friday March 5th 2027'],
  ['the day in its own zone', { reservation_date: '2027-03-05T22:30:00+00:00' }, 'Friday March 5th 2027'],
  ['the phone’s day of an instant', { reservation_date: '2027-03-04T22:30:00.000Z' }, 'Friday March 5th 2027'],
  ['the day of the purchase', { reservation_date: '', created_at: '2027-01-22T12:00:00' }, 'Friday January 22nd 2027'],
  ['nothing without either', {}, ''],
  ['nothing for an unreadable date', { reservation_date: 'soon' }, ''],
])('a card shows %s', (_, dates, text) => {
  expect(bookingDateText({ id: 1, ...dates })).toBe(text);
});

// The purchase day is set in each case, so the empty text of the second row proves that expiry
// doesn't fall back on it as the card's date does.
test.each([
  ['confirmed', '2027-03-05', 'Friday March 5th 2027'],
  ['confirmed', null, ''],
  ['pending', '2027-03-05', ''],
])('a %s booking for %p expires on %p', (status, reservation_date, text) => {
  expect(expiryText({ id: 1, status, reservation_date, created_at: '2027-01-22T12:00:00' })).toBe(text);
});

test('a time of two characters is no slot', () => {
  expect(['10', '10:00 AM', null].map((time) => slotText({ id: 1, time }))).toEqual(['', '10:00 AM', '']);
});

test('a booking that waits for support reads as pending', () => {
  expect(shownStatus({ id: 1, status: 'manual_support' })).toBe('pending');
});

// `show_redeem` decides only about the stamp: a used ticket without it is neither redeemable nor
// stamped.
test.each([
  [{ redeem_via_code: true, show_redeem: true }, true, false],
  [{ redeem_via_code: true, show_redeem: true, used: true }, false, true],
  [{ redeem_via_code: true, used: true }, false, false],
  [{}, false, false],
])('a ticket with %j: redeemable %p, stamped %p', (fields, redeemable, stamped) => {
  const ticket = { id: 1, ...fields };
  expect([canRedeem(ticket), isStamped(ticket)]).toEqual([redeemable, stamped]);
});

// For tickets, confirmation is tested before `can_cancel`, which then only picks the wording of
// the refusal. For a table either of the two is enough.
test.each([
  ['tavo', 'confirmed', false, 'tickets'],
  ['rayna', 'confirmed', true, 'tickets'],
  ['tavo', 'pending', true, 'not_editable'],
  ['tavo', 'pending', false, 'not_confirmed'],
  ['reserve_out', 'confirmed', false, 'actions'],
  ['reserve_out', 'pending', true, 'actions'],
  ['reserve_out', 'pending', false, 'not_confirmed'],
])('a tap on a booking of %s that is %s, cancellable %p, gives %s', (partner, status, can_cancel, answer) => {
  expect(answerToTap({ id: 1, partner, status, can_cancel })).toBe(answer);
});

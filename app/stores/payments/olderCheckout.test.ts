/*
 * Covers what is particular to the older checkout: purchase events, the offer to give points back
 * after a failure, packages, and naming the participants. Most tests open a ready order of 100 and
 * drive the store as the screens would, then compare debits, alerts and the success screen. The
 * package prices are the exception, as they build a real cart first.
 */
import { cartOf } from '@test/cart';
import {
  alerts,
  checkoutOf,
  debits,
  openCheckout,
  payByNewCard,
  payBySavedCard,
  PHONE,
  shownPage,
} from '@test/checkout';
import { asked, backend, startApp, until } from '@test/stores';

import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';

import { NewPaymentsStore as store } from '.';

const generation = 'older';

test('a page closed by hand after its approval counts as a purchase', async () => {
  const screen = await openCheckout({ generation });
  const track = jest.spyOn(Segment, 'track');
  await payByNewCard();
  const { page, press } = shownPage(screen);
  // The page isn't told of its return address, so the closing itself has to find out that the
  // payment went through and report the event.
  await press('approve');
  await page.close();

  expect(screen.showSuccess).toHaveBeenCalledTimes(1);
  expect(track.mock.calls).toMatchObject([
    ['buyNowClickedInPayment', { activity_id: 601 }],
    ['paymentSuccessful', { activity_id: 601, amount: 100 }],
  ]);
  // The purchase is logged apart from the tracking above and may come later, hence the wait.
  await until(() => asked('socialKit').some(({ action }) => action === 'logPurchase'));
});

test('a reply that says nothing offers the points back, and its suggestions outlast it', async () => {
  const screen = await openCheckout({ generation });
  await store.meritRedeem('12345678', '40');
  // The reply has no reservation id, so it counts as a failure, but its suggestions are kept. The
  // later reply brings an empty list, and 602 is still shown.
  backend.script('POST /reservations', { body: { message: 'Try later', related_activities: [{ id: 602 }] } });
  await payBySavedCard();
  expect(alerts()).toEqual(['Failed: Try later', 'Back: Do you really want to cancel loyalty payment?']);

  backend.script('POST /reservations', { edit: (reply: object) => ({ ...reply, related_activities: [] }) });
  await payBySavedCard();
  expect(screen.showSuccess.mock.calls).toMatchObject([[{ activity: { relatedActivities: [{ id: 602 }] } }]]);
});

test('points and STC Pay share a package', async () => {
  const screen = await openCheckout({ generation, order: { package: { id: 813, quantity: 2 } } });
  await store.meritRedeem('12345678', '40');
  store.setMethod('stcPay');
  await store.pay({ phone: PHONE });
  await store.checkSTCOtp('1234');
  expect(screen.showSuccess).toHaveBeenCalledTimes(1);
  // Points come off first, so the code captures 100 - 40 = 60.
  expect(debits()).toEqual({ points: 40, carrier: 60 });
});

// Package 803 costs 2 × 60 and 15 for delivery, 135 in all. With 30 from the wallet the card pays
// 105, and for package 802 it pays 568.
test.each([
  [802, 505, 598],
  [803, 501, 2 * 60 + 15],
])('package %i is charged its own price, delivery included', async (id, activityId, total) => {
  await startApp({ member: true });
  const [cart] = await Promise.all([cartOf(activityId, 'tavo'), UserStore.getPaymentInfoAndWallet()]);
  for (const option of cart.ticketOptions.slice(0, 1)) cart.setCount(option, 'adults', 2);
  checkoutOf(cart, generation, { total, package: { id, quantity: 2 } });
  store.setWalletChecked(true);
  await payBySavedCard();
  expect(debits()).toEqual({ wallet: 30, card: total - 30 });
});

test('participants are named even if the account cannot be saved', async () => {
  await openCheckout({ generation, count: 1, order: { activity: { id: 601, ask_for_child_details: true } } });
  const noor = { firstname: 'Noor', lastname: 'Nasser', gender: 'female', date_of_birth: '07-03-2019' };
  expect(store.participantsDue).toBe(1);
  backend.script('PATCH /users/501', { status: 500 });
  // The call returns before the save is answered. The order and the account on the phone have the
  // new child at once, whatever the server replies.
  store.nameParticipants([noor]);

  expect(store.participantsDue).toBe(0);
  expect(store.reservationData?.tavo_details_attributes).toMatchObject([{ personal_details: [noor] }]);
  expect(UserStore.account.children.map(({ firstname }) => firstname)).toEqual(['Adam', 'Lina', 'Noor']);
  expect(alerts()).toEqual([]);
});

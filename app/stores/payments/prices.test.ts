/*
 * Checks that the amount debited equals the total the checkout showed, for three kinds of tickets
 * with a service fee and a discount code. Each case fills a cart, opens a checkout from it and
 * pays by saved card, once per checkout generation. A last test checks that the game's discount is
 * cleared by a payment.
 */
import { cartOf, chooseDay, optionOf, platformSlot, supplierSlot } from '@test/cart';
import { checkoutOf, debits, openCheckout, payBySavedCard } from '@test/checkout';
import { backend, startApp, until } from '@test/stores';

import { UserStore } from '@/stores';

import { NewPaymentsStore as store } from '.';

describe.each(['newer', 'older'] as const)(
  'the %s checkout is charged what it showed, with fee and code',
  (generation) => {
    beforeEach(async () => {
      // Set before the app starts, so that the fees are there from its first request.
      backend.world.config.service_fees = { apply: true, percentage: 5, amount: 2.5 };
      await startApp({ member: true });
      await UserStore.getPaymentInfoAndWallet();
    });

    const expectCharged = async (total: number) => {
      await payBySavedCard();
      // Compares the whole set of debits, so a charge to anything besides the card fails the test
      // too.
      expect([store.order?.total, debits()]).toEqual([total, { card: total }]);
    };

    test('own tickets with delivery', async () => {
      const cart = await cartOf(501, 'tavo');
      cart.setCount(optionOf(cart, 'Day pass'), 'adults', 2);
      cart.setCount(optionOf(cart, 'Family pass'), 'adults', 1);
      cart.set({ discount: { discount: 10 } });
      checkoutOf(cart, generation, {}, 'KIDS10');
      await expectCharged(259);
    });

    test('the supplier’s tickets', async () => {
      const cart = await cartOf(502, 'rayna');
      const safari = optionOf(cart, 'Evening safari');
      chooseDay('2037-03-05');
      cart.setCount(safari, 'adults', 2);
      cart.setCount(safari, 'childs', 1);
      // The times arrive only after a day and counts are chosen, so a slot can't be picked before
      // this wait ends.
      await until(() => !safari.checkingTimes && safari.availableTimes.length);
      cart.selectSupplierSlot(safari, supplierSlot(cart, 'Evening safari', '04:00 PM'));
      // Unlike the other two cases, this discount is marked absolute.
      cart.set({ discount: { discount: 20, absolute: true } });
      checkoutOf(cart, generation, {}, 'SAVE20');
      await expectCharged(448.5);
    });

    test('the booking platform’s tickets', async () => {
      const cart = await cartOf(503, 'booking_platform');
      chooseDay('2037-03-05');
      await until(() => cart.activity?.timeslots?.length);
      cart.selectPlatformSlot(platformSlot(cart, '10:00'));
      cart.setCount(optionOf(cart, 'Entry'), 'adults', 1);
      cart.setCount(optionOf(cart, 'Duo'), 'adults', 1);
      cart.set({ discount: { discount: 15 } });
      checkoutOf(cart, generation, {}, 'PARTNER15');
      await expectCharged(37.8);
    });
  },
);

test('the game’s discount is not shown again after a payment', async () => {
  backend.script(/promo_code/, { body: { id: 1, discount: 10 } });
  await openCheckout();
  await UserStore.getUserPromoCodes();
  // Proves that the discount was there, so that the null below is the payment's doing.
  expect(UserStore.userGamePromoCodes.discount).toBe(10);
  await payBySavedCard();
  expect(UserStore.userGamePromoCodes.discount).toBeNull();
});

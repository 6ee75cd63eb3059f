/*
 * Buys tickets through the stores against a scripted backend, once for each of three kinds of
 * supply, and compares the posted reservation and the money taken with fixed figures. Each test
 * fills a cart and gives it to buy(), which applies the code, pays, and returns the total, the
 * posted body and the amounts debited. Total and debits are compared together, so a sum that is
 * shown but not charged fails. The stores are shared, so the app starts anew before each test.
 */
import { cartOf, chooseDay, optionOf, platformSlot, supplierSlot } from '@test/cart';
import { backend, startApp, until } from '@test/stores';

import { i18n } from '@/i18n';
import { orderTotals } from '@/rules/money';
import { Api } from '@/services/api';
import type { ReservationBody } from '@/types/ticket';

import { ConfigStore, NewPaymentsStore, UserStore, type TicketsStore } from '..';
import { editAccount } from '../user/state';

beforeEach(async () => {
  // Set before the start, so that the configuration holds this fee when the app loads it. The
  // figures below fit a fee of 5 per cent that stops at 2.5.
  backend.world.config.service_fees = { apply: true, percentage: 5, amount: 2.5 };
  await startApp({ member: true });
});

/** Enters a code and pays by saved card, as the ticket and payment screens do. */
async function buy(cart: TicketsStore, code: string) {
  const activity = cart.activity ?? { id: 0 };
  // A reply without data counts as no promo, and the discount below is then 0.
  const promo = (await Api.checkPromoCode(activity.id, UserStore.account_essentials, code)).data ?? {};
  if (promo.partner) editAccount({ promo_code_id: promo.promo_code_id });
  const { total } = orderTotals({
    tickets: cart.grandTotalWithoutDiscount,
    delivery: cart.deliveryOption?.price_adult,
    fees: ConfigStore.fees,
    promo: { discount: promo.discount ?? 0, absolute: promo.absolute },
  });
  // An incomplete cart stops here and names the choice it lacks, instead of failing somewhere in
  // the payment.
  expect(cart.missingChoice).toBeNull();

  const { name, email, phone } = UserStore.account;
  const contact = { name, email, phone, promotional: code, device_id: 'phone-1' };
  NewPaymentsStore.handOver({ body: cart.getReservationForPaymentTerminalNew({ contact }), activity, total });
  await UserStore.getPaymentInfoAndWallet();
  NewPaymentsStore.setCvv('100');
  await NewPaymentsStore.pay();

  // The last post counts. If there was none, the cast hides an undefined and the next line throws.
  const posted = backend.requests('POST /reservations').at(-1)?.body as { reservation: ReservationBody };
  return { total, body: posted.reservation, debits: backend.world.ledger.map((entry) => entry.amount) };
}

test('our own tickets, delivered, with a code in per cent', async () => {
  const cart = await cartOf(501, 'tavo');
  cart.setCount(optionOf(cart, 'Day pass'), 'adults', 2);
  cart.setCount(optionOf(cart, 'Family pass'), 'adults', 1);

  const { total, body, debits } = await buy(cart, 'KIDS10');
  // Two day passes at 60 and a family pass at 150 make 270, and the delivery brings that to 285.
  // Ten per cent off leaves 256.5, and the fee of 2.5 makes 259: the code lowers the delivery too,
  // but not the fee.
  expect([total, debits]).toEqual([259, [259]]);
  expect(body).toMatchObject({
    activity_id: 501,
    partner: 'tavo',
    status: 'to_be_defined',
    reservation_date: null,
    persons: 3,
    comment: 'KIDS10',
    price_adult_sell: 285,
    price_child_sell: '0.00',
    price_total_sell: 270,
    use_wallet: false,
    delivery_detail_attributes: { villa: '' },
  });
  const line = { total_childs: 0, date_and_time: null };
  // The last line is the delivery. It has a total_adults of its own, which must not count among
  // the 2 + 1 persons.
  expect(body.tavo_details_attributes).toEqual([
    {
      ...line,
      total_adults: 2,
      activityOptionsName: 'Day pass',
      price_adult: 60,
      price_child: 0,
      price_group_row_id: 701,
    },
    {
      ...line,
      total_adults: 1,
      activityOptionsName: 'Family pass',
      price_adult: 150,
      price_child: 0,
      price_group_row_id: 702,
    },
    { ...line, total_adults: 1, price_group_row_id: 88 },
  ]);
});

test('the supplier’s tickets for a slot, with an amount off, while dates are shown in Arabic', async () => {
  const cart = await cartOf(502, 'rayna');
  i18n.locale = 'ar';
  chooseDay('2037-03-05');
  const safari = optionOf(cart, 'Evening safari');
  cart.setCount(safari, 'adults', 2);
  cart.setCount(safari, 'childs', 1);
  // The times are looked up in the background, and a slot can be picked only once they are there.
  await until(() => !safari.checkingTimes);
  cart.selectSupplierSlot(safari, supplierSlot(cart, 'Evening safari', '04:00 PM'));
  expect(backend.requests('/timeslot')[0]?.body).toEqual({
    tourId: 90502,
    TravelDate: '2037-03-05',
    tourOptionId: 500711,
    transferId: 41865,
    contractId: 300,
  });

  const { total, body, debits } = await buy(cart, 'SAVE20');
  expect([total, debits]).toEqual([448.5, [448.5]]);
  // The Arabic display must not leak into the body: the date keeps its Latin digits, day first
  // here and year first in the details.
  expect(body).toMatchObject({ reservation_date: '05-03-2037', time: '04:00 PM', price_child_sell: '95.00' });
  expect(body.rayna_details_attributes).toMatchObject([
    {
      total_adults: 2,
      total_childs: 1,
      rayna_id: 500711,
      price_group_row_id: 100711,
      event_id: null,
      time: '04:00 PM',
      date_and_time: '2037-03-05',
      rayna_time_slot_id: 9003,
    },
  ]);
});

test('the booking platform’s ticket, package and socks, with a partner’s code', async () => {
  chooseDay('2037-03-05');
  const cart = await cartOf(503, 'booking_platform');
  await until(() => !cart.loadingSlots);
  cart.setCount(optionOf(cart, 'Entry'), 'adults', 1);
  cart.setCount(optionOf(cart, 'Duo'), 'adults', 1);
  cart.selectPlatformSlot(platformSlot(cart, '14:00'));

  const { total, body, debits } = await buy(cart, 'PARTNER15');
  // The lines come to 15 + 24 + 3 = 42. Less 15 per cent that is 35.7, and 5 per cent of 42 adds a
  // fee of 2.1, which is still under 2.5.
  expect([total, debits]).toEqual([37.8, [37.8]]);
  expect(body).toMatchObject({ slot_id: 33, time: '14:00', persons: 2, price_total_sell: 42 });
  // The socks are posted although the test never picks them. Entry has one place for personal
  // details, the Duo two and the socks none, while persons counts the Duo once.
  expect(body.booking_platform_details_attributes).toMatchObject([
    {
      tickable_type: 'ticket',
      tickable_id: '722',
      price: 15,
      date_and_time: '2037-03-05 14:00',
      personal_details: [null],
    },
    { tickable_type: 'package', name: 'Duo (2 Entry)', price: 24, personal_details: [null, null] },
    { tickable_type: 'ticket', type: 'mandatory', total_adults: 1, price: 3, personal_details: [] },
  ]);
});

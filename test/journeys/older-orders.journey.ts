/*
 * Takes orders through the older checkout, from the ticket screens or from a cart built inside the
 * page, and checks what the backend was sent and how the sum was split. The journeys cover the
 * extra forms that can stand between the pay button and the order, for a child's details or an
 * address, and the ways to pay: saved or new card, wallet, points and instalments. Changes to the
 * backend's world come before the phone starts, so the app loads them with its data. Afterwards
 * the posted orders and the ledger are compared.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Phone } from '../support/journey';
import { changeActivity } from '../support/steps/activity';
import {
  decideOnPage,
  expectSuccess,
  ledgerOf,
  payBySavedCard,
  payNow,
  postedOrders,
  SERVED_PHONE,
  typeCard,
  typeCode,
} from '../support/steps/checkout';
import { choose, row } from '../support/steps/olderCheckout';
import {
  addTickets,
  agreeToTerms,
  buyNow,
  expectCheckout,
  fillAddress,
  openTickets,
  pickDay,
  pickTime,
} from '../support/steps/tickets';

// On the classic screens a member pays through the older checkout too.
test.beforeEach(({ backend }) => {
  backend.world.config.home_screen = 1;
});

/**
 * Fills the form but leaves it open: the caller chooses the gender and saves. The date in 2099 is
 * tried first to show that a birth in the future can't be confirmed.
 */
async function typeChild(page: Page, phone: Phone, name: string) {
  await phone.field('First name').fill(name);
  await phone.field('Last name').fill('Nasser');
  await phone.button(/^Date of birth/).click();
  await page.locator('input[type=date]').fill('2099-03-05');
  await expect(phone.button('Confirm')).toBeDisabled();
  await page.locator('input[type=date]').fill('2019-03-07');
  await phone.button('Confirm').click();
}

/**
 * The total is taken as given and not worked out from count, so the caller must keep the two in
 * step. With a package its quantity also becomes the number of persons.
 */
type HandMade = { id: number; count: number; total: number; package?: { id: number; quantity: number } };

/** Hands an order over as a package's screen does: with no address asked for. */
function handOver(page: Page, made: HandMade) {
  // This function runs in the browser and sees none of the test's variables, so the order comes in
  // as its argument. The package is renamed because that word is reserved in strict code and can't
  // name a variable.
  return page.evaluate(async ({ id, count, total, package: deal }) => {
    const { TicketsStore, NewPaymentsStore, UserStore } = window.app.stores;
    const cart = new TicketsStore('tavo');
    // The ticket options are read right after this, so the activity has to be loaded first;
    // payment info and wallet are fetched alongside it.
    await Promise.all([cart.setActivity({ id }), UserStore.getPaymentInfoAndWallet()]);
    // Only the first option gets a count. The slice makes an activity without options pass through
    // quietly instead of failing on a missing element.
    for (const option of cart.ticketOptions.slice(0, 1)) cart.setCount(option, 'adults', count);
    const choice = { ...cart.handOver(), activity: cart.activity ?? { id } };
    const contact = { name: 'Sara', email: 'sara@example.test', phone: '+966512345678', device_id: 'phone-1' };
    const body = cart.getReservationForPaymentTerminalNew({ contact, persons: deal?.quantity });
    // The store receives the order before the checkout opens, so the screen finds it there; the
    // route parameters carry no body or package.
    NewPaymentsStore.handOver({ ...choice, body, total, package: deal });
    const params = { ...choice, totalPrice: total, promotional: '' };
    window.app.open('ActivityFlow', { screen: 'PackageCheckout', params });
  }, made);
}

test('the participant goes with the booking, and the account keeps its three children', async ({
  phone,
  page,
  backend,
}) => {
  const [sara] = backend.world.users;
  // Added before the start, so the account the app loads already has three children to choose
  // from.
  sara?.children.push({ id: 3, firstname: 'Yara', lastname: 'Ahmed', gender: 'female', date_of_birth: '2020-01-20' });
  await phone.start({ member: true });
  await openTickets(phone, 507);
  await addTickets(phone, 'Single ticket');
  await pickDay(phone);
  await buyNow(phone);

  await expect(phone.text('Select child')).toBeVisible();
  await phone.shot('older-child-choice');
  await phone.button('Cancel').click();
  await phone.button('Save').click();
  await phone.answerAlert('Please enter all details of your child');
  await phone.pressBack();
  await payBySavedCard(page, phone);
  await phone.button('Lina Ahmed').click();
  await phone.shot('older-child');
  await phone.button('Save').click();
  // Saving the child only closes the form here; the order goes out with the separate press on pay
  // below. The platform's order in the next journey goes on by itself after Save.
  expect(postedOrders(backend)).toEqual([]);
  await payNow(phone);
  await expectSuccess(phone);

  const lina = { firstname: 'Lina', lastname: 'Ahmed', gender: 'female', date_of_birth: '2022-09-03' };
  expect(postedOrders(backend)).toMatchObject([{ tavo_details_attributes: [{ personal_details: [lina] }] }]);
  expect(sara?.children.map(({ firstname }) => firstname)).toEqual(['Adam', 'Lina', 'Yara']);
});

test("the platform's order asks for each person and then goes on, with its slot", async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  await openTickets(phone, 503);
  await pickDay(phone);
  await pickTime(page, '16:00');
  await addTickets(phone, 'Entry', 2);
  await buyNow(phone);
  await payBySavedCard(page, phone);

  await phone.button('Adam Ahmed').click();
  await phone.button('Next').click();
  await phone.button('Cancel').click();
  // Going back from the second person must show the first one as filled in, so Adam is still there
  // once the list of children is dismissed.
  await phone.button('Back').last().click();
  await phone.button('Cancel').click();
  await expect(phone.field('First name')).toHaveValue('Adam');
  await phone.button('Next').click();
  await phone.button('Cancel').click();
  // What the keyboard leaves of a small phone.
  await page.setViewportSize({ width: 360, height: 298 });
  // A ratio of 1 wants the whole field in view, not just an edge of it, within the 298 pixels of
  // height.
  await expect(phone.field('First name')).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 375, height: 812 });
  await typeChild(page, phone, 'Noor');
  await choose(page, 'Female');
  await phone.button('Save').click();
  await expectSuccess(phone);

  // The platform's order carries the birth date day first: 2019-03-07 as typed becomes 07-03-2019.
  // The order in the journey before keeps the year first.
  const noor = { firstname: 'Noor', lastname: 'Nasser', gender: 'female', date_of_birth: '07-03-2019' };
  // Two entries need two persons. The socks are a line of their own, and its empty array must
  // match exactly, so nobody may be named for them.
  const lines = [{ personal_details: [{ firstname: 'Adam' }, noor] }, { name: 'Socks', personal_details: [] }];
  expect(postedOrders(backend)).toMatchObject([{ slot_id: 34, booking_platform_details_attributes: lines }]);
  const children = () => backend.world.users[0]?.children.map(({ firstname }) => firstname);
  // Polled because the typed child may reach the account after the order has succeeded. Unlike
  // Lina, who was chosen from the list, Noor is new and is added.
  await expect.poll(children).toEqual(['Adam', 'Lina', 'Noor']);
});

test('an address is asked for once, and nothing is posted without one', async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  await openTickets(phone, 515);
  await addTickets(phone, 'Class');
  await page.getByRole('switch').click();
  await phone.button('Choose city, Dubai').click();
  await phone.button('Sharjah').click();
  await buyNow(phone);
  await fillAddress(phone);
  await payBySavedCard(page, phone);
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ card: 95 });

  // This cart arrives without an address, so the checkout shows the form itself. Leaving it and
  // pressing pay must bring the form back instead of posting an order.
  await handOver(page, { id: 515, count: 1, total: 85 });
  await expect(phone.field('Area*')).toBeVisible();
  await phone.button('Back').last().click();
  await payBySavedCard(page, phone);
  await fillAddress(phone);
  await payNow(phone);
  await expectSuccess(phone);
  const delivered = { delivery_detail_attributes: { villa: 'Palm Court' } };
  // Exactly two orders, both with the villa: an order sent while the address was missing would
  // make a third.
  expect(postedOrders(backend)).toMatchObject([delivered, delivered]);
});

test("a supplier's order needs no address, since none is sent", async ({ phone, page, backend }) => {
  changeActivity(backend, 502, { ask_for_delivery_details: true });
  await phone.start({ member: true });
  await openTickets(phone, 502);
  await pickDay(phone);
  await addTickets(phone, 'Evening safari, Adults');
  await pickTime(page, '04:00 PM');
  await agreeToTerms(page);
  await buyNow(phone);
  await phone.button('Continue').click();
  await expectCheckout(phone);
  await expect(phone.field('Area*')).toBeVisible();
  await phone.button('Back').last().click();
  await payBySavedCard(page, phone);
  await expectSuccess(phone);
  // The form was left unfilled and the payment still succeeded, so the order must not have the key
  // at all.
  expect(postedOrders(backend)[0]).not.toHaveProperty('delivery_detail_attributes');
});

test('a package is paid with the wallet and Tamara, on the card page', async ({ phone, page, backend }) => {
  await phone.start({ city: 2, member: true });
  await handOver(page, { id: 601, count: 2, total: 100, package: { id: 813, quantity: 2 } });
  await row(page, 'Pay With Tavo Wallet').click();
  await choose(page, 'Tamara');
  await phone.field('Phone number').fill(SERVED_PHONE);
  await payNow(phone);
  await expect.poll(phone.route).toBe('TavoPaymentNew');
  await decideOnPage(page);
  await expectSuccess(phone);
  expect(backend.requests('POST /package_reservations')).toMatchObject([
    { body: { package_reservation: { package_id: 813, package_quantities: 2, use_wallet: true } } },
  ]);
  // The wallet's 30 is used first and Tamara takes the rest of the 100, which is 70.
  expect(ledgerOf(backend)).toEqual({ wallet: 30, instalments: 70 });
});

test('in Arabic, the wallet, points and a new card pay for a booking that names a child', async ({
  phone,
  page,
  backend,
}) => {
  changeActivity(backend, 601, { ask_for_child_details: true });
  await phone.start({ city: 2, member: true, locale: 'ar' });
  await handOver(page, { id: 601, count: 1, total: 50 });
  await phone.button('Adam Ahmed').click();
  await phone.shot('older-ar-child');
  await phone.button('حفظ').click();
  await row(page, 'ادفع من محفظة تافو').click();
  await choose(page, 'قطاف');
  await phone.button('ادفع عبر قطاف').click();
  // Phone number, points and code are typed in Arabic digits: 0512345678, then 15, then 1234.
  await phone.field(/^رقم جوال/).fill('٠٥١٢٣٤٥٦٧٨');
  await phone.field('ادفع باستخدام نقاط قطاف').fill('١٥');
  await phone.shot('older-ar-points');
  await phone.button('متابعة').click();
  await typeCode(phone, '١٢٣٤');
  await phone.button('ادفع عبر قطاف').click();
  await phone.button('إلغاء الدفع بنقاط قطاف').click();
  // The question is answered with its cancel button, so the points stay in the payment.
  await phone.answerAlert('هل تريد إلغاء الدفع بنقاط الولاء؟', 'إلغاء');
  await phone.button('أضف بطاقة جديدة').click();
  await typeCard(page);
  await phone.shot('older-ar-card');
  await payNow(phone);
  await decideOnPage(page);
  await expectSuccess(phone);
  // The total of 50 is split three ways: 15 in points, 30 from the wallet and the remaining 5 on
  // the card.
  expect(ledgerOf(backend)).toEqual({ points: 15, wallet: 30, card: 5 });
});

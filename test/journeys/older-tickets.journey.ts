/*
 * Buys tickets on the older ticket screen, where the order is paid on a bank page opened over the
 * app. A journey goes from an activity to its tickets, presses the buy button, passes an address
 * form or a summary of persons where the order needs one, decides on the page, and closes the
 * success box and the suggestions after it. Several journeys break this path on purpose, with a
 * declined page, an empty status or a lost reply, and then check the posted orders and the ledger
 * to see that a repeated press didn't book twice.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Phone } from '../support/journey';
import { changeActivity, expectRoute, openActivity } from '../support/steps/activity';
import { decideOnPage, ledgerOf, pageButton, postedOrders, SERVED_PHONE } from '../support/steps/checkout';
import { choose, row } from '../support/steps/olderCheckout';
import {
  addTickets,
  agreeToTerms,
  buyNow,
  fillAddress,
  fillContact,
  pickDay,
  pickTime,
} from '../support/steps/tickets';

const CANCEL_POINTS = 'Do you really want to cancel loyalty payment?';

test.beforeEach(({ backend }) => {
  backend.world.config.payment_gateway = 'telr';
});

/**
 * Expects to land on the tickets, so it doesn't suit a guest's first press, which opens the gate.
 * The label may be on the page more than once, and last() keeps Playwright from rejecting several
 * matches.
 */
async function bookActivity(phone: Phone) {
  await phone
    .button(/^(Buy now|اشترِ الآن)$/)
    .last()
    .click();
  await expectRoute(phone, 'Tickets');
}

async function openTickets(phone: Phone, id: number) {
  await openActivity(phone, id);
  await bookActivity(phone);
}

/**
 * The pattern has no end anchor, so "Buy 1 voucher" and "Buy 3 vouchers" both match. In Arabic the
 * number is optional.
 */
const buy = (phone: Phone) => phone.button(/^(Buy \d+ voucher|اشترِ (\d+ )?قس)/).click();

/** The bank's page stays until it is closed. */
async function payOnPage(page: Page, phone: Phone, decision: 'approve' | 'decline' = 'approve') {
  await decideOnPage(page, decision);
  await expect(pageButton(page, decision)).toBeHidden();
  await phone.button(/^(Close|إغلاق)$/).click();
}

/**
 * Looks inside the dialog only and for the exact name, so a button of the same name on the screen
 * behind can't be pressed by mistake.
 */
const inBox = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true });

async function closeSuccess(page: Page, phone: Phone) {
  await expect(phone.text('Booking successful')).toBeVisible();
  await inBox(page, 'Close').click();
}

// An activity's page has a heading of the same words.
const suggestions = (page: Page) => page.getByRole('dialog').getByText('You might also like...');

async function closeSuggestions(page: Page, phone: Phone) {
  await expect(suggestions(page)).toBeVisible();
  await inBox(page, 'Close').click();
  await expectRoute(phone, 'Activity');
}

test('own tickets with a code and the wallet; a link closes no page, and a suggestion can be bought too', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ member: true });
  await openTickets(phone, 501);
  await buyNow(phone);
  await phone.answerAlert('Please select at least one ticket');
  await addTickets(phone, 'Day pass', 2);
  await addTickets(phone, 'Family pass');
  await phone.shot('older-own');
  await phone.field('Promo Code').fill('KIDS10');
  await phone.button('Apply').click();
  await phone.answerAlert('10% off');
  await row(page, 'Pay with wallet credit').click();
  // The last line is what remains for the card once the wallet's 30 is taken off: 258 - 30 = 228.
  // The ledger below must show the same split.
  for (const line of ['3 Vouchers : 270.00 AED', 'Discount: 10% off', '-30.00 AED', '228.00 AED']) {
    await expect(phone.text(line)).toBeVisible();
  }
  await phone.shot('older-own-prices');

  await phone.button('Buy 3 vouchers').click();
  await expect(pageButton(page, 'approve')).toBeVisible();
  // The link arrives while the payment page is open. The page must stay, or the approval on the
  // next line would have nothing to press.
  await phone.openLink('/activities/502');
  await payOnPage(page, phone);
  await phone.shot('older-paid');
  await closeSuccess(page, phone);
  expect(ledgerOf(backend)).toEqual({ wallet: 30, card: 228 });

  await expect(suggestions(page)).toBeVisible();
  await phone.shot('older-related');
  // nth counts from zero, so this is the second button in the dialog; it has to lead to an
  // activity.
  await page.getByRole('dialog').getByRole('button').nth(1).click();
  await expectRoute(phone, 'Activity');
  await expect(suggestions(page)).toBeHidden();
  await bookActivity(phone);
  await phone.pressBack();
  await expectRoute(phone, 'Activity');
  // The first back left the suggestion's tickets and this one leaves its activity. The suggestions
  // of the paid order are then shown again and can be closed as usual.
  await phone.pressBack();
  await closeSuggestions(page, phone);
});

test("the supplier's tickets need a day, a time and the terms; a review closes the paid order", async ({
  phone,
  page,
  backend,
}) => {
  // Presses buy and expects the given refusal. The order of the calls below matters: the terms are
  // agreed to before the second refusal, so that the time is the only thing still missing.
  const expectRefusal = (message: string) => buyNow(phone).then(() => phone.answerAlert(message));
  await phone.start({ member: true });
  await openTickets(phone, 502);
  await expect(phone.text('Your Order')).toBeVisible();
  await expectRefusal('Please select a date');
  await pickDay(phone);
  await addTickets(phone, 'Evening safari, Adults', 2);
  await addTickets(phone, 'Evening safari, Children');
  await agreeToTerms(page);
  await expectRefusal('Please select a time');
  await pickTime(page, '16:00');
  await expect(phone.text('1 Child: 95.00 AED')).toBeVisible();
  await phone.shot('older-supplier');
  await buy(phone);
  await payOnPage(page, phone, 'decline');
  await expect(phone.text('Oops.. Something went wrong')).toBeVisible();
  await phone.shot('older-declined');
  await inBox(page, 'Close').click();

  // After the decline the same selection is bought again without choosing anything anew.
  await buy(phone);
  await payOnPage(page, phone);
  await phone.button('Leave a review').click();
  await expectRoute(phone, 'Activity');
  // Only the approved attempt is in the ledger, and the store's review was asked for once.
  expect([ledgerOf(backend), (await phone.asked('storeReview')).length]).toEqual([{ card: 466 }, 1]);
});

test('a page that was approved, but whose status is still empty, is not paid again unwarned', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ member: true });
  await openTickets(phone, 501);
  await addTickets(phone, 'Day pass');
  // Two requests get an empty status. The first press therefore ends back on the tickets and the
  // second brings a warning; after that the backend's own status comes through and the third press
  // finds the booking.
  backend.script('GET /payment_status', { body: { payment_status: null }, times: 2 });
  await buy(phone);
  await payOnPage(page, phone);
  await expectRoute(phone, 'Tickets');
  await buy(phone);
  await phone.answerAlert('This order may be paid already');
  await buy(phone);
  await closeSuccess(page, phone);
  // Three presses, one order: the later ones ask about the order already posted instead of making
  // another.
  expect(postedOrders(backend)).toHaveLength(1);
});

/**
 * Fills one slot of the summary with a child from the account and returns to the summary. The
 * label of the save button is a parameter because the Arabic journey needs its own.
 */
async function namePerson(phone: Phone, slot: RegExp, child: RegExp, save = 'Save') {
  await phone.button(slot).click();
  await phone.button(child).last().click();
  await phone.button(save).click();
  await expectRoute(phone, 'PaymentInformation');
}

test("the platform's tickets name three persons, and the summary's Close leaves the order", async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ member: true });
  await openTickets(phone, 503);
  await pickDay(phone);
  await pickTime(page, '16:00');
  await addTickets(phone, 'Entry');
  await addTickets(phone, 'Duo');
  await expect(phone.field('Promo Code')).toBeHidden();
  await phone.shot('older-platform');
  await buy(phone);
  // One person for Entry and two for Duo make three slots. Naming only the first must not be
  // enough to complete the booking.
  await expect(phone.button(/Add child information/)).toHaveCount(3);
  await namePerson(phone, /^Entry #1/, /^Adam Ahmed/);
  await phone.shot('older-summary');
  await phone.button('Complete booking').click();
  await phone.answerAlert('Please fill in all details');

  await phone.button(/^Duo.* #1/).click();
  await phone.shot('older-children');
  await phone.button(/^Lina Ahmed/).click();
  // Changes the last name of a child the account already has. The change is expected both in the
  // order and, at the end, in the account.
  await phone.field('Last name').fill('Nasser');
  await phone.button('Save').click();
  await phone.button(/^Duo.* #2/).click();
  await phone.button('Add manually').click();
  await phone.field('First name').fill('Noor');
  await phone.field('Last name').fill('Nasser');
  await phone.button('Save').click();
  await phone.answerAlert('Please enter all details of your child');
  await phone.button(/^Date of birth/).click();
  await page.locator('input[type=date]').fill('2099-03-05');
  await expect(phone.button('Confirm')).toBeDisabled();
  await page.locator('input[type=date]').fill('2019-03-05');
  await phone.button('Confirm').click();
  await choose(page, 'Female');
  await phone.shot('older-person');
  await phone.button('Save').click();

  await phone.button('Complete booking').click();
  await payOnPage(page, phone);
  await expect(phone.text('Booking successful')).toBeVisible();
  await expect(phone.button('Leave a review')).toBeHidden();
  await closeSuccess(page, phone);
  await expectRoute(phone, 'Activity');
  const noor = { firstname: 'Noor', lastname: 'Nasser', gender: 'female', date_of_birth: '05-03-2019' };
  // The lines follow the tickets: Adam alone for Entry, then Lina under her new name and Noor for
  // Duo.
  const lines = [{ personal_details: [{ firstname: 'Adam' }] }, { personal_details: [{ lastname: 'Nasser' }, noor] }];
  expect(postedOrders(backend)).toMatchObject([{ booking_platform_details_attributes: lines }]);
  expect(ledgerOf(backend)).toEqual({ card: 42 });
  // Lina's new name is kept in the account, but Noor, typed in by hand, isn't added to it: there
  // are still two children.
  expect(backend.world.users[0]?.children.map(({ lastname }) => lastname)).toEqual(['Ahmed', 'Nasser']);
});

test('a guest pays with one press, gives an address, and goes on to an account', async ({ phone, page, backend }) => {
  await phone.start();
  await openActivity(phone, 515);
  await phone.button('Buy now').last().click();
  await phone.button('Continue As Guest').click();
  // The first press brought up the gate, so the purchase has to be started again as a guest.
  await phone.button('Buy now').last().click();
  await addTickets(phone, 'Class');
  await fillContact(phone);
  await buy(phone);
  await phone.field('Street').fill('Palm Street');
  await phone.button('Continue').click();
  await phone.answerAlert('villa_number is required');
  await phone.shot('older-address');
  await phone.pressBack();
  // Coming back to the form must find the street still filled in, though the address was refused
  // and the form left.
  await buy(phone);
  await expect(phone.field('Street')).toHaveValue('Palm Street');
  await fillAddress(phone);
  await payOnPage(page, phone);
  await expect(phone.text('Booking successful')).toBeVisible();
  await phone.shot('older-guest-paid');
  await phone.button('Complete your Account').click();
  await expect(phone.field('Retype password')).toBeVisible();
  await phone.pressBack();
  await expectRoute(phone, 'Activity');
  // Buy was pressed twice on the ticket screen, yet the guest account must be requested just once.
  expect([ledgerOf(backend), backend.requests('/users/guest').length]).toEqual([{ card: 85 }, 1]);
});

test('Mokafaa points stand while the address form is left, and go back with the ticket screen', async ({
  phone,
  backend,
}) => {
  changeActivity(backend, 601, { ask_for_delivery_details: true });
  await phone.start({ city: 2, member: true });
  await openTickets(phone, 601);
  await addTickets(phone, 'Adult', 2);
  await phone.text('Mokafaa by Alrajhi').click();
  await buy(phone);
  await phone.answerAlert('Enter Alrajhi mobile number');
  await phone.button('Pay').click();
  await phone.field('Enter Alrajhi mobile number').fill(SERVED_PHONE);
  // Arabic digits for 40. Two tickets at 50 make 100, so 60 SAR are left to pay.
  await phone.field('Required amount to redeem').fill('٤٠');
  await expect(phone.text('60 SAR')).toBeVisible();
  await phone.shot('older-mokafaa');
  await phone.button('Enter').click();
  await phone.field('Enter OTP').fill('1234');
  await phone.button('Enter').click();
  await buy(phone);
  await expectRoute(phone, 'DeliveryAddress');
  await phone.pressBack();
  await expect(phone.text('Paid with points')).toBeVisible();
  await phone.shot('older-points');

  await phone.pressBack();
  // Both ways out ask first. Cancel keeps the points and the screen, while OK gives the points
  // back and leaves for the activity.
  await phone.answerAlert(CANCEL_POINTS, 'Cancel');
  await phone.button('Back').click();
  await phone.answerAlert(CANCEL_POINTS, 'OK');
  await expectRoute(phone, 'Activity');
  expect(backend.world.payments.redemptions).toMatchObject([{ status: 'reversed', amount: 40 }]);
});

test('after a lost status or a lost reply the next press finds the booking', async ({ phone, page, backend }) => {
  // Raises the wallet to 150 before the app loads it, enough to pay for the two tickets of the
  // second order in full.
  Object.assign(backend.world.users[0] ?? {}, { walletBalance: 150 });
  await phone.start({ city: 2, member: true });
  await openTickets(phone, 601);
  await addTickets(phone, 'Adult');
  await buy(phone);
  // The payment is approved but the status request fails. The next press must reach the success
  // box without another payment page.
  backend.script('GET /payment_status', { status: 500 });
  await payOnPage(page, phone);
  await buy(phone);
  await closeSuccess(page, phone);
  await closeSuggestions(page, phone);

  await openTickets(phone, 601);
  await addTickets(phone, 'Adult', 2);
  await row(page, 'Pay with wallet credit').click();
  // The wallet covers the whole 100, so nothing is left for a card and no payment page follows the
  // press.
  await expect(phone.text('0.00 SAR')).toBeVisible();
  let answer = () => {};
  // The reply is held until answer() runs and is then lost, although the backend has made the
  // reservation. In between, back is pressed, and the order must still be there to repeat after
  // the failure.
  backend.script('POST /reservations', { delay: new Promise<void>((resolve) => (answer = resolve)), drop: 'after' });
  await buy(phone);
  await phone.pressBack();
  await phone.shot('older-posting');
  answer();
  await expect(phone.text('Payment Failed')).toBeVisible();
  await inBox(page, 'Close').click();
  await buy(phone);
  await closeSuccess(page, phone);
  await closeSuggestions(page, phone);
  // Four presses made two orders: 50 by card and 100 from the wallet. That leaves 150 - 100 + 5 =
  // 55 in the wallet, the sum taken off in the last step.
  expect([postedOrders(backend).length, ledgerOf(backend)]).toEqual([2, { card: 50, wallet: 100 }]);

  await openTickets(phone, 601);
  await addTickets(phone, 'Adult', 2);
  await row(page, 'Pay with wallet credit').click();
  // What was left, and 5 of cashback for the order by card.
  await expect(phone.text('-55.00 SAR')).toBeVisible();
});

test('in Arabic, an order goes through the address and the summary', async ({ phone, page, backend }) => {
  changeActivity(backend, 515, { ask_for_child_details: true });
  await phone.start({ member: true, locale: 'ar' });
  await openTickets(phone, 515);
  await addTickets(phone, '');
  await page.getByRole('checkbox').click();
  await phone.shot('older-ar-own');
  await buy(phone);
  await expectRoute(phone, 'DeliveryAddress');
  // The fields are found by the asterisk that ends their labels and filled by position, which
  // spares the test their Arabic names.
  for (const place of [0, 1, 2]) await phone.field(/\*$/).nth(place).fill('12');
  await phone.shot('older-ar-address');
  await phone.button('متابعة').click();
  await phone.button(/أضف بيانات الطفل/).waitFor();
  await phone.shot('older-ar-summary');
  await namePerson(phone, /#1/, /^Lina Ahmed/, 'حفظ');
  await phone.button('Complete booking').click();
  await payOnPage(page, phone);
  await phone.shot('older-ar-paid');
  await inBox(page, 'إغلاق').click();
  await expectRoute(phone, 'Activity');
  // The ticked box brings in the wallet: 30 of the 85 come from it and 55 from the card.
  expect(ledgerOf(backend)).toEqual({ wallet: 30, card: 55 });
});

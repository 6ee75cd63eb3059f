/*
 * Pays for the same order of two adult tickets, 100 SAR, in each way that the older checkout
 * offers. Every journey orders first, then combines wallet, loyalty points and a paying method,
 * and watches how the rows of amounts shift. At the end the backend's ledger has to split the 100
 * SAR into the same parts as the screen, or stay empty when nothing was paid. Points go through
 * their own form and code before the order is posted, so they can stand, be given back or be
 * spent.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../../server';
import type { Family } from '../support/family';
import { expect, test, type Phone } from '../support/journey';
import {
  decideOnPage,
  DECLINED_CARD,
  expectSuccess,
  ledgerOf,
  payBySavedCard,
  payNow,
  postedOrders,
  SERVED_PHONE,
  typeCard,
  typeCode,
  UNSERVED_PHONE,
} from '../support/steps/checkout';
import { choose, row } from '../support/steps/olderCheckout';
import { expectCheckout, orderTwoAdults } from '../support/steps/tickets';

const IN_RIYADH: Family = { city: 2, member: true };

// On the classic screens a member pays through the older checkout too.
test.beforeEach(({ backend }) => {
  backend.world.config.home_screen = 1;
});

/**
 * Reads the amount from the element beside the row's label; the text has to match in full,
 * currency included.
 */
const expectRow = (page: Page, name: string, amount: string) =>
  expect(row(page, name).locator('xpath=following-sibling::*')).toHaveText(`${amount} SAR`);
/**
 * The state of each redemption as the backend sees it, such as 'spent' after the order or
 * 'reversed' after a cancel.
 */
const pointsHeld = ({ world }: Backend) => world.payments.redemptions.map(({ status }) => status);

/**
 * Ends with Continue, whether or not the amount is accepted. It can be called again with another
 * amount while the form is still open.
 */
async function askForCode(page: Page, phone: Phone, program: string, amount: string) {
  await choose(page, program);
  await phone.button(`Pay With ${program}`).click();
  await phone.field('Mobile Number').fill('0512345678');
  await phone.field('Amount To Redeem').fill(amount);
  await phone.button('Continue').click();
}

/**
 * Takes the points all the way and waits for the cancel button, the sign that they now stand
 * against the price.
 */
async function redeem(page: Page, phone: Phone, program: string, amount: string) {
  await askForCode(page, phone, program, amount);
  await typeCode(phone);
  await phone.button(`Pay With ${program}`).click();
  await expect(phone.button(`Cancel Payment With ${program}`)).toBeVisible();
}

test('wallet and Qitaf points share the price with a saved card', async ({ phone, page, backend }) => {
  await phone.start(IN_RIYADH);
  await orderTwoAdults(phone);
  await expect(phone.text('2 Tickets - Total : 100.00 SAR')).toBeVisible();
  await phone.shot('older-start');

  await row(page, 'Pay With Tavo Wallet').click();
  // The wallet holds 30, which leaves 70 of the 100 for the card.
  await expectRow(page, 'Pay With Card', '70.00');
  await askForCode(page, phone, 'Qitaf', '10.1');
  // The limit named is the full price of 100, not the 70 left beside the wallet: points may take
  // over what the wallet covers.
  await expect(phone.text('Maximum amount is 100')).toBeVisible();
  await phone.shot('older-points-form');
  await askForCode(page, phone, 'Qitaf', '40');
  await typeCode(phone, '0000');
  await phone.shot('older-points-code');
  await phone.button('Pay With Qitaf').click();
  await phone.answerAlert('The code is not correct');
  await typeCode(phone);
  await phone.button('Pay With Qitaf').click();
  // 100 less 40 in points and 30 from the wallet leaves 30. Tapping the wallet again further down
  // takes it out, and the card goes up to 60.
  await expectRow(page, 'Pay With Card', '30.00');
  await expectRow(page, 'Pay With Loyalty Points', '-40');
  await phone.shot('older-redeemed');
  await row(page, 'Pay With Tavo Wallet').click();
  await expectRow(page, 'Pay With Card', '60.00');

  // Two things are asked for in turn, first a card and then its CVV, and neither of these taps may
  // post an order.
  await payNow(phone);
  await phone.answerAlert('Select Credit Card');
  await choose(page, '****4242');
  await payNow(phone);
  await phone.answerAlert('CVV is required');
  await payBySavedCard(page, phone);
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ points: 40, card: 60 });
  expect(postedOrders(backend)).toMatchObject([{ loyalty_program: 'Qitaf', payment_gateway: 1, use_wallet: false }]);
  expect(pointsHeld(backend)).toEqual(['spent']);
});

test('every way back asks about standing points, and leaves once they are given back', async ({
  phone,
  page,
  backend,
}) => {
  const question = 'Do you really want to cancel loyalty payment?';
  await phone.start(IN_RIYADH);
  await orderTwoAdults(phone);
  await redeem(page, phone, 'Mokafaa', '25');

  // Choosing another program while Mokafaa's points stand must not lose the way to cancel them.
  await choose(page, 'Qitaf');
  await phone.button('Cancel Payment With Mokafaa').click();
  await phone.answerAlert(question, 'Cancel');
  // The reversal fails once. The points then still stand, so the app stays on the checkout and the
  // card keeps its 75, which is 100 less 25.
  backend.script('/loyalty_partners/reverse', { status: 500 });
  await phone.button('Back').click();
  await phone.answerAlert(question, 'OK');
  await phone.answerAlert('Failed');
  await expect(phone.button('Cancel Payment With Mokafaa')).toBeVisible();
  await expectRow(page, 'Pay With Card', '75.00');

  // The system's back button has to ask the same question as the button on screen. This time the
  // reversal succeeds, and only then does the app leave.
  await phone.pressBack();
  await phone.answerAlert(question, 'OK');
  await expect.poll(phone.route).toBe('NewTickets');
  expect(pointsHeld(backend)).toEqual(['reversed']);
});

test('Mobily offers what the order can use, and points that cover it need no card', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start(IN_RIYADH);
  await orderTwoAdults(phone);
  await choose(page, 'Mobily');
  await phone.button('Pay With mobily').click();
  await phone.field('Mobile Number').fill('0512345678');
  await phone.button('Continue').click();
  await choose(page, '2000 Points - 100 SAR');
  // An offer worth 250 SAR is more than the order of 100 can use, so it must not be listed.
  await expect(phone.text(/250 SAR/)).toHaveCount(0);
  await phone.shot('older-mobily');
  await phone.button('Continue').click();
  await typeCode(phone);
  // Typing the code changes nothing yet. The card's amount falls to zero only after the points are
  // paid with, and then no card is needed.
  await expectRow(page, 'Pay With Card', '100.00');
  await phone.button('Pay With mobily').click();
  await expectRow(page, 'Pay With Card', '0.00');
  await phone.shot('older-covered');
  await payNow(phone);
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ points: 100 });
});

test('a wallet that covers the price takes the methods away; Merit points come first', async ({
  phone,
  page,
  backend,
}) => {
  // 150 is more than the price, so the wallet can cover the whole order by itself and takes just
  // 100 of it.
  Object.assign(backend.world.users[0] ?? {}, { walletBalance: 150 });
  await phone.start(IN_RIYADH);
  await orderTwoAdults(phone);
  await choose(page, 'STC Pay');
  await row(page, 'Pay With Tavo Wallet').click();
  await expectRow(page, 'Pay With Tavo Wallet', '-100.00');
  // STC Pay was chosen before the wallet covered everything, and has to go together with the other
  // methods. Tapping the card's row brings them back with the credit card chosen.
  await expect(page.getByRole('radio', { name: 'STC Pay' })).toHaveCount(0);
  await row(page, 'Pay With Card').click();
  await expect(page.getByRole('radio', { name: 'Credit Card' })).toBeChecked();

  await row(page, 'Pay With Tavo Wallet').click();
  await choose(page, 'Merit');
  await phone.field('Merit Card Number').fill('12345678');
  await phone.field('Amount To Redeem').fill('40');
  await phone.button('Continue').click();
  // Points are counted before the wallet: 40 from Merit leave 60 for the wallet and nothing for
  // the card.
  await expectRow(page, 'Pay With Tavo Wallet', '-60.00');
  await expectRow(page, 'Pay With Card', '0.00');
  await payNow(phone);
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ points: 40, wallet: 60 });
});

test('Tamara refuses a number, is cancelled on its page, and a new card pays instead', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start(IN_RIYADH);
  await orderTwoAdults(phone);
  await choose(page, 'Qitaf');
  await choose(page, 'Earn Qitaf');
  await phone.answerAlert('You will earn your points');
  await choose(page, 'Tamara');
  await payNow(phone);
  await expect(phone.text('Phone number is missing.')).toBeVisible();
  await phone.shot('older-tamara');
  await phone.field('Phone number').fill(UNSERVED_PHONE);
  await payNow(phone);
  await phone.answerAlert('The service is not available for this number');
  // A number that Tamara doesn't serve is turned down before any order is posted, so the first
  // order below is the one with the served number.
  expect(postedOrders(backend)).toEqual([]);

  await phone.field('Phone number').fill(SERVED_PHONE);
  await payNow(phone);
  await expect.poll(phone.route).toBe('TamaraPayment');
  await decideOnPage(page, 'decline');
  await expectCheckout(phone);

  await choose(page, 'Credit Card');
  await phone.button('Add New Card').click();
  await payNow(phone);
  await expect(phone.text('Credit card details is invalid')).toBeVisible();
  await typeCard(page);
  await page.getByRole('switch').click();
  await phone.shot('older-new-card');
  await payNow(phone);
  await decideOnPage(page);
  await expectSuccess(phone);

  const [first, second] = postedOrders(backend);
  expect(first).toMatchObject({ payment_gateway: 'tamara', tamara_instalments: 4, tamara_phone: SERVED_PHONE });
  // The wish to earn points was made before Tamara was tried and must carry over to the card's
  // order. Tamara's own fields must not, and a newly typed card has no saved customer id.
  expect(second).toMatchObject({ checkout_save_payment: 'true', loyalty_earn: true, loyalty_program: 'Qitaf' });
  expect(JSON.stringify(second)).not.toMatch(/tamara|checkout_customer_id/);
  expect(ledgerOf(backend)).toEqual({ card: 100 });
});

test('STC Pay asks for its code, and asks anew when the wallet changes the amount', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start(IN_RIYADH);
  await orderTwoAdults(phone);
  await choose(page, 'STC Pay');
  await phone.field('Phone number').fill(SERVED_PHONE);
  await payNow(phone);
  await expect(phone.text('Enter OTP')).toBeVisible();
  // The code was asked for the full 100. With the wallet the amount is 70, so the phone number has
  // to be given again for a new code.
  await row(page, 'Pay With Tavo Wallet').click();
  await phone.field('Phone number').fill(SERVED_PHONE);
  await payNow(phone);

  // Two digits are no full code: instead of sending them, the form moves the focus to the third
  // digit.
  await typeCode(phone, '00');
  await payNow(phone);
  await expect(phone.field(/^Digit 3/)).toBeFocused();
  await typeCode(phone, '0000');
  await payNow(phone);
  await expect(phone.text('The code is not correct')).toBeVisible();
  await phone.shot('older-stc-code');
  await typeCode(phone, '0123');
  await payNow(phone);
  await expectSuccess(phone);
  // Two captures stand for the wrong code 0000 and the right one 0123; the incomplete code was
  // never sent.
  expect(backend.requests('/checkout/capture')).toHaveLength(2);
  expect(ledgerOf(backend)).toEqual({ wallet: 30, carrier: 70 });
});

test('Apple Pay shows the parts, and a dismissed sheet pays nothing', async ({ phone, page, backend }) => {
  await phone.start(IN_RIYADH, { os: 'ios', notch: true, tracking: 'granted' });
  await orderTwoAdults(phone);
  await row(page, 'Pay With Tavo Wallet').click();
  await choose(page, 'Apple Pay');
  await phone.shot('older-apple-pay');
  await phone.button('Apple Pay').click();
  // The sheet has to list the parts that make up the sum: 100 for two adults less 30 from the
  // wallet gives 70.
  await phone.answerAlert(/\(2\) Adult: 100.00 SAR\s*Tavo Wallet: -30.00 SAR\s*TaVO: 70.00 SAR/, 'Cancel');
  await phone.button('Apple Pay').click();
  await phone.answerAlert('TaVO', 'Approve');
  await expectSuccess(phone);
  // The dismissed sheet must leave no order behind, so the approved one is the only one posted.
  expect(postedOrders(backend)).toHaveLength(1);
  expect(ledgerOf(backend)).toEqual({ wallet: 30, card: 70 });
});

test('removed cards give way to the form, which outlasts broken replies and a declined card', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start(IN_RIYADH);
  await orderTwoAdults(phone);
  await choose(page, '****4242');
  // With the first card removed, the second has to be chosen by itself. When that one is gone too,
  // the form for a new card takes their place.
  for (const card of ['****4242', '****0002']) {
    await expect(page.getByRole('radio', { name: card })).toBeChecked();
    await phone.button(`Remove ${card}`).click();
    await phone.answerAlert('Do you want to delete this card?', 'OK');
  }

  await typeCard(page, DECLINED_CARD);
  let answer = () => {};
  // Holds the reply back until answer is called, which gives time to see that the pay button is
  // gone while the order is being posted.
  backend.script('POST /reservations', { status: 500, delay: new Promise<void>((resolve) => (answer = resolve)) });
  await payNow(phone);
  await expect(phone.button('Pay Now')).toHaveCount(0);
  await phone.shot('older-posting');
  answer();
  await phone.answerAlert('Payment Failed');
  // A page of HTML and a reply whose fields are null both have to end in the same alert as the
  // 500, each in its own round.
  for (const body of ['<html>Maintenance</html>', { payment_link: null, message: null }]) {
    backend.script('POST /reservations', { body });
    await payNow(phone);
    await phone.answerAlert('Payment Failed');
  }
  // Nothing is scripted now and the card was typed only once, before the first try. The bank's
  // refusal therefore shows that the form kept its details through all the failures.
  await payNow(phone);
  await phone.answerAlert('Your bank declined this card');
  expect(ledgerOf(backend)).toEqual({});
  await phone.button('Back').click();
  await expect.poll(phone.route).toBe('NewTickets');
});

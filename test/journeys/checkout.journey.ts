/*
 * Plays payments from the checkout to the success screen, and judges them by what the family sees,
 * by the orders posted and by the money booked. `page` reaches the DOM and the bank's iframe,
 * `phone` presses buttons and answers alerts, and `backend` scripts replies and keeps the requests
 * it got. A reply has to be scripted before the press that asks for it. The ledger is compared
 * whole, so a charge to a second method fails a test just as a wrong sum does. Where the wallet is
 * ticked with its usual balance, an order of 100 splits into 30 and 70.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../support/journey';
import { confirmedCards } from '../support/steps/bookings';
import {
  chooseNewCard,
  decideOnPage,
  expectSuccess,
  ledgerOf,
  pageButton,
  payBySavedCard,
  payNow,
  postedOrders,
  SERVED_PHONE,
  typeCard,
  typeCode,
  UNSERVED_PHONE,
} from '../support/steps/checkout';
import { openCheckout, radio, row } from '../support/steps/newerCheckout';
import { expectCheckout, orderTwoAdults } from '../support/steps/tickets';

/** The bank takes the money, but its return address never reaches the phone. */
async function approveUnseen(page: Page) {
  // Reading `src` waits for an iframe but not for its page, so the visible button is what proves
  // that the bank's page has loaded.
  await expect(pageButton(page, 'approve')).toBeVisible();
  // `page.request` sends the form outside the iframe, so the decision reaches the bank while the
  // iframe does not navigate. A click on the button would bring the return address to the app,
  // which is the very thing to be avoided here.
  await page.request.post((await page.locator('iframe').getAttribute('src')) ?? '', { form: { decision: 'approve' } });
}

test('a new card is mistyped, declined, then approved, and the ticket is kept', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await expect(phone.text('Total Price: 100 SAR')).toBeVisible();
  await chooseNewCard(page);
  await phone.shot('checkout-new-card');
  // The last digit breaks the card checksum. Doubling each 4 gives 8, so eight pairs of 8 + 2 make
  // 80, and a final 3 in place of 2 makes 81, which is no multiple of ten.
  await typeCard(page, '4242424242424243');
  await expect(phone.text('Credit card details is invalid')).toBeVisible();
  // This press must post nothing: the count of two orders below has room only for the declined and
  // the approved attempt.
  await payNow(phone);

  await typeCard(page);
  await expect(phone.field('Card Number')).toHaveValue('4242 4242 4242 4242');
  await phone.shot('checkout-card-typed');
  await payNow(phone);
  await expect(pageButton(page, 'decline')).toBeVisible();
  await phone.shot('checkout-page');
  await decideOnPage(page, 'decline');
  await phone.answerAlert('Payment Faild please try again.');
  await expectCheckout(phone);
  // An order was posted for the declined attempt, yet it must leave no charge behind.
  expect(ledgerOf(backend)).toEqual({});

  // The card is not typed again, so this also proves that the form keeps its values through a
  // decline.
  await payNow(phone);
  await decideOnPage(page);
  await expectSuccess(phone);
  await phone.shot('checkout-success');
  expect(ledgerOf(backend)).toEqual({ card: 100 });
  const orders = postedOrders(backend);
  expect(orders).toHaveLength(2);
  // The second order is the approved one. The token differs between runs, so only its prefix is
  // fixed.
  expect(orders[1]).toMatchObject({
    checkout_payment_token: expect.stringMatching(/^tok_/),
    payment_gateway: 1,
    use_wallet: false,
  });
  // `toMatchObject` passes over extra keys, so a key that must be absent needs a check of its own.
  expect(orders[1]).not.toHaveProperty('checkout_customer_id');
  // The last four digits of a card may travel, as `checkout_last4` does for a saved card. The
  // search is therefore for eight digits in a row, which only a longer piece of the number could
  // contain.
  expect(JSON.stringify(backend.requests(/ \/api\//))).not.toContain('42424242');
  await expect(page.getByText('Pay Now')).toHaveCount(0);

  await phone.button('View ticket').click();
  await expect(confirmedCards(page).first()).toBeVisible();
});

test('three presses on a slow line pay once: 30 by wallet, 70 by saved card', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await row(page, 'Wallet').click();
  // The wallet gives its whole 30 and the card takes the rest: 100 - 30 = 70.
  await expect(row(page, 'Wallet')).toContainText('-30 SAR');
  await expect(row(page, 'Credit Card')).toContainText('-70.00 SAR');
  await phone.shot('checkout-saved-card');

  // A promise runs its executor at once, so `reply` holds the real resolver by the time the next
  // statement ends. Until it is called, the answer to the order stays pending.
  let reply = () => {};
  backend.script('POST /reservations', { delay: new Promise<void>((resolve) => (reply = resolve)) });
  await payBySavedCard(page, phone);
  // Both extra presses, and the back press below, fall while the first order is unanswered. The
  // disabled wallet row shows that the choices are locked meanwhile, and none of the presses may
  // post again or drop the payment.
  await payNow(phone);
  await payNow(phone);
  await expect(row(page, 'Wallet')).toBeDisabled();
  await phone.pressBack();
  reply();
  await expectSuccess(phone);
  // An array in `toMatchObject` must match in length too, so this one entry also proves that three
  // presses posted one order.
  expect(postedOrders(backend)).toMatchObject([
    { use_wallet: true, payment_gateway: null, checkout_last4: '4242', checkout_cvv: '123' },
  ]);
  expect(ledgerOf(backend)).toEqual({ wallet: 30, card: 70 });
});

test('a wallet that covers all needs no card, and earns no cashback', async ({ page, phone, backend }) => {
  // The balance has to be changed before the checkout opens, so that the app is given 150 and not
  // the usual 30.
  Object.assign(backend.world.users[0] ?? {}, { walletBalance: 150 });
  await openCheckout(phone);
  await chooseNewCard(page);
  await row(page, 'Wallet').click();
  // The card form was opened first on purpose: its absence now is the effect of ticking the
  // wallet.
  await expect(phone.field('Card Number')).toBeHidden();
  await expect(row(page, 'Loyalty Programs')).toBeDisabled();
  await phone.shot('checkout-wallet');
  await payNow(phone);
  await expectSuccess(phone);
  // `toBeHidden` also passes for text that has not been drawn yet, so it has to follow
  // `expectSuccess`.
  await expect(phone.text(/^You earned/)).toBeHidden();
  expect(ledgerOf(backend)).toEqual({ wallet: 100 });
});

test('after failures of the server the wallet is unticked, and the card pays all', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await row(page, 'Wallet').click();
  // A script without `times` serves one request, so every round sets its own. Status 200 with an
  // HTML body has to fail like the 500, since it holds no order that could be read.
  for (const status of [500, 200]) {
    backend.script('POST /reservations', { status, body: '<html>Gateway</html>' });
    await payBySavedCard(page, phone);
    await phone.answerAlert('Failed');
  }
  // The second press on the row unticks it. Only the third order goes without the wallet, which is
  // why the list below ends in `false` and the card pays the full 100.
  await row(page, 'Wallet').click();
  // The order itself succeeds here, but with a null where a list could be expected, and the
  // success screen has to cope with it.
  backend.script('POST /reservations', { edit: (reply: object) => ({ ...reply, related_activities: null }) });
  await payBySavedCard(page, phone);
  await expectSuccess(phone);
  expect(postedOrders(backend).map(({ use_wallet }) => use_wallet)).toEqual([true, true, false]);
  expect(ledgerOf(backend)).toEqual({ card: 100 });
});

test('a declined saved card is removed, and after the last one the form shows', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await payBySavedCard(page, phone, '0002');
  await phone.answerAlert('Your bank declined this card');
  // The check before each removal shows where the selection goes: first the card that was
  // declined, then the one that is left. With that one gone too, `typeCard` can only work if the
  // form has opened by itself.
  for (const last4 of ['0002', '4242']) {
    await expect(radio(page, `****${last4}`)).toBeChecked();
    await phone.button(`Remove ****${last4}`).click();
    await phone.answerAlert('Do you want to delete this card?');
  }
  await row(page, 'Wallet').click();
  await typeCard(page);
  await page.getByRole('switch', { name: 'Save this card for next time' }).click();
  await payNow(phone);
  await decideOnPage(page);
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ wallet: 30, card: 70 });
  // A wallet share of 30 is enough to lose the cashback, although the card pays 70.
  await expect(phone.text(/^You earned/)).toBeHidden();
  // Both saved cards were removed above, so the single entry is the card typed afterwards and kept
  // by the switch.
  expect(backend.world.payments.cards[501]).toMatchObject([{ last4: '4242' }]);
});

test('Apple Pay asks for what the wallet leaves; a dismissed sheet posts nothing', async ({ page, phone, backend }) => {
  await openCheckout(phone, 'ios');
  await phone.tab('Apple Pay').click();
  await row(page, 'Wallet').click();
  await phone.shot('checkout-apple-pay');
  await phone.button('Apple Pay').click();
  // The payment sheet is answered like an alert. The two rounds match different lines of it, the
  // total of 70.00 and the wallet's -30.00, so both are checked.
  await phone.answerAlert('TaVO: 70.00 SAR', 'Cancel');
  await phone.button('Apple Pay').click();
  await phone.answerAlert('Tavo Wallet: -30.00 SAR', 'Approve');
  await expectSuccess(phone);
  // Two sheets were opened and one was cancelled, so a second order here would mean that the
  // cancelled sheet posted.
  expect(postedOrders(backend)).toHaveLength(1);
  expect(ledgerOf(backend)).toEqual({ wallet: 30, card: 70 });
  // The log may also hold the dismissed sheet, so the check looks for one successful entry
  // anywhere in it.
  expect(await phone.asked('applePay')).toContainEqual(expect.objectContaining({ result: 'success' }));
  expect(await phone.asked('storeReview')).toMatchObject([{ action: 'request' }]);
});

test('Tamara refuses a phone, is cancelled on its page, and leaves no trace', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await phone.tab('Tamara').click();
  await phone.field('Phone number').fill(UNSERVED_PHONE);
  await payNow(phone);
  // The refusal appears as text on the form, not as an alert, so the number can be corrected in
  // place.
  await expect(phone.text('The service is not available for this number')).toBeVisible();
  await phone.shot('checkout-tamara');
  await phone.field('Phone number').fill(SERVED_PHONE);
  await payNow(phone);
  await decideOnPage(page, 'decline');
  await phone.answerAlert('Failed');

  await phone.tab('Credit Card').click();
  await payBySavedCard(page, phone);
  await expectSuccess(phone);
  // The first order carries the served number, which proves that the refused number produced no
  // order before it.
  const [tamara, card] = postedOrders(backend);
  expect(tamara).toMatchObject({ payment_gateway: 'tamara', tamara_instalments: 4, tamara_phone: SERVED_PHONE });
  // The order is searched as text, so a leftover Tamara value is found at any depth and under any
  // key.
  expect(JSON.stringify(card)).not.toContain('tamara');
  expect(ledgerOf(backend)).toEqual({ card: 100 });
});

test('STC Pay takes a phone, refuses a wrong code, and pays with the right one', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await phone.tab('STC Pay').click();
  await phone.field('Phone number').fill(SERVED_PHONE);
  // The field must reject this +971 number and keep what it held, so the value is compared with
  // the first number.
  await phone.field('Phone number').fill('+971501234567');
  await expect(phone.field('Phone number')).toHaveValue(SERVED_PHONE);
  await payNow(phone);
  await phone.field('Enter OTP').fill('000000');
  // Once the code is asked for, the general pay button gives way to the one that submits the code.
  await expect(phone.button('Pay Now')).toBeHidden();
  await phone.button('Pay With Stc').click();
  await expect(page.getByRole('alert')).toHaveText('The code is not correct');
  await phone.shot('checkout-stc');
  // The field stays open after a wrong code, and the right one is sent without starting the
  // payment again.
  await phone.field('Enter OTP').fill('123456');
  await phone.button('Pay With Stc').click();
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ carrier: 100 });
});

test('a page that is closed by hand after its approval counts as paid', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await chooseNewCard(page);
  await typeCard(page);
  await payNow(phone);
  await approveUnseen(page);
  // The app has seen no return address, so closing the page cannot simply count as giving up: the
  // success screen shows only if the approval is found out in another way.
  await phone.button('Close').click();
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ card: 100 });
  await phone.button(/^You earned 5.00 SAR/).click();
  await expect.poll(phone.route).toBe('Wallet');
});

test('a page that is left offline after its approval is not paid twice', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await chooseNewCard(page);
  await typeCard(page);
  await payNow(phone);
  // This page is closed without a decision, so the first order stays unpaid and the checkout
  // returns. The approval below belongs to the second order.
  await phone.button('Close').click();
  await expectCheckout(phone);

  await payNow(phone);
  await approveUnseen(page);
  // The status requests have to start failing before the page is left, because leaving it is what
  // makes the app ask. `Infinity` keeps them failing through repeated tries until `reconnect`
  // lifts the script.
  const reconnect = backend.script('/payment_status', { drop: 'before', times: Infinity });
  await phone.pressBack();
  await expectCheckout(phone);
  reconnect();
  // This third press must discover that the second order is paid. If it posted anew, the count
  // would be three and the ledger could reach 200.
  await payNow(phone);
  await expectSuccess(phone);
  expect(postedOrders(backend)).toHaveLength(2);
  expect(ledgerOf(backend)).toEqual({ card: 100 });
});

test("a bank's page that fails is tried again only until it has loaded", async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await chooseNewCard(page);
  await typeCard(page);
  // The pattern is kept in a constant because `unroute` has to be given the same matcher as
  // `route`.
  const isPage = /\/pay\/./;
  await page.route(isPage, (route) => route.abort());
  await payNow(phone);
  await expect(phone.button('Retry')).toBeVisible();
  await phone.shot('checkout-page-fails');
  await page.unroute(isPage);
  await phone.button('Retry').click();
  await expect(pageButton(page, 'approve')).toBeVisible();

  // The page has loaded by now, so this abort hits the request that carries the decision, not the
  // first load.
  await page.route(isPage, (route) => route.abort());
  await decideOnPage(page);
  await expect(phone.text(/^The payment page could not be loaded/)).toBeVisible();
  // A page that had loaded may already have taken a decision, so loading it again is no longer
  // offered.
  await expect(phone.button('Retry')).toHaveCount(0);
  await phone.shot('checkout-page-lost');
  // The family may take the page's own button or the header's.
  await phone.button('Close').first().click();
  await phone.answerAlert('This order may be paid already');
  await expectCheckout(phone);
  // The aborted request did not reach the bank, so nothing is booked even though the app has to
  // warn that the order may be paid.
  expect(ledgerOf(backend)).toEqual({});
});

test('the older page stays at a return address, and reports once when it posts', async ({ page, phone, backend }) => {
  await phone.start({ city: 2, member: true });
  backend.script('/reservations/7/payment_status', { body: { payment_status: 'paid' } });
  // The callback is a function and cannot be passed in from the test, so it is built inside the
  // page. The handle keeps the same array, and what is pushed into it later can still be read at
  // the end.
  const reported = await page.evaluateHandle(() => {
    const statuses: unknown[] = [];
    const url = `${location.origin}/reservations/7/payments/new?status=authorized`;
    const params = { url, reservationID: 7, callback: (status: unknown) => void statuses.push(status) };
    window.app.open('ModalNavigator', { screen: 'TavoPayment', params });
    return statuses;
  });
  // Finding this text inside the iframe shows that the return address alone does not close the
  // older page.
  await expect(page.frameLocator('iframe').getByText('Your payment went through')).toBeVisible();
  // The bridge object has to exist in the frame before the next line calls it.
  await page.waitForFunction('frames[0].ReactNativeWebView');
  // Two messages are posted in one go, and the single entry expected below shows that the second
  // is ignored.
  await page.evaluate("['done', 'done'].forEach(frames[0].ReactNativeWebView.postMessage)");
  await expect.poll(phone.route).toBe('Home');
  expect(await reported.jsonValue()).toEqual([{ payment_status: 'paid' }]);
});

test('the success screen announces winnings, takes a rating and leads on', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  // The saved card has to be on screen before `/payment_informations` starts to fail, or there
  // might be none to pay with.
  await expect(page.getByRole('radio', { name: '****4242' })).toBeVisible();
  const winnings = { game_event_coins: 5, game_event_cashback: 10 };
  backend.script('POST /reservations', { edit: (reply: object) => ({ ...reply, ...winnings }) });
  backend.script('/payment_informations', { status: 500, times: Infinity });
  await payBySavedCard(page, phone);
  // The winnings come one after the other: closing the coins uncovers the cashback, so the order
  // of this list matters.
  for (const won of ['5 Tavo Coins', '10 SAR in your wallet']) {
    await expect(phone.text(won)).toBeVisible();
    await phone.shot('checkout-winnings');
    await phone.button('Close').click();
  }
  await phone.button('Rate TaVO').click();
  await expect.poll(() => phone.stored('rated')).toBe('true');
  expect(await phone.asked('storeReview')).toMatchObject([{ action: 'request' }]);
  await page
    .getByRole('button', { name: /out of 5 stars/ })
    .first()
    .click();
  await expect.poll(phone.route).toBe('Activity');
  await phone.pressBack();
  await phone.button('Home').click();
  await expect.poll(phone.route).toBe('Home');
  // The failing payment information has to stay silent: an alert about it would cover a payment
  // that succeeded.
  expect(await phone.asked('alert')).toEqual([]);
});

test('in Arabic the card and the code are typed from the left', async ({ page, phone, backend }) => {
  await phone.start({ city: 2, member: true, locale: 'ar' }, { os: 'ios' });
  await orderTwoAdults(phone, 'اشترِ الآن');
  await row(page, 'المحفظة').click();
  await phone.shot('checkout-ar-saved-card');
  // The points are ticked here and unticked after the code was typed. The ledger of 30 and 70 at
  // the end shows that they paid nothing.
  await row(page, 'برامج الولاء').click();
  await phone.button('ادفع').click();
  await phone.field('رقم الجوال').fill(SERVED_PHONE);
  // These are Arabic-Indic digits for 20, as an Arabic keyboard would give them.
  await page.getByRole('textbox').nth(1).fill('٢٠');
  await phone.shot('checkout-ar-points');
  await phone.button('متابعة').click();
  await typeCode(phone);
  // A missing box gives NaN, and a comparison with NaN fails. A default of 0 could let the check
  // pass without any box.
  const startOf = async (place: number) => (await phone.field(`الرقم ${place} من الرمز`).boundingBox())?.x ?? NaN;
  // Arabic runs from the right, but the first digit of the code still has to stand to the left of
  // the fourth.
  expect(await startOf(1)).toBeLessThan(await startOf(4));
  await phone.shot('checkout-ar-code');
  await row(page, 'برامج الولاء').click();

  await page.getByRole('radio').first().click();
  // The same card number in Arabic-Indic digits: the payment goes through only if they are turned
  // into 4242 and so on.
  await typeCard(page, '٤٢٤٢٤٢٤٢٤٢٤٢٤٢٤٢');
  await expect(page.locator('input[autocomplete="cc-number"]')).toHaveCSS('direction', 'ltr');
  await page.getByRole('switch').click();
  await phone.shot('checkout-ar-new-card');
  await payNow(phone);
  await decideOnPage(page);
  await expectSuccess(phone);
  await phone.shot('checkout-ar-success');
  expect(ledgerOf(backend)).toEqual({ wallet: 30, card: 70 });
});

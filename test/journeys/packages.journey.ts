/*
 * Drives the app in a browser through buying single packages and two-part bundles, from a link or
 * the home to the paid order. The journeys press the app's buttons through `phone`, answer the
 * bank through `page`, and prepare or inspect the server through `backend`. What the screen says
 * is checked on the way, and where money moves the ledger is compared at the end, so a right total
 * with a wrong charge still fails. Changes to the backend's world come before the step that makes
 * the app read them, because the app keeps what it has loaded.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Phone } from '../support/journey';
import { expectRoute } from '../support/steps/activity';
import {
  decideOnPage,
  expectSuccess,
  ledgerOf,
  pageButton,
  payBySavedCard,
  SERVED_PHONE,
} from '../support/steps/checkout';
import { row } from '../support/steps/olderCheckout';
import { addTickets, agreeToTerms, buyNow, fillContact, pickDay, pickTime } from '../support/steps/tickets';

/**
 * Method and path together, so that counting these requests counts bookings made and not other
 * calls.
 */
const POST = 'POST /package_reservations';

const openHomesBundle = (phone: Phone) => phone.button('Two days out, one price').click();

/** This page stays after the bank's answer, until it is closed. */
async function closePage(page: Page, phone: Phone, decision: 'approve' | 'decline') {
  // Waiting for the decision's button to go ensures that the bank's page has taken the answer
  // before it is closed. The close label is matched in English or Arabic.
  await decideOnPage(page, decision);
  await expect(pageButton(page, decision)).toHaveCount(0);
  await phone.button(/^(Close|إغلاق)$/).click();
}

/**
 * The terms come before the pay button. What follows depends on the amount: a sum left for the
 * card opens the bank's page, which the caller must answer with `closePage`, while a wallet that
 * covers the total goes straight to the result.
 */
async function pay(page: Page, phone: Phone) {
  await agreeToTerms(page);
  await phone.button('Buy Pay').click();
}

/** Riyadh's bundle up to its summary: 160 less 15 %. */
async function chooseInRiyadh(phone: Phone) {
  // Expects the bundle's order to be open already. The first part takes two adults, the second a
  // day and two single tickets, and Next leads to the summary.
  await addTickets(phone, 'Adult', 2);
  await phone.button('Buy first vouchers').click();
  await pickDay(phone);
  await addTickets(phone, 'Single ticket', 2);
  await phone.button(/^Next/).click();
  // 15 % of 160 is 24, which leaves 136. Waiting for it here means callers go on from a finished
  // summary.
  await expect(phone.text('136 SAR')).toBeVisible();
}

test('a guest follows a link, buys two packages and finds them among the tickets', async ({ phone, page, backend }) => {
  await phone.start({ account: { is_guest: true } });
  // The link comes over a modal, which the bank's page must not return to.
  await phone.open('ModalNavigator', { screen: 'RaynaTerms', params: { terms: 'Small print' } });
  // The modal has to be up before the link arrives, or the journey would not test a link that
  // comes over one.
  await expectRoute(phone, 'RaynaTerms');
  await phone.openLink('/packages/802');
  await expect(phone.button('Share')).toBeVisible();
  await phone.button(/^Read these deals/).click();
  await phone.shot('package');
  await buyNow(phone);
  await addTickets(phone, 'Your Order', 2);
  // Two at 299 make 598, the sum the ledger must show as paid by card.
  await expect(phone.text('598.00 AED')).toBeVisible();
  await phone.shot('package-order');
  await fillContact(phone);
  await buyNow(phone);
  await closePage(page, phone, 'approve');
  await expect(phone.text('Booking successful')).toBeVisible();
  await phone.shot('package-paid');
  // More than one Close can be in the document, so the last is taken. Behind the result the order
  // must be disabled, so that a paid order can't be bought a second time.
  await phone.button('Close').last().click();
  await expect(phone.button('Buy Now').last()).toBeDisabled();
  expect(ledgerOf(backend)).toEqual({ card: 598 });

  await phone.pressBack();
  await phone.tab('My Tickets').click();
  await expect(phone.text(/598/)).toBeVisible();
  await phone.shot('package-tickets');
});

test("a member opens the home's package, and pays its options in the checkout", async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  await phone.button(/^Pick your own day/).click();
  await expect(phone.text('Family pass')).toBeVisible();
  await phone.shot('package-deal');
  await phone.button(/^Buy/).last().click();
  await addTickets(phone, 'Day pass', 2);
  await page.getByRole('switch').click();
  await phone.button('Choose city, Dubai').click();
  await phone.button('Sharjah').click();
  await expect(phone.text('145.00 AED')).toBeVisible();
  await phone.shot('package-options');
  await buyNow(phone);
  await expect(phone.text(/^2 Tickets - .*145\.00 AED$/)).toBeVisible();
  // The wallet is chosen before the card, so its 30 is used up first and the card pays the
  // remainder.
  await row(page, 'Pay With Tavo Wallet').click();
  await payBySavedCard(page, phone);
  await expectSuccess(phone);
  // 145 less the wallet's 30 leaves 115 for the card.
  expect(ledgerOf(backend)).toEqual({ wallet: 30, card: 115 });
});

test('a package whose price has risen since the start costs what it says', async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  // The home must have loaded the package at its old price before the backend changes it,
  // otherwise the app would simply read the new price from the start.
  await expect(phone.button(/^Family of four/)).toBeVisible();
  // The found record is changed in place. Were there no package 802, the empty object would take
  // the price instead and the wait for 399 would fail.
  Object.assign(backend.world.catalogue.packages.find(({ id }) => id === 802) ?? {}, { price: 399 });
  await phone.button(/^Family of four/).click();
  await expect(phone.text('399 AED')).toBeVisible();
  await phone.shot('package-risen');
  await phone.button(/^Buy/).last().click();
  await addTickets(phone, 'Your Order');
  await buyNow(phone);
  await expect(phone.text(/^1 Tickets - .*399\.00 AED$/)).toBeVisible();
  await payBySavedCard(page, phone);
  await expectSuccess(phone);
  // The charge must follow the price on the package's page, not the one the home was loaded with.
  expect(ledgerOf(backend)).toEqual({ card: 399 });
});

test('a member books a bundle step by step, and pays once', async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  await phone.openLink('/packages/801');
  await expect(phone.button('Buy Now')).toBeEnabled();
  // The bundle can be bought but offers no favourites button, unlike the package in the last
  // journey.
  await expect(phone.button('Add to favorites')).toHaveCount(0);
  await buyNow(phone);
  await expect(phone.text('Huda’s Family Diary')).toBeVisible();
  await phone.shot('bundle');
  await buyNow(phone);
  await addTickets(phone, 'Day pass', 2);
  await expect(phone.text('135.00 AED')).toBeVisible();
  await phone.shot('bundle-first');
  // The second press of a double press must neither skip the next part nor start it twice: its day
  // and tickets still have to be there to choose.
  await phone.button('Buy first vouchers').dblclick();
  await pickDay(phone);
  await addTickets(phone, 'Evening safari, Adults', 2);
  await addTickets(phone, 'Evening safari, Children');
  await pickTime(page, '16:00');
  await expect(phone.text('466.00 AED')).toBeVisible();
  await phone.shot('bundle-second');
  await phone.button(/^Next/).click();

  // 10 % off 586 is 527.4. This is read before the wallet is chosen, so the discount is checked
  // apart from the credit.
  await expect(phone.text('527.4 AED')).toBeVisible();
  await row(page, 'Pay with wallet credit').click();
  // The wallet's 30 comes off the discounted sum: 527.4 less 30 is 497.4, which is also what the
  // card is charged.
  for (const text of ['586 AED', '10% off', '-30.00 AED', '497.4 AED']) await expect(phone.text(text)).toBeVisible();
  await phone.shot('bundle-summary');
  await pay(page, phone);
  await closePage(page, phone, 'approve');
  await expect(phone.text('Booking successful')).toBeVisible();
  expect(ledgerOf(backend)).toEqual({ wallet: 30, card: 497.4 });
});

test('a visitor becomes a guest, redeems points, is declined, and gets them back on leaving', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ city: 2 });
  await openHomesBundle(phone);
  await buyNow(phone);
  // Becoming a guest leads back to the package, not into the order, so Buy Now has to be pressed
  // again.
  await phone.button('Continue As Guest').click();
  await expectRoute(phone, 'PackagesScreen');
  await buyNow(phone);
  await chooseInRiyadh(phone);

  // Goes from the summary back to the first part and adds one adult to the two already there. That
  // the earlier choices are kept shows in the three persons sent later.
  await phone.pressBack();
  await phone.button('Previous').click();
  await addTickets(phone, 'Adult');
  await phone.button('Buy first vouchers').click();
  // The second part is passed without choosing a day or tickets again, so it must have kept them.
  // The sum before the discount is now 210, and 15 % less is 178.5.
  await phone.button(/^Next/).click();
  await expect(phone.text('178.5 SAR')).toBeVisible();

  await phone.text('Qitaf by STC').click();
  await phone.button('Pay').click();
  await phone.field('Enter STC mobile number').fill(SERVED_PHONE);
  await phone.field('Qitaf points to redeem').fill('40');
  await phone.button('Enter').click();
  await phone.field('Enter OTP').fill('1234');
  await phone.button('Enter').click();
  await fillContact(phone);
  await pay(page, phone);
  await closePage(page, phone, 'decline');
  await expect(phone.text('Oops.. Something went wrong')).toBeVisible();
  await phone.button('Close').last().click();
  // A declined card leaves the order open with the points still redeemed, so the guest could try
  // again without redeeming twice.
  await expect(phone.text('Paid with points')).toBeVisible();
  await phone.shot('bundle-points');

  // Leaving is what gives the points back: the question has to be answered first, and then exactly
  // one reversal is expected.
  await phone.pressBack();
  await phone.answerAlert('Do you really want to cancel loyalty payment?');
  await expectRoute(phone, 'TicketsPackages');
  expect(backend.requests('/loyalty_partners/reverse')).toHaveLength(1);
  const bodies = [{ persons: 3, name: 'Huda Nasser' }, { persons: 2 }];
  // The array must match in length too, so both parts went out in one request and the decline
  // caused no second booking. The contact's name is checked on the first part.
  expect(backend.requests(POST)).toMatchObject([{ body: { package_reservation: { reservations_list: bodies } } }]);
  expect(ledgerOf(backend)).toEqual({});
});

test('a wallet that covers the home’s bundle needs no page, and nothing pays it again', async ({
  phone,
  page,
  backend,
}) => {
  // Set before the start, so that the app loads a balance above the 136 to be paid.
  Object.assign(backend.world.users[0] ?? {}, { walletBalance: 200 });
  await phone.start({ city: 2, member: true });
  await openHomesBundle(phone);
  await buyNow(phone);
  await chooseInRiyadh(phone);
  await row(page, 'Pay with wallet credit').click();
  await expect(phone.text('-136.00 SAR')).toBeVisible();
  // No `closePage` follows, because with nothing left for the card the result appears at once.
  await pay(page, phone);
  await expect(phone.text('Booking successful')).toBeVisible();
  await phone.button('Close').last().click();
  await expect(phone.button('Buy Pay')).toBeDisabled();
  await phone.shot('bundle-paid');

  await phone.button('Back').last().click();
  await expectRoute(phone, 'Home');
  // One booking and a single wallet charge of 136 show that coming back to the paid summary paid
  // nothing more.
  expect([backend.requests(POST).length, ledgerOf(backend)]).toEqual([1, { wallet: 136 }]);
});

test("a link offers Retry without a connection, and the package's city with one", async ({ phone, backend }) => {
  await phone.start({ member: true });
  // Loses the request for the package, so the page has to offer Retry. The question about the city
  // after the retry shows that the package then loaded.
  backend.script('/packages/812', { drop: 'before' });
  await phone.openLink('/packages/812');
  await expect(phone.button('Retry')).toBeVisible();
  await phone.shot('package-offline');
  await phone.button('Retry').click();
  await phone.answerAlert('switch to Riyadh', 'No');
  // Refusing the city closes the package and returns home, so the link has to be opened anew to
  // accept it.
  await expectRoute(phone, 'Home');

  await phone.openLink('/packages/812');
  await phone.answerAlert('switch to Riyadh', 'Yes');
  await phone.button('Add to favorites').click();
  // The favourite is saved by a request that runs on after the press, hence the polling. The id
  // kept is 605, not the 812 of the link.
  await expect.poll(() => backend.world.users[0]?.favoriteIds).toEqual([605]);
  await buyNow(phone);
  await addTickets(phone, 'Your Order');
  await expect(phone.text('199.00 SAR')).toBeVisible();
});

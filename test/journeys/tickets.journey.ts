/*
 * Takes orders for tickets from the choice of day, time and number up to the checkout, and checks
 * the price at each end: on the screen, in the order handed to the payments store and, where fees
 * apply, in the amount the server charges. startWithFees prepares the wallet and the fees that
 * expectCharged relies on, so a test that pays has to begin with it. Dates are counted from today,
 * which keeps them in the future whenever the tests run. Refusals are provoked one after another
 * on the same form, so each test also shows that an earlier answer does not spoil the later order.
 */
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';

import type { Backend } from '../../server';
import { expect, test, type Phone } from '../support/journey';
import {
  addTickets,
  agreeToTerms,
  buyNow,
  expectCheckout,
  fillAddress,
  fillContact,
  openTickets,
  pickDay,
  pickTime,
  tapDay,
} from '../support/steps/tickets';

const inDays = (days: number) => dayjs().add(days, 'day');

/**
 * Reads the order from the store inside the page and joins its total to its body. With no order
 * yet, the result holds no useful fields and the comparison fails with a readable difference
 * instead of an exception.
 */
const handedOver = (page: Page) =>
  page.evaluate(() => {
    const { body, total } = window.app.stores.NewPaymentsStore.order ?? {};
    return { ...body, total };
  });

async function startWithFees(phone: Phone, backend: Backend, locale: 'en' | 'ar' = 'en') {
  // The balance is set before the start, so that the app loads it with the member. expectCharged
  // waits for exactly this 1000.
  Object.assign(backend.world.users[0] ?? {}, { walletBalance: 1000 });
  await phone.start({ member: true, locale });
  // They rise after the start, and count for each order that starts later.
  backend.world.config.service_fees = { apply: true, percentage: 5, amount: 2.5 };
}

/** The server prices the order by itself, and must come to what the screen showed. */
async function expectCharged(page: Page, backend: Backend, amount: number) {
  // Paying has to wait until the checkout has handed its navigation to the store and the balance
  // is loaded. Earlier, the wallet would have nothing to pay with.
  await page.waitForFunction(() => {
    const { navigation, walletBalance } = window.app.stores.NewPaymentsStore;
    return navigation && walletBalance === 1000;
  });
  await page.evaluate(() => {
    const { NewPaymentsStore } = window.app.stores;
    NewPaymentsStore.setWalletChecked(true);
    // The payment is started without waiting for its end. Its outcome is read from the ledger,
    // where a single entry also shows that nothing was charged twice.
    void NewPaymentsStore.pay();
  });
  await expect.poll(() => backend.world.ledger).toMatchObject([{ source: 'wallet', amount }]);
}

async function applyCode(phone: Phone, code: string, answer: string) {
  await phone.field('Promo Code').fill(code);
  // The button reaches the field's border.
  const field = phone.button('Apply').locator('..');
  const { width = 0 } = (await field.boundingBox()) ?? {};
  // Taps 4 pixels inside the right edge of the box around the button, not the middle of the
  // button, to show that the outer strip reacts as well.
  await field.click({ position: { x: width - 4, y: 24 } });
  await phone.answerAlert(answer);
}

/**
 * Tries to buy, reads the reason and closes the message, so the form is free for the next step.
 */
async function expectRefusal(phone: Phone, message: string) {
  await buyNow(phone);
  await expect(phone.text(message)).toBeVisible();
  await phone.button('OK').click();
}

test('own tickets with a delivery and a code come to 259.00', async ({ phone, page, backend }) => {
  await startWithFees(phone, backend);
  await openTickets(phone, 501, { activity: { id: 501, book_now: 'tavo', referral_code: 'AB12' }, timeOption: '701' });
  await addTickets(phone, 'Day pass');
  await addTickets(phone, 'Family pass');
  await phone.shot('own');
  await expect(phone.field('Name')).not.toBeEditable();

  // Turns on the delivery. Sharjah shows 297.50 with the fee included; going back to Dubai gives
  // 285 + 2.50 = 287.50, so the city changes the price by 10.
  await page.getByRole('switch').click();
  await phone.button('Choose city, Dubai').click();
  await phone.shot('own-cities');
  await phone.button('Sharjah').click();
  await expect(phone.text('297.50 AED')).toBeVisible();
  await phone.button('Choose city, Sharjah').click();
  await phone.button('Dubai').click();

  // The wrong code comes first, to show that a refusal leaves the field open for another try. Once
  // a code is accepted, the field is locked.
  await applyCode(phone, 'WRONG', 'Invalid promo code!');
  await applyCode(phone, 'KIDS10', '10% off');
  await expect(phone.field('Promo Code')).not.toBeEditable();
  // The lines add up: 285 for the order, 2.50 for the capped fee and -28.50 for the 10% off make
  // 259.00. The discount is taken from the 285 and leaves the fee alone.
  for (const line of ['285', '2.50', '-28.50', 'Total (3) Ticket', '259.00 AED']) {
    await expect(phone.text(line)).toBeVisible();
  }
  await phone.button('Service Fees').click();
  await expect(phone.text(/This is 5% of your purchase .* capped at 2.5 AED/)).toBeVisible();
  await phone.button('OK').click();
  await phone.shot('own-summary');

  await buyNow(phone);
  await expectCheckout(phone);
  // The first two details hold 2 and 1 adults, which make the 3 persons. The third has its own
  // price row and adds nobody to the count.
  expect(await handedOver(page)).toMatchObject({
    total: 259,
    persons: 3,
    comment: 'KIDS10',
    referral_code: 'AB12',
    email: 'sara@example.test',
    tavo_details_attributes: [{ total_adults: 2 }, { total_adults: 1 }, { price_group_row_id: 88 }],
  });
  await expectCharged(page, backend, 259);
});

test("the supplier's tickets need terms and a confirmed time, and come to 448.50", async ({ phone, page, backend }) => {
  const times = page.getByRole('radio');
  await startWithFees(phone, backend);
  await openTickets(phone, 502);
  await pickDay(phone, 2);
  await addTickets(phone, 'Evening safari, Adults');
  await expect(times).toHaveText(['10:00 AM', '04:00 PM', '06:30 PM']);
  // On a phone, their strip takes no taps outside its own box.
  expect((await times.first().locator('..').boundingBox())?.height).toBeGreaterThanOrEqual(44);
  // Fixes how many calls the choice costs, so needless repeated requests to the supplier would
  // show up here.
  expect(backend.requests('/Tour/timeslot')).toHaveLength(1);
  expect(backend.requests('/Tour/availability')).toHaveLength(4);
  await pickTime(page, '10:00 AM');

  // Picking the same day again keeps the chosen time. Moving to another day drops the tickets,
  // which is why the next attempt to buy asks for at least one.
  await pickDay(phone, 2);
  await expect(page.getByRole('radio', { name: '10:00 AM' })).toBeChecked();
  await pickDay(phone, 3);
  await expectRefusal(phone, 'Please select at least one ticket');

  await addTickets(phone, 'Private car, Adults');
  await expect(phone.text('There is no available times for this event')).toBeVisible();
  await phone.button('Decrease: Private car, Adults').click();
  await addTickets(phone, 'Evening safari, Adults', 2);
  await pickTime(page, '06:30 PM');
  // The child makes the group too large for 06:30 PM or otherwise unfit for it: that time leaves
  // the list, and the choice goes with it.
  await addTickets(phone, 'Evening safari, Children');
  await expect(times).toHaveText(['10:00 AM', '04:00 PM']);

  await expectRefusal(phone, 'Please agree with the terms and conditions');
  await page.getByRole('link', { name: 'terms and conditions' }).click();
  await expect(phone.text('Please arrive 15 minutes early.')).toBeVisible();
  await phone.shot('terms');
  await phone.button('Close').click();
  await agreeToTerms(page);
  // With the terms accepted, the lost time is the next thing to be named. The terms are asked for
  // first although both were missing.
  await expectRefusal(phone, 'Please choose time first');
  await pickTime(page, '04:00 PM');
  await phone.shot('supplier');
  await applyCode(phone, 'SAVE20', '20 AED off');
  // Two adults and a child come to 466. With the capped fee of 2.50 and the 20 off, that makes
  // 448.50.
  await expect(phone.text('448.50 AED')).toBeVisible();

  await buyNow(phone);
  await expectCheckout(phone);
  expect(await handedOver(page)).toMatchObject({
    total: 448.5,
    reservation_date: inDays(3).format('DD-MM-YYYY'),
    rayna_details_attributes: [{ total_adults: 2, total_childs: 1, time: '04:00 PM', rayna_time_slot_id: 9003 }],
  });
  await expectCharged(page, backend, 448.5);
});

test("the platform's tickets keep to a slot's places, and come to 37.80", async ({ phone, page, backend }) => {
  await startWithFees(phone, backend);
  let tellFees = () => {};
  // Holds the configuration, and the fees with it, until tellFees is called. Until then the screen
  // shows prices without a fee.
  backend.script('/app_configurations', { delay: new Promise<void>((resolve) => (tellFees = resolve)) });
  await openTickets(phone, 503);
  await expect(phone.text('Socks')).toBeVisible();
  await expectRefusal(phone, 'Please select at least one ticket');
  // Little sibling cannot be chosen by itself: its button appears once an Entry ticket has been
  // added.
  await expect(phone.button('Increase: Little sibling')).toBeHidden();
  await addTickets(phone, 'Entry', 5);
  await expect(phone.button('Increase: Little sibling')).toBeVisible();
  await expectRefusal(phone, 'Please select a date');
  // For the preset day, and for the one that is tapped.
  backend.script('/availabilities', { status: 500, times: 2 });
  await pickDay(phone);
  await expect(phone.button('Retry')).toBeVisible();
  await phone.shot('platform-failed');
  await phone.button('Retry').click();
  await expect(page.getByRole('radio')).toHaveText(['10:00', '14:00', '16:00']);
  await pickTime(page, '14:00');
  // The slot at 14:00 has places for 4, and 5 tickets are chosen. The time is refused and not
  // kept, as the next message shows.
  await phone.answerAlert('availability for 4 persons');
  await expectRefusal(phone, 'Please choose time first');

  // Four steps down leave one Entry, which fits, so the same time is now accepted. The two Duo
  // tickets then pass the limit of 4 and bring the warning back.
  await phone.button('Decrease: Entry').click({ clickCount: 4 });
  await pickTime(page, '14:00');
  await addTickets(phone, 'Duo', 2);
  await phone.answerAlert('availability for 4 persons');
  await phone.shot('platform');
  await applyCode(phone, 'PARTNER15', 'Sunrise Bank');
  // Typed over the accepted code but not applied. The order below still carries PARTNER15, so mere
  // text in the field changes nothing.
  await phone.field('Promo Code').fill('KIDS10');
  await expect(phone.text('35.70 AED')).toBeVisible();

  // On a slow line the fees come after the press.
  await buyNow(phone);
  // The fees arrive after the press on the button, and the order must wait for them. The total
  // grows from 35.70 to 37.80: the 2.10 is 5% of 42, the price before the discount of 6.30.
  tellFees();
  await expectCheckout(phone);
  expect(await handedOver(page)).toMatchObject({ total: 37.8, comment: 'PARTNER15', slot_id: 33, time: '14:00' });
  await expectCharged(page, backend, 37.8);
});

test("another activity's tickets leave the order as it is, to which a member adds a phone", async ({
  phone,
  page,
  backend,
}) => {
  Object.assign(backend.world.users[0] ?? {}, { phone: null });
  backend.world.config.user_phone_valid = true;
  // The phone is missing both on the server and in the stored account, so neither side can supply
  // it and the form has to ask.
  await phone.start({ member: true, account: { phone: null } });
  await openTickets(phone, 503);
  await pickDay(phone, 3);
  await pickTime(page, '10:00');
  await addTickets(phone, 'Entry', 2);
  await buyNow(phone);
  await expect(phone.text('Phone number is invalid or empty')).toBeVisible();
  await phone.button('OK').click();
  await phone.field('Your phone number').fill('+971501234567');
  await phone.shot('member-phone');

  await openTickets(phone, 502);
  await pickDay(phone, 5);
  // Returns from the other activity's tickets, where day 5 was picked. The first order must still
  // have its own activity, day 3, 10:00 and two persons.
  await phone.pressBack();
  await expect(page.getByRole('radio', { name: '10:00', exact: true })).toBeChecked();
  await buyNow(phone);
  await expectCheckout(phone);
  expect(await handedOver(page)).toMatchObject({
    ...{ activity_id: 503, persons: 2, time: '10:00', phone: '+971501234567' },
    reservation_date: inDays(3).format('DD-MM-YYYY'),
  });
});

test('a guest gives an address, is signed up once, and can correct the details', async ({ phone, page, backend }) => {
  await phone.start({ account: { is_guest: true } });
  await openTickets(phone, 515);
  await addTickets(phone, 'Class');
  await expect(phone.field('Promo Code')).toBeHidden();
  // This e-mail belongs to an existing account, so the sign-up of the guest is refused with the
  // advice to log in.
  await fillContact(phone, 'sara@example.test');
  await phone.shot('guest');
  await buyNow(phone);
  // Continuing with an empty address names a field to fill in, and no sign-up is sent yet.
  await phone.button('Continue').click();
  await expect(phone.text('Please fill in: Flat/Villa No.')).toBeVisible();
  await phone.shot('address');
  await fillAddress(phone);
  await phone.answerAlert(/log in/);

  await fillContact(phone);
  await buyNow(phone);
  await phone.button('Continue').click();
  // Presses the button again by keyboard right after Continue, while the sign-up may still be
  // running. The count below allows two requests in all: the refused one and a single successful
  // one.
  await phone.button('Buy Now').last().press('Enter');
  await expectCheckout(phone, 'PackageCheckout');
  expect(backend.requests('/users/guest')).toHaveLength(2);
  expect(await handedOver(page)).toMatchObject({ total: 85, delivery_detail_attributes: { area: 'Al Barsha' } });

  // Going back from the checkout opens the details for correction. A number that is too short is
  // refused here too, and the new e-mail has to reach the next order.
  await phone.pressBack();
  await phone.field('Your phone number').fill('+9665');
  await expectRefusal(phone, 'Phone number is invalid or empty');
  await fillContact(phone, 'huda.nasser@example.test');
  await buyNow(phone);
  await phone.button('Continue').click();
  await expectCheckout(phone);
  expect(await handedOver(page)).toMatchObject({ email: 'huda.nasser@example.test' });
});

test('no checkout opens for a guest who went elsewhere during the sign-up', async ({ phone, page, backend }) => {
  await phone.start({ account: { is_guest: true }, city: 2 });
  await openTickets(phone, 601);
  await addTickets(phone, 'Adult');
  await fillContact(phone);
  let answer = () => {};
  backend.script('/users/guest', { delay: new Promise<void>((resolve) => (answer = resolve)) });
  await buyNow(phone);
  const spinners = page.locator('[role=button][aria-busy=true]');
  // Makes sure that the sign-up is under way before the guest leaves; otherwise the held reply
  // would not be what is tested.
  await expect(spinners).toHaveCount(1);
  await phone.open('ActivityFlow', { screen: 'Activity', params: { id: 603 } });
  answer();
  // Once nothing is busy any more, the late reply has been dealt with. The route is therefore read
  // once, and must still be the activity that was opened meanwhile.
  await expect(spinners).toHaveCount(0);
  expect(await phone.route()).toBe('Activity');

  await phone.pressBack();
  // The abandoned attempt must not block the form: after going back, the same details can be
  // bought.
  await buyNow(phone);
  await expectCheckout(phone);
});

test("a day of the activity's own is proposed, whatever the last booking left", async ({ phone, backend }) => {
  // The activity runs from day 10 to day 14, on the weekday of day 12 alone. Five days in a row
  // hold that weekday once, so day 12 is the one fitting proposal, while the booking before it
  // left day 2.
  const own = { runs: [10, 14], weekdays: [inDays(12).day()] };
  Object.assign(backend.world.catalogue.activities.find(({ id }) => id === 506) ?? {}, own);
  await phone.start({ member: true });
  await openTickets(phone, 502);
  await pickDay(phone, 2);
  await openTickets(phone, 506);
  await expect(phone.text('Single ticket')).toBeVisible();
  await phone.button('Pick a date').click();
  await expect(phone.button(`${inDays(12).format('D MMMM YYYY')}, Picked`)).toBeVisible();
  await phone.shot('calendar');
  // Day 15 lies outside the run, so the tap is answered with the allowed range and day 12 stays
  // chosen.
  await tapDay(phone, inDays(15));
  await phone.answerAlert(`from ${inDays(10).format('DD-MM-YYYY')} to ${inDays(14).format('DD-MM-YYYY')}`);
  // The \D after the date stops a shorter day from matching the start of a longer one, as 1 would
  // match in 12.
  await expect(phone.button(new RegExp(`^Check availability for ${inDays(12).format('MMM D')}\\D`))).toBeVisible();
  // No day is barred: the server may know better than its list.
  await tapDay(phone, inDays(10));
  await expect(phone.button(new RegExp(`^Check availability for ${inDays(10).format('MMM D')}\\D`))).toBeVisible();
});

test('a search takes a range of days, up to 90 days ahead', async ({ phone, page, backend }) => {
  await phone.start();
  await phone.open('ModalNavigator', { screen: 'Datepicker', params: { todayDisabled: true } });
  await tapDay(phone, inDays(10));
  await tapDay(phone, inDays(18));
  await phone.shot('calendar-range');
  // One day past the limit of 90. The tap is turned down, and the range from day 10 to day 18 must
  // survive it, as the request shows.
  await tapDay(phone, inDays(91));
  await phone.answerAlert('Wow! You plan far ahead!');
  await phone.button(/^Search for .+ - /).click();
  const [date, end_date] = [10, 18].map((days) => inDays(days).format('YYYY-MM-DD'));
  await expect
    .poll(() => backend.requests('/search_results.json').map(({ body }) => body))
    .toContainEqual(expect.objectContaining({ date, end_date }));
  await expect(page.getByRole('heading', { name: 'Select a date' })).toBeHidden();
});

test('failing and sparse replies leave a way on', async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  // The replies are used up in the order they were added: the failing status on opening, the HTML
  // page on the first Retry and the sparse record on the second.
  backend.script('GET /activities/502', { status: 500 });
  backend.script('GET /activities/502', { body: '<html>Maintenance</html>' });
  await openTickets(phone, 502);
  await phone.answerAlert('Network Error');
  await expectRefusal(phone, 'Please select at least one ticket');
  await phone.shot('failed');
  const kept = ['id', 'book_now', 'tour_items'];
  backend.script('GET /activities/502', {
    // Empties each field of the record except the three in kept, so the screen has to manage
    // without the others.
    edit: (record: object) =>
      Object.fromEntries(Object.entries(record).map(([key, value]) => [key, kept.includes(key) ? value : null])),
  });
  await phone.button(/^(Retry|Try again)$/i).click();
  await phone.answerAlert('Network Error');
  await phone.button(/^(Retry|Try again)$/i).click();

  await pickDay(phone);
  // The loss of the times must not take the ticket away: after Retry the three times appear, and
  // adding one more makes two adults.
  backend.script('/Tour/timeslot', { status: 500 });
  await addTickets(phone, 'Evening safari, Adults');
  await phone.shot('times-lost');
  await phone.button(/^(Retry|Try again)$/i).click();
  await expect(page.getByRole('radio')).toHaveCount(3);
  await addTickets(phone, 'Evening safari, Adults');

  backend.script('POST /promo_codes', { body: '<html>Maintenance</html>' });
  await applyCode(phone, 'KIDS10', 'Oops.. Something went wrong');
  backend.script('POST /promo_codes', { body: { discount: null } });
  await applyCode(phone, 'KIDS10', 'Invalid promo code!');
  // Neither failed code changes the price. Two adults cost 371.00, with no fee because this test
  // sets none.
  await expect(phone.text('371.00 AED')).toBeVisible();
  await phone.button('Back').click();
  await expect.poll(phone.route).toBe('Home');
});

test('an installed app that is too old for the supplier leads to the store', async ({ phone, page }) => {
  await phone.start({ member: true });
  // The version is lowered in the running app, before the supplier's activity is opened.
  await page.evaluate(() => window.app.stores.DataStore.set({ coreVersion: '2.6.1' }));
  await openTickets(phone, 502);
  await phone.answerAlert('App update available', 'Open Play Store');
  // Answering the notice opens the store and also leaves the tickets, since the order could not be
  // finished in this version.
  await expect.poll(phone.route).toBe('Home');
  expect(await phone.asked('links')).toMatchObject([{ url: expect.stringContaining('play-store') }]);
});

test('in Arabic, the server is sent the same day and time', async ({ phone, page, backend }) => {
  await startWithFees(phone, backend, 'ar');
  await openTickets(phone, 502);
  await phone.button('اختر التاريخ').click();
  await phone.shot('ar-calendar');
  // Accepts the proposed day without tapping another. The order shows that it is tomorrow.
  await phone.button(/^تحقّق من التوفر في/).click();
  await addTickets(phone, 'رحلة سفاري مسائية, (ال)?(بالغ|كبار)', 2);
  await pickTime(page, '04:00 PM');
  await agreeToTerms(page);
  await phone.shot('ar-supplier');
  await phone.field(/خصم|ترويج/).fill('KIDS10');
  await phone.button('تطبيق').click();
  await phone.answerAlert('خصم 10%');
  // 371.00 less 10% is 333.90, and the capped fee of 2.50 makes 336.40. The two invisible
  // characters are the Unicode marks that isolate a right-to-left run; they are part of the text,
  // and without them it would not match exactly.
  await phone.text('\u2067336.40 درهم إماراتي\u2069').scrollIntoViewIfNeeded();
  await phone.shot('ar-summary');
  await buyNow(phone, 'اشترِ الآن');
  await expectCheckout(phone);
  // The screen is in Arabic, but the day goes out in Western digits and the time in the supplier's
  // own wording.
  expect(await handedOver(page)).toMatchObject({ reservation_date: inDays(1).format('DD-MM-YYYY'), time: '04:00 PM' });
});

test('on a phone that was folded since the start, the calendar is whole', async ({ phone, page }) => {
  await page.setViewportSize({ width: 430, height: 693 });
  await phone.start({ member: true });
  // The width shrinks after the start, so a size measured once at launch would be too wide. Both
  // month buttons must lie fully in view, which the ratio of 1 demands.
  await page.setViewportSize({ width: 320, height: 693 });
  await phone.open('ModalNavigator', { screen: 'Datepicker', params: {} });
  for (const name of ['Previous month', 'Next month']) await expect(phone.button(name)).toBeInViewport({ ratio: 1 });
});

/*
 * Follows members and guests through the profile: editing details, vouchers, pictures and help
 * pages, logging out and deleting the account. Most checks compare three places, namely the
 * screen, the account stored on the phone and the backend's record, because a change can reach one
 * and miss another. Failures are scripted before the press that meets them. The log-out journey
 * also searches everything the app still holds, and what it later sends, for traces of the family
 * that left.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Phone } from '@test/journey';
import { becomeGuest, khalid, logIn, storedAccount } from '../support/steps/account';
import { addPaidBooking, confirmedCards } from '../support/steps/bookings';

const SAVE = 'PATCH /users/501';
/**
 * Wider than the 1000 pixels the app is expected to keep, so that the reduction can be measured.
 */
const LARGE_PICTURE =
  '<svg xmlns="http://www.w3.org/2000/svg" width="3000" height="2000"><path d="M0 0h3000v2000H0z" fill="#fc4"/><circle cx="1500" cy="1000" r="600" fill="#38e"/></svg>';

/**
 * Matches the picture both as the inline JPEG and as the server's address for it, since either may
 * be showing when a check runs.
 */
const pictureIn = (page: Page) => page.locator('img[src^="data:image/jpeg"], img[src*="/avatars/"]');

async function openProfile(phone: Phone) {
  await phone.start({ member: true });
  await phone.tab('Profile').click();
  // The member's name shows that the profile has been filled, so callers can press its rows
  // straight away.
  await expect(phone.button('Name Sara Ahmed')).toBeVisible();
}

async function choosePicture(page: Page, phone: Phone) {
  await phone.button('Photo').click();
  // The wait is begun before the answer that opens the chooser and is awaited after it. Begun
  // later, it could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await phone.answerAlert('Change your photo', 'Photo library');
  await (await chooser).setFiles({ name: 'us.svg', mimeType: 'image/svg+xml', buffer: Buffer.from(LARGE_PICTURE) });
  await expect(pictureIn(page)).toHaveCount(1);
}

/**
 * Leaves the resulting alert to the caller, as a refused code and an accepted one differ there.
 */
async function redeem(phone: Phone, code: string) {
  await phone.button('Redeem vouchers').click();
  await phone.field('Coupon code').fill(code);
  await phone.button('Save').click();
}

/**
 * The state after an account is left: a city must be chosen before anything else. Continue stays
 * disabled until then, and going back must reveal neither a way to close the screen nor the
 * profile's tab.
 */
async function expectOnlyTheCityScreen(phone: Phone) {
  await expect.poll(() => phone.route()).toBe('CitySettings');
  await expect(phone.button(/Continue/)).toBeDisabled();
  await phone.pressBack();
  await expect(phone.button('Close')).toBeHidden();
  await expect(phone.tab('Profile')).toHaveCount(0);
  expect(await phone.route()).toBe('CitySettings');
}

test('a member adds a picture, a voucher and the ages of the children', async ({ phone, page, backend }) => {
  // Turns the stored order round, so that Lina comes first in the account. The screen must still
  // list Adam first, which shows that it sorts the children itself.
  backend.world.users[0]?.children.reverse();
  await openProfile(phone);
  await phone.shot('member');
  await expect(phone.button(/^(Adam|Lina) Ahmed/)).toHaveText([/Adam AhmedApril 12th, 2018/, /Lina/]);
  expect((await storedAccount(phone)).children[0].firstname).toBe('Lina');

  await choosePicture(page, phone);
  // The picture of 3000 by 2000 is reduced to a width of 1000 before it is shown.
  expect(await pictureIn(page).evaluate((picture: HTMLImageElement) => picture.naturalWidth)).toBe(1000);
  await expect.poll(() => backend.world.users[0]?.picture).not.toBeNull();

  await redeem(phone, 'NOTHING');
  await phone.answerAlert('Invalid code');
  // Makes a reading of the account fail around the voucher. The credit was given all the same, so
  // the success message must still come.
  backend.script('GET /users/501', { status: 500 });
  await redeem(phone, 'GIFT100');
  await phone.answerAlert('We Added 100 AED in Your Wallet');
  await expect(phone.button('Coupon code Activated')).toBeVisible();
  await redeem(phone, 'WELCOME25');
  await phone.answerAlert('We Added 25 AED in Your Wallet');
  // The wallet's 30 plus 100 and 25 makes 155, so both vouchers count in spite of the failed
  // reading.
  await expect(phone.button(/AED 155/)).toBeVisible();

  await phone.button('Age of kids').click();
  await phone.button('All ages').click();
  // Closing without saving must drop the choice of all ages. If it were kept, the stored ages
  // below would not be just 3.
  await phone.button('Close').click();
  await phone.button('Age of kids').click();
  await phone.button(/^3 /).click();
  await phone.shot('ages');
  await phone.button('Save').click();
  await expect(phone.button(/^Age of kids 3 /)).toBeVisible();
  await expect.poll(async () => (await storedAccount(phone)).userages).toEqual([3]);
  await phone.shot('member-middle');

  await phone.button(/^Lina Ahmed/).click();
  await expect.poll(() => phone.route()).toBe('ProfileKids');
});

test('faulty and refused details leave the account as it was', async ({ phone, page, backend }) => {
  await openProfile(phone);
  await phone.button('Name Sara Ahmed').click();
  await phone.shot('edit');
  const save = () => phone.button('Save information').click();

  // Forty letters without an @ must be refused as an address.
  await phone.field('E-mail address').fill('a'.repeat(40));
  await save();
  await phone.answerAlert('Invalid email address');

  await phone.field('Name').fill('Sara Saleh');
  // The address belongs to another account, so this time the server's refusal is shown.
  await phone.field('E-mail address').fill(khalid.email);
  await save();
  await phone.answerAlert(/Error.*(taken|already)/);
  // The form keeps what was typed for another try, while the stored account still has the old name
  // and address.
  await expect(phone.field('Name')).toHaveValue('Sara Saleh');
  expect(await storedAccount(phone)).toMatchObject({ name: 'Sara Ahmed', email: 'sara@example.test' });

  await phone.field('E-mail address').fill('saleh@example.test');
  // Changing the country makes the existing number invalid for it, so saving is refused until a
  // Jordanian number is entered.
  await phone.button(/United Arab Emirates/).click();
  await page.getByRole('dialog').getByPlaceholder('Search').fill('Jordan');
  await phone.text('Jordan').click();
  await phone.button('Confirm').click();
  await save();
  await phone.answerAlert('Phone number is invalid');

  await phone.field('Your phone number').fill('+962791234567');
  // A web page in place of the expected reply, as a network's sign-in page would give, must count
  // as a connection problem. It is repeated for up to nine requests, so the app's own further
  // attempts meet it too, and `mend` ends it early.
  const mend = backend.script(SAVE, { body: '<html>Sign in to this network</html>', times: 9 });
  await save();
  await phone.answerAlert('check your internet connection');
  mend();
  await save();
  await expect(phone.button('Name Sara Saleh')).toBeVisible();
  // The same form is saved without retyping, and all three details must arrive together.
  await expect
    .poll(() => backend.world.users[0])
    .toMatchObject({ name: 'Sara Saleh', email: 'saleh@example.test', phone: '+962791234567' });
});

test('after a log-out the next family finds nothing of the first', async ({ phone, page, backend }) => {
  // A paid booking, a picture and the saved card give the app something personal of each kind to
  // forget.
  addPaidBooking(backend);
  await openProfile(phone);
  await choosePicture(page, phone);
  await phone.tab('My Tickets').click();
  await expect(confirmedCards(page).first()).toBeVisible();
  // Loads the saved card into the store, so that its digits are there to be found before the
  // log-out.
  await page.evaluate(() => window.app.stores.UserStore.getPaymentInfoAndWallet());
  // Names, token, user path, phone, pictures and card digits of the first family. The second
  // family's details contain none of these, so a match after the change can only be a leftover.
  const traces = /sara|Ahmed|Adam|Lina|token-501|users\/501|501234567|data:image|avatars|"4242"/i;
  const everythingHeld = () =>
    page.evaluate(() => {
      const { UserStore, NewPaymentsStore } = window.app.stores;
      const { account, reservations, pastReservations } = UserStore;
      // Covers both browser storages, the stores that hold account, bookings and payment, and the
      // page's text, joined into one string to search.
      const held = [localStorage, sessionStorage, account, reservations, pastReservations, NewPaymentsStore];
      return JSON.stringify(held) + document.body.textContent;
    });
  // Shows that the search does see the card while it is there. Without this, the later checks
  // could pass by looking in the wrong place.
  expect(await everythingHeld()).toContain('"4242"');

  await phone.tab('Profile').click();
  // Puts the second member in Riyadh, the city chosen below.
  Object.assign(backend.world.users[1] ?? {}, { cityId: 2 });
  await phone.button('Log out').click();
  // Cancelling must leave the member logged in, with the profile still showing.
  await phone.answerAlert('Do you really want to leave us?', 'Cancel');
  await expect(phone.button('Name Sara Ahmed')).toBeVisible();
  await phone.button('Log out').click();
  await phone.answerAlert('Do you really want to leave us?', 'Ok');
  await expectOnlyTheCityScreen(phone);
  // Files kept outside the browser's storage are cleared by a request to the phone, and one such
  // request is expected.
  expect(await phone.asked('files')).toMatchObject([{ action: 'forgetPersonal' }]);
  // Marks the end of the first family's requests, so that the last check looks at what was sent
  // from here on.
  const earlier = backend.requests().length;
  expect(await everythingHeld()).not.toMatch(traces);

  await phone.button(/Choose city/).click();
  await phone.button(/Riyadh/).click();
  await phone.button(/Continue/).click();
  await phone.tab('Profile').click();
  await logIn(phone, khalid);
  await phone.tab('My Tickets').click();
  // Bookings must now be asked for with the second member's token.
  await expect.poll(() => backend.requests(/reservations/).at(-1)?.search).toContain('token-502');
  await phone.tab('Profile').click();
  await expect(phone.button('Name Khalid Nasser')).toBeVisible();
  await expect(phone.button(/SAR 0/)).toBeVisible();
  // Waits for the second account to be saved, so that this request is among those searched for
  // traces.
  await expect.poll(() => backend.requests('PATCH /users/502')).not.toEqual([]);

  await expect(pictureIn(page)).toHaveCount(0);
  expect(await page.evaluate(() => window.app.stores.UserStore.reservations)).toEqual([]);
  expect(await everythingHeld()).not.toMatch(traces);
  expect(JSON.stringify(backend.requests().slice(earlier))).not.toMatch(traces);
});

test('a guest becomes a member, and deletes the account', async ({ phone, page, backend }) => {
  await phone.start();
  await becomeGuest(page);
  await phone.tab('Profile').click();
  await expect(phone.text('Guest Account')).toBeVisible();
  // Deleting is not offered to a guest, who first has to complete the account with a password.
  await expect(phone.button('Delete account')).toHaveCount(0);
  await phone.shot('guest-menu');
  await phone.button('Log out').click();
  await phone.answerAlert('Complete your account first to keep them', 'Cancel');

  await phone.button('Name Huda Ali').click();
  await phone.field('Password').fill('secret12');
  await phone.field('Retype password').fill('secret12');
  await phone.button('Continue').click();
  // Completing the account leads to the home, so the profile has to be opened again.
  await expect(phone.tab('Home')).toHaveAttribute('aria-selected', 'true');
  await phone.tab('Profile').click();

  await phone.button('Delete account').click();
  const deletions = () => backend.requests('POST /delete_account_requests');
  await phone.field(/type 'DELETE'/).fill('keep');
  await expect(phone.button('Confirm')).toBeDisabled();
  // Spaces around the word and small letters are accepted, whereas another word leaves Confirm
  // disabled.
  await phone.field(/type 'DELETE'/).fill(' delete ');
  await phone.shot('delete');
  // The delay keeps the request open while the second press of the double press arrives, and one
  // request is expected. The failure then leaves the form usable for a second attempt.
  backend.script('POST /delete_account_requests', { status: 500, delay: 400 });
  await phone.button('Confirm').dblclick();
  await phone.answerAlert('Something went wrong');
  expect(deletions()).toHaveLength(1);

  await phone.button('Confirm').click();
  await phone.answerAlert('Your account has been deleted.', 'ok');
  // The deletion is followed by the ordinary log-out question, and accepting it clears the phone.
  await phone.answerAlert('Do you really want to leave us?', 'Ok');
  await expectOnlyTheCityScreen(phone);
  // The address must be gone from the backend's users and from the stored account alike.
  expect(JSON.stringify(backend.world.users) + (await phone.stored('@Tavo:account'))).not.toContain('huda@');
});

test('the help pages open, and a broken server leaves a way back', async ({ phone, page, backend }) => {
  await openProfile(phone);
  await phone.button('FAQ').click();
  // Found by the question mark in their names, and looked up anew at each use, so the same locator
  // serves when the list is empty.
  const questions = page.getByRole('button', { name: /\?/ });
  await questions.nth(0).click();
  await questions.nth(1).click();
  // Opening the second question must leave the first open.
  await expect(page.getByRole('button', { expanded: true })).toHaveCount(2);
  await phone.shot('faq');
  await phone.button('Back').click();

  // An error status, a web page instead of data, and data whose question is null. In all three
  // cases loading must end with no questions listed and Back still working.
  for (const script of [{ status: 500 }, { body: '<html>' }, { body: { question: null } }]) {
    backend.script(/frequently_asked_questions|translations/, { ...script, times: 2 });
    await phone.button('FAQ').click();
    await expect(phone.button('Back')).toBeVisible();
    await expect(page.getByLabel('Loading').filter({ visible: true })).toHaveCount(0);
    await expect(questions).toHaveCount(0);
    await phone.button('Back').click();
    // Opening and closing another entry shows that the profile still responds after the broken
    // page.
    await phone.button('Delete account').click();
    await phone.button('Close').click();
  }

  await phone.button('Privacy policy').click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Privacy policy' })).toBeVisible();
  await phone.shot('web');
  await phone.pressBack();
  await phone.button('Leave a review').click();
  expect(await phone.asked('storeReview')).toMatchObject([{ action: 'request' }]);
});

test('a record full of gaps still makes a profile, above the older bar too', async ({ phone, backend }) => {
  // A save may carry the missing phone to the server before the configuration is asked for.
  Object.assign(backend.world.config, { home_screen: 1, user_phone_valid: true });
  // Fields that the server sends as null. Together with the children below they must not stop the
  // profile from being drawn.
  const gaps = { name: null, phone: null, points_level: null, point_details: null, wallet: null, referral_code: null };
  const children = [{ date_of_birth: null }, { firstname: null, lastname: null, date_of_birth: '03-09-2022' }];
  // Lays the gaps over the reply to every reading of the account, so a later refresh can't fill
  // them in.
  backend.script('GET /users/501', { edit: (record: object) => ({ ...record, ...gaps, children }), times: Infinity });
  await phone.start({ member: true });
  await phone.tab('Profile').click();

  // A child without a name is called by its place in the list, and 03-09-2022 is read with the day
  // first.
  await expect(phone.button('Child #2 September 3rd, 2022')).toBeVisible();
  await expect(phone.button('Photo')).toHaveCount(0);
  await phone.shot('gaps');
  await phone.button('Invite friends').click();
  await expect.poll(() => phone.asked('share')).toMatchObject([{ title: 'TAVO' }]);
  await phone.button('Phone number').click();
  // With no phone on record the field begins with the country's code.
  await expect(phone.field('Your phone number')).toHaveValue('+971');
  await phone.shot('edit-classic');
  await phone.button('Save information').click();
  // Saving in spite of the gaps must return to the profile and not stop at the form.
  await expect.poll(() => phone.route()).toBe('Profile');
});

test('above a feed the profile knows when all locations are chosen, and has no interests to offer', async ({
  phone,
  page,
  backend,
}) => {
  backend.world.config.home_screen = 2;
  await openProfile(phone);
  await phone.button(/^Preferred location/).click();
  await page.getByRole('checkbox', { name: 'All locations' }).click();
  await phone.button('Save').click();
  const location = phone.button('Preferred location All locations');
  await expect(location).toBeVisible();
  // The choice is stored as a list of several areas, from which the profile has to recognise that
  // all were chosen.
  await expect.poll(async () => (await storedAccount(phone)).areas.length).toBeGreaterThan(1);
  // After a restart the label has to be worked out from the stored account, not from what the
  // screen remembered.
  await phone.restart();
  await phone.tab('Profile').click();
  await expect(location).toBeVisible();

  await phone.button(/^Main interest/).click();
  await expect(phone.text('No Result Founded')).toBeVisible();
  await phone.shot('interests-none');
});

test('in Arabic the Arabic word deletes the account', async ({ phone }) => {
  await phone.start({ member: true, locale: 'ar' });
  // Opened by its route, which is the same in both languages, unlike the tab's label.
  await phone.open('Profile');
  await expect(phone.button(/Sara Ahmed/)).toBeVisible();
  await phone.shot('member-ar');
  await phone.button(/Sara Ahmed/).click();
  await phone.shot('edit-ar');
  await phone.pressBack();
  await phone.button('الأسئلة الشائعة').click();
  await phone.button(/؟/).first().click();
  await phone.shot('faq-ar');
  await phone.pressBack();
  await phone.shot('member-middle-ar');

  await phone.button('حذف الحساب').click();
  // The Arabic word takes the place of DELETE, and Confirm has to accept it.
  await phone.field(/حذف/).fill('حذف');
  await phone.shot('delete-ar');
  await phone.button('تأكيد').click();
  await phone.answerAlert('تم حذف حسابك.', 'ok');
  // The log-out question that follows the deletion, accepted whatever its wording.
  await phone.answerAlert(/./);
  await expect.poll(() => phone.route()).toBe('CitySettings');
  // Found by its English label, although the journey ran in Arabic until the account was left.
  await expect(phone.button(/Continue/)).toBeDisabled();
  await phone.shot('left-ar');
});

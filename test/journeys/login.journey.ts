/*
 * Plays the ways into an account through the app's screens: log-in form, gate, modal, password
 * reset and a guest's completion. Each journey starts the phone, drives it by labels, and then
 * checks the same outcome from several sides: the route or tab on screen, the account held in the
 * page, and the requests that the backend received. Replies are scripted just before the step that
 * meets them, so the order of script and tap matters. The account steps are shared helpers, with
 * Sara as the usual member and Khalid as the second one.
 */
import { expect, test, type Phone } from '@test/journey';

import type { Backend } from '../../server';
import {
  accountOn,
  becomeGuest,
  khalid,
  logIn,
  openLoginModal,
  pickDate,
  sara,
  sendLogin,
} from '../support/steps/account';
import { openActivity } from '../support/steps/activity';

/**
 * Expected for a dropped request, a 500 and a page of HTML alike, whereas an empty body or a 401
 * counts as a refused log-in.
 */
const OFFLINE = 'check your internet connection';

/**
 * Gives the user part of each matching request body, so a journey can look at the last one with
 * at(-1) or search them all.
 */
const sentUsers = (backend: Backend, route: string) =>
  backend.requests(route).map(({ body }) => (body as { user: object }).user);

const openForm = (phone: Phone) => phone.open('ModalNavigator', { screen: 'NewLogin' });

/**
 * Fills one field after the other and touches only the labels it is given. A later call with one
 * label therefore leaves the other fields as they were, which the retyped password of the guest's
 * journey relies on.
 */
async function fill(phone: Phone, texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) await phone.field(label).fill(text);
}

test('refused log-ins leave nothing behind for the next one', async ({ phone, page, backend }) => {
  // gameTutorial starts as false so that the true expected at the end shows that Khalid's log-in
  // replaced the account's value.
  await phone.start({ account: { gameTutorial: false } });
  await openForm(phone);
  await phone.shot('login');
  await expect(phone.button('Log in with Apple')).toBeHidden();
  await sendLogin(phone, { ...sara, password: 'guess' });
  await phone.answerAlert('we could not log you in');
  // A refusal keeps what was typed, so the member can show the password and correct it.
  await expect(phone.field('User Email')).toHaveValue(sara.email);
  await phone.button('Show password').click();
  await expect(phone.field('Password')).toHaveValue('guess');

  for (const [reply, reason] of [
    [{ body: {} }, 'we could not log you in'],
    [{ status: 401, body: '' }, 'we could not log you in'],
    [{ status: 500 }, OFFLINE],
    [{ body: '<html>Welcome to the Wi-Fi</html>' }, OFFLINE],
    [{ drop: 'before' }, OFFLINE],
  ] as const) {
    // A scripted reply serves one request unless times says otherwise, so it has to be set anew in
    // each round, before the log-in that uses it.
    backend.script('POST /sessions', reply);
    await sendLogin(phone);
    await phone.answerAlert(reason);
  }

  for (const reply of [{ drop: 'before' }, { status: 401 }] as const) {
    backend.script('POST /sessions', reply);
    await phone.button('Log in with Google').click();
    await phone.button('Layla Hassan').click();
    // Only the dropped request has an alert to answer. The 401 is followed up after the loop, by
    // the count of requests and by the button that is no longer busy.
    if ('drop' in reply) await phone.answerAlert(OFFLINE);
  }
  // One wrong password, five scripted replies and two tries through Google make eight. It polls
  // because nothing on screen was awaited after the last try.
  await expect.poll(() => backend.requests('POST /sessions')).toHaveLength(8);
  await expect(phone.button('Log in')).toHaveAttribute('aria-busy', 'false');
  expect(await accountOn(page)).toMatchObject({ email: '', name: '', google: null });

  await logIn(phone, khalid);
  await expect(phone.tab('Home')).toHaveAttribute('aria-selected', 'true');
  // The Google tries came just before, so google being null here shows that nothing of them
  // travels with a log-in by password.
  expect(sentUsers(backend, 'POST /sessions').at(-1)).toMatchObject({ email: khalid.email, google: null });
  expect(await accountOn(page)).toMatchObject({ id: 502, gameTutorial: true });
});

test('a forgotten password is reset for the address that was typed', async ({ phone, backend }) => {
  await phone.start();
  await phone.open('Bookings');
  await phone.field('User Email').fill('nobody@example.test');
  await phone.shot('gate');
  await phone.button('Forgot your password?').click();
  await expect(phone.button('Reset password')).toBeVisible();
  await expect(phone.field('User Email')).toHaveValue('nobody@example.test');
  await phone.shot('forgot');
  await phone.button('Reset password').click();
  await phone.answerAlert('No user with that e-mail address found');

  // Text that is no address gets another answer than an unknown address: the alert carries the
  // reason, that the email is invalid.
  await phone.field('User Email').fill('sara');
  await phone.button('Reset password').click();
  await phone.answerAlert(/not sure what happened.*Email is invalid/);

  await phone.field('User Email').fill(sara.email);
  // Enter has to send the form just as the button did in the two tries before.
  await phone.field('User Email').press('Enter');
  await phone.answerAlert('We just sent you an email!');
  await expect.poll(phone.route).toBe('Profile');
  // Looks at the last request only, since the earlier tries may have reached the same route.
  expect(backend.requests('/reset_password').at(-1)?.body).toEqual({ email: sara.email });
});

// The detour through log-in, forgotten password and registration is the point: the activity given
// to the modal has to survive each of these changes of screen and the system's back button.
test("the modal's log-in returns to the activity that it was opened for", async ({ phone, page }) => {
  await phone.start();
  await openLoginModal(phone, { activity: { id: 501 } });
  await phone.button('Already have an account? Log in').click();
  await phone.button('Forgot your password?').click();
  await expect(phone.tab('Profile')).toBeVisible();
  await phone.button('Back to login').click();
  await phone.button(/^Don’t have an account/).click();
  await expect(phone.field('Name')).toBeVisible();
  await phone.pressBack();
  await logIn(phone);
  await expect.poll(phone.route).toBe('Activity');
  // The route name alone would also fit another activity, so the parameters are checked for 501.
  expect(await page.evaluate(() => window.app.params())).toMatchObject({ activity: { id: 501 } });
});

test('a member whose token the server refuses logs in to buy, and is asked no more', async ({ phone, backend }) => {
  // The member's own record stays refused for the whole journey, even after the log-in, while the
  // reservations are refused once. Going on to the tickets therefore can't depend on that record
  // being readable.
  backend.script('GET /users/501', { status: 401, times: Infinity });
  backend.script('GET /reservations', { status: 401 });
  await phone.start({ member: true });
  await phone.tab('My Tickets').click();
  // The refused token brings up the log-in, but the address is still filled in from the known
  // member.
  await expect(phone.field('User Email')).toHaveValue(sara.email);
  await phone.shot('refused-tickets');
  await openActivity(phone, 501);
  await phone.button('Buy now').last().click();
  await expect.poll(phone.route).toBe('Profile');
  await phone.shot('refused-profile');
  await logIn(phone);
  await expect.poll(phone.route).toBe('Activity');
  // The same tap led to Profile before the log-in. Reaching NewTickets now is what shows that the
  // member isn't asked again.
  await phone.button('Buy now').last().click();
  await expect.poll(phone.route).toBe('NewTickets');
  await phone.open('Profile');
  await expect(phone.button('Name Sara Ahmed')).toBeVisible();
});

// The gate on Bookings disappears as soon as the log-in succeeds, yet the personal step has to
// open after that. Going back from the step must land on the tickets without the gate's email
// field.
test('a gate that is gone with the token still opens the personal step', async ({ phone }) => {
  await phone.start({}, { signIn: 'first' });
  await phone.open('Bookings');
  await phone.button('Log in with Google').click();
  await expect(phone.text('Tell us about yourself')).toBeVisible();
  await phone.button('Back').click();
  await expect(phone.tab('My Tickets')).toHaveAttribute('aria-selected', 'true');
  await expect(phone.field('User Email')).toBeHidden();
});

test('the modal lets a visitor skip or be a guest, and never shows itself to a member', async ({ phone, page }) => {
  await phone.start({}, { signIn: 'second' });
  const modal = phone.button('Continue As Guest');
  // The function runs inside the page, where variables of the test don't exist, so the value is
  // handed over as an argument.
  const forceSignup = (on: boolean) => page.evaluate((on) => window.app.stores.UserStore.set({ forceSignup: on }), on);
  await forceSignup(true);
  await openLoginModal(phone);
  await phone.button('Close').click();
  await expect(modal).toBeHidden();
  // With the store's flag on, closing the modal is not recorded as a skip.
  expect(await accountOn(page)).toMatchObject({ skipped: false });

  await forceSignup(false);
  // The flag is off now and only the modal's own parameter asks for a sign-up. Closing then does
  // count as a skip, so it is the store's flag that decides.
  await openLoginModal(phone, { forceSignup: true });
  await phone.button('Close').click();
  // Polls the phone's storage, because the account may be written a moment after the modal closes.
  await expect.poll(() => phone.stored('@Tavo:account')).toContain('"skipped":true');

  await openLoginModal(phone, { activity: { id: 501 } });
  await modal.click();
  await expect(modal).toBeHidden();
  await expect(phone.tab('Home')).toBeVisible();
  expect(await accountOn(page)).toMatchObject({ is_guest: true });

  await openLoginModal(phone);
  await phone.button('Log in with Facebook').click();
  await expect(phone.text('Tell us about yourself')).toBeVisible();
  await phone.pressBack();
  await expect.poll(phone.route).toBe('Home');
  // The personal step was left with back, yet the log-in stands: the guest has become the member
  // named by the Facebook account.
  expect(await accountOn(page)).toMatchObject({ is_guest: false, name: 'Omar Saleh' });
});

test('a guest stays one until the server accepts the completion', async ({ phone, page, backend }) => {
  await phone.start();
  await becomeGuest(page);
  await openForm(phone);
  await sendLogin(phone, { ...sara, password: 'guess' });
  await phone.answerAlert('we could not log you in');

  await phone.open('ActivityFlow', { screen: 'GuestRegisteration' });
  // The refused log-in was for Sara, so finding the guest's own address here shows that it didn't
  // overwrite the guest.
  await expect(phone.field('Email address')).toHaveValue('huda@example.test');
  await expect(phone.field('Email address')).not.toBeEditable();
  await phone.shot('completion');
  // 'short' and 'other' differ, so the mismatch is reported first. Once both fields hold 'short'
  // they agree, and only then does the length matter.
  await fill(phone, { Password: 'short', 'Retype password': 'other' });
  await phone.button('Continue').click();
  await phone.answerAlert('not the same');
  await fill(phone, { 'Retype password': 'short' });
  await phone.button('Continue').click();
  await phone.answerAlert('Password is too short');
  expect(await accountOn(page)).toMatchObject({ is_guest: true });

  await fill(phone, { Password: 'secret12', 'Retype password': 'secret12' });
  await phone.field('Retype password').press('Enter');
  await expect(phone.tab('Home')).toHaveAttribute('aria-selected', 'true');
  // The account takes the id of the user that stands last in the backend's list, and stops being a
  // guest only now that the completion went through.
  expect(await accountOn(page)).toMatchObject({ is_guest: false, id: backend.world.users.at(-1)?.id });
  expect(JSON.stringify(backend.requests('/complete_profile'))).not.toContain('authentication_token');
  await phone.open('Profile');
  await expect(phone.text('Choose your nationality')).toBeVisible();
});

test('the ways in read right to left, and a date picked in Arabic has Latin digits', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ city: 2, locale: 'ar' }, { signIn: 'first', os: 'ios' });
  await openLoginModal(phone);
  await phone.shot('ar-modal');
  await phone.button('أنشئ حسابًا').click();
  await expect(phone.field('رقم الجوال')).toHaveValue('+966');
  await phone.shot('ar-register');
  await openForm(phone);
  await phone.shot('ar-login');
  await phone.button('نسيت كلمة المرور؟').click();
  await expect.poll(phone.route).toBe('NewForgot');
  await phone.shot('ar-forgot');
  await phone.pressBack();
  await phone.button('ادخل عبر جوجل').click();
  await phone.shot('ar-personal');
  await phone.button(/^الجنسية,/).click();
  await phone.shot('ar-nationalities');
  await phone.button('Algeria').click();
  // Typed in Arabic digits as 0501112233. The request further down must hold +966501112233: Latin
  // digits, with the country code in place of the leading zero.
  await phone.field('رقم جوالك').fill('٠٥٠١١١٢٢٣٣');
  await phone.field('رقم جوالك').press('Enter');
  await phone.answerAlert('تأكيد بريدك الإلكتروني');

  await phone.button('زيادة').click();
  await phone.field('الاسم الأول 1').fill('نور');
  await phone.button(/تاريخ الميلاد 1/).click();
  // The picked 2020-11-05 is sent as 20201105. Digits taken from the Arabic display would fail the
  // comparison below.
  await pickDate(page, '2020-11-05');
  await phone.shot('ar-kids');
  await phone.button('حفظ').click();
  await expect.poll(phone.route).toBe('Profile');
  // More than one update may go to this user, so it is enough that one of them holds both the
  // phone number and the child. The last name was never filled and is sent as an empty text.
  expect(sentUsers(backend, `PATCH /users/${backend.world.users.at(-1)?.id}`)).toContainEqual(
    expect.objectContaining({
      phone: '+966501112233',
      children_attributes: [{ firstname: 'نور', lastname: '', date_of_birth: '20201105' }],
    }),
  );
  await phone.open('ActivityFlow', { screen: 'GuestRegisteration' });
  await phone.shot('ar-completion');
});

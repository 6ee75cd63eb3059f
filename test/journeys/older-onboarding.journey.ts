/*
 * Drives the app's older onboarding screens against a scripted backend: the gate with its log-in
 * and guest paths, the access modal, the city, ages, coupon and nationality steps, and the form
 * for children. A journey starts the phone, opens a screen by name through its navigator, presses
 * what a user would, and then checks the screen on top, the account and the recorded events.
 * Backend answers are scripted just before the press that sends the request. Journeys of a member
 * first wait until UserStore is initialized, so that the screens open on a loaded account.
 */
import type { Page } from '@playwright/test';
import { expect, test, type Phone } from '@test/journey';

import { accountOn, chooseCity, pickDate, sara, sendLogin } from '../support/steps/account';
import { backTo, events, expectOnTop, heading, openActivity } from '../support/steps/activity';

/**
 * The optional chaining matters after a reload: while the page has no app object yet the predicate
 * gives undefined and is polled again, whereas a throw would end the wait.
 */
const refreshed = (page: Page) => page.waitForFunction(() => window.app?.stores.UserStore.initialized);
const openModal = (phone: Phone, screen: string, params?: object) => phone.open('ModalNavigator', { screen, params });

test('the carousel leads to the gate, which closes behind a log-in', async ({ phone, page, backend }) => {
  await phone.start({ account: { email: 'before@example.test' } });
  await openModal(phone, 'Cone');
  for (const title of ['The family guide to your city', 'Deals', 'Inspiration']) {
    await expect(heading(page, title)).toBeVisible();
    await phone.button('Next').click();
  }
  await phone.button('Log in').click();
  // The later key wins in the spread, so this sends Sara's email with a wrong password. The
  // account from the start must survive the refusal.
  await sendLogin(phone, { ...sara, password: 'wrong' });
  await phone.answerAlert('Oops');
  expect((await accountOn(page)).email).toBe('before@example.test');
  await expect(phone.button('Create an account')).toBeHidden();

  await phone.button('Forgot your password?').click();
  await expect(heading(page, 'Forgot password')).toBeVisible();
  // The email typed for the refused log-in is carried over to the reset form.
  await expect(phone.field('User Email')).toHaveValue(sara.email);
  await phone.button('Reset password').click();
  await phone.answerAlert(/./, 'Ok');
  await expectOnTop(page, 'Login');

  // A successful reply that holds nothing but an id must be refused like a failed one. It is
  // scripted for one request, so the same form succeeds on the next press.
  backend.script('POST /sessions', { body: { id: 501 } });
  await sendLogin(phone);
  await phone.answerAlert('Oops');
  await sendLogin(phone);
  await expectOnTop(page, 'Cthree');
  expect(await accountOn(page)).toMatchObject({ email: sara.email, is_guest: false });
  // The form was sent three times and succeeded once. An array in toMatchObject must also match in
  // length, so an event for a failed attempt would break this.
  expect(await events(phone, 'loginPerformed')).toMatchObject([{ type: 'tavo' }]);
});

test('the gate outlasts a failed sign-in, and asks before it lets a guest in', async ({ phone, page }) => {
  await phone.start({}, { signIn: 'fail' });
  await openModal(phone, 'Done');
  await phone.button('Next').click();
  await phone.button('Log in with Google').click();
  await phone.button('Continue As Guest').click();
  await phone.answerAlert('Are you sure?', 'Go back');
  // Going back from the question must leave both flags unset; only the confirmed choice below sets
  // them.
  expect(await accountOn(page)).toMatchObject({ is_guest: false, skipped: false });

  await phone.button('Continue As Guest').click();
  await phone.answerAlert('Are you sure?', 'Continue');
  await expectOnTop(page, 'Home');
  expect(await accountOn(page)).toMatchObject({ is_guest: true, skipped: true });
});

test('a log-in that ends after its form was closed leaves a member', async ({ phone, page, backend }) => {
  let answer = () => {};
  await phone.start();
  await openModal(phone, 'First');
  await phone.button('Log in').click();
  // The promise executor runs at once, so answer already holds the resolver when the log-in is
  // sent. The reply then waits until answer() is called, after the form has been left.
  backend.script('POST /sessions', { delay: new Promise<void>((resolve) => (answer = resolve)) });
  await sendLogin(phone);
  await backTo(phone, 'First');
  answer();
  await page.waitForFunction(() => window.app.stores.UserStore.isLoggedIn);

  await phone.button('Continue As Guest').click();
  await phone.answerAlert('Are you sure?', 'Continue');
  await expectOnTop(page, 'Home');
  // The gate is still open when the log-in ends. Continuing as a guest from there must not turn
  // the member back into a guest.
  expect(await accountOn(page)).toMatchObject({ email: sara.email, is_guest: false });
});

test('the access modal takes a guest to the tickets, and closes behind a sign-in', async ({ phone, page, backend }) => {
  const activity = { id: backend.world.catalogue.activities[0]?.id ?? 0, name: 'Aquarium', location_name: 'The Mall' };
  await phone.start({}, { signIn: 'first' });
  await openActivity(phone, activity.id);
  await openModal(phone, 'GetAccessModal', { activity });
  await phone.button('Continue As Guest').click();
  await expectOnTop(page, 'NewTickets', { activity });
  // The modal's location_name is what the event reports as vendor_name.
  expect(await events(phone, 'buyNowClickedInActivity')).toMatchObject([
    { activity_id: activity.id, vendor_name: 'The Mall' },
  ]);
  await backTo(phone, 'Activity');

  await openModal(phone, 'GetAccessModal', { activity });
  await phone.button('Log in with Google').click();
  await expectOnTop(page, 'RegisterPersonal');
  expect(await events(phone, 'loginPerformed')).toMatchObject([{ type: 'google' }]);
  // toBeNull accepts null alone, so an undefined or left-over registration method fails here.
  expect(await page.evaluate(() => window.app.stores.UserStore.registrationMethod)).toBeNull();
  await backTo(phone, 'Activity');
});

test('the older city screen restarts the app, which has the city however slow the server is', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ member: true });
  await refreshed(page);
  await openModal(phone, 'City');
  backend.script('PATCH /users/501', { delay: 700, times: 9 });
  // The wait is set up before the tap, because the reload could otherwise be over before anyone
  // listens for it.
  const restarted = page.waitForEvent('load');
  await chooseCity(phone, /^Riyadh, الرياض$/, 'English');
  await restarted;
  // The reload replaced the page's stores, so the earlier wait says nothing about the new ones.
  await refreshed(page);
  expect((await accountOn(page)).tenant).toMatchObject({ name: 'Riyadh', locale: 'en' });
});

test('the steps take ages, a coupon and a nationality', async ({ phone, page }) => {
  await phone.start({ member: true });
  await refreshed(page);
  await openModal(phone, 'Second', { hideBack: true });
  await phone.button('All ages').click();
  await expect(phone.button('Go back')).toBeHidden();
  await phone.button('Continue').click();
  await expectOnTop(page, 'Third');
  // Choosing all ages gives 0 to 12 and then 99, fourteen values, and leaves userages empty.
  expect(await accountOn(page)).toMatchObject({ ages: [...Array(13).keys(), 99], userages: [] });
  await phone.button('Go back').click();

  await openModal(phone, 'Promo');
  await phone.button('Yes, enter coupon code').click();
  // Saving with the field still empty is refused. The code typed next ends in Arabic digits for 25
  // and has to be accepted as it is.
  await phone.button('Save').click();
  await phone.answerAlert('Invalid code');
  await phone.field('Coupon code').fill('WELCOME٢٥');
  await phone.shot('coupon');
  await phone.button('Save').click();
  await expect(phone.text('Coupon activated')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  expect(await events(phone, 'addCouponCode')).toEqual([]);

  // Empties the nationality so that the first press is refused; once Albania is chosen the same
  // press goes through.
  await page.evaluate(() => window.app.stores.UserStore.editAccount({ nationality: {} }));
  await phone.button("Let's get started!").click();
  await phone.answerAlert('Please choose a country & city');
  await phone.button(/^Nationality/).click();
  await phone.text('Albania').click();
  await phone.button("Let's get started!").click();
  await expectOnTop(page, 'Promo');
  // Polled, since the stored copy may be written later than the press returns.
  await expect.poll(() => phone.stored('@Tavo:account')).toContain('Albania');
});

for (const tracking of ['granted', 'denied'] as const) {
  test(`the older children step adds to the family; tracking is ${tracking}`, async ({ phone, page, backend }) => {
    await phone.start({ member: true }, { os: 'ios', tracking });
    await refreshed(page);
    // Read before the form opens, since the new child's row, the saved list and the reported count
    // are all expected at one more than this.
    const before = (await accountOn(page)).children.length;
    await phone.open('Register', { screen: 'RegisterKidsOlder' });
    await phone.button('Increase').click();
    await expect(phone.button('Continue')).toBeDisabled();
    await phone.button(`Select date of birth ${before + 1}`).click();
    await pickDate(page, '2005-03-02');
    await phone.button('Continue').click();
    // This label has a curly apostrophe and the one on Promo a straight one, so the two strings
    // can't be swapped.
    await phone.button('Let’s get started!').click();
    await expectOnTop(page, 'Home');
    expect(before).toBeGreaterThan(0);
    expect(backend.world.users[0]?.children).toHaveLength(before + 1);

    const parameters = {
      email: sara.email,
      children: before + 1,
      ages_of_kids: expect.arrayContaining([99]),
      fb_id: '',
    };
    const told = (await phone.asked('socialKit')).filter(({ name }) => name === 'fb_mobile_complete_registration');
    // The empty array demands that no registration event was sent when tracking is denied; when it
    // is granted there must be exactly one.
    expect(told).toMatchObject(tracking === 'granted' ? [{ parameters }] : []);
  });
}

test('cancelling after a refused save gives the account its children back', async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  await refreshed(page);
  const { children } = await accountOn(page);
  await phone.open('Register', { screen: 'RegisterKidsOlder', params: { profile: true } });
  await phone.button('Decrease').click();
  // Refuses up to nine requests, so a repeated save can't slip through before Cancel.
  backend.script('PATCH /users/501', { status: 422, body: { error: 'Not today' }, times: 9 });
  await phone.button('Save').click();
  await phone.answerAlert('Not today');
  await phone.button('Cancel').click();
  await expectOnTop(page, 'Home');
  expect((await accountOn(page)).children).toEqual(children);
});

import type { Page } from '@playwright/test';
import { expect, test, type Phone } from '@test/journey';

import type { Backend } from '../../server';
import { becomeGuest, khalid, logIn, pickDate, sara, sendLogin } from '../support/steps/account';

const accountOn = (page: Page) =>
  page.evaluate(() => JSON.parse(JSON.stringify(window.app.stores.UserStore.account)) as Record<string, unknown>);
const sentUsers = (backend: Backend, route: string) =>
  backend.requests(route).map(({ body }) => (body as { user: object }).user);
const eventsOf = async (phone: Phone, wanted: string) =>
  (await phone.asked('analytics')).filter(({ name }) => name === wanted).map(({ properties }) => properties);

const openModal = (phone: Phone, params?: object) => phone.open('LoginNavigator', { screen: 'LoginModal', params });
const openForm = (phone: Phone) => phone.open('ModalNavigator', { screen: 'NewLogin' });

async function fill(phone: Phone, texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) await phone.field(label).fill(text);
}

/** With a finger: a mouse scrolls no list. */
async function swipe(page: Page, from: number, to: number) {
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', y: number) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 180, y }] });
  await touch('touchStart', from);
  for (let step = 1; step <= 20; step++) await touch('touchMove', from + ((to - from) * step) / 20);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a sign-up names one fault at a time, survives refusals and lasts', async ({ phone, page, backend }) => {
  await phone.start({}, { pushToken: 'push-1' });
  await openModal(phone);
  await phone.shot('modal');
  await phone.button('Create An Account').click();
  await phone.shot('register-empty');
  const register = phone.button('Register');
  await register.click();
  await phone.answerAlert('Please fill in your name');

  await phone.field('Name').click();
  for (const text of ['Huda Ali', sara.email, 'secret12', 'secret13']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await expect(phone.field('Phone number')).toBeFocused();
  await expect(phone.field('Phone number')).toHaveValue('+971');
  await register.click();
  await phone.answerAlert('Phone number is invalid or empty');
  await phone.field('Phone number').fill('0507654321');
  await register.click();
  await phone.answerAlert("Password doesn't match");
  await phone.field('Retype password').fill('secret12');

  await phone.button('Nationality').click();
  await phone.shot('register-sheet');
  await phone.field('Search country...').fill('JORD');
  await phone.button('Jordan').click();
  await register.click();
  await phone.answerAlert('Email has already been taken');
  await phone.shot('register-filled');
  await phone.field('Email address').fill('huda@example.test');

  backend.script('POST /users', { body: {} });
  await register.click();
  await phone.answerAlert('Oops, error!');
  for (const unreadable of [{ drop: 'before' }, { status: 502, body: '<html>Bad gateway</html>' }] as const) {
    backend.script('POST /users', unreadable);
    await Promise.all([page.waitForRequest(/\/users\?/), register.click()]);
    await expect(register).toHaveAttribute('aria-busy', 'false');
  }

  backend.script('POST /users', { delay: 500 });
  await register.dblclick();
  await expect(phone.tab('Home')).toHaveAttribute('aria-selected', 'true');
  expect(sentUsers(backend, 'POST /users').slice(4)).toMatchObject([
    {
      name: 'Huda Ali',
      phone: '+971507654321',
      nationality: 'Jordan',
      registered_devices_attributes: [{ push_token: 'push-1' }],
    },
  ]);
  expect(await eventsOf(phone, 'loginPerformed')).toMatchObject([{ type: 'tavo' }]);

  await expect.poll(() => phone.stored('@Tavo:account')).toContain('huda@example.test');
  await phone.restart();
  await phone.open('Profile');
  await expect(phone.text('Jordan')).toBeVisible();
  expect(await phone.stored('@Tavo:account')).not.toContain((await accountOn(page)).authentication_token);
});

test('a swipe down closes the country sheet without a choice, unless it scrolls the list', async ({ phone, page }) => {
  await phone.start();
  await phone.open('Register');
  await phone.button('Nationality').click();
  const search = phone.field('Search country...');
  await search.fill('a');
  await search.click();

  await swipe(page, 780, 380);
  await expect(phone.button('Afghanistan')).not.toBeInViewport();
  await swipe(page, 400, 780);
  await search.click();

  await swipe(page, 255, 600);
  await expect(search).toBeHidden();
  await phone.button('Nationality').click();
  await expect(search).toHaveValue('a');
});

test("the profile's nationality picker reports its closing, with or without a choice", async ({ phone, backend }) => {
  await phone.start({ member: true });
  await phone.open('Profile');
  await phone.text('United Arab Emirates').click();
  await phone.button('Close').click();
  await expect.poll(phone.route).toBe('Profile');

  await phone.button(/United Arab Emirates/).click();
  await phone.button('Algeria').click();
  await expect.poll(() => backend.world.users[0]?.nationality).toBe('DZ');
  expect(await eventsOf(phone, 'nationalitySelected')).toMatchObject([
    { nationality: 'AE', source: 'profile' },
    { nationality: 'DZ', source: 'profile' },
  ]);
});

test('refused log-ins leave nothing behind for the next one', async ({ phone, page, backend }) => {
  await phone.start({ account: { gameTutorial: false } });
  await openForm(phone);
  await phone.shot('login');
  await expect(phone.button('Log in with Apple')).toBeHidden();
  await sendLogin(phone, { ...sara, password: 'guess' });
  await phone.answerAlert('we could not log you in');
  await expect(phone.field('User Email')).toHaveValue(sara.email);
  await phone.button('Show password').click();
  await expect(phone.field('Password')).toHaveValue('guess');

  for (const reply of [{ status: 500 }, { body: '<html>Welcome to the Wi-Fi</html>' }, { body: {} }]) {
    backend.script('POST /sessions', reply);
    await sendLogin(phone);
    await phone.answerAlert('we could not log you in');
  }

  backend.script('POST /sessions', { status: 401 });
  await phone.button('Log in with Google').click();
  await phone.button('Layla Hassan').click();
  await expect.poll(() => backend.requests('POST /sessions')).toHaveLength(5);
  await expect(phone.button('Log in')).toHaveAttribute('aria-busy', 'false');
  expect(await accountOn(page)).toMatchObject({ email: '', name: '', google: null });

  await logIn(phone, khalid);
  await expect(phone.tab('Home')).toHaveAttribute('aria-selected', 'true');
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

  await phone.field('User Email').fill('sara');
  await phone.button('Reset password').click();
  await phone.answerAlert(/not sure what happened.*Email is invalid/);

  await phone.field('User Email').fill(sara.email);
  await phone.field('User Email').press('Enter');
  await phone.answerAlert('We just sent you an email!');
  await expect.poll(phone.route).toBe('Profile');
  expect(backend.requests('/reset_password').at(-1)?.body).toEqual({ email: sara.email });
});

test("the modal's log-in returns to the activity that it was opened for", async ({ phone, page }) => {
  await phone.start();
  await openModal(phone, { activity: { id: 501 } });
  await phone.button('Already have an account? Log in').click();
  await phone.button('Forgot your password?').click();
  await expect(phone.tab('Profile')).toBeVisible();
  await phone.button('Back to login').click();
  await logIn(phone);
  await expect.poll(phone.route).toBe('Activity');
  expect(await page.evaluate(() => window.app.params())).toMatchObject({ activity: { id: 501 } });
});

test('a gate that is gone with the token still opens the personal step', async ({ phone }) => {
  await phone.start({}, { signIn: 'first' });
  await phone.open('Bookings');
  await phone.button('Log in with Google').click();
  await expect(phone.text('Tell us about yourself')).toBeVisible();
  await phone.button('Back').click();
  await expect(phone.tab('My Tickets')).toHaveAttribute('aria-selected', 'true');
  await expect(phone.field('User Email')).toBeHidden();
});

test('a new account of a provider is asked for nationality, phone and children', async ({ phone, page, backend }) => {
  await phone.start({}, { signIn: 'first', os: 'ios' });
  await openModal(phone);
  await phone.button('Log in with Apple').click();
  await phone.field('Your phone number').fill('+971507654321');
  await phone.shot('personal');
  await phone.button('Continue').click();
  await phone.answerAlert('Unable to continue');

  await phone.button(/^Nationality/).click();
  await phone.button('Back').click();
  await phone.button(/^Nationality/).click();
  await phone.field('Search for a nationality').fill('ara');
  await phone.shot('nationalities');
  await phone.button('Saudi Arabia').click();
  expect(await eventsOf(phone, 'nationalitySelected')).toMatchObject([{ nationality: 'SA', source: 'register' }]);

  await phone.field('Your phone number').fill('+97150765432100');
  await phone.button('Continue').click();
  await phone.answerAlert('Unable to continue');
  await phone.field('Your phone number').fill('+971501112233');
  await phone.button('Continue').click();
  await phone.answerAlert('Confirm your e-mail');

  await phone.button('Increase').click({ clickCount: 2 });
  await phone.button('Decrease').click();
  await phone.field('First name 1').fill('Noor');
  await phone.button('Save').click();
  await phone.answerAlert('Missing child information');
  await phone.button('Select date of birth 1').click();
  await pickDate(page, '2005-03-02');
  await expect(phone.text('March 2nd, 2005')).toBeVisible();
  await phone.shot('kids');
  await phone.button('Save').click();

  await expect(phone.tab('Profile')).toHaveAttribute('aria-selected', 'true');
  await expect(phone.text('Saudi Arabia')).toBeVisible();
  await expect(phone.text('Noor')).toBeVisible();
  expect(backend.world.users.at(-1)).toMatchObject({
    name: 'Layla Hassan',
    nationality: 'SA',
    phone: '+971501112233',
    ages: [99],
    children: [{ firstname: 'Noor', date_of_birth: '2005-03-02' }],
  });
  expect(await eventsOf(phone, 'accountCreated')).toMatchObject([{ type: 'apple' }]);
  expect(await eventsOf(phone, 'birthdayUpdated')).toMatchObject([{ birthdays: ['2005-03'], source: 'register' }]);
});

test('the modal lets a visitor skip or be a guest, and never shows itself to a member', async ({ phone, page }) => {
  await phone.start({}, { signIn: 'second' });
  const modal = phone.button('Continue As Guest');
  const forceSignup = (on: boolean) => page.evaluate((on) => window.app.stores.UserStore.set({ forceSignup: on }), on);
  await forceSignup(true);
  await openModal(phone);
  await phone.button('Close').click();
  await expect(modal).toBeHidden();
  expect(await accountOn(page)).toMatchObject({ skipped: false });

  await forceSignup(false);
  await openModal(phone, { forceSignup: true });
  await phone.button('Close').click();
  await expect.poll(() => phone.stored('@Tavo:account')).toContain('"skipped":true');

  await openModal(phone, { activity: { id: 501 } });
  await modal.click();
  await expect(modal).toBeHidden();
  await expect(phone.tab('Home')).toBeVisible();
  expect(await accountOn(page)).toMatchObject({ is_guest: true });

  await openModal(phone);
  await phone.button('Log in with Facebook').click();
  await expect(phone.text('Tell us about yourself')).toBeVisible();
  await phone.pressBack();
  await expect.poll(phone.route).toBe('Home');
  expect(await accountOn(page)).toMatchObject({ is_guest: false, name: 'Omar Saleh' });
});

test("the children editor starts with the account's children and keeps what is being typed", async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ member: true });
  await phone.open('Register', { screen: 'RegisterKids' });
  await expect(phone.field('First name 1')).toHaveValue('Adam');
  await phone.button('Cancel').click();

  const { ages } = await accountOn(page);
  await phone.open('ModalNavigator', { screen: 'ProfileKids', params: { profile: true } });
  await expect(phone.text('What are their details?')).toBeVisible();
  await phone.field('First name 1').fill('Zayd');
  await page.evaluate(async () => void (await window.app.stores.UserStore.updateUser()));
  const serverBack = backend.script('PATCH /users/501', { status: 500, times: Infinity });
  await phone.button('Save').click();
  await phone.answerAlert('Something went wrong');
  await expect(phone.field('First name 1')).toHaveValue('Zayd');

  serverBack();
  await phone.button('Save').click();
  await expect(phone.button('Save')).toBeHidden();
  expect(backend.world.users[0]).toMatchObject({ ages, children: [{ firstname: 'Zayd' }, {}] });
});

test('a guest stays one until the server accepts the completion', async ({ phone, page, backend }) => {
  await phone.start();
  await becomeGuest(page);
  await openForm(phone);
  await sendLogin(phone, { ...sara, password: 'guess' });
  await phone.answerAlert('we could not log you in');

  await phone.open('ActivityFlow', { screen: 'GuestRegisteration' });
  await expect(phone.field('Email address')).toHaveValue('huda@example.test');
  await expect(phone.field('Email address')).not.toBeEditable();
  await phone.shot('completion');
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
  await openModal(phone);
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
  await phone.field('رقم جوالك').fill('٠٥٠١١١٢٢٣٣');
  await phone.field('رقم جوالك').press('Enter');
  await phone.answerAlert('تأكيد بريدك الإلكتروني');

  await phone.button('زيادة').click();
  await phone.field('الاسم الأول 1').fill('نور');
  await phone.button(/تاريخ الميلاد 1/).click();
  await pickDate(page, '2020-11-05');
  await phone.shot('ar-kids');
  await phone.button('حفظ').click();
  await expect.poll(phone.route).toBe('Profile');
  expect(sentUsers(backend, `PATCH /users/${backend.world.users.at(-1)?.id}`)).toContainEqual(
    expect.objectContaining({
      phone: '+966501112233',
      children_attributes: [{ firstname: 'نور', lastname: '', date_of_birth: '20201105' }],
    }),
  );
  await phone.open('ActivityFlow', { screen: 'GuestRegisteration' });
  await phone.shot('ar-completion');
});

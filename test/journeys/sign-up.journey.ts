/*
 * Walks through creating an account, by e-mail or through a provider, and through editing
 * nationality and children afterwards. Each test acts on the screens and then compares three
 * records: the backend's requests or users, the analytics events, and what the phone has stored.
 * Faults are put in together and mended one by one, so the order of the steps is itself under
 * test. Replies that should fail are scripted just before the button that sends the request.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '@test/journey';

import type { Backend } from '../../server';
import { accountOn, openLoginModal, pickDate, sara } from '../support/steps/account';
import { events } from '../support/steps/activity';

/**
 * Gives the user objects sent to a route in the order of the requests, refused ones included. A
 * caller can therefore skip the earlier attempts by their number.
 */
const sentUsers = (backend: Backend, route: string) =>
  backend.requests(route).map(({ body }) => (body as { user: object }).user);

/** With a finger: a mouse scrolls no list. */
async function swipe(page: Page, from: number, to: number) {
  // The touches go through a DevTools session, which exists in Chromium alone.
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', y: number) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 180, y }] });
  await touch('touchStart', from);
  // Splits the way into 20 equal moves, each awaited so that they arrive in order. From 780 to 380
  // that is 20 pixels at a time: 760, 740 and so on down to 380.
  for (let step = 1; step <= 20; step++) await touch('touchMove', from + ((to - from) * step) / 20);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a sign-up names one fault at a time, survives refusals and lasts', async ({ phone, page, backend }) => {
  await phone.start({}, { pushToken: 'push-1' });
  await openLoginModal(phone);
  await phone.shot('modal');
  await phone.button('Create An Account').click();
  await phone.shot('register-empty');
  const register = phone.button('Register');
  await register.click();
  await phone.answerAlert('Please fill in your name');

  await phone.field('Name').click();
  // Enter has to carry the focus to the next field, so the four texts land in name, e-mail,
  // password and repeated password. Two faults are planted here: the e-mail belongs to an existing
  // account, and the passwords differ. They must stay unmentioned until the phone number is right.
  for (const text of ['Huda Ali', sara.email, 'secret12', 'secret13']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await expect(phone.field('Phone number')).toBeFocused();
  await expect(phone.field('Phone number')).toHaveValue('+971');
  await register.click();
  await phone.answerAlert('Phone number is invalid or empty');
  // Typed behind the +971 that is already there, and one digit short. The complete number then
  // replaces the whole field without a country code, and is later sent as +971507654321.
  await phone.field('Phone number').pressSequentially('050 765 432');
  await register.click();
  await phone.answerAlert('Phone number is invalid or empty');
  await phone.field('Phone number').fill('0507654321');
  await register.click();
  await phone.answerAlert("Password doesn't match");
  await phone.field('Retype password').fill('secret12');

  await phone.button('Nationality').click();
  await phone.shot('register-sheet');
  // Capitals check that the search for a country ignores case.
  await phone.field('Search country...').fill('JORD');
  await phone.button('Jordan').click();
  await register.click();
  // The form itself has no more complaints, so this refusal comes from the server and is the first
  // request to create the user.
  await phone.answerAlert('Email has already been taken');
  await phone.shot('register-filled');
  await phone.field('Email address').fill('huda@example.test');

  for (const [reply, reason] of [
    [{ body: {} }, 'Something went wrong'],
    [{ status: 500, body: { error: 'Internal Server Error' } }, 'Something went wrong'],
    [{ drop: 'before' }, 'check your internet connection'],
  ] as const) {
    backend.script('POST /users', reply);
    await register.click();
    await phone.answerAlert(reason);
  }

  // The delay keeps the first request open while the second tap of the double click lands. Without
  // it the form might already be gone, and the test would not show that one account is created.
  backend.script('POST /users', { delay: 500 });
  await register.dblclick();
  await expect(phone.tab('Home')).toHaveAttribute('aria-selected', 'true');
  // Four attempts came before: the taken e-mail and the three scripted failures. What is left
  // after them must be a single request, since matching against an array also compares its length.
  expect(sentUsers(backend, 'POST /users').slice(4)).toMatchObject([
    {
      name: 'Huda Ali',
      phone: '+971507654321',
      nationality: 'Jordan',
      registered_devices_attributes: [{ push_token: 'push-1' }],
    },
  ]);
  expect(await events(phone, 'loginPerformed')).toMatchObject([{ type: 'tavo' }]);

  await expect.poll(() => phone.stored('@Tavo:account')).toContain('huda@example.test');
  await phone.restart();
  await phone.open('Profile');
  await expect(phone.text('Jordan')).toBeVisible();
  // The account survives the restart, but its token must not appear in the text stored under this
  // key.
  expect(await phone.stored('@Tavo:account')).not.toContain((await accountOn(page)).authentication_token);
});

test('a swipe down closes the country sheet without a choice, unless it scrolls the list', async ({ phone, page }) => {
  await phone.start();
  await phone.open('Register');
  await phone.button('Nationality').click();
  const search = phone.field('Search country...');
  await search.fill('a');
  await search.click();

  // The upward swipe scrolls the list by about 400 pixels. The downward one covers 380 and starts
  // within the scrolled list, so it scrolls back and must leave the sheet open, which the click on
  // the search field proves.
  await swipe(page, 780, 380);
  await expect(phone.button('Afghanistan')).not.toBeInViewport();
  await swipe(page, 400, 780);
  await search.click();

  // Starts higher up, at 255, and this time the same downward movement closes the sheet.
  await swipe(page, 255, 600);
  await expect(search).toBeHidden();
  await phone.button('Nationality').click();
  // The search text outlives the closing of the sheet.
  await expect(search).toHaveValue('a');
});

test("the profile's nationality picker reports its closing, with or without a choice", async ({ phone, backend }) => {
  await phone.start({ member: true });
  await phone.open('Profile');
  await phone.text('United Arab Emirates').click();
  // Closing without a choice is reported too, with the nationality that stays: AE comes first in
  // the events, then DZ after the real choice.
  await phone.button('Close').click();
  await expect.poll(phone.route).toBe('Profile');

  await phone.button(/United Arab Emirates/).click();
  await phone.button('Algeria').click();
  await expect.poll(() => backend.world.users[0]?.nationality).toBe('DZ');
  expect(await events(phone, 'nationalitySelected')).toMatchObject([
    { nationality: 'AE', source: 'profile' },
    { nationality: 'DZ', source: 'profile' },
  ]);
});

test('a new account of a provider is asked for nationality, phone and children', async ({ phone, page, backend }) => {
  await phone.start({}, { signIn: 'first', os: 'ios' });
  await openLoginModal(phone);
  await phone.button('Log in with Apple').click();
  await phone.field('Your phone number').fill('+971507654321');
  await phone.shot('personal');
  // The phone number is valid, but no nationality is chosen yet, and that alone has to stop the
  // form.
  await phone.button('Continue').click();
  await phone.answerAlert('Unable to continue');

  await phone.button(/^Nationality/).click();
  // Going back without a choice reports nothing here: the events below hold SA alone, unlike the
  // picker of the profile, which reports its closing as well.
  await phone.button('Back').click();
  await phone.button(/^Nationality/).click();
  await phone.field('Search for a nationality').fill('ara');
  await phone.shot('nationalities');
  await phone.button('Saudi Arabia').click();
  expect(await events(phone, 'nationalitySelected')).toMatchObject([{ nationality: 'SA', source: 'register' }]);

  // Two digits too many, so the form refuses again before the valid number is tried.
  await phone.field('Your phone number').fill('+97150765432100');
  await phone.button('Continue').click();
  await phone.answerAlert('Unable to continue');
  await phone.field('Your phone number').fill('+971501112233');
  await phone.button('Continue').click();
  await phone.answerAlert('Confirm your e-mail');

  // Two steps up and one down leave a single child to fill in.
  await phone.button('Increase').click({ clickCount: 2 });
  await phone.button('Decrease').click();
  await phone.field('First name 1').fill('Noor');
  // A name without a date of birth is not enough to save a child.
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
  // The name was not typed anywhere in this test, so it comes with the provider's sign-in. The
  // rest is what was entered on the way.
  expect(backend.world.users.at(-1)).toMatchObject({
    name: 'Layla Hassan',
    nationality: 'SA',
    phone: '+971501112233',
    ages: [99],
    children: [{ firstname: 'Noor', date_of_birth: '2005-03-02' }],
  });
  expect(await events(phone, 'accountCreated')).toMatchObject([{ type: 'apple' }]);
  // The event carries the year and month of the birthday, while the server above receives the full
  // date.
  expect(await events(phone, 'birthdayUpdated')).toMatchObject([{ birthdays: ['2005-03'], source: 'register' }]);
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
  // Updates the user while the form holds an unsaved name. The later check for Zayd shows that
  // neither this nor the failed save puts the old name back.
  await page.evaluate(async () => void (await window.app.stores.UserStore.updateUser()));
  // The failure lasts until the returned function is called, so it holds however often the app
  // tries.
  const serverBack = backend.script('PATCH /users/501', { status: 500, times: Infinity });
  await phone.button('Save').click();
  await phone.answerAlert('Something went wrong');
  await expect(phone.field('First name 1')).toHaveValue('Zayd');

  serverBack();
  await phone.button('Save').click();
  await expect(phone.button('Save')).toBeHidden();
  // Renaming the first child must keep the second one and leave the ages as they were before the
  // edit.
  expect(backend.world.users[0]).toMatchObject({ ages, children: [{ firstname: 'Zayd' }, {}] });
});

/*
 * Lets replies arrive after the family has moved on, and checks that they do not disturb what is
 * on the screen by then. The pattern repeats: hold keeps a reply back, the phone goes elsewhere,
 * the answer is let go, and the test waits for a sign that it was taken in before it looks.
 * Without that wait a check could pass simply because nothing had arrived yet. The last group
 * needs no held reply: there it is a log-in that was left which must have no late effect.
 */
import { expect, test, type Phone } from '@test/journey';

import type { Backend } from '../../server';
import { logIn, openLoginForm, openLoginModal } from '../support/steps/account';
import { changeActivity, expectRoute, openActivity } from '../support/steps/activity';
import { expectSuccess, payBySavedCard } from '../support/steps/checkout';
import { orderTwoAdults } from '../support/steps/tickets';

/** Keeps back the next reply of a route, or more. Answers the function that lets it go. */
function hold(backend: Backend, route: string, times = 1) {
  let answer = () => {};
  backend.script(route, { delay: new Promise<void>((resolve) => (answer = resolve)), times });
  // All replies held by one call share a single promise, so one call of this function frees them
  // together. Later ones that still match are then not delayed either.
  return () => answer();
}

test('a slow log-in through Google takes over neither the account nor the checkout', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ city: 2 }, { signIn: 'first' });
  const answer = hold(backend, 'POST /sessions');
  await openLoginModal(phone);
  await phone.button('Log in with Google').click();
  // Only one reply is held, so the request from Google's log-in must have arrived before the form
  // sends its own. Otherwise the wrong log-in could be the slow one.
  await expect.poll(() => backend.requests('POST /sessions')).toHaveLength(1);
  await openLoginForm(phone);
  await logIn(phone);
  await orderTwoAdults(phone);

  // Listening starts before the reply is let go, or it could slip by unnoticed. finished() then
  // waits for the whole body, so the checkout begins with the late answer delivered.
  const reply = page.waitForResponse((response) => response.url().includes('/sessions'));
  answer();
  await (await reply).finished();
  await payBySavedCard(page, phone);
  await expectSuccess(phone);
  // Exactly one payment, charged to the account that logged in by the form.
  expect(backend.world.ledger).toEqual([expect.objectContaining({ userId: 501, amount: 100 })]);
});

test('a profile that is saved late closes its form, and not what the family looks at by then', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ member: true });
  await phone.tab('Profile').click();
  await phone.button('Name Sara Ahmed').click();
  await phone.field('Name').fill('Sara Saleh');
  const answer = hold(backend, 'PATCH /users/501');
  await phone.button('Save information').click();
  await phone.tab('Home').click();
  await openActivity(phone, 501);

  answer();
  // The form must be gone from the page altogether, even though another screen lies in front of
  // it.
  await expect(page.getByText('Update your details below.')).toHaveCount(0);
  await expectRoute(phone, 'Activity');
  await phone.open('Profile');
  await expect(phone.button('Name Sara Saleh')).toBeVisible();
});

test("the account's refresh leaves the list that was chosen in a feed", async ({ phone, page, backend }) => {
  backend.world.config.home_screen = 2;
  const answer = hold(backend, 'GET /users/501');
  await phone.start({ member: true });
  await phone.tab('The best deals').click();
  await expect(phone.text('The best deals')).toBeVisible();
  answer();
  await page.waitForFunction(() => window.app.stores.UserStore.initialized);
  await expect(phone.tab('The best deals')).toHaveAttribute('aria-selected', 'true');
});

test('the city that the other parent chose waits for the next start, whatever is saved here', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ member: true });
  await openActivity(phone, 501);
  // Looks for both currencies, so that a switch of city would show up as changed prices and not as
  // missing ones.
  const prices = page.getByText(/AED|SAR/).filter({ visible: true });
  const shown = await prices.allTextContents();
  Object.assign(backend.world.users[0] ?? {}, { cityId: 2, locale: 'ar' });
  // So long after the last answer that a save asks first.
  await page.evaluate(() => {
    const { UserStore } = window.app.stores;
    // Only the time is changed and the rest of the copy stays. With freshUntil at 0 the phone's
    // knowledge of the account counts as outdated.
    UserStore.set({ atServer: { ...UserStore.atServer, freshUntil: 0 } });
  });
  await phone.button('Add to favorites').click();
  // The favourite must be added while the city stays 2: saving may not write this phone's older
  // city over the other parent's choice.
  await expect.poll(() => backend.world.users[0]).toMatchObject({ favoriteIds: [501], cityId: 2 });
  await phone.shot('moved-elsewhere');
  expect(shown.join()).toContain('AED');
  expect(await prices.allTextContents()).toEqual(shown);
  await phone.button('Buy now').click();
  await expectRoute(phone, 'NewTickets');
  await phone.open('Home');
  await expect(phone.button(/Dubai$/)).toBeVisible();

  // The feeds too tell when they are in front.
  backend.world.config.home_screen = 2;
  await phone.restart();
  await expect(phone.button(/Riyadh$/)).toBeVisible();
  // The city has moved but the language has not: the account says Arabic, yet the tab still reads
  // "Home", and the app asked for no restart.
  await expect(phone.tab('Home')).toBeVisible();
  await phone.shot('moved-here');
  expect(await phone.asked('restart')).toEqual([]);
});

test("an activity is booked by its own gateway, also after the account's late refresh", async ({
  phone,
  page,
  backend,
}) => {
  changeActivity(backend, 501, { payment_gateway: 'telr' });
  const answer = hold(backend, 'GET /users/501');
  await phone.start({ member: true });
  await openActivity(phone, 501);
  // The account's refresh sets off another request for the configuration. Its arrival is awaited
  // first, because the loading flag may still be false from the time before.
  const before = backend.requests('/app_configurations').length;
  answer();
  await expect.poll(() => backend.requests('/app_configurations').length).toBeGreaterThan(before);
  await page.waitForFunction(() => !window.app.stores.ConfigStore.loadingConfigurations);
  await phone.button('Buy now').click();
  // The city test above reaches NewTickets with the same activity, so this route shows that the
  // activity's own gateway decided.
  await expectRoute(phone, 'Tickets');
});

test('a late configuration changes the tab bar only at the home', async ({ phone, page, backend }) => {
  // Held without limit, since the app may ask more than once before it is let go.
  const answer = hold(backend, '/app_configurations', Infinity);
  await phone.start();
  await phone.tab('Register').click();
  await phone.field('User Email').fill('sara@');
  answer();
  await page.waitForFunction(() => window.app.stores.ConfigStore.isLoaded);
  await expect(phone.field('User Email')).toHaveValue('sara@');
  // Register belongs to the tab bar from before the configuration. It must stay while the form is
  // in use and give way to Category at the home.
  await expect(phone.tab('Register')).toBeVisible();
  await phone.tab('Home').click();
  await expect(phone.tab('Category')).toBeVisible();
});

test('a late "Reset password" leaves a half-typed sign-up alone', async ({ phone, backend }) => {
  await phone.start();
  await phone.tab('Profile').click();
  await phone.button('Forgot your password?').click();
  await phone.field('User Email').fill('sara@example.test');
  const answer = hold(backend, 'POST /reset_password');
  await phone.button('Reset password').click();
  await phone.button(/^Don’t have an account/).click();
  await phone.field('Name').fill('Huda Ali');

  answer();
  await phone.answerAlert('We just sent you an email!');
  await expect(phone.field('Name')).toHaveValue('Huda Ali');
  // One step back has to reach the profile, so the late reply may not have changed the screens
  // below the sign-up.
  await phone.pressBack();
  await expectRoute(phone, 'Profile');
});

for (const [way, goBack] of [
  ['its arrow', (phone: Phone) => phone.button('Back').click()],
  ["the phone's button", (phone: Phone) => phone.pressBack()],
  ['another tab', (phone: Phone) => phone.tab('Home').click()],
] as const) {
  test(`a log-in that was left by ${way} forgets the activity that it was opened for`, async ({ phone }) => {
    await phone.start();
    await openLoginModal(phone, { activity: { id: 501 } });
    await openLoginForm(phone);
    // Makes sure that the form is really open, so that leaving it is what gets tested.
    await expect(phone.field('User Email')).toBeVisible();
    await goBack(phone);
    await expectRoute(phone, 'Home');
    await phone.tab('Profile').click();
    await logIn(phone);
    // Had the activity been remembered, this log-in would end there and not at the home.
    await expectRoute(phone, 'Home');
  });
}

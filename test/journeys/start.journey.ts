/*
 * Covers what happens between opening the app and reaching a usable screen: choosing a city by
 * hand or by position, restarting for a right-to-left language, and coping with a missing server,
 * a forced update or a broken screen. The city is followed from the tap to the stored account and,
 * in the first test, on to the configuration request that carries its id. Changes to the backend's
 * configuration show once the app asks for it again, which a new city or a restart brings about.
 * Scripted replies are set before the start, since the app sends its first requests by itself.
 */
import { expect, test } from '@test/journey';

import { freshAccount } from '../../app/rules/account/record';
import { chooseCity, storedAccount } from '../support/steps/account';

test('a first start insists on a city, and keeps it', async ({ phone, page, backend }) => {
  await phone.start({ city: null });
  await expect(phone.button(/Continue/)).toBeDisabled();
  await expect(phone.button('Close')).toBeHidden();
  // With no city chosen, the back button must not lead out of the screen; the steps that follow
  // still find it there.
  await phone.pressBack();
  await phone.shot('city-empty');

  await phone.button(/Choose city/).click();
  await phone.shot('city-list');
  await phone.button(/Riyadh/).click();
  await phone.shot('city-chosen');
  await phone.button(/Continue/).click();

  await expect(phone.tab('Home')).toHaveAttribute('aria-selected', 'true');
  await expect(page.locator('html')).toHaveAttribute('dir', 'ltr');
  // An English city keeps the direction left to right, so the app must not have asked for a
  // restart.
  expect(await phone.asked('restart')).toEqual([]);
  const account = await storedAccount(phone);
  expect(account).not.toHaveProperty('authentication_token');
  expect(account.tenant).toEqual({
    id: 2,
    name: 'Riyadh',
    country_code: 'SA',
    locale: 'en',
    currency: 'SAR',
    aliases: { en: 'Riyadh', ar: 'الرياض' },
  });
  // Polled because the configuration is asked for again after the choice. The query is text, hence
  // '2' for the tenant whose stored id is the number 2.
  await expect
    .poll(() => backend.requests('/app_configurations').at(-1)?.query)
    .toMatchObject({ tenant_id: '2', plateform: 'android', app_version: '12.6' });
});

test('an Arabic city brings the app back right to left', async ({ phone, page }) => {
  await phone.start({ city: null });
  await chooseCity(phone, /Jeddah/);

  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  const home = phone.tab('الصفحة الرئيسية');
  // The Home tab has to start beyond 200 pixels from the left, which shows that the tab bar is
  // mirrored and not just the text. The box is null while the app is coming back, so the value is
  // polled.
  await expect.poll(async () => (await home.boundingBox())?.x).toBeGreaterThan(200);
  await phone.open('ModalNavigator', { screen: 'CitySettings' });
  // The start animation has to be gone first, or it would end up in the picture.
  await page.getByTestId('start-animation').waitFor({ state: 'detached' });
  await phone.shot('city-arabic');
  await phone.open('Home');
  await expect(home).toHaveAttribute('aria-selected', 'true');
});

test('a position in a city chooses it without a tap', async ({ phone }) => {
  await phone.start({ city: null }, { position: { latitude: 24.45, longitude: 54.4 } });
  await expect(phone.tab('Home')).toBeVisible();
  await expect.poll(async () => (await storedAccount(phone)).city).toBe('Abu Dhabi');
});

test('a late position leaves alone what was picked by hand', async ({ phone, backend }) => {
  let answer = () => {};
  // The promise holds the reply back until answer is called. Its executor runs at once, so answer
  // is already the real resolver when the script is registered.
  backend.script('/auto_matched_tenant', { delay: new Promise<void>((resolve) => (answer = resolve)) });
  await phone.start({ city: null }, { position: { latitude: 24.45, longitude: 54.4 } });
  await phone.button(/Choose city/).click();
  await phone.button(/Sharjah/).click();
  answer();
  // The button is held down for half a second, which gives the late match time to arrive before
  // Continue takes effect. If it replaced the choice, Abu Dhabi would be stored here.
  await phone.button(/Continue/).click({ delay: 500 });
  await expect.poll(async () => (await storedAccount(phone)).city).toBe('Sharjah');
});

test('the cities are asked for again when the server was away at the start', async ({ phone, backend }) => {
  // Every request under /api/ is dropped until serverBack is called, so the cities cannot be there
  // when the screen opens.
  const serverBack = backend.script(/\/api\//, { drop: 'before', times: Infinity });
  await phone.start({ city: null });
  await phone.shot('city-offline');
  await phone.answerAlert('Network Error', 'Ok');

  serverBack();
  // Succeeds if the list is fetched anew after the connection returns, since none could be loaded
  // before.
  await chooseCity(phone, /Dubai/);
  await expect.poll(async () => (await storedAccount(phone)).city).toBe('Dubai');
});

test('an account without a city is asked for one when the list of cities stays away', async ({ phone, backend }) => {
  backend.script('GET /tenants', { status: 500, times: Infinity });
  // The account has a tenant but no city. Although the list of cities keeps failing, the app must
  // open the city screen instead of going on without one.
  await phone.start({ account: { email: 'sara@example.test', tenant: freshAccount().tenant, city: null } });
  await expect.poll(() => phone.route()).toBe('CitySettings');
});

test('a new configuration swaps the tab bar, and a forced update replaces everything', async ({ phone, backend }) => {
  backend.world.config.home_screen = 1;
  await phone.start();
  await expect(phone.tab('Register')).toBeVisible();
  await phone.shot('classic-bar');

  backend.world.config.home_screen = 2;
  // Choosing another city makes the running app take up the new configuration: the Register tab of
  // home screen 1 gives way to the Category tab of home screen 2.
  await phone.open('ModalNavigator', { screen: 'CitySettings' });
  await chooseCity(phone, /Abu Dhabi/);
  await expect(phone.tab('Category')).toBeVisible();

  backend.world.config.force_update = true;
  await phone.restart();
  // Neither the back button nor opening another screen may get past the update notice.
  await phone.pressBack();
  await phone.open('Bookings');
  await expect(phone.button('Update Now')).toBeVisible();
  await phone.shot('update');

  backend.world.config.force_update = false;
  await phone.restart();
  await expect(phone.tab('Home')).toBeVisible();
});

test('a screen that cannot be drawn or loaded is reported, and takes nothing else down', async ({ phone, page }) => {
  const sorry = page.getByRole('alert').filter({ visible: true });
  await phone.start({ member: true });
  // Aborts the loading of the screen's own script once, so the screen fails before any of its code
  // runs.
  await page.route(/\/FAQScreen-/, (route) => route.abort(), { times: 1 });
  await phone.tab('Profile').click();
  await phone.button('FAQ').click();
  await expect(sorry).toBeVisible();
  await phone.button('Back').click();

  // Not as the family's own edit, which would be saved.
  const rename = (name: unknown) =>
    page.evaluate((name) => {
      const { UserStore } = window.app.stores;
      UserStore.set({ account: { ...UserStore.account, name } });
    }, name as string);
  // React writes what it has caught to the console.
  await page.evaluate(() => void (console.error = () => {}));
  // React cannot render a plain object as text, so a name of this shape makes the profile throw
  // while it is drawn. The tab bar outside it has to stay.
  await rename({ first: 'Sara' });
  await expect(sorry).toBeVisible();
  await expect(phone.tab('My Tickets')).toBeVisible();
  expect(await phone.asked('crashReports')).toContainEqual(expect.objectContaining({ action: 'report' }));

  // The name has to be mended before Retry, because drawing the same object again would fail in
  // the same way.
  await rename('Sara Saleh');
  await phone.button('Retry').click();
  await expect(phone.button('Name Sara Saleh')).toBeVisible();
});

/*
 * Opens links while the app runs and as the reason for its start, and checks which screens they
 * stack up. LINKS is the shared table: the first test walks through it, the late configuration
 * picks two entries, and the forced update tries them all. expectOnTop reads the app's own route,
 * and pressing back uncovers the screens beneath. The other tests put something in the link's way:
 * a city not yet chosen, a late home, an open form or content that is gone.
 */
import type { Page } from '@playwright/test';

import { expect, LINK_HOST, test } from '../support/journey';
import { chooseCity } from '../support/steps/account';
import { addPaidBooking, openNewestTickets } from '../support/steps/bookings';

type Card = [route: string, params?: object];
/**
 * The ids are strings because they are cut from the link's path. The comparison is strict about
 * that, so a number 501 would not match.
 */
const activity = (referral_code = ''): Card => ['Activity', { activity: { id: '501', referral_code } }];

/** Each link with the screens that it opens, the top one first. */
const LINKS: [path: string, ...cards: Card[]][] = [
  ['/activities/501?referral_code=AB12&locale=en', activity('AB12')],
  ['/activities/501?referral_code=CD34?locale=en', activity('CD34')],
  ['/activities/501?locale=en', activity()],
  ['/sub_buckets/1901?locale=en', ['Explore', { id: '1901' }]],
  ['/packages/801?mode=0', ['Package', { package: { id: '801' } }]],
  ['/activities/501?review_id=5010', ['ReviewDetails', { id: '501', review_id: '5010' }], activity()],
  ['/bookings', ['Bookings']],
  ['/invitefriends', ['InviteFriend'], ['Profile']],
  ['/careers?utm_campaign=packages'],
];

/**
 * Route and params are read in one go, so both belong to the same moment. A card without params
 * checks the route alone, and params beyond those listed are allowed.
 */
const expectOnTop = (page: Page, [route, params]: Card) =>
  expect
    .poll(() => page.evaluate(() => ({ route: window.app.route(), params: window.app.params() })))
    .toMatchObject({ route, ...(params && { params }) });

test('a link opens its screen, and the way back ends at the tab bar', async ({ phone, page }) => {
  await phone.start({ member: true });
  // The review link, for example, must show ReviewDetails, after one step back the activity, and
  // after another the home. The careers link has no cards, so the home must stay on top even
  // though its query mentions packages. The second question mark in the CD34 link may not end up
  // in the code.
  for (const [path, ...cards] of LINKS) {
    await test.step(path, async () => {
      await phone.openLink(path);
      for (const card of cards) {
        await expectOnTop(page, card);
        await phone.pressBack();
      }
      await expectOnTop(page, ['Home']);
      await expect(phone.tab('Home')).toBeVisible();
    });
  }
});

test('the link that starts the app is followed, and a later one leads on from there', async ({ phone, page }) => {
  await phone.start({ member: true }, { initialLink: `${LINK_HOST}/activities/501?review_id=5010` });
  await expectOnTop(page, ['ReviewDetails', { id: '501', review_id: '5010' }]);
  await phone.pressBack();
  await expectOnTop(page, activity());

  await phone.openLink('/bookings');
  await expectOnTop(page, ['Bookings']);
});

// Takes the two links whose screens include a tab of their own, Bookings and Profile, where a
// changed tab bar could lose the place.
for (const [path, ...cards] of LINKS.filter(([path]) => /bookings|invitefriends/.test(path))) {
  test(`${path}, which starts the app, ends in the tab bar of a late configuration unless the tabs were touched`, async ({
    phone,
    page,
    backend,
  }) => {
    // Called once for each start, as a promise that has been let go cannot hold anything again.
    // The returned function first ends the script and then frees the waiting replies.
    const hold = () => {
      let answer = () => {};
      const delay = new Promise<void>((resolve) => (answer = resolve));
      const stopHolding = backend.script('/app_configurations', { delay, times: Infinity });
      return () => (stopHolding(), answer());
    };
    let answer = hold();
    await phone.start({ member: true }, { initialLink: LINK_HOST + path });
    // Reviews marks the tab bar from before the configuration, Category the one that comes with
    // it.
    await expect(phone.tab('Reviews')).toBeVisible();
    answer();
    await expect(phone.tab('Category')).toBeVisible();
    for (const card of cards) {
      await expectOnTop(page, card);
      await phone.pressBack();
    }

    answer = hold();
    await phone.restart();
    // Touching a tab is what makes the difference: now the old bar must stay after the
    // configuration has loaded, until the family goes to the home.
    await phone.tab('Profile').click();
    answer();
    // Without this wait the next line could pass before the configuration had any chance to change
    // the bar.
    await page.waitForFunction(() => window.app.stores.ConfigStore.isLoaded);
    await expect(phone.tab('Reviews')).toBeVisible();
    await phone.tab('Home').click();
    await expect(phone.tab('Category')).toBeVisible();
  });
}

for (const home_screen of ['main', 1]) {
  test(`an old link to what was taken down blames no connection, with home ${home_screen}`, async ({
    phone,
    backend,
  }) => {
    const GONE = "Oops! We couldn't find a match";
    backend.world.config.home_screen = home_screen;
    await phone.start();
    await phone.openLink('/activities/9999');
    await phone.answerAlert(GONE);
    await expect(phone.text(GONE)).toBeVisible();
    await phone.shot(`gone-${home_screen}`);
    await phone.openLink('/activities/9999?review_id=1');
    await phone.answerAlert(GONE);
    // A review link opens two screens, the review and the activity below it, and each reports on
    // its own that nothing was found.
    await phone.answerAlert(GONE);
    await expect(phone.text(GONE)).toBeVisible();
    await expect(phone.button('Retry')).toHaveCount(0);
    await phone.open('ActivityFlow', { screen: 'Vendor', params: { company: { id: 9999, name: 'A closed café' } } });
    await phone.answerAlert(GONE);
    await expect(phone.text(GONE)).toBeVisible();
    await phone.shot(`gone-vendor-${home_screen}`);
    for (const path of ['/sub_buckets/9999', '/packages/9999']) {
      await phone.openLink(path);
      // Exactly one request: an answer that the thing is gone must not be asked for again.
      await expect.poll(() => backend.requests(path)).toHaveLength(1);
      await expect(phone.button('Back')).toBeVisible();
      await expect(phone.text(GONE)).toBeVisible();
      // Retry belongs to a failed connection, and trying again would not bring the content back.
      await expect(phone.button('Retry')).toHaveCount(0);
    }
  });
}

test('what lies over a screen makes way for a link, and is there again after it', async ({ phone, page, backend }) => {
  addPaidBooking(backend);
  await phone.start({ member: true });
  await phone.tab('Profile').click();
  await phone.button('Redeem vouchers').click();
  await phone.field('Coupon code').fill('GIFT1');
  await phone.openLink('/bookings');
  await openNewestTickets(page, phone);
  await expect(phone.field('Coupon code')).toHaveCount(0);

  await phone.openLink('/invitefriends');
  await expect(phone.button('Redeem')).toBeHidden();
  await phone.pressBack();
  // The field had left the page for the link, yet the typed code has to be there once the way back
  // leads to it.
  await expect(phone.field('Coupon code')).toHaveValue('GIFT1');
  await phone.button('Cancel').click();
  await phone.tab('My Tickets').click();
  await expect(phone.button('Redeem')).toBeVisible();
});

test("a new family's link waits for the city choice, and keeps its referral code", async ({ phone, page }) => {
  await phone.start({ city: null }, { initialLink: `${LINK_HOST}/activities/501?referral_code=AB12` });
  await expectOnTop(page, ['CitySettings']);
  await chooseCity(phone, /Dubai/);
  await expectOnTop(page, activity('AB12'));
  await expect(phone.button('Buy now')).toBeVisible();

  // The city choice must not remain below the activity, so one step back leads straight to the
  // home.
  await phone.button('Back').click();
  await expect(phone.tab('Home')).toHaveAttribute('aria-selected', 'true');
});

test('a link that waited for a city in Arabic opens after the restart for it, and after no later one', async ({
  phone,
  page,
}) => {
  const restarted = async (dir: string) => {
    // The direction is checked first because the old page has a window.app too. Only the new
    // direction tells that the restart has happened; after that the app and the end of its
    // animation are awaited.
    await expect(page.locator('html')).toHaveAttribute('dir', dir);
    await page.waitForFunction(() => window.app);
    await page.getByTestId('start-animation').waitFor({ state: 'detached' });
  };
  await phone.start({ city: null }, { initialLink: `${LINK_HOST}/activities/501` });
  await chooseCity(phone, /Dubai/, 'عربى');
  await restarted('rtl');
  await expectOnTop(page, activity());

  // Changing the language restarts the app a second time. The link was already used after the
  // first restart, so this one must end at the home.
  await phone.open('ModalNavigator', { screen: 'CitySettings' });
  await phone.text('English').click();
  await phone.button(/Continue/).click();
  await restarted('ltr');
  await phone.button('Continue As Guest').click();
  await expectOnTop(page, ['Home']);

  // A full start hands the same link to the app once more, and then it is followed again.
  await phone.restart();
  await expectOnTop(page, activity());
});

test('a link to the game waits for the home, which knows of it, but not once the family is elsewhere', async ({
  phone,
  page,
  backend,
}) => {
  const initialLink = `${LINK_HOST}/game`;
  const home = { city: 2, member: true, account: { gameTutorial: false } };
  backend.world.game.type = 'milestones';
  await phone.start(home, { initialLink });
  await expectOnTop(page, ['Game']);

  let reply = () => {};
  backend.script('/home_data', { delay: new Promise<void>((resolve) => (reply = resolve)) });
  await phone.restart();
  await phone.tab('My Tickets').click();
  reply();
  // The Game tab appears once the held reply has been taken in. Without waiting for it, Bookings
  // would be on top merely because nothing had happened yet.
  await phone.tab('Game').waitFor();
  await expectOnTop(page, ['Bookings']);
});

test("the return from a log-in is no link from outside: the day's deal still shows", async ({ phone, backend }) => {
  backend.world.home.dealOfTheDay = true;
  let reply = () => {};
  backend.script('/home_data', { delay: new Promise<void>((resolve) => (reply = resolve)) });
  const nationality = { country_name: 'Jordan', country_code: 'JO' };
  await phone.start({ member: true, account: { nationality } });
  // These two addresses are how the log-in services return to the app. They arrive before the home
  // does, so if they counted as links, the deal would be held back when the reply comes.
  await phone.openLink('fb1://authorize#access_token=x7');
  await phone.openLink('com.googleusercontent.apps.1-x7:/oauth2redirect?code=x7');
  reply();
  await expect(phone.button('Get this deal')).toBeVisible();
});

test('a link that is opened after a log-out waits for the city choice too', async ({ phone, page }) => {
  await phone.start({ member: true });
  await phone.open('Profile');
  await phone.button('Log out').click();
  await phone.answerAlert('Are you sure?');
  await expectOnTop(page, ['CitySettings']);

  await phone.openLink('/bookings');
  await chooseCity(phone, /Dubai/);
  // The tab is checked and not just the route, since the bookings have to open inside the tab bar.
  await expect(phone.tab('My Tickets')).toHaveAttribute('aria-selected', 'true');
});

test('a take-over advert opens its link, and with an empty one its activity', async ({ phone, page }) => {
  await phone.start({ member: true });
  const takeDeal = async (ticket_url: string) => {
    await phone.open('DealNavigator', { screen: 'TakeOverAd', params: { data: { id: 501, ticket_url } } });
    await phone.button('Get this deal').click();
  };
  await takeDeal('https://tickets.example.test/deal');
  // The address is handed to the phone, so inside the app the advert stays on top.
  await expectOnTop(page, ['TakeOverAd']);
  await takeDeal('');
  // Here the id is a number, as it comes from the advert's data and not from a link's path.
  await expectOnTop(page, ['Activity', { activity: { id: 501 } }]);
  // One entry for two taps: the second advert led to a screen and opened nothing outside the app.
  expect(await phone.asked('links')).toMatchObject([{ url: 'https://tickets.example.test/deal' }]);
});

test('no link leads away from a forced update', async ({ phone, page, backend }) => {
  backend.world.config.force_update = true;
  await phone.start({}, { initialLink: `${LINK_HOST}/activities/501` });
  await expectOnTop(page, ['AppUpdate']);
  // Neither the link that started the app, nor those opened now, nor a step back may uncover
  // another screen.
  for (const [path] of LINKS) await phone.openLink(path);
  await phone.pressBack();

  await phone.button('Update Now').click();
  // The array also proves that the store is the only address that was passed on, so none of the
  // links tried before got out.
  expect(await phone.asked('links')).toMatchObject([{ url: expect.stringContaining('play-store') }]);
  await expectOnTop(page, ['AppUpdate']);
});

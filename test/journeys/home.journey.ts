/*
 * Covers the home screen: its rows, adverts and pop-ups, and how it behaves when replies are late,
 * broken or absent. Most tests shape backend.world or script a reply first and start the phone
 * after that, since the home is asked for during the start. Held replies are let go by calling the
 * resolver of their promise. Several tests then call the app's own stores through window.app, and
 * count requests and tracked events to tell a kept home from one that was loaded again.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '@test/journey';

import type { HomeDataReply } from '../../app/types/home';
import { events, heading } from '../support/steps/activity';

const ADVERT = 'Deep Blue Aquarium';

/** As after a log-in or a refresh of the account. */
async function reloadConfiguration(page: Page) {
  // Runs inside the page on the live store, so the app goes through its own reload. If the call
  // returns a promise, evaluate waits for it.
  await page.evaluate(() => window.app.stores.ConfigStore.getAppConfig());
  await expect(page.getByTestId('home-card').first()).toBeVisible();
}

test('a family browses the home: pictures at their size, a video, an advert, a card', async ({
  phone,
  page,
  backend,
}) => {
  await phone.start({ member: true });
  await expect(phone.button('AED 30')).toBeVisible();
  // The discount is worked out from the two prices: 80 - 60 = 20, and 20 of 80 is 25%.
  await expect(page.getByTestId('home-card').first()).toContainText('AED 80AED 60 (25% off)');
  await phone.shot('home');
  // Collects the distinct values of tr over all picture requests; those without one add nothing.
  // The sets must be equal, so a picture asked for in a third size fails the test just as a
  // missing size does.
  await expect
    .poll(() => new Set(backend.requests(/\/pictures\//).flatMap(({ query }) => query.tr ?? [])))
    .toEqual(new Set(['w-243.75,q-90', 'h-150,q-90']));

  await phone.button('Play').first().click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /videos\/501\?rel=0&controls=0&showinfo=0&autoplay=1$/);
  await expect(page.frameLocator('iframe').locator('video')).toHaveJSProperty('paused', false);
  await phone.shot('home-video');
  // The link leads away while the video plays, and its frame must leave the page with the home, or
  // it would play on unseen.
  await phone.openLink('/bookings');
  await expect.poll(phone.route).not.toBe('Home');
  await expect(page.locator('iframe')).toHaveCount(0);
  await phone.tab('Home').click();
  await phone.button('Close').click();
  expect(await phone.route()).toBe('Home');

  await page.getByTestId('home-card').first().getByText('Blue Lagoon Parks').click();
  await expect.poll(phone.route).toBe('Activity');
  await phone.pressBack();
  await phone.button('Page 1 of 3').click();
  await phone.button(ADVERT).first().click();
  await expect.poll(phone.route).toBe('Activity');
  // The array fixes number and order: the card first, the advert second, and no event for the link
  // in between.
  expect(await events(phone, 'activitySelected')).toMatchObject([
    { source: 'home', vendor_name: 'Blue Lagoon Parks' },
    { source: 'adbanner' },
  ]);
});

for (const locale of ['en', 'ar'] as const) {
  test(`the search field stays where it is when the adverts arrive (${locale})`, async ({ phone, page, backend }) => {
    // The empty function is a placeholder that satisfies the compiler. A promise runs its executor
    // at once, so answer is already the resolver by the time the script is in place.
    let answer = () => {};
    backend.script('/home_data', { delay: new Promise<void>((resolve) => (answer = resolve)) });
    await phone.start({ member: true, locale });
    const field = page.getByTestId('searchInput');
    // Measured while /home_data is still held back, so this is the field's place without adverts.
    // The later comparison covers position and size to the pixel.
    const before = await field.boundingBox();
    await phone.shot(`home-greeting-${locale}`);
    answer();
    await expect(page.getByTestId('home-card').first()).toBeVisible();
    expect(await field.boundingBox()).toEqual(before);
  });
}

test('a home of forty rows scrolls to its end, and never holds more than a few of them', async ({
  phone,
  page,
  backend,
}) => {
  backend.world.home.rowCount = 40;
  await phone.start();
  const rows = page.getByTestId('home-row');
  await expect(rows.first()).toBeVisible();

  const lastRow = heading(page, 'Places families love');
  const mounted: number[] = [];
  // Each attempt scrolls by one screen of the list and notes how many rows are mounted, until the
  // last row exists and the blog is in view. The short timeouts make a failed attempt give up
  // after 100 ms and scroll on, where the default would sit waiting at the same spot.
  await expect(async () => {
    await page.getByTestId('home-list').evaluate((list) => list.scrollBy(0, list.clientHeight));
    mounted.push(await rows.count());
    await expect(lastRow).toBeAttached({ timeout: 100 });
    await expect(heading(page, 'Our Blog')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [100] });
  // Collections and blog have pushed it out of sight.
  await lastRow.scrollIntoViewIfNeeded();
  await expect(lastRow).toBeInViewport();
  mounted.push(await rows.count());
  // The highest of all the counts decides, so a single moment with 25 or more of the forty rows
  // mounted is enough to fail.
  expect(Math.max(...mounted)).toBeLessThan(25);
});

test('a returning member sees each pop-up once, however often the configuration is loaded', async ({
  phone,
  page,
  backend,
}) => {
  Object.assign(backend.world.home, { dealOfTheDay: true, takeover: true });
  backend.world.game.type = 'milestones';
  const nationality = { country_name: 'Jordan', country_code: 'JO' };
  await phone.start({ member: true, account: { nationality } });

  // The pop-ups come one after another: the deal, then the claimed coins, then one more dialog.
  // Each has to be closed before the next can be met, so the order of these steps is fixed.
  await expect(phone.button('Get this deal')).toBeVisible();
  await phone.shot('home-deal');
  await phone.button('Close').click();
  await expect(phone.text('5 Tavo Coins')).toBeVisible();
  await phone.shot('home-claim');
  await phone.pressBack();
  await expect(phone.text('5 Tavo Coins')).toBeHidden();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

  await reloadConfiguration(page);
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(backend.requests('/home_data')).toHaveLength(1);
  // The event is counted as well as the dialog, because a second claim could be made without
  // anything showing.
  expect(await events(phone, 'winGameCoins')).toHaveLength(1);
  // Now the home itself is loaded again, which the configuration alone did not do. Even so no
  // pop-up may take over the route.
  await page.evaluate(() => window.app.stores.DataStore.getHomeData());
  expect(await phone.route()).toBe('Home');
});

test("the home and its claim stay through the account's late reply, and new ages bring new rows", async ({
  phone,
  page,
  backend,
}) => {
  let answer = () => {};
  // The pattern ends at the number, so it holds back the account itself and lets longer paths
  // below it through.
  backend.script(/GET .*\/users\/\d+$/, { delay: new Promise<void>((resolve) => (answer = resolve)) });
  backend.world.game.type = 'milestones';
  await phone.start({ member: true });
  await expect(phone.text('5 Tavo Coins')).toBeVisible();
  // A handle stays bound to this very element, whereas a locator would quietly find a new card in
  // its place. If the home were built anew, isConnected would turn false.
  const card = await page.getByTestId('home-card').first().elementHandle();

  answer();
  await page.waitForFunction(() => window.app.stores.UserStore.initialized);
  await reloadConfiguration(page);
  expect(await card?.evaluate(({ isConnected }) => isConnected)).toBe(true);
  expect(await events(phone, 'winGameCoins')).toHaveLength(1);
  expect(backend.requests('/home_data')).toHaveLength(1);

  // Changed ages are a reason to fetch the home again, so here the same reload that made no
  // request before must bring the count from 1 to 2.
  await page.evaluate(() => window.app.stores.UserStore.editAccount({ ages: [3] }));
  await reloadConfiguration(page);
  await expect.poll(() => backend.requests('/home_data')).toHaveLength(2);
});

test('after a start without a connection, one Retry brings the home, its tab bar and the city', async ({
  phone,
  page,
  backend,
}) => {
  const serverBack = backend.script(/\/api\//, { drop: 'before', times: Infinity });
  await phone.start();
  await phone.answerAlert('Network Error', 'Ok');
  // Waits until the failed attempt at the configuration is over, so that what follows is brought
  // by Retry and not by a request still under way.
  await page.waitForFunction(() => !window.app.stores.ConfigStore.loadingConfigurations);
  await expect(phone.button('Retry')).toBeVisible();
  await phone.shot('home-offline');

  serverBack();
  // Counted just before the tap, since failed starts add requests of their own. Had there been 2,
  // there must be 3 afterwards: one tap, one request.
  const asked = backend.requests('/home_data').length;
  await phone.button('Retry').click();
  await expect(page.getByTestId('home-card').first()).toBeVisible();
  await expect(phone.tab('Category')).toBeVisible();
  await expect(phone.button(/Dubai$/)).toBeVisible();
  expect(backend.requests('/home_data')).toHaveLength(asked + 1);
});

test('a bundle and the categories show that they load', async ({ phone, page, backend }) => {
  // Screens that lie underneath may keep a hidden loader, so only visible ones are counted.
  const loader = page.getByLabel('Loading').filter({ visible: true });
  const openBundle = () => phone.open('ActivityFlow', { screen: 'PackagesScreen', params: { id: 801 } });
  await phone.start();
  for (const [request, open, shown] of [
    ['/packages/801', openBundle, 'Buy Now'],
    [/GET .*\/categories\/?$/, () => phone.tab('Category').click(), 'Water fun'],
  ] as const) {
    let answer = () => {};
    backend.script(request, { delay: new Promise<void>((resolve) => (answer = resolve)) });
    await open();
    await expect(loader).toHaveCount(1);
    await phone.shot(`loading-${shown}`);
    answer();
    await expect(phone.button(shown)).toBeVisible();
    await expect(loader).toHaveCount(0);
    // Leaves the opened screen so that the next round starts without it.
    await phone.button('Back').click();
  }
});

test('the second start reminds of the log-in once, and a campaign asks for it too', async ({
  phone,
  page,
  backend,
}) => {
  const ad_banners = [{ id: 1, kind: 'referral', title: 'Invite a friend', url: `${backend.url}/campaigns/7` }];
  backend.script('/home_data', { edit: (reply: HomeDataReply) => ({ ...reply, ad_banners }) });
  // One start is already on record, which makes this the second.
  await phone.start({ account: { startups: 1 } });
  await expect.poll(phone.route).toBe('LoginModal');
  await phone.open('Home');
  // Loading the configuration again is a fresh chance for the reminder to appear. The route must
  // still be Home, which also makes the later LoginModal the campaign's doing.
  await reloadConfiguration(page);
  await expect(phone.text('Hi there!')).toBeVisible();
  expect(await phone.route()).toBe('Home');

  await phone.button('Invite a friend').click();
  await expect.poll(phone.route).toBe('LoginModal');
});

test('an iPhone that refuses tracking is told why once, and gets no take-over', async ({ phone, page, backend }) => {
  backend.world.home.takeover = true;
  await phone.start({ member: true }, { os: 'ios', tracking: 'denied' });
  await expect(phone.text(/Allow tracking on/)).toBeVisible();
  await phone.shot('home-tracking');
  await phone.button('Continue').click();
  await expect(page.getByTestId('home-card').first()).toBeVisible();
  await expect.poll(phone.route).toBe('Home');
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await events(phone, 'trackIosAds')).toEqual([]);

  await phone.restart();
  await phone.answerAlert('tailored ads');
});

test('a home that fails can be asked for again, and one full of nulls still shows', async ({ phone, backend }) => {
  // Keeps every key but empties it, apart from id: { id: 7, name: 'x' } becomes { id: 1, name:
  // null }.
  const nulls = (record: object) =>
    Object.fromEntries(Object.keys(record).map((key) => [key, key === 'id' ? 1 : null]));
  const recover = backend.script('/home_data', { status: 500, times: Infinity });
  await phone.start();
  await expect(phone.button('Retry')).toBeVisible();
  await phone.shot('home-failed');
  recover();

  // A late reply to the configuration asks for the home again by itself.
  const comeBack = backend.script('/home_data', { status: 200, body: '<html>Back soon</html>', times: Infinity });
  // Only a higher count is asked for below, not exactly one more, because the home may also be
  // requested without the tap. Waiting for it ensures that the HTML page was in place for the
  // request before comeBack removes it.
  const asked = backend.requests('/home_data').length;
  await phone.button('Retry').click();
  await expect.poll(() => backend.requests('/home_data').length).toBeGreaterThan(asked);
  comeBack();

  // The order inside the object matters: the nulls are spread first, then adverts and rows are put
  // back over them. A row keeps its own fields, so its title can be looked for, while its
  // activities are emptied.
  backend.script('/home_data', {
    edit: (reply: HomeDataReply) => ({
      ...nulls(reply),
      ad_banners: reply.ad_banners?.map((advert) => ({ ...nulls(advert), kind: advert.kind })),
      buckets: reply.buckets?.map((row) => ({ ...row, activities: row.activities?.map(nulls) })),
    }),
  });
  await phone.button('Retry').click();
  await expect(phone.text('Best deals')).toBeVisible();
});

test('in Arabic a row runs from the right to its last card', async ({ phone, page }) => {
  await phone.start({ locale: 'ar', member: true });
  const cards = page.getByTestId('home-row').nth(1).getByTestId('home-card');
  // Laid out from the left, the first card would begin near the left edge. Its position is polled
  // because the row may still be settling.
  await expect.poll(async () => (await cards.first().boundingBox())?.x).toBeGreaterThan(180);
  await phone.shot('home-arabic');
  await cards.last().scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(6);
});

test('a guest finds the way to the search and to a full account', async ({ phone, page, backend }) => {
  // The user at the backend and the account on the phone are both made guests, so that a refresh
  // of the account does not undo it.
  Object.assign(backend.world.users[0] ?? {}, { is_guest: true });
  await phone.start({ member: true, account: { is_guest: true } });
  await phone.field('Search in Dubai').fill('safari');
  await page.keyboard.press('Enter');
  await expect.poll(phone.route).toBe('Search');
  // Searches the whole last request as text, so it does not matter which part of it carries the
  // word.
  await expect.poll(() => JSON.stringify(backend.requests(/search/).at(-1))).toContain('safari');

  await phone.tab('Home').click();
  await phone.shot('home-guest');
  await phone.button(/^Register now/).click();
  await expect.poll(phone.route).toBe('GuestRegisteration');
});

import type { Page } from '@playwright/test';

import { expect, test } from '../support/journey';

const HOST = 'https://app.tavo.test';

type Card = [route: string, params?: object];
const activity = (referral_code = ''): Card => ['Activity', { activity: { id: '501', referral_code } }];

/** Each link with the screens that it opens, the top one first. */
const LINKS: [path: string, ...cards: Card[]][] = [
  ['/activities/501?referral_code=AB12&locale=en', activity('AB12')],
  ['/activities/501?referral_code=CD34?locale=en', activity('CD34')],
  ['/activities/501?locale=en', activity()],
  ['/sub_buckets/1?locale=en', ['Explore', { id: '1' }]],
  ['/packages/1?mode=bundle', ['Package', { package: { id: '1' } }]],
  ['/activities/501?review_id=1', ['ReviewDetails', { id: '501', review_id: '1' }], activity()],
  ['/bookings', ['Bookings']],
  ['/invitefriends', ['InviteFriend'], ['Profile']],
  ['/careers?utm_campaign=packages'],
];

const openLink = (page: Page, path: string) => page.evaluate((url) => window.deviceControls.openLink(url), HOST + path);

const expectOnTop = (page: Page, [route, params]: Card) =>
  expect
    .poll(() => page.evaluate(() => ({ route: window.app.route(), params: window.app.params() })))
    .toMatchObject({ route, ...(params && { params }) });

test('a link opens its screen, and the way back ends at the tab bar', async ({ phone, page }) => {
  await phone.start({ member: true });
  for (const [path, ...cards] of LINKS) {
    await test.step(path, async () => {
      await openLink(page, path);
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
  await phone.start({ member: true }, { initialLink: `${HOST}/activities/501?review_id=1` });
  await expectOnTop(page, ['ReviewDetails', { id: '501', review_id: '1' }]);
  await phone.pressBack();
  await expectOnTop(page, activity());

  await openLink(page, '/bookings');
  await expectOnTop(page, ['Bookings']);
});

test('no link leads away from a forced update', async ({ phone, page, backend }) => {
  backend.world.config.force_update = true;
  await phone.start({}, { initialLink: `${HOST}/activities/501` });
  await expectOnTop(page, ['AppUpdate']);
  for (const [path] of LINKS) await openLink(page, path);
  await phone.pressBack();

  await phone.button('Update Now').click();
  expect(await phone.asked('links')).toMatchObject([{ url: expect.stringContaining('play-store') }]);
  await expectOnTop(page, ['AppUpdate']);
});

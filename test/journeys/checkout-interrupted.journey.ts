/*
 * Checks that a payment under way is not upset by what comes from outside: a link, an update, a
 * new configuration. Each test begins at the checkout of a member in city 2, with two adult
 * tickets for 100 in all. The interruption is then set off in the middle of paying, the payment is
 * brought to its end, and the ledger or the route shows what became of it.
 */
import { expect, test } from '../support/journey';
import {
  chooseNewCard,
  decideOnPage,
  expectSuccess,
  ledgerOf,
  pageButton,
  payNow,
  redeemAtMerit,
  typeCard,
} from '../support/steps/checkout';
import { expectCheckout, orderTwoAdults } from '../support/steps/tickets';

test.beforeEach(async ({ phone }) => {
  await phone.start({ city: 2, member: true });
  await orderTwoAdults(phone);
});

test('a link closes no payment page, and no way back leads to the paid cart', async ({ page, phone, backend }) => {
  await chooseNewCard(page);
  await typeCard(page);
  await payNow(phone);
  await expect(pageButton(page, 'approve')).toBeVisible();
  await phone.openLink('/activities/602');
  // Deciding works only if the link has left the payment page open.
  await decideOnPage(page);
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ card: 100 });

  await phone.pressBack();
  await expect.poll(phone.route).toBe('Home');
});

test('a link asks about standing points, and is followed once they are back', async ({ page, phone, backend }) => {
  const question = 'Do you really want to cancel loyalty payment?';
  await redeemAtMerit(page, phone, '40');
  await phone.openLink('/bookings');
  // "Cancel" keeps the points and drops the link, so it has to be opened a second time.
  await phone.answerAlert(question, 'Cancel');
  await expectCheckout(phone);
  await phone.openLink('/bookings');
  await phone.answerAlert(question, 'OK');
  await expect.poll(phone.route).toBe('Bookings');
  expect(backend.world.payments.redemptions).toMatchObject([{ status: 'reversed' }]);
});

test('what opens by itself waits until the payment is over', async ({ page, phone, backend }) => {
  await chooseNewCard(page);
  await typeCard(page);
  await payNow(phone);
  await expect(pageButton(page, 'approve')).toBeVisible();
  backend.world.home.dealOfTheDay = true;
  backend.world.config.force_update = true;
  // Changing the world alone does nothing to the running app, so it is made to load both again
  // while the payment page is open.
  await page.evaluate(async () => {
    const { ConfigStore, DataStore } = window.app.stores;
    await Promise.all([DataStore.getHomeData(), ConfigStore.getAppConfig()]);
  });
  await decideOnPage(page);
  // The update shows only now, and the ledger proves that the payment went through first.
  await expect.poll(phone.route).toBe('AppUpdate');
  expect(ledgerOf(backend)).toEqual({ card: 100 });
});

test('a configuration that comes late leaves the open checkout as it is', async ({ page, phone, backend }) => {
  await chooseNewCard(page);
  await typeCard(page);
  backend.world.config.home_screen = 1;
  await page.evaluate(() => window.app.stores.ConfigStore.getAppConfig());
  await payNow(phone);
  await decideOnPage(page);
  await expectSuccess(phone);
});

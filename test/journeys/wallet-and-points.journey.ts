/*
 * Checks that points and wallet balances on the screens follow what the backend holds, whether the
 * change comes from the app itself (a coupon, a booking) or behind its back on the server. The
 * member starts with 30 in the wallet and 160 points, and the later figures build on these. Two
 * journeys return to the wallet after visiting other tabs, to see what it shows on a second visit.
 * The last changes the account's country inside the running app instead of on the backend.
 */
import { awardPoints } from '../../server/accounts/points';
import { expect, test } from '../support/journey';
import { payByNewCard } from '../support/steps/checkout';
import { orderTwoAdults } from '../support/steps/tickets';

/**
 * The same key scripts the failing reply and counts the requests, so both speak of one endpoint.
 */
const LOG = 'GET /wallets/501/transaction_logs';
const DAY_HEADING = { name: /^\d\d \w+ \d{4}$/ };

test('the points, and the ranks with the badges that they wear there', async ({ phone, page }) => {
  await phone.start({ member: true });
  await phone.tab('Profile').click();
  await phone.button(/Next rank/).click();
  await expect(phone.text('340 points left')).toBeVisible();
  await expect(page.getByText(/^Fun Explorer160 points.*Fun Superstar/).first()).toBeVisible();
  // With 160 points earned and 340 left the next rank stands at 500, and 160 / 500 is 32%.
  await expect(page.getByRole('progressbar').filter({ hasText: '32%' })).toBeVisible();
  // The three entries add up to the total above: 50 + 10 + 100 = 160.
  await expect(phone.text(/^\+\d+$/)).toHaveText(['+50', '+10', '+100']);
  await phone.shot('points');

  await phone.button('How to score points').last().click();
  await expect(phone.text(/^\d+ - \d+$/).first()).toHaveText('2000 - 2499');
  // The anchored pattern fits a div that holds this rank and nothing else, so a badge of another
  // rank cannot satisfy the image check.
  const firstRank = page.locator('div', { hasText: /^Fun Master2000 - 2499$/ }).first();
  await expect(firstRank.locator('img')).toHaveAttribute('src', /fun_master/);
  await phone.shot('explanation');
});

test('what was earned since the start shows at the first visit of the profile', async ({ phone, backend }) => {
  await phone.start({ member: true });
  await expect(phone.button('AED 30')).toBeVisible();
  // The server's own record is changed after Home has loaded, so the app can learn of it only by
  // asking again.
  const sara = backend.world.users[0]!;
  awardPoints(sara, 'reservation');
  sara.walletBalance = 80;
  await phone.tab('Profile').click();
  await expect(phone.button(/Balance.*AED 80/)).toBeVisible();
  await phone.button(/Next rank/).click();
  // The reservation brought 100 points: 340 left before, 240 now.
  await expect(phone.text('240 points left')).toBeVisible();
});

test('a coupon shows in the wallet, whose load fails silently', async ({ phone, page, backend }) => {
  await phone.start({ member: true });
  await phone.tab('Profile').click();
  await phone.button('Redeem vouchers').click();
  await phone.field('Coupon code').fill('WELCOME25');
  await phone.button('Save').click();
  await phone.answerAlert('We Added 25 AED');
  await phone.button(/Balance.*AED 55/).click();
  await expect(phone.text(/^\+ \d+ AED\s*$/)).toHaveText(['+ 25 AED', '+ 30 AED']);
  // The coupon and the older credit fall on different days, so there is a heading for each.
  await expect(page.getByRole('heading', DAY_HEADING)).toHaveCount(2);
  await phone.shot('wallet');
  await phone.button('Back').click();

  backend.script(LOG, { status: 500 });
  await phone.tab('Home').click();
  await phone.button('AED 55').click();
  // The first request came with the visit above, the second is the one that fails. Polling for it
  // keeps the checks below from passing before the load has even begun.
  await expect.poll(() => backend.requests(LOG).length).toBe(2);
  await expect(page.getByLabel('Loading').filter({ visible: true })).toHaveCount(0);
  // The failed load leaves the earlier balance, 30 + 25 = 55, in place.
  await expect(page.getByText('Available creditAED 55').first()).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('the cashback of a booking shows in a wallet that was left open', async ({ phone, page }) => {
  // A locator is looked up anew at each expectation, so this one also finds the entry that comes
  // later.
  const entries = phone.text(/^\+ \d+ SAR\s*$/);
  await phone.start({ member: true, city: 2 });
  await phone.tab('Profile').click();
  await phone.button(/Balance.*SAR 30/).click();
  await expect(entries).toHaveText(['+ 30 SAR']);

  await phone.tab('Home').click();
  await orderTwoAdults(phone);
  await payByNewCard(page, phone);
  await phone.button(/^You earned/).click();
  // The cashback of 5 goes above the older entry and lifts the credit from 30 to 35.
  await expect(entries).toHaveText(['+ 5 SAR', '+ 30 SAR']);
  await expect(page.getByText('Available creditSAR 35').first()).toBeVisible();
  await phone.button('Back').click();
  await expect(phone.button(/Balance.*SAR 35/)).toBeVisible();
});

test('in another country there is no wallet', async ({ phone, page }) => {
  await phone.start({ member: true });
  await page.evaluate(() => {
    const { UserStore } = window.app.stores;
    UserStore.editAccount({ tenant: { ...UserStore.account.tenant, country_code: 'EG' } });
  });
  await phone.open('WalletScreen');
  await expect(phone.text('The wallet is not available in your country')).toBeVisible();
  await expect(phone.text('Available credit')).toBeHidden();
  await phone.shot('wallet-abroad');
  await phone.button('Close').click();
  await expect.poll(phone.route).not.toBe('WalletScreen');
});

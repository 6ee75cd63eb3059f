/*
 * Drives three journeys that begin at or lead to the Profile tab: writing to support, paging
 * through partners, and inviting friends and joining a campaign. Screens are worked through
 * `phone`, a support reply is planted with `backend.script` before the tap that needs it, and what
 * left the app is read back from `backend.requests` and `phone.asked`. Each test starts its own
 * phone.
 */
import { expect, test } from '../support/journey';

const MESSAGE = 'POST /supports/contact_us';

test('a family writes to support, and finds the links of its country', async ({ phone, page, backend }) => {
  await phone.start({ member: true, city: 2 });
  await phone.tab('Profile').click();
  await phone.button('Contact us').click();
  await phone.button('Send').click();
  await phone.answerAlert('Type subject here');
  // A lone space gets past the subject check, since the next alert asks for the content instead.
  await phone.field('Subject').fill(' ');
  await phone.button('Send').click();
  await phone.answerAlert('Type content here');

  await phone.field('Message').fill('Where are my tickets?');
  backend.script(MESSAGE, { body: '<html>Maintenance</html>' });
  await phone.button('Send').click();
  await phone.answerAlert('Something went wrong');
  // The alert repeats the reply's `msg`, and an empty body leads to `Thanks!`.
  for (const [body, said] of [
    [{ msg: 'We will answer soon' }, 'We will answer soon'],
    ['', 'Thanks!'],
  ] as const) {
    backend.script(MESSAGE, { body });
    await phone.button('Send').click();
    await phone.answerAlert(said);
  }
  // Index 1 is the second message to arrive. Nothing was typed again after the failed first one,
  // so the form must have kept both texts, and the space goes out untrimmed.
  expect(backend.requests(MESSAGE)[1]?.body).toEqual({ subject: ' ', content: 'Where are my tickets?' });

  await expect(phone.text('bookings.sa@example.test')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Facebook' })).toHaveCount(0);
  await phone.button(/\(UAE\)$/).click();
  await page.getByRole('link', { name: 'Chat on WhatsApp' }).click();
  // The two lookaheads want both links somewhere in the list, in either order.
  await expect
    .poll(async () => JSON.stringify(await phone.asked('links')))
    .toMatch(/^(?=.*tel:\+97140000000)(?=.*send\?phone=\+966500000000)/);
});

test('the partners turn by their buttons', async ({ phone }) => {
  await phone.start({ member: true });
  await phone.tab('Profile').click();
  await phone.button('Our Partners').click();
  await phone.shot('partners');
  await phone.button('Next').click();
  await expect(phone.text('Mokafaa by AlRajhi')).toBeInViewport({ ratio: 1 });
  await phone.button('Previous').click();
  await expect(phone.button('Page 1 of 3')).toHaveAttribute('aria-selected', 'true');
});

test('a link invites friends with the account’s code, and a campaign is joined', async ({ phone, page, backend }) => {
  const isReferral = () => page.evaluate(() => window.app.stores.UserStore.account.isReferral);
  await phone.start({ member: true });
  await phone.openLink(`${backend.url}/profile/invitefriends`);
  await expect(phone.text('SARA501')).toBeVisible();
  await phone.shot('invite');
  await phone.button('Share Code').click();
  await expect.poll(() => phone.asked('share')).toMatchObject([{ url: expect.stringContaining('/download') }]);
  await phone.button('Back').click();
  await expect.poll(phone.route).toBe('Profile');

  const campaigns = { id: '7', campaignText: 'Invite a family, and both of you get a gift' };
  await phone.open('ReferralHome', { campaigns });
  await phone.button('Close').click();
  // Closing the campaign must not enrol the account, so the flag is read before the second visit.
  expect(await isReferral()).toBe(false);
  await phone.open('ReferralHome', { campaigns });
  await phone.shot('referral');
  await phone.button('Enroll Program').click();
  await expect.poll(phone.route).toBe('Home');
  // Read once, without polling: the flag has to be set by the time Home is reached.
  expect(await isReferral()).toBe(true);
  await phone.tab('Profile').click();
  await expect.poll(phone.route).toBe('Profile');
});

/*
 * Runs account requests against the test backend, partly through `Api` and partly through
 * `UserStore`, and checks what the backend or the store holds afterwards. Each test begins with
 * `startApp`, as a visitor or as a member.
 */
import { backend, startApp, until } from '@test/stores';

import { UserStore } from '@/stores';

import { Api } from '.';

const TOKEN = 'sample-token-501';

test("help texts come in the city's language, and a visitor can write to us", async () => {
  await startApp({ locale: 'ar' });
  // `getFAQ` takes no language, so the Arabic text shows that the started city's locale went
  // along.
  expect((await Api.getFAQ()).data[0]?.question).toBe('أين أجد تذاكري؟');
  expect((await Api.getContentText('account.delete_agreement', 'ar', null)).data.content_text).toMatch('حذف حسابك');

  const message = { subject: 'Tickets', content: 'Where are they?' };
  await UserStore.sendContactUsMessage(message);
  expect(backend.world.accounts.messages).toEqual([{ ...message, userId: null }]);
});

test('corrected details, an enrolment and a share all reach the account', async () => {
  await startApp({ member: true });
  // The start's own save carries the old address, and must not come after.
  await until(() => backend.requests('PATCH /users/501').length > 0);
  await UserStore.saveAccount();
  await UserStore.updateUserDetails({ name: 'Sara Ahmed', email: 'sara@new.test', phone: '+971500000001' });
  await Api.user_enrollment(TOKEN, 1, { ir_campaign: { ir_enrollement: true, referral_code: 'R7', campaign_id: '3' } });
  const { data } = await Api.getShareActivityCode(UserStore.account_essentials, 1, 502);
  // The code joins the user's id 501 and the activity's id 502.
  expect(data.referral_code).toBe('U501A502');
  expect((await Api.getTelesignCode(TOKEN)).data).toBe('OK');

  // The enrolment went straight to `Api`, so the store learns of `R7` only by reading the account
  // again.
  await UserStore.updateUser();
  expect(UserStore.account).toMatchObject({ email: 'sara@new.test', referral_code: 'R7', points: 170 });
});

test('a deleted account gets no reset mail, and its token is worthless', async () => {
  await startApp({ member: true });
  // The reply's `id` tells whether a mail went out: 501 before the deletion, null after it, and
  // the request succeeds both times.
  expect((await Api.resetPassword('sara@example.test')).data?.id).toBe(501);
  await Api.deleteAccount(TOKEN);
  expect((await Api.resetPassword('sara@example.test')).data?.id).toBeNull();
  await expect(UserStore.updateUser()).rejects.toMatchObject({ response: { status: 401 } });
});

/*
 * Sends two requests against a scripted backend and checks the alert that tellWhy shows for each
 * way they can fail. A table row holds a scripted reply, then the message expected for the older
 * call and the one for the versioned call.
 */
import { asked, backend } from '@test/stores';

import { UserStore } from '@/stores';

import { Api } from './api';
import { tellWhy } from './tell';

const UNKNOWN = 'Something went wrong, please try again later';
const OFFLINE = expect.stringContaining('check your internet connection');

const older = () => Api.comment({ comment: 'Lovely' }, 7, UserStore.account_essentials);
const versioned = () => Api.contactUsSendMessage({ subject: 'Hi', content: 'Hello' }, UserStore.account_essentials);

test.each([
  ['a refusal', { status: 422, body: { error: 'Not today' } }, 'Not today', 'Not today'],
  ['a refusal without words', { status: 422, body: {} }, UNKNOWN, UNKNOWN],
  ['a fault of the server', { status: 500, body: { error: 'Internal Server Error' } }, UNKNOWN, UNKNOWN],
  ["a gateway's page", { status: 502, body: '<html>Bad gateway</html>' }, OFFLINE, UNKNOWN],
  ['a lost reply', { drop: 'after' as const }, OFFLINE, OFFLINE],
])('after %s the family reads a reason that is so', async (_, reply, ...reasons) => {
  // One script serves both sends, which run one after the other so that the alerts line up with
  // the expected reasons.
  backend.script('POST ', { ...reply, times: 2 });
  for (const send of [older, versioned]) await send().catch((failure) => tellWhy('Error', failure));
  // The comparison covers the array's length too, so a missing or an extra alert fails the row.
  expect(asked('alert')).toMatchObject(reasons.map((message) => ({ title: 'Error', message })));
});

test('a refusal without a body blames no connection', async () => {
  backend.script('POST /reset_password', { status: 422, body: '' });
  await Api.resetPassword('sara@example.test').catch((failure) => tellWhy('Error', failure));
  expect(asked('alert')).toMatchObject([{ message: UNKNOWN }]);
});

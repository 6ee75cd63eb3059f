/*
 * Drives a TopUp against the scripted backend, from the typed amount to the new balance. The page
 * opener given to it merely collects the pages; closePage() then plays the payer, who presses a
 * button or none, and hands the status found at the close to the page's callback. State, events
 * and the backend's ledger are checked side by side, since a double post or a wrong event would
 * not show in the state alone.
 */
import { pressOnPage } from '@test/checkout';
import { asked, backend, gate, startApp, until } from '@test/stores';

import { Segment } from '@/services/analytics';
import type { OwnPageParams } from '@/types/purchase';

import { TopUp, UserStore, watchPaymentPage } from '..';

const POST = 'POST /wallets/501/pending_transactions';

let topUp: TopUp;
let pages: OwnPageParams[];
let track: jest.SpyInstance;
const events = () => track.mock.calls.map(([name]) => name);

async function closePage(decision?: 'approve' | 'decline') {
  const [page] = pages;
  if (!page) throw new Error('No payment page was opened');
  if (decision) await pressOnPage(page.url, decision);
  // The callback hears only of an end that brought a status. After any other end the top-up stays
  // without a result.
  await watchPaymentPage(page, (end) => end.by === 'status' && page.callback?.(end.status)).close();
}

beforeEach(async () => {
  await startApp({ member: true });
  pages = [];
  topUp = new TopUp((page) => pages.push(page));
  topUp.state.set({ promptVisible: true });
  // The start may track events of its own. Clearing the spy leaves those of the top-up.
  track = jest.spyOn(Segment, 'track').mockClear();
});

test('only an amount is posted, once, and the approved money is in the wallet', async () => {
  await topUp.submit('0');
  await topUp.submit('abc');
  expect([backend.requests(POST), topUp.state.promptVisible]).toEqual([[], true]);

  // The gate holds back the first reply, so the second submit comes while isPosting is set and
  // must return without a post.
  const slow = gate();
  backend.script(POST, { delay: slow.closed });
  const first = topUp.submit('100.9');
  await until(() => backend.requests(POST).length === 1);
  await topUp.submit('100.9');
  slow.open();
  await first;
  // The fraction is cut off, not rounded: '100.9' posts 100.
  expect(backend.requests(POST).map(({ body }) => body)).toEqual([{ pending_transaction: { amount: 100 } }]);

  await closePage('approve');
  expect(topUp.state).toMatchObject({ result: 'added', promptVisible: false });
  expect(events()).toEqual(['walletToppedUp', 'transferSuccessful']);
  expect(backend.world.ledger).toMatchObject([{ source: 'card', amount: 100 }]);
  expect(await UserStore.getWalletLog()).toMatchObject([{ amount: 100 }, { amount: 30 }]);
  // Nothing awaits the reload of the balance, so the test has to wait for it: 30 + 100 = 130.
  await until(() => UserStore.account.wallet.balance === 130);
});

test.each([
  ['declined', 'decline', undefined, 'failed', []],
  ['refused in words', undefined, { body: { payment_status: 'card_declined' } }, 'failed', []],
  ['closed untouched', undefined, undefined, null, []],
  ['pending', undefined, { body: { payment_status: 'payment_pending' } }, null, ['payment pending']],
  ['without a status', undefined, { body: {} }, null, []],
  ['out of reach', undefined, { status: 500 }, null, []],
] as const)('a payment that is %s adds nothing', async (_, decision, statusReply, result, alerts) => {
  await topUp.submit('100');
  if (statusReply) backend.script(/payment_status$/, statusReply);
  await closePage(decision);
  expect(topUp.state.result).toBe(result);
  expect(asked('alert')).toMatchObject(alerts.map((title) => ({ title })));
  // The first event is tracked as soon as there is a page to open, so it stands even where no
  // money follows.
  expect(events()).toEqual(result ? ['walletToppedUp', 'transferFailed'] : ['walletToppedUp']);
  expect([backend.world.ledger, await UserStore.getWalletLog()]).toMatchObject([[], [{ amount: 30 }]]);
});

test.each([{ status: 500 }, { body: {} }, { body: { payment_link: 'javascript:pay()' } }])(
  'a post answered by %j fails without a page or an event, and can be tried again',
  async (reply) => {
    // The script answers one post only. The second submit gets the normal reply, which shows that
    // the failure has released isPosting.
    backend.script(POST, reply);
    await topUp.submit('100');
    expect([topUp.state.result, pages, events()]).toEqual(['failed', [], []]);
    await topUp.submit('100');
    expect(pages).toHaveLength(1);
  },
);

test('an account without a wallet asks for nothing', async () => {
  // This wallet has no id, and without one submit returns before it posts.
  UserStore.editAccount({ wallet: { balance: 0 } });
  await topUp.submit('100');
  expect([await UserStore.getWalletLog(), backend.requests(/wallets/)]).toEqual([null, []]);
});

/*
 * Checks what the user store keeps when loads succeed, fail or come too late: cards and balance,
 * the game profile and reserved tables. Each test starts the app against the test backend, scripts
 * a reply for one path and then compares the stores with what was there before. Failures must
 * leave the earlier values standing, and a late reply must not reach another account.
 */
import { asked, backend, gate, startApp, until } from '@test/stores';

import { ConfigStore, DataStore, UserStore } from '..';

const CARDS = '/payment_informations';

test('cards and balance arrive together, also where the profile reads the balance', async () => {
  await startApp({ member: true });
  backend.script(CARDS, { body: { payment_informations: [{ id: 7 }], wallet_balance: '12.5' } });
  await UserStore.getPaymentInfoAndWallet();
  // The balance comes as the text '12.5' and is kept as a number, in the account and in
  // `ConfigStore` alike.
  expect(UserStore.account).toMatchObject({ payment_informations: [{ id: 7 }], wallet: { id: 501, balance: 12.5 } });
  expect(ConfigStore.wallet_balance).toBe(12.5);

  // A reply that names no balance says nothing about it, so 12.5 stays and doesn't fall to zero.
  backend.script(CARDS, { body: {} });
  await UserStore.getPaymentInfoAndWallet();
  expect(ConfigStore.wallet_balance).toBe(12.5);
});

// Only a text in `error` from a 422 is shown as it is. A record there, a 500 or a cut line gives
// the app's own message.
test.each([
  ["the server's text", { status: 422, body: { error: 'No cards today' } }, /^No cards today$/],
  ['our own text for a record', { status: 422, body: { error: { card: ['gone'] } } }, /loaded/],
  ['our own text for a broken server', { status: 500, body: { error: 'Internal Server Error' } }, /loaded/],
  ['our own text for a lost connection', { drop: 'before' as const }, /loaded/],
])('a failed load of the cards keeps the balance and shows %s', async (_, script, message) => {
  await startApp({ member: true });
  backend.script(CARDS, script);
  expect(await UserStore.getPaymentInfoAndWallet()).toBe('error');
  expect(asked('alert')).toMatchObject([{ title: 'Failed', message: expect.stringMatching(message) }]);
  // The member's balance before the load was 30.
  expect(UserStore.account.wallet.balance).toBe(30);
});

test('without a token nobody is asked for cards, which would be those of all such phones', async () => {
  await startApp({ account: { is_guest: true } });
  backend.script(CARDS, { body: { payment_informations: [{ id: 7 }], wallet_balance: 12 } });
  await UserStore.getPaymentInfoAndWallet();
  expect(backend.requests(CARDS)).toEqual([]);
});

test('the cards of one account never land in the account that logged in meanwhile', async () => {
  await startApp({ member: true });
  const reply = gate();
  backend.script(CARDS, { body: { payment_informations: [{ id: 7 }] }, delay: reply.closed });
  const late = UserStore.getPaymentInfoAndWallet();
  // The request has to be out before the log-in, or it would be sent for the new account and the
  // test would prove nothing.
  await until(() => backend.requests(CARDS).length);
  await UserStore.login('khalid@example.test', 'family456');
  reply.open();
  await late;
  expect(UserStore.account.payment_informations).toEqual([]);
});

test('the game profile stays as it was when an error page comes in its place', async () => {
  await startApp({ member: true });
  backend.script('/get_game_profile', {
    body: { coins: 40, game_event_milestone_users: null, coins_history: [{ id: 3 }] },
  });
  await UserStore.getGameProfile(1);
  backend.script('/get_game_profile', { body: '<html>' });
  expect(await UserStore.getGameProfile(1)).toBe('error');
  // The null list of the first reply was replaced by the empty one, and the error page changed
  // neither coins nor transactions.
  expect(UserStore).toMatchObject({
    gamePofile: { coins: 40, game_event_milestone_users: [] },
    gameTransactions: [{ id: 3 }],
    loadingGamePofile: false,
  });
});

test('a table is kept and changed, and leaves the list only once the server has deleted it', async () => {
  await startApp({ member: true });
  const table = { activity_id: 501, partner: 'reserve_out', persons: 4 };
  await UserStore.storeReservation(table);
  // `storeReservation` answers only true, so the id is read from the server's list. With an id
  // above 0 the next call changes the table; with 0 it would create a second one.
  const id = (await DataStore.getReservations())[0]?.id ?? 0;
  await UserStore.storeReservation({ ...table, id, persons: 6 });

  backend.script(`DELETE /reservations/${id}`, { status: 500 });
  // The rejection leaves `removeReservation` before it filters the list, which is why the table is
  // still there.
  await expect(UserStore.removeReservation({ id })).rejects.toMatchObject({ response: { status: 500 } });
  expect(UserStore.reservations).toMatchObject([{ id, persons: 6 }]);

  await UserStore.removeReservation({ id });
  expect(UserStore.reservations).toEqual([]);
});

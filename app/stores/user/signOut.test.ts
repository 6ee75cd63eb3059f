/*
 * Checks that a sign-out empties the stores and the device, yet still gets the last unsaved
 * changes to the server. `allFields` walks the exported stores and `snapshot` copies what they
 * hold, so states can be compared field by field. `confirmLogout` has reset the stores by the time
 * it returns its promise, which settles later, when the sign-out calls back. The tests on timing
 * build on this: they hold a reply at a gate, sign out or log in meanwhile, then let it through.
 */
import { asked, backend, gate, restartApp, startApp, until } from '@test/stores';
import { isComputedProp, isObservableObject, runInAction, toJS } from 'mobx';

import { secureStore } from '@/platform/secureStore';
import { isRecord } from '@/rules/records';
import { Api } from '@/services/api';

import * as registry from '..';

const { ConfigStore, DataStore, TavoHorizontalHomeStore, TavoSearchStoreNew, UserStore } = registry;

type Field = { name: string; owner: Record<string, unknown>; key: string };

/** Every field of every store in the registry, however it was made: a new store is covered by being exported. */
const allFields = (owner: Record<string, unknown> = registry, prefix = ''): Field[] =>
  Object.keys(owner).flatMap((key) => {
    const value = owner[key];
    // Functions and computed values hold no state of their own, and the filler would break them if
    // it were written there.
    if (typeof value === 'function' || (isObservableObject(owner) && isComputedProp(owner, key))) return [];
    // At the top, an export that is a record is walked, observable or not; below it, just the
    // observable objects are. So `DataStore.searchParams.environments` is one field, with
    // `searchParams` as its owner and `environments` as its key.
    if (owner === registry || isObservableObject(value))
      return isRecord(value) ? allFields(value, `${prefix}${key}.`) : [];
    return [{ name: prefix + key, owner, key }];
  });

const snapshot = () => Object.fromEntries(allFields().map(({ name, owner, key }) => [name, toJS(owner[key])]));

const confirmLogout = () =>
  new Promise<void>((done) => {
    UserStore.logout(done);
    window.deviceControls.pressAlertButton('Ok');
  });

test('every field of every store is fresh again, but for the few that are named', async () => {
  const fresh = snapshot();
  // One array for all fields, found again by identity rather than content. Being frozen, it throws
  // if a store tries to change it in place.
  const filled = Object.freeze(['left by the last family']);
  // A new configuration would hide what was kept of the old one.
  const getAppConfig = jest.spyOn(Api, 'getAppConfig').mockReturnValue(new Promise(() => {}));
  // In one step, so that no watcher gets to see the filling.
  await runInAction(() => {
    for (const { owner, key } of allFields()) owner[key] = filled;
    // The reset runs before the first `await` in `leave`, so it still falls within this action;
    // the callback comes after it.
    return confirmLogout();
  });
  getAppConfig.mockRestore();

  // Taken before the next step puts fresh values back into the fields that kept the filler, which
  // would otherwise reach the later tests.
  const after = snapshot();
  runInAction(() => {
    for (const { name, owner, key } of allFields()) if (owner[key] === filled) owner[key] = fresh[name];
  });
  const kept = Object.keys(after).filter((name) => after[name] === filled);
  expect(kept.sort()).toEqual([
    'ConfigStore.FCMToken',
    'ConfigStore.app_header_style',
    'ConfigStore.app_theme',
    'ConfigStore.cached_version',
    'ConfigStore.categories_style',
    'ConfigStore.enable_alrajhi_earn_ui',
    'ConfigStore.enable_blogs',
    'ConfigStore.enable_merit_ui',
    'ConfigStore.enable_mobily_ui',
    'ConfigStore.enable_reviews',
    'ConfigStore.enable_tamara',
    'ConfigStore.fees',
    'ConfigStore.force_update',
    'ConfigStore.home_screen',
    'ConfigStore.isClassic',
    'ConfigStore.loadsEnded',
    'ConfigStore.navigation_bar',
    'ConfigStore.parent_categories_style',
    'ConfigStore.payment_gateway',
    'ConfigStore.reservations_style',
    'ConfigStore.search_button_style',
    'ConfigStore.search_field_style',
    'ConfigStore.user_email_valid',
    'ConfigStore.user_name_valid',
    'ConfigStore.user_phone_valid',
    'ConfigStore.website_header_theme',
    'DataStore.coreVersion',
    'DataStore.searchParams.class_or_workshops',
    'DataStore.searchParams.environments',
    'DataStore.searchParams.time_of_days',
    'DataStore.tenants',
    'DataStore.version',
    'DataStore.wasConnected',
    'ExpStore.experimentID',
    'NewPaymentsStore.knownBookings',
    'NewPaymentsStore.unsettled',
    'UserStore.firstTime',
    'UserStore.initialized',
  ]);
  const stillFilled = Object.fromEntries(kept.map((name) => [name, filled]));
  const expected = { ...fresh, ...stillFilled, 'ConfigStore.loadingConfigurations': true };
  // As JSON, because some fields hold promises.
  expect(JSON.parse(JSON.stringify(after))).toEqual(JSON.parse(JSON.stringify(expected)));
});

test('Cancel leaves the family logged in', async () => {
  await startApp({ member: true });
  UserStore.logout();
  // The Cancel button carries no `onPress`, so `leave` never runs.
  window.deviceControls.pressAlertButton('Cancel');
  expect(UserStore.isLoggedIn).toBe(true);
});

test('a token that the secure store failed to remove at first is gone at the next start', async () => {
  await startApp({ member: true });
  jest.spyOn(secureStore, 'remove').mockRejectedValueOnce(new Error('The keychain is busy'));
  await confirmLogout();
  await restartApp();
  expect(UserStore.isLoggedIn).toBe(false);
});

test('late replies and a waiting save bring nothing back, and the next family finds nothing of the first', async () => {
  await startApp({ member: true });
  localStorage.setItem('@Tavo:referrerCode', 'SARA501');
  await UserStore.storeReservation({ activity_id: 501, partner: 'reserve_out', persons: 4 });
  const load = () =>
    Promise.allSettled([
      UserStore.updateUser(),
      UserStore.login('sara@example.test', 'family123'),
      UserStore.getPaymentInfoAndWallet(),
      UserStore.getGameProfile(1),
      DataStore.getReservations(),
      ConfigStore.getAppConfig(),
      DataStore.getHomeData(),
      TavoHorizontalHomeStore.getNewTavoHomeData(),
      TavoSearchStoreNew.search(),
    ]);
  // Fills the stores first, so that finding them empty later proves something.
  await load();
  expect(UserStore.account.payment_informations).not.toEqual([]);
  expect(UserStore.reservations).not.toEqual([]);

  const replies = gate();
  const release = backend.script(/./, { delay: replies.closed, times: Infinity });
  const bookingLoads = backend.requests('GET /reservations').length;
  const late = load();
  // Bookings have been asked for again by now, so the sign-out falls between requests and replies.
  await until(() => backend.requests('GET /reservations').length > bookingLoads);
  UserStore.editAccount({ ages: [5] });
  const gone = confirmLogout();
  // The stores are already reset, while the replies are still held. What differs from this later
  // was brought in after the sign-out.
  const signedOut = snapshot();
  release();
  replies.open();
  await Promise.all([late, gone]);

  expect(UserStore).toMatchObject({ isLoggedIn: false, reservations: [], cityText: 'Choose a city' });
  // Leaving loads the configuration anew, so `ConfigStore` may change; its balance is checked
  // apart.
  const changed = Object.entries(snapshot()).filter(
    ([name, value]) => !name.startsWith('ConfigStore.') && JSON.stringify(value) !== JSON.stringify(signedOut[name]),
  );
  expect(changed).toEqual([]);
  expect(ConfigStore.wallet_balance).toBe(0);
  await until(() => backend.world.users[0]?.ages[0] === 5);
  expect(DataStore.tenants).not.toEqual([]);
  expect(asked('signIn')).toMatchObject([{ action: 'signOut' }]);
  const sara = /sara|sample-token-501|501234567|"Adam"/i;
  expect(JSON.stringify([snapshot(), { ...localStorage }])).not.toMatch(sara);

  const requestsBefore = backend.requests().length;
  await UserStore.login('khalid@example.test', 'family456');
  await until(() => backend.requests('PATCH /users/502').length > 0);
  expect(JSON.stringify(backend.requests().slice(requestsBefore))).not.toMatch(sara);
});

test('what is saved after the sign-out names its own city, not that of the next family', async () => {
  await startApp({ member: true });
  const reply = gate();
  backend.script('GET /users/501', { delay: reply.closed });
  UserStore.editAccount({ ages: [5] });
  await confirmLogout();
  // The save still waits for its reply while the next family picks another city. It must go with
  // the city that was read before the farewell's first `await`.
  await UserStore.chooseCity(DataStore.tenants[3]!, 'en');
  reply.open();
  await until(() => backend.world.users[0]?.ages[0] === 5);
  expect(backend.requests('PATCH /users/501').at(-1)?.query.tenant_id).toBe('1');
});

describe('a heart of the last moment, while the other parent has given one too,', () => {
  const ASKED = 'GET /users/501';
  const sara = () => backend.world.users[0]!;

  /** Logs out and in again at once, and answers the hearts that the server and the phone then know. */
  async function comeBack(route: string, outcome: object) {
    await startApp({ member: true });
    // Settles earlier changes, so that the heart given below is the one thing unsaved.
    await UserStore.saveQuietly({ ifChanged: true });
    sara().favoriteIds = [501];
    UserStore.toggleFavorite({ id: 502 });
    backend.script(route, outcome);
    await confirmLogout();
    await UserStore.login('sara@example.test', 'family123');
    await UserStore.saveAccount();
    return [sara().favoriteIds, UserStore.account.favorite_activities.map(({ id }) => id)];
  }

  // `spyOn` returns the spy that is already there, or makes one, so restoring works whether or not
  // a test has moved the clock.
  afterEach(() => jest.spyOn(Date, 'now').mockRestore());

  // The save reads the server's record before it sends the hearts. With [501] there and 502 given
  // here, the two are joined to [501, 502]. When the server answers 401 there is nothing to join,
  // and the phone's own [502] is what goes out.
  test.each([
    ['is saved by a second try after a busy answer', ASKED, { status: 503 }, [501, 502]],
    ['is saved by a second try after a cut line', ASKED, { drop: 'before' }, [501, 502]],
    ['is saved by a second try when only the save was turned away', 'PATCH /users/501', { status: 500 }, [501, 502]],
    ['goes without the record that the server refuses', ASKED, { status: 401 }, [502]],
  ])('%s', async (_, route, outcome, hearts) => {
    expect(await comeBack(route, outcome)).toEqual([hearts, hearts]);
  });

  test('holds nobody up after a try of ten seconds', async () => {
    // Taken before the spy, or the replacement would call itself without end.
    const { now } = Date;
    const slow = gate();
    void until(() => backend.requests('POST /sessions').length).then(() => {
      // Once the log-in has gone out, the clock jumps 11 seconds, past the ten that a try may
      // last, and then the 503 comes. No second try follows: 502 is given up and both sides end
      // with [501].
      jest.spyOn(Date, 'now').mockImplementation(() => now() + 11_000);
      slow.open();
    });
    expect(await comeBack(ASKED, { status: 503, delay: slow.closed })).toEqual([[501], [501]]);
  });
});

test('a late answer to a deletion lets the next account keep what it has to save', async () => {
  await startApp({ member: true });
  const reply = gate();
  backend.script('/delete_account_requests', { delay: reply.closed });
  const deleted = UserStore.requestDeletion();
  await until(() => backend.requests('/delete_account_requests').length);
  await UserStore.login('khalid@example.test', 'family456');
  UserStore.editAccount({ ages: [5] });
  // By now Khalid holds the phone with an unsaved change. An answer taken for his account would
  // stop that change from being saved.
  reply.open();
  await deleted;
  await until(() => backend.world.users.find(({ id }) => id === 502)?.ages[0] === 5);
});

test.each([{}, { body: '' }])('nothing is saved in an account whose deletion was accepted: %j', async (reply) => {
  await startApp({ member: true });
  // Lets the save of the start go out first, so it isn't counted as one made after the deletion.
  await until(() => backend.requests('PATCH /users/501').length);
  UserStore.editAccount({ ages: [5] });
  backend.script('/delete_account_requests', reply);
  expect(await UserStore.requestDeletion()).toMatch(/delete/);
  const before = backend.requests('/users/501').length;
  await confirmLogout();
  expect(backend.requests('/users/501')).toHaveLength(before);
});

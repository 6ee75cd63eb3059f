/*
 * Checks that the account gets through restarts, failing device stores and slow or failed requests
 * without losing a change or mixing two members. A typical test starts the app on a prepared
 * device, disturbs the secure store, the storage or a reply, and often restarts to see what was
 * really kept, since memory alone could hide a loss. Gates hold back a reply or a write while
 * something else happens, and until() waits for background work. Requests are mostly counted from
 * an earlier count, as the start makes some of its own.
 */
import { asked, backend, gate, pause, restartApp, startApp, until } from '@test/stores';

import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import type { Child } from '@/types/account';

import { cities, tenantOf } from '../../../server/data/cities';
import { ConfigStore, DataStore, UserStore } from '..';
import { payments } from '../payments/state';

const stored = () => localStorage.getItem('@Tavo:account') ?? '';
const riyadh = cities[3];

test('a token in an older record moves to the secure store, and the member stays logged in', async () => {
  await startApp({ member: true });
  expect(stored()).not.toContain('sample-token');

  await restartApp();
  // The record on the device no longer has the token, so after a restart it can only have come
  // from the secure store.
  expect(UserStore.account).toMatchObject({ authentication_token: 'sample-token-501', name: 'Sara Ahmed' });
  expect(UserStore.account.nationality.dialling_code).toBe(971);
});

test.each([
  ['no record', null],
  ['a damaged record', '{"id":5'],
])('%s is a first run, which forgets the secrets of an earlier installation', async (_, text) => {
  localStorage.setItem('device:secure:tavo.authentication_token', '"left-behind"');
  if (text) localStorage.setItem('@Tavo:account', text);
  await startApp({ city: null });
  expect(UserStore.firstTime).toBe(true);

  // The first start could merely have ignored the secret. Only a second one shows that it was
  // removed.
  await restartApp();
  expect(UserStore.isLoggedIn).toBe(false);
});

test.each([
  ["couldn't read", 'get', {}],
  ["couldn't remove at a first start", 'remove', { city: null }],
] as const)('a Google record that the secure store %s never joins the next account', async (_, action, family) => {
  localStorage.setItem('device:secure:tavo.google', '{"idToken":"left"}');
  const busy = jest.spyOn(secureStore, action);
  // The next four calls fail and later ones reach the real store again, so the log-in below can
  // write its own secrets.
  for (let secrets = 4; secrets > 0; secrets--) busy.mockRejectedValueOnce(new Error('The keychain is busy'));
  await startApp(family);
  await UserStore.login('khalid@example.test', 'family456');
  await UserStore.saveAccount();
  await restartApp();
  expect(UserStore.account).toMatchObject({ name: 'Khalid Nasser', google: null });
});

test("a token that can't be read just now is found by the next start", async () => {
  await startApp({ member: true });
  const read = jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('The phone is locked'));
  await restartApp();
  await pause(50);
  // A failed read means logged out for now. It must not remove the token, which the last start has
  // to find.
  expect(UserStore.isLoggedIn).toBe(false);
  read.mockRestore();
  await restartApp();
  expect(UserStore.isLoggedIn).toBe(true);
});

test('a log-in of which a full phone has kept only the secrets is over with the app, and joins no later one', async () => {
  await startApp();
  // Only the ordinary storage fails. The secrets of the Google log-in are kept, but the record
  // they belong to is not.
  const full = jest.spyOn(storage, 'set').mockRejectedValue(new Error('The disk is full'));
  window.deviceSetup = { signIn: 'first' };
  await UserStore.loginWithGoogle();
  await UserStore.saveAccount();
  full.mockRestore();
  await restartApp();
  expect(UserStore.account).toMatchObject({ id: null, authentication_token: null, google: null });

  await UserStore.login('khalid@example.test', 'family456');
  await UserStore.saveAccount();
  await restartApp();
  // The Google record left by the first log-in must not turn up beside the second member.
  expect(UserStore.account).toMatchObject({ name: 'Khalid Nasser', google: null });
});

test('a phone that takes no new secrets keeps all else, and a token only where an older version has left it', async () => {
  const refuse = () => jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('The keystore is broken'));
  const refusal = refuse();
  await startApp({ member: true });
  await UserStore.chooseCity(DataStore.tenants[1]!, 'en');
  await restartApp();
  // The secure store has refused the token, so it stays in the old record. Dropping it there would
  // log the member out.
  expect(UserStore).toMatchObject({ isLoggedIn: true, account: { tenant: { id: 9 } } });
  refusal.mockRestore();
  await restartApp();
  expect(stored()).not.toContain('sample-token');

  refuse();
  await UserStore.login('khalid@example.test', 'family456');
  await UserStore.saveAccount();
  // A new token is never written to the ordinary record, even when the secure store refuses it.
  // The price is a log-in that ends with the app, while the name is kept.
  expect(stored()).not.toContain('sample-token');
  await restartApp();
  expect(UserStore.account).toMatchObject({ name: 'Khalid Nasser', authentication_token: null });
});

test('stored values of the wrong kind give way to the defaults', async () => {
  localStorage.setItem('@Tavo:account', JSON.stringify({ ages: null, tenant: 'Dubai', name: 'Sara', extra: 1 }));
  await restartApp();
  // Values are judged one by one: the null list and the text for a city give way, while the name
  // and even an unknown key stay.
  expect(UserStore.account).toMatchObject({ ages: [], tenant: { id: null }, name: 'Sara', extra: 1 });
});

test('ids that an older version kept as text, and a city without a language or a country, still mean the same', async () => {
  // The locale is taken out and the id turned into text. The cast to never below lets these wrong
  // types through.
  const { locale, ...tenant } = { ...tenantOf(2, 'en'), id: '2', country_code: false, currency: false };
  await startApp({ member: true, city: 2, account: { id: '501', tenant } as never });
  expect(UserStore.account).toMatchObject({ id: 501, tenant: { id: 2, locale: 'en', country_code: null } });
  expect(UserStore.currency).not.toBe(false);
});

test('after a failed refresh, a burst of changes is still saved, once', async () => {
  backend.script('GET /users/501', { status: 500 });
  await startApp({ member: true });
  // Lets the saves and refreshes of the start run out, so that the count below holds still.
  await pause(700);
  const saves = backend.requests('PATCH /users/501').length;

  UserStore.editAccount({ ages: [3] });
  UserStore.editAccount({ ages: [3, 99], phone: '+971509999999' });
  await until(() => backend.world.users[0]?.phone === '+971509999999');
  expect(backend.world.users[0]?.ages).toEqual([3, 99]);
  // Two edits, one request: the save carries the values as they are when it is sent, here both
  // ages and the phone.
  expect(backend.requests('PATCH /users/501')).toHaveLength(saves + 1);
});

test('new children go to the server without an id only once, however slow their save is', async () => {
  await startApp({ member: true });
  await pause(700);
  const sentBefore = backend.requests('PATCH /users/501').length;
  const reply = gate();
  backend.script('PATCH /users/501', { delay: reply.closed });

  const saving = UserStore.saveChildren([{ firstname: 'Noor', date_of_birth: '20201105' }], 'profile');
  // Long enough for another save to fall due while the first is still out. It must wait its turn,
  // or it would send the child without an id again and the server would create a second one.
  await pause(900);
  reply.open();
  await saving;
  await UserStore.saveAccount();

  const [first, ...later] = backend
    .requests('PATCH /users/501')
    .slice(sentBefore)
    .map(({ body }) => (body as { user: { children_attributes: Child[] } }).user.children_attributes[0]?.id);
  expect(first).toBeUndefined();
  // The set has exactly one id, so this fails if a later save sent none, and also if there was no
  // later save.
  expect(new Set(later)).toEqual(new Set([backend.world.users[0]?.children[0]?.id]));
});

test('a start counts also when its refresh fails late, so the review is not asked for again', async () => {
  backend.script('GET /users/501', { status: 500, delay: 900 });
  await startApp({ member: true, account: { startups: 3 } });
  // This start makes the 3 a 4 on the device, whatever becomes of the refresh.
  expect(JSON.parse(stored()).startups).toBe(4);
});

test('a picture that is being saved never goes to the account that logs in meanwhile', async () => {
  await startApp({ member: true });
  const device = gate();
  // Holds back one write to the device. saveAccount has noted its account by then and waits here
  // while the other member logs in, so it must send nothing when the write ends.
  jest.spyOn(storage, 'set').mockReturnValueOnce(device.closed);
  UserStore.editAccount({ avatar: 'data:image/jpeg;base64,AAAA' });
  const saved = UserStore.saveAccount({ withImage: true });
  await UserStore.login('khalid@example.test', 'family456');
  device.open();
  await saved;
  expect(backend.world.users[1]?.picture).toBeNull();
});

test('a reply without a city leaves the chosen one in place', async () => {
  // Edits the real reply instead of replacing it: the name still arrives, and only the city is
  // missing.
  backend.script('GET /users/501', { edit: (record: object) => ({ ...record, tenant: null }) });
  await startApp({ member: true });
  expect(UserStore.account).toMatchObject({ name: 'Sara Ahmed', tenant: { id: 1 } });
});

// A count of 3 makes this the fourth start and 11 the twelfth, and both ask. The fifth does not.
test.each([
  [3, 1],
  [4, 0],
  [11, 1],
])('after %i counted starts, the next one asks for a review %i times', async (startups, times) => {
  await startApp({ account: { startups } });
  expect(asked('alert')).toHaveLength(times);
});

test('refreshes that are asked for while one is out become one', async () => {
  await startApp({ member: true });
  const reply = gate();
  const before = backend.requests('GET /users/501').length;
  backend.script('GET /users/501', { delay: reply.closed });
  const refreshes = [UserStore.updateUser()];
  // The first refresh must have begun. Until then the others would join it, and there would be one
  // request instead of two.
  await until(() => backend.requests('GET /users/501').length > before);
  refreshes.push(UserStore.updateUser(), UserStore.updateUser(), UserStore.updateUser());
  reply.open();
  await Promise.all(refreshes);
  // One request for the refresh that was out, and one shared by the three that came during it.
  expect(backend.requests('GET /users/501')).toHaveLength(before + 2);
});

test('a new city survives a refresh that was under way, and the refresh that follows its save', async () => {
  await startApp({ member: true });
  const reply = gate();
  backend.script('GET /users/501', { delay: reply.closed });
  const refresh = UserStore.updateUser();
  await until(() => backend.requests('GET /users/501').length === 2);

  // The reply held back still names the old city. The choice isn't saved yet, so that reply must
  // leave it alone.
  const chosen = UserStore.chooseCity(riyadh, 'en');
  reply.open();
  await Promise.all([refresh, chosen]);
  expect(UserStore.account).toMatchObject({ city: 'Riyadh', tenant: { id: 2, currency: 'SAR' } });
});

describe('a language of the other direction', () => {
  test('restarts the app without waiting for the server, which learns of it afterwards', async () => {
    await startApp({ member: true });
    const line = gate();
    // The pattern fits reads and saves alike, and nine failures are enough to keep the server out
    // of reach throughout.
    backend.script(/users.501/, { status: 500, delay: line.closed, times: 9 });
    // This refresh fails once the line opens. Without the empty catch that would be an unhandled
    // rejection.
    void UserStore.updateUser().catch(() => {});
    await UserStore.chooseCity(riyadh, 'ar');
    expect(asked('restart')).toHaveLength(1);
    expect(JSON.parse(stored()).tenant.name).toBe('الرياض');
    await until(() => backend.requests('/app_configurations').at(-1)?.query.tenant_id === '2');

    line.open();
    // Drops what is left of the script, so that the restarted app finds a working server.
    backend.reset();
    backend.world.users[0]!.favoriteIds = [502];
    await restartApp();
    await until(() => backend.world.users[0]?.locale === 'ar');
    // The start's refresh still brought the old language.
    await until(() => /[ء-ي]/.test(UserStore.account.favorite_activities[0]?.name ?? ''));
  });

  test('waits for the next start while something is being paid', async () => {
    await startApp({ member: true });
    payments.set({ page: 'TavoPayment' });
    await UserStore.chooseCity(riyadh, 'ar');
    expect(asked('restart')).toEqual([]);
    // The new language is on the device already, where the next start finds it.
    expect(JSON.parse(stored()).tenant.locale).toBe('ar');
  });
});

describe('the configuration', () => {
  test.each([
    ['an error page', { body: '<html>' }, '1', 5],
    ['an error status', { status: 500 }, '1', 5],
    ['a reply with few keys', { body: { home_screen: 2, service_fees: { percentage: 7 } } }, 2, 7],
  ])('keeps its other values after %s', async (_, script, home_screen, percentage) => {
    await startApp({ member: true });
    backend.script('/app_configurations', script);
    await ConfigStore.getAppConfig();
    expect(ConfigStore).toMatchObject({ home_screen, wallet_balance: 30, loadingConfigurations: false });
    expect(ConfigStore.fees).toEqual({ apply: false, amount: 2.5, percentage });
  });

  test('drops a late reply for the city before', async () => {
    await startApp();
    const reply = gate();
    const before = backend.requests('/app_configurations').length;
    backend.script('/app_configurations', { body: { app_theme: 'old city' }, delay: reply.closed });
    const late = ConfigStore.getAppConfig();
    // The old city's request has to be out first, or the new city's request would get the scripted
    // reply.
    await until(() => backend.requests('/app_configurations').length > before);
    await UserStore.chooseCity(riyadh, 'en');
    // The new city's configuration is in place before the old reply is let go, so a store that
    // took the last reply would end with 'old city'.
    await until(() => !ConfigStore.loadingConfigurations);
    reply.open();
    await late;
    expect(ConfigStore.app_theme).toBeNull();
  });
});

/*
 * Drives the log-ins and sign-ups of `UserStore` against a scripted server, and checks both what
 * was sent and what the stores hold afterwards. A test starts the app, prepares the answer of the
 * provider or the server, calls the store, then reads the recorded requests or the account. Where
 * two ways in overlap, a gate holds the first reply until the second is answered, so the order of
 * replies doesn't depend on timing.
 */
import { asked, backend, gate, restartApp, startApp, until } from '@test/stores';

import { signIn as providers } from '@/platform/signIn';
import { serverText } from '@/rules/failure';
import type { SignUp } from '@/types/account';

import { DataStore, UserStore } from '..';

const lastLogin = () => (backend.requests('POST /sessions').at(-1)?.body as { user: object }).user;
const refusalOf = (request: Promise<unknown>) => request.then(() => 'accepted', serverText);

const logIn = (email: string, password: string) => UserStore.login(email, password, 'push-token', 'phone-1');

/**
 * `changes` is spread last and so wins over the defaults. The device has its own parameter because
 * a device list in `changes` would replace the default one whole.
 */
const huda = (changes: Partial<SignUp> = {}, device_id = 'phone-1'): SignUp => ({
  name: 'Huda Ali',
  email: 'huda@example.test',
  phone: '+971507654321',
  password: 'secret12',
  password_confirmation: 'secret12',
  platform: 'android',
  version: '12.6',
  registered_devices_attributes: [{ device_id }],
  ...changes,
});

test('a wrong password changes nothing; the right one lasts over a restart and tells the engagement service', async () => {
  await startApp();
  expect(await refusalOf(logIn('sara@example.test', 'guess'))).toBe('Invalid email or password');
  expect(UserStore).toMatchObject({ isLoggedIn: false, account: { email: '' } });

  await logIn('Sara@example.test', 'family123');
  expect(asked('engagement').find(({ action }) => action === 'logIn')).toMatchObject({
    profile: { Identity: 501, nationality: 'AE', children: ['2018-04', '2022-09'], wallet_balance: 30 },
  });
  // `openSession` starts this save without awaiting it. Waiting here means that the device is
  // searched for the password after the save has gone out.
  await until(() => backend.requests('PATCH /users/501').length > 0);
  expect(JSON.stringify({ ...localStorage })).not.toContain('family123');

  await restartApp();
  expect(UserStore).toMatchObject({ isLoggedIn: true, shouldRegister: false, account: { name: 'Sara Ahmed' } });
});

describe.each(['loginWithFacebook', 'loginWithApple', 'loginWithGoogle'] as const)('%s', (method) => {
  test('makes an account that still lacks its personal step', async () => {
    await startApp();
    window.deviceSetup = { signIn: 'first' };
    await UserStore[method]();
    expect(UserStore).toMatchObject({ isLoggedIn: true, shouldRegister: true, account: { name: 'Layla Hassan' } });
  });

  // `identities` catches what a provider throws, so a failure yields no identity just as a cancel
  // does, and `openSession` rejects with false before it calls `Api.login`.
  test.each(['cancel', 'fail'] as const)("sends nothing after the provider's %s", async (answer) => {
    await startApp();
    window.deviceSetup = { signIn: answer };
    await expect(UserStore[method]()).rejects.toBe(false);
    expect(backend.requests('/sessions')).toEqual([]);
  });

  test('leaves no trace of a person whom the server refused', async () => {
    await startApp();
    window.deviceSetup = { signIn: 'first' };
    backend.script('POST /sessions', { status: 401 });
    await expect(UserStore[method]()).rejects.toMatchObject({ response: { status: 401 } });
    // Covers the name and the address alike. A provider's identity is merged only after the server
    // has accepted it, so a refusal must leave none of it here.
    expect(JSON.stringify(UserStore.account)).not.toMatch(/layla/i);
  });
});

test('Apple tells a name once, which is sent until a log-in with it was accepted', async () => {
  await startApp();
  const told = { userIdentity: '1001', jwt: 'sample:layla.hassan@example.test:Layla Hassan' };
  const apple = jest.spyOn(providers, 'apple').mockResolvedValue({ ...told, name: '' });
  apple.mockResolvedValueOnce({ ...told, name: 'Layla Hassan' });
  backend.script('POST /sessions', { status: 500 });
  // Round one gets the name from Apple and fails with 500, so `appleNames` keeps it. Round two
  // gets no name from Apple, sends the kept one and is accepted, which deletes it. Round three
  // finds nothing kept and sends ''.
  for (const name of ['Layla Hassan', 'Layla Hassan', '']) {
    await UserStore.loginWithApple().catch(() => {});
    expect(lastLogin()).toMatchObject({ apple: { name } });
  }
  apple.mockRestore();
});

const newcomer = { name: 'Huda Ali', email: 'huda@example.test', phone: '+971507654321' };

test.each([
  ['by the form', () => UserStore.signUp({ ...newcomer, password: 'secret12', repeatPassword: 'secret12' })],
  ['as a guest', () => UserStore.signUpAsGuest(newcomer)],
])('the engagement service hears at once who has signed up %s', async (_, signUp) => {
  await startApp();
  await signUp();
  const profile = { Identity: backend.world.users.at(-1)?.id, Phone: newcomer.phone };
  expect(asked('engagement').slice(-3)).toMatchObject([
    { action: 'logIn', profile },
    { name: 'accountCreated', properties: profile },
    { name: 'loginPerformed' },
  ]);
});

test('a log-in sends its own method only, whatever the account holds', async () => {
  // A Google identity from earlier must not travel with a log-in by password. `NO_PROVIDER` is
  // spread over the account and makes it null, in the request and, once accepted, in the store.
  await startApp({ account: { google: { idToken: 'sample:omar.saleh@example.test:Omar Saleh' } } });
  await logIn('sara@example.test', 'family123');
  expect(lastLogin()).toEqual({
    email: 'sara@example.test',
    password: 'family123',
    fcmToken: 'push-token',
    facebook: null,
    google: null,
    apple: null,
    registered_devices_attributes: [{ device_id: 'phone-1', push_token: 'push-token' }],
  });
  expect(UserStore.account.google).toBeNull();
});

test.each([
  ['another account drops', 'khalid@example.test', 'family456', 0],
  ['the same account keeps', 'sara@example.test', 'family123', 1],
])('a log-in to %s the picture, cards, bookings, coins and extra keys', async (_, email, password, left) => {
  await startApp({
    member: true,
    account: { isReferral: true, gameTutorial: false, avatar: 'data:image/jpeg;base64,AAAA' },
  });
  const card = { id: 7, last4: '4242' };
  UserStore.setPaymentInfo([card]);
  UserStore.set({ reservations: [{ id: 1 }], gameTransactions: [{ id: 1 }] });
  DataStore.set({ wheelCodes: [{ id: 1 }] });

  await logIn(email, password);
  const { account, reservations, gameTransactions } = UserStore;
  // Six traces: card, referral, picture, wheel code, booking and coin transaction. Those that were
  // dropped are filtered out as falsy or are missing from their lists, so `left` 0 expects none
  // and `left` 1 expects 6.
  const traces = [account.payment_informations[0], account.isReferral, account.avatar, ...DataStore.wheelCodes];
  expect([...traces, ...reservations, ...gameTransactions].filter(Boolean)).toHaveLength(left * 6);
  expect(account).toMatchObject({ email, city: 'Dubai', gameTutorial: false });
});

describe('where the server leaves out what is empty, what a guest has entered', () => {
  const isEmpty = (value: unknown) => value === null || (Array.isArray(value) && value.length === 0);
  // Drops null and empty lists at the top level of a reply: { phone: null, ages: [], is_guest:
  // false } becomes { is_guest: false }. A plain merge of that would leave the old phone and ages
  // standing.
  const edit = (record: object) => Object.fromEntries(Object.entries(record).filter(([, value]) => !isEmpty(value)));
  const person = { name: 'Huda', email: 'huda@example.test', phone: '+971507654321' };
  const entered = { phone: person.phone, ages: [6], children: [{ firstname: 'Noor' }] };

  beforeEach(async () => {
    backend.script(/sessions|users/, { edit, times: Infinity });
    await startApp({ account: { startups: 6, last_shown_deal: '2026-12-27' } });
    await UserStore.signUpAsGuest(person);
    UserStore.toggleFavorite({ id: 502 });
    UserStore.editAccount({ ages: [6], children: [{ firstname: 'Noor', date_of_birth: '20201105' }] });
    await UserStore.saveAccount();
  });

  test('stays theirs when the account is completed', async () => {
    await UserStore.becomeMember({ ...person, password: 'secret12', repeatPassword: 'secret12' });
    await UserStore.saveAccount();
    expect(backend.world.users.at(-1)).toMatchObject({ ...entered, is_guest: false, favoriteIds: [502] });
    expect(UserStore.account).toMatchObject({ ...entered, favorite_activities: [{ id: 502 }] });
  });

  test('never becomes that of a member who logs in, and the phone keeps its own', async () => {
    // `Object.assign` returns the server's own record, so the check below reads what the save has
    // written to it.
    const khalid = Object.assign(backend.world.users[1]!, { phone: null });
    await logIn(khalid.email, 'family456');
    // Had anything of the guest stayed in the account, this save would carry it into Khalid's
    // record.
    await UserStore.saveAccount();
    const empty = { phone: null, ages: [], children: [] };
    expect(khalid).toMatchObject({ ...empty, favoriteIds: [] });
    // Six starts were stored, and the start in `beforeEach` makes seven.
    const ofPhone = { startups: 7, last_shown_deal: '2026-12-27', city: 'Dubai', tenant: { id: 1 } };
    expect(UserStore.account).toMatchObject({ ...empty, ...ofPhone, favorite_activities: [] });
  });
});

const viaGoogle = () => UserStore.loginWithGoogle('push-token', 'phone-1');
const asSara = () => logIn('sara@example.test', 'family123');
const asGuest = () => UserStore.signUpAsGuest(newcomer);

// `openSession` numbers each attempt, and a reply counts only while its number is above
// `accepted`. Say the older is 1 and the newer 2: once 2 is accepted, the reply to 1 is dropped.
// If 2 is refused, `accepted` stays below 1 and the older log-in takes effect. A guest sign-up
// takes a number too, through `countingAsLogin`.
test.each<[string, () => Promise<unknown>, () => Promise<unknown>, RegExp]>([
  ['a log-in through a provider gives way to a later one by password', viaGoogle, asSara, /^Sara/],
  ['a log-in by password gives way to a later one', () => logIn('khalid@example.test', 'family456'), asSara, /^Sara/],
  ['a log-in gives way to a later booking as a guest', viaGoogle, asGuest, /^Huda/],
  ['a refused log-in leaves the older one in force', viaGoogle, () => logIn('sara@example.test', 'guess'), /^Layla/],
])('%s', async (_, older, newer, holder) => {
  await startApp();
  window.deviceSetup = { signIn: 'first' };
  const held = gate();
  backend.script('POST /sessions', { delay: held.closed });
  // Caught at once, so that a rejection doesn't go unhandled before `slow` is awaited.
  const slow = older().catch((failure) => failure);
  // The older request must have arrived first, or the newer one could run into the held reply.
  await until(() => backend.requests('POST /sessions').length === 1);
  await newer().catch(() => {});
  held.open();
  const outcome = await slow;
  expect(UserStore.account.name).toMatch(holder);
  // There is nothing to tell the family of a log-in that came to nothing.
  expect(outcome === false).toBe(!holder.test('Layla'));
});

test('a failed log-in tells nothing to somebody who has come in by another way', async () => {
  await startApp();
  const held = gate();
  backend.script('POST /sessions', { delay: held.closed, status: 500 });
  const slow = logIn('khalid@example.test', 'family456');
  await until(() => backend.requests('POST /sessions').length === 1);
  await asSara();
  held.open();
  // Sara's arrival makes `isSame()` false, so the server's 500 is replaced by false.
  await expect(slow).rejects.toBe(false);
});

test('a sign-up needs a free address, and its reply brings the nationality back', async () => {
  await startApp();
  const taken = UserStore.register(huda({ email: 'sara@example.test' }));
  expect(await refusalOf(taken)).toBe('Email has already been taken');

  const { data } = await UserStore.register(huda({ nationality: 'Jordan', brand: 'A&B' }));
  UserStore.mergeAccount({ ...data });
  // The ampersand in the brand must arrive as %26; bare, it would end the value and begin another
  // parameter.
  expect(backend.requests('POST /users').at(-1)?.search).toBe(
    '?plateform=android&app_version=12.6&brand=A%26B&tenant_id=1&locale=en',
  );
  expect(UserStore).toMatchObject({ isLoggedIn: true, nationalityText: 'Jordan', cityText: 'Dubai' });
});

test("a guest's account belongs to the phone that made it, and stays theirs when it is completed", async () => {
  await startApp();
  const { data: guest } = await UserStore.guest_register(huda());
  expect(guest?.is_guest).toBe(true);
  expect((await UserStore.guest_register(huda())).data?.id).toBe(guest?.id);
  // Same person, other phone: the device id decides which guest is found, not the address.
  expect((await UserStore.guest_register(huda({}, 'phone-2'))).data?.id).not.toBe(guest?.id);
  expect(await refusalOf(UserStore.guest_register(huda({ email: 'sara@example.test' })))).toMatch('log in');
  expect(await refusalOf(UserStore.complete_profile(huda({}, 'phone-3')))).toMatch('No guest');

  expect((await UserStore.complete_profile(huda())).data).toMatchObject({ id: guest?.id, is_guest: false });
  await logIn('huda@example.test', 'secret12');
  expect(UserStore.account.id).toBe(guest?.id);
});

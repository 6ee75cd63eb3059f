/*
 * Runs the stores against a scripted backend to pin down when a phone moves to the city its
 * account has on the server and when it keeps its own. Most tests start the app or log in, change
 * the user's row as another phone would, let saves go out, then bring the home to the front and
 * compare both sides. The flag for the home and the mocked clock outlive a test, so they are reset
 * after each one.
 */
import { asked, backend, gate, pause, restartApp, startApp, until } from '@test/stores';

import { i18n } from '@/i18n';
import type { Tenant } from '@/types/city';

import { tenantOf } from '../../../server/data/cities';
import { ActivityStore, ConfigStore, DataStore, noteHomeInFront, PopUpsStore, TavoHomeStore, UserStore } from '..';

const GET = 'GET /users/501';
const SAVE = 'PATCH /users/501';

const sara = () => backend.world.users[0]!;
const cityNamed = (name: string) => DataStore.tenants.find((city) => city.name === name)!;
/**
 * The phone's city comes first and the server's second, so [1, 2] means that the two differ.
 */
const cityIds = () => [UserStore.account.tenant.id, sara().cityId];

/**
 * Compare phone and server only after this, or a save may still be on its way.
 */
async function atRest() {
  await pause(550);
  await UserStore.saveQuietly({ ifChanged: true });
  await UserStore.saveQuietly({ ifChanged: true });
}

/** A member whose start has ended, and who has left the home for an activity. */
async function startMember(family = {}) {
  await startApp({ member: true, ...family });
  await until(() => backend.requests(SAVE).length);
  await UserStore.saveQuietly({ ifChanged: true });
  // Showing the home uses up the one move that a start allows. Without it, the next comeHome in a
  // test could still change the city.
  comeHome();
  noteHomeInFront(false);
}

const comeHome = () => noteHomeInFront(true);

/** The other parent chooses a city, long enough ago for this phone to ask before it saves. */
function chooseElsewhere(cityId: number, locale: 'en' | 'ar' = 'ar') {
  // This goes straight into the backend's row, so the phone knows nothing of it until a reply
  // tells it.
  Object.assign(sara(), { cityId, locale });
  const now = Date.now() + 60_000;
  // The mocked clock has to keep running: the retry loop in deviceRecord ends by comparing
  // Date.now with a deadline.
  jest.spyOn(Date, 'now').mockImplementation(() => now + performance.now());
}

afterEach(() => {
  noteHomeInFront(false);
  jest.spyOn(Date, 'now').mockRestore();
});

test('a heart leaves the phone in its city and language, and the account in its own', async () => {
  await startMember();
  const configurations = backend.requests('/app_configurations').length;
  DataStore.searchParams.set({ q: 'park' });
  chooseElsewhere(2);
  // The second save leaves after the phone has heard of city 2, and must carry that back instead
  // of the phone's own 1.
  for (const id of [502, 503]) {
    UserStore.toggleFavorite({ id });
    await atRest();
  }
  comeHome();
  expect([UserStore.currency, i18n.locale, DataStore.searchParams.q]).toEqual(['AED', 'en', 'park']);
  expect(UserStore.account).toMatchObject({ tenant: tenantOf(1, 'en'), city: 'Dubai' });
  expect(UserStore.account.favorite_activities[0]?.name).toMatch(/^[A-Z]/);
  expect(backend.requests('/app_configurations')).toHaveLength(configurations);
  // The row was set to Arabic, but city 2 has English too, so the save names it in the phone's
  // language.
  expect(sara()).toMatchObject({ cityId: 2, locale: 'en', favoriteIds: [502, 503] });

  noteHomeInFront(false);
  await restartApp();
  // The home isn't in front yet, so the restarted phone still shows city 1; comeHome then moves it
  // to 2.
  expect(UserStore.account.tenant.id).toBe(1);
  comeHome();
  expect(UserStore.account).toMatchObject({ tenant: tenantOf(2, 'en'), city: 'Riyadh' });
  expect(UserStore.unsaved).toEqual({});
  expect(asked('restart')).toEqual([]);
});

test("a start in a city without this phone's language is one restart", async () => {
  // With Arabic as the only language on offer, English can't be kept, and following the account to
  // city 2 has to turn the layout.
  const edit = (cities: object[]) => cities.map((city) => ({ ...city, available_locales: ['ar'] }));
  await startMember();
  chooseElsewhere(2);
  backend.script('/tenants', { edit, times: Infinity });
  await restartApp();
  comeHome();
  await until(() => asked('restart').length);
  expect(JSON.parse(localStorage.getItem('@Tavo:account')!).tenant).toEqual(tenantOf(2, 'ar'));
  expect(localStorage.getItem('device:direction')).toBe('rtl');
  await restartApp();
  // The record was written before the restart, so this start already has city 2 and its direction,
  // and the count stays at one.
  expect(asked('restart')).toHaveLength(1);
});

test('a late refresh of the start changes neither the search nor the city under an open screen', async () => {
  const reply = gate();
  const edit = (record: object) => ({ ...record, tenant: tenantOf(2, 'ar') });
  backend.script(GET, { edit, delay: reply.closed });
  const started = startApp({ member: true });
  // The query must be set while the request is out, or the reply wouldn't be late.
  await until(() => backend.requests(GET).length);
  DataStore.searchParams.set({ q: 'park' });
  reply.open();
  await started;
  expect([UserStore.account.tenant.id, DataStore.searchParams.q]).toEqual([1, 'park']);
});

describe("the account's own city", () => {
  const logIn = () => UserStore.login('sara@example.test', 'family123');

  beforeEach(async () => {
    await startApp();
    // The home is shown before the log-in, so that a later move can only come from the log-in.
    comeHome();
    noteHomeInFront(false);
    Object.assign(sara(), { cityId: 2, locale: 'ar' });
  });

  test('is where a log-in leads, once nothing lies over the home', async () => {
    await logIn();
    await atRest();
    // The save after the log-in has carried city 2 back, although the phone still shows 1.
    expect([...cityIds(), i18n.locale]).toEqual([1, 2, 'en']);
    comeHome();
    expect(UserStore.account.tenant).toEqual(tenantOf(2, 'en'));
  });

  test.each([
    ['chosen on the city screen', () => UserStore.chooseCity(cityNamed('Sharjah'), 'en')],
    [
      "entered by Yes to an activity's question",
      async () => {
        backend.script('/activities/501', { edit: (activity: object) => ({ ...activity, tenant: 4 }) });
        // Not awaited here, since loading goes on only when the alert is answered below.
        const loaded = ActivityStore.load(501, async () => {});
        await until(() => asked('alert').length);
        window.deviceControls.pressAlertButton('Yes');
        await loaded;
      },
    ],
  ])('gives way to one that was %s since', async (_, choose) => {
    await logIn();
    await choose();
    await atRest();
    // The choice has put the server on 4, so it is moved to 2 again. The phone then stays on 4,
    // while the heart's save leaves the server's 2 alone.
    chooseElsewhere(2);
    UserStore.toggleFavorite({ id: 502 });
    await atRest();
    comeHome();
    expect(cityIds()).toEqual([4, 2]);
  });

  test('gives way to one that was chosen while a slow log-in was out', async () => {
    const reply = gate();
    backend.script('/sessions', { delay: reply.closed });
    const loggedIn = logIn();
    await until(() => backend.requests('/sessions').length);
    await UserStore.chooseCity(cityNamed('Sharjah'), 'en');
    reply.open();
    await loggedIn;
    await atRest();
    comeHome();
    expect(cityIds()).toEqual([4, 4]);
  });

  test("is the phone's for an account that is made on it", async () => {
    const edit = (record: object) => {
      // The new row starts in city 2, so finding 1 there at the end proves that the phone's city
      // was saved.
      Object.assign(backend.world.users.at(-1)!, { cityId: 2 });
      return { ...record, tenant: tenantOf(2, 'ar') };
    };
    backend.script('/users/guest', { edit });
    await UserStore.signUpAsGuest({ name: 'Huda', email: 'huda@example.test', phone: '+971507654321' });
    await atRest();
    comeHome();
    expect([UserStore.account.tenant.id, backend.world.users.at(-1)?.cityId]).toEqual([1, 1]);
  });
});

test('a city whose save was refused goes with the next one', async () => {
  await startMember();
  backend.script(SAVE, { status: 422 });
  await UserStore.chooseCity(cityNamed('Riyadh'), 'en');
  // The refused city is still unsaved, so the heart's save takes it along.
  UserStore.toggleFavorite({ id: 502 });
  await atRest();
  expect(cityIds()).toEqual([2, 2]);
});

test.each([
  ['names no language', ({ locale, ...tenant }: Tenant) => tenant],
  ['keeps to its own language', (tenant: Tenant) => ({ ...tenant, locale: 'ar' })],
])("a server that %s for a city isn't told this phone's again and again", async (_, wordsOf) => {
  const edit = (record: { tenant: Tenant }) => ({ ...record, tenant: wordsOf(record.tenant) });
  // The pattern matches both reading and saving, so no reply ever confirms the phone's language.
  backend.script(/users.501/, { edit, times: Infinity });
  await startMember();
  for (let refreshes = 4; refreshes > 0; refreshes--) {
    await UserStore.updateUser();
    await UserStore.saveQuietly({ ifChanged: true });
  }
  // One save for each of the four rounds would already reach four.
  expect(backend.requests(SAVE).length).toBeLessThan(4);
});

test('without the list of cities, a save still carries the city of the account', async () => {
  backend.script('/tenants', { status: 500, times: Infinity });
  DataStore.set({ tenants: [] });
  // Neither a name nor a language comes with the id, and no list can supply them; the save fills
  // in the phone's 'en'.
  const edit = (record: object) => ({ ...record, tenant: { id: 2 } });
  backend.script(GET, { edit, times: Infinity });
  await startMember();
  UserStore.toggleFavorite({ id: 502 });
  await atRest();
  expect(sara()).toMatchObject({ cityId: 2, locale: 'en', favoriteIds: [502] });
});

test('a renewed token keeps the home standing, and the page of a feed that is loading', async () => {
  await startMember();
  await TavoHomeStore.openList(null);
  const before = TavoHomeStore.tavoHomeItems.length;
  const reply = gate();
  backend.script(/tavo_home/, { delay: reply.closed });
  const paged = TavoHomeStore.showMore();
  // The city stays the same; what counts is the clock's jump, which makes the phone ask for the
  // record and so receive the new token.
  chooseElsewhere(1, 'en');
  const edit = (record: object) => ({ ...record, authentication_token: 'renewed' });
  backend.script(GET, { edit });
  UserStore.toggleFavorite({ id: 502 });
  await until(() => UserStore.account.authentication_token === 'renewed');
  expect(ConfigStore.isSettled).toBe(true);
  reply.open();
  await paged;
  expect(TavoHomeStore.tavoHomeItems.length).toBeGreaterThan(before);
  await until(() => ConfigStore.isLoaded);
});

// Each row holds the status and whether the question is expected: a failing server still leads to
// it, a refusal of the account doesn't.
test.each([
  [401, false],
  [403, false],
  [404, false],
  [500, true],
])('the contact details of an account whose record is refused with %i are asked for: %p', async (status, isAsked) => {
  backend.script('/app_configurations', { body: { user_phone_valid: false }, times: Infinity });
  backend.script(GET, { status, times: 9 });
  await startApp({ member: true });
  expect(!!PopUpsStore.doubts).toBe(isAsked);
});

test('the direction is stored at every start', async () => {
  await startApp();
  // With the old value gone, only the second start can have written what is found.
  localStorage.removeItem('device:direction');
  await restartApp();
  expect(localStorage.getItem('device:direction')).toBe('ltr');
});

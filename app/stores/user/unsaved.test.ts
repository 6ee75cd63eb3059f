/*
 * Runs the real stores against a simulated backend and checks that the phone, its stored record
 * and the server end up with the same data when edits here cross late replies, failed saves,
 * restarts or another phone's changes. Most tests follow one path: start a member, script how a
 * route answers, edit through `UserStore`, let the saves settle, then compare. `backend.world` is
 * what the server holds, `UserStore.account` is the phone's memory, and `localStorage` is what a
 * restart finds. The order matters: the start sends a save of its own, so that has to be over
 * before a test scripts an answer or counts requests.
 */
import { backend, gate, pause, restartApp, startApp, until } from '@test/stores';

import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import type { Account } from '@/types/account';

import { tenantOf } from '../../../server/data/cities';
import { DataStore, noteHomeInFront, UserStore } from '..';
import { createLikes } from '../reviews/likes';

const GET = 'GET /users/501';
const SAVE = 'PATCH /users/501';

const sara = () => backend.world.users[0]!;
/**
 * With nothing stored this gives an empty object, so a test fails on the missing values and not on
 * the parsing.
 */
const stored = () => JSON.parse(localStorage.getItem('@Tavo:account') ?? '{}') as Account;
const names = (children = UserStore.account.children) => children.map(({ firstname }) => firstname);
const ids = (list: { id: number }[]) => list.map(({ id }) => id);
/**
 * Has no id, as a child just typed in has none. The server gives the number, the first one being
 * 1001.
 */
const noor = { firstname: 'Noor', lastname: '', date_of_birth: '20201105' };
/**
 * Builds a new list, since the account is observed by key and not in depth: a name changed inside
 * the old child would wake no watcher.
 */
const rename = (firstname: string) =>
  UserStore.editAccount({
    children: UserStore.account.children.map((child) => (child.id === 1 ? { ...child, firstname } : child)),
  });

/** Until all that is to be saved by itself was tried, and the device knows. */
async function atRest() {
  // Outlasts the 500 ms by which the watcher of `user.choices` delays a save, so an edit made just
  // before has had its automatic try.
  await pause(550);
  await UserStore.saveQuietly({ ifChanged: true });
  await UserStore.saveQuietly({ ifChanged: true });
}

/** A member whose start has ended. */
async function startMember(account?: Partial<Account>) {
  await startApp({ member: true, account });
  // A start whose refresh succeeded saves without asking whether anything changed, so this request
  // is sure to come. Waiting for it keeps the start's save from using up an answer that a test
  // scripts for its own.
  await until(() => backend.requests(SAVE).length);
  await UserStore.saveQuietly({ ifChanged: true });
}

/** What another phone of the family saved, long enough ago for this one to ask before it saves. */
function elsewhere(changes: Partial<ReturnType<typeof sara>>, clockMovesBy = 60_000) {
  // Writes straight into the backend's data, so the phone hears nothing of it. Moving the clock
  // outdates what the phone last heard, see `atServer.freshUntil`. Adding `performance.now()`
  // keeps the mocked clock running, where a fixed value would stand still.
  Object.assign(sara(), changes);
  const now = Date.now() + clockMovesBy;
  jest.spyOn(Date, 'now').mockImplementation(() => now + performance.now());
}

// Spying on a method that is already spied on gives the existing spy, so this restores the real
// clock after `elsewhere`, and does no harm in a test that never moved it.
afterEach(() => jest.spyOn(Date, 'now').mockRestore());

describe.each([
  ['late', {}],
  ['refused', { status: 500 }],
  ['lost', { drop: 'after' }],
] as const)('while the refresh of the start is out, and then %s', (_, outcome) => {
  // The reply is held back by a gate while the edits are made, so it arrives knowing none of them.
  // Merging it as it is would undo them. The start is awaited only after the gate opens, since it
  // ends with that refresh and would otherwise wait forever.
  test('a heart, a name, a renamed child and a corrected address stay, here and at the server', async () => {
    const reply = gate();
    backend.script(GET, { ...outcome, delay: reply.closed });
    const started = startApp({ member: true });
    await until(() => backend.requests(GET).length);
    await UserStore.updateUserDetails({ name: 'Sara Ahmed', email: 'sara@new.test', phone: '+971500000001' });
    // Longer than the save delay, so the first edits get a try of their own before the next ones
    // change the name again.
    await pause(600);
    UserStore.toggleFavorite({ id: 502 });
    UserStore.editAccount({ name: 'Sara Saleh' });
    rename('Adam Ali');
    await pause(600);
    reply.open();
    await started;
    await until(() => sara().favoriteIds.length);
    await atRest();

    for (const account of [UserStore.account, stored()]) {
      expect(account).toMatchObject({ name: 'Sara Saleh', email: 'sara@new.test', phone: '+971500000001' });
      expect([ids(account.favorite_activities), names(account.children)]).toEqual([[502], ['Adam Ali', 'Lina']]);
    }
    expect(sara()).toMatchObject({ name: 'Sara Saleh', email: 'sara@new.test', favoriteIds: [502] });
    expect(names(sara().children)).toEqual(['Adam Ali', 'Lina']);
  });
});

// The scripted answer goes to the question that precedes the save. After an error there, a later
// quiet save from `atRest` can still bring the change across. In the last case the clock goes back
// an hour, which must not make the old record count as fresh.
test.each([
  ['', {}],
  [', also after a server error', { status: 500 }],
  [', also when the server was away', { status: 503 }],
  [', also when the server was asked too often', { status: 429 }],
  [", also after this one's clock was set back", {}, -3_600_000],
])('what two phones of one account change stands on both%s', async (_, firstAnswer, clockMovesBy = 60_000) => {
  await startMember();
  const configurations = backend.requests('/app_configurations').length;
  backend.script(GET, firstAnswer);
  const zayd = { id: 77, firstname: 'Zayd', date_of_birth: '2019-01-01' };
  // Each side changes the same list from Adam and Lina: the other phone drops Adam and adds Zayd,
  // this one adds Noor. Sending either list whole would lose something. Merged by difference, the
  // result is Lina, Zayd, Noor, and Adam stays gone although this phone still had him. The hearts
  // go the same way: 501 and 503 from there, then 502 from here.
  const children = [...sara().children.slice(1), zayd];
  elsewhere({ name: 'Sara Saleh', favoriteIds: [501, 503], children }, clockMovesBy);
  UserStore.toggleFavorite({ id: 502 });
  UserStore.editAccount({ children: [...UserStore.account.children, noor] });
  await atRest();

  expect(sara()).toMatchObject({ name: 'Sara Saleh', favoriteIds: [501, 503, 502] });
  expect(names(sara().children)).toEqual(['Lina', 'Zayd', 'Noor']);
  expect(UserStore.account).toMatchObject({ name: 'Sara Saleh', children: sara().children });
  expect(backend.requests('/app_configurations')).toHaveLength(configurations);
});

test('a look at the profile brings points and rank alone: the other phone keeps its changes, this one its language', async () => {
  Object.assign(sara(), { categoryIds: [1], areaIds: [1], favoriteIds: [501] });
  await startMember();
  // Puts the cards into the account before the snapshot is taken, so that their arrival doesn't
  // count as a change made by the visit.
  await UserStore.getPaymentInfoAndWallet();
  const before = { ...UserStore.account };
  elsewhere({ locale: 'ar', favoriteIds: [501, 503] });
  sara().pointsHistory.unshift({ points: 400, kind: 'reservation', created_at: '2026-12-01T00:00:00Z' });
  await UserStore.visitProfile();
  const { all_points, ...account } = UserStore.account;
  expect(all_points).toEqual(sara().pointsHistory);
  // The 160 points from before and the new 400 make 560, which reaches the second level. `toEqual`
  // ignores undefined keys, so `all_points: undefined` takes out the list that was checked apart.
  expect(account).toEqual({
    ...before,
    all_points: undefined,
    points: 560,
    points_level: before.point_details.levels[1],
  });

  // The phone still has the old number and two children, and the clock isn't moved again after the
  // visit. Saving one heart must therefore not write those older values over the newer ones.
  const zayd = { id: 77, firstname: 'Zayd', date_of_birth: '2019-01-01' };
  Object.assign(sara(), { phone: '+971500000001', children: [...sara().children, zayd] });
  UserStore.toggleFavorite({ id: 502 });
  await atRest();
  expect(sara()).toMatchObject({ phone: '+971500000001', favoriteIds: [501, 503, 502] });
  expect(names(sara().children)).toEqual(['Adam', 'Lina', 'Zayd']);
});

describe.each([
  ['refused for now', { status: 500 }],
  ['cut', { drop: 'before' }],
  ['unanswered', { drop: 'after' }],
] as const)('a save that is %s', (_, outcome) => {
  // Makes one change of each kind while no save gets a good answer, so all of them have to survive
  // in the stored record until the restart. In the unanswered case the server has already taken
  // them, and the next start must not add them twice.
  test('is made up for by the next start', async () => {
    await startMember();
    const serverBack = backend.script(SAVE, { ...outcome, times: Infinity });
    UserStore.toggleFavorite({ id: 502 });
    UserStore.editAccount({ ages: [3], nationality: { country_code: 'JO', country_name: 'Jordan' } });
    await UserStore.chooseCity(DataStore.tenants[3]!, 'en');
    UserStore.editAccount({ avatar: 'data:image/jpeg;base64,AAAA' });
    await UserStore.saveQuietly({ withImage: true });
    // Two children alike in everything are still two, so new children can't be told apart or
    // merged by their content.
    UserStore.editAccount({ children: [...UserStore.account.children, noor, noor] });
    await atRest();
    const tries = backend.requests(SAVE).length;
    // A failed save isn't repeated on a timer. The watcher fires when `user.choices` grows, and
    // without a new edit the count of requests stays put.
    await pause(600);
    expect(backend.requests(SAVE)).toHaveLength(tries);

    serverBack();
    await restartApp();
    await atRest();
    expect(sara()).toMatchObject({ favoriteIds: [502], ages: [3], nationality: 'JO', cityId: 2 });
    expect(sara().picture?.base64).toBe('AAAA');
    expect(names(sara().children)).toEqual(['Adam', 'Lina', 'Noor', 'Noor']);
    expect(UserStore.account).toMatchObject({ city: 'Riyadh', tenant: { id: 2 }, children: sara().children });
    const created = backend.world.accounts.lastId;
    // Ids were given out up to 1000, so two new children end at 1002. A higher number would mean
    // that some child was created more than once, even if the list looks right.
    expect(Math.max(...sara().children.map(({ id }) => id!))).toBe(created);
    expect(created).toBe(1002);
  });

  // The second form changes the name while the first is still out. When the first fails, its phone
  // number goes back, but the name now belongs to the second form and stays. In the unanswered
  // case the server had taken the new number, so it has to be put back there too.
  test('takes back only what its own form held', async () => {
    await startMember();
    backend.script(SAVE, outcome);
    const first = UserStore.saveDetails({ name: 'Sara Saleh', phone: '+971500000001' });
    const second = UserStore.saveDetails({ name: 'Sara Noor' });
    await expect(first).rejects.toBeDefined();
    await second;
    await atRest();
    for (const record of [sara(), UserStore.account, stored()])
      expect(record).toMatchObject({ name: 'Sara Noor', phone: '+971501234567' });
  });
});

test.each([
  ['refused', SAVE, { status: 422 }],
  ['unanswered', SAVE, { drop: 'after' }],
  ['held up by a busy server', GET, { status: 503 }],
] as const)('children whose save was %s are as before, also at the server', async (_, route, outcome) => {
  await startMember();
  // Changes nothing at the server and only outdates the record, so that the save asks for it
  // first. Without this the case that scripts the GET would not be met.
  elsewhere({});
  backend.script(route, outcome);
  await expect(UserStore.saveChildren([noor], 'profile')).rejects.toBeDefined();
  await atRest();
  for (const { children } of [sara(), UserStore.account, stored()]) expect(names(children)).toEqual(['Adam', 'Lina']);
});

// The server had created the child as 1001 before the reply was lost. Both saves build on the list
// read before the first one, and the second also passes that list along. `toMatchObject` compares
// the length of arrays, so a fourth child would fail the test.
test('a new child that is saved again after a lost reply is one child', async () => {
  await startMember();
  backend.script(SAVE, { drop: 'after' });
  const { children } = UserStore.account;
  await expect(UserStore.saveChildren([...children, noor], 'profile')).rejects.toBeDefined();
  await UserStore.saveChildren([...children, noor], 'profile', children);
  await atRest();
  expect(sara().children).toMatchObject([{ id: 1 }, { id: 2 }, { id: 1001 }]);
});

// A refused value that stayed among the unsaved ones would go out with each later save and have it
// refused too. The heart shows that saving works again.
test('a value that the server never takes is dropped, and bars no other', async () => {
  await startMember();
  UserStore.editAccount({ email: 'khalid@example.test' });
  await atRest();
  expect(UserStore.account.email).toBe('sara@example.test');
  UserStore.toggleFavorite({ id: 502 });
  await atRest();
  expect(sara().favoriteIds).toEqual([502]);
});

// Unlike other refused values, the city isn't taken back, since the phone itself works by it.
test('a chosen city holds on the phone also when the server takes no save', async () => {
  await startMember();
  backend.script(SAVE, { status: 422, times: Infinity });
  await UserStore.chooseCity(DataStore.tenants[3]!, 'en');
  await atRest();
  await restartApp();
  await atRest();
  expect(UserStore.account).toMatchObject({ city: 'Riyadh', tenant: { id: 2 } });
});

// The stored city name without its tenant makes the start move the account to tenant 9 and tell
// the server. The other phone then goes back to 1, and the second restart shows that the start
// doesn't repeat its move over that newer choice.
test('a move to Abu Dhabi holds, and so does one back to Dubai from another phone', async () => {
  await startMember({ city: 'Abu Dhabi' });
  expect([UserStore.account.tenant.id, sara().cityId]).toEqual([9, 9]);
  elsewhere({ cityId: 1 });
  noteHomeInFront(true);
  await restartApp();
  await restartApp();
  await atRest();
  noteHomeInFront(false);
  expect([UserStore.account.tenant.id, UserStore.account.city, sara().cityId]).toEqual([1, 'Dubai', 1]);
});

test('a connection that is reported before the record has been read empties nothing', async () => {
  await startMember();
  const written = jest.spyOn(storage, 'set');
  const forgotten = jest.spyOn(secureStore, 'remove');
  // Not awaited yet, because the event has to come while the record is still being read. A save at
  // that moment would write the blank account over the stored one, which shows as a text without
  // the name.
  const started = restartApp();
  // Phones report the present state as soon as somebody listens.
  window.dispatchEvent(new Event('online'));
  await started;
  const records = written.mock.calls.filter(([key]) => key === '@Tavo:account').map(([, text]) => text);
  expect(records.filter((text) => !text.includes('Sara'))).toEqual([]);
  expect(forgotten).not.toHaveBeenCalled();
  [written, forgotten].forEach((spy) => spy.mockRestore());
});

describe('a record that the device cannot read', () => {
  afterEach(() => jest.spyOn(storage, 'get').mockRestore());

  // Fails only reads of the account. Other keys don't use up the count, as `left--` runs after the
  // key has matched. With `Infinity` the count never ends.
  const failFor = (times: number) => {
    const read = jest.spyOn(storage, 'get');
    const real = async (key: string) => localStorage.getItem(key);
    let left = times;
    read.mockImplementation((key) =>
      key === '@Tavo:account' && left-- > 0 ? Promise.reject(new Error('Row too big')) : real(key),
    );
  };

  test('is read again', async () => {
    await startApp({ member: true });
    failFor(3);
    await restartApp();
    expect(UserStore).toMatchObject({ isLoggedIn: true, firstTime: false });
  });

  // When reading fails for good, the start shows a phone without city or log-in but writes
  // nothing, so the record stays exactly as it was. Looking up a location doesn't replace it
  // either. Choosing a city does, and the next start then finds that city and no token.
  test('stays until a city is chosen, and the old token then goes with it', async () => {
    await startMember();
    const before = localStorage.getItem('@Tavo:account');
    failFor(Infinity);
    await restartApp();
    await atRest();
    expect(UserStore).toMatchObject({ isLoggedIn: false, account: { email: '', tenant: { id: null } } });
    expect(await UserStore.getTenantByLocation(24.71, 46.67)).toBeUndefined();
    expect(localStorage.getItem('@Tavo:account')).toBe(before);

    await UserStore.chooseCity(DataStore.tenants[3]!, 'en');
    jest.spyOn(storage, 'get').mockRestore();
    await restartApp();
    expect(UserStore).toMatchObject({ isLoggedIn: false, account: { city: 'Riyadh', tenant: { id: 2 } } });
  });
});

describe('a server that answers otherwise', () => {
  // An empty body is no failure. Exactly one more request shows that the save isn't sent again for
  // want of a record in the reply.
  test('may confirm a save with its status alone', async () => {
    await startMember();
    const saves = backend.requests(SAVE).length;
    backend.script(SAVE, { status: 200, body: '' });
    await UserStore.saveDetails({ name: 'Sara Saleh' });
    await atRest();
    expect(backend.requests(SAVE)).toHaveLength(saves + 1);
  });

  // A refused question doesn't hold up the save, unlike a 503, after which it has to wait.
  test.each([401, 404])('may refuse its record with a bare %i, and still takes what is saved', async (status) => {
    await startMember();
    backend.script(GET, { status, body: '', times: Infinity });
    elsewhere({});
    UserStore.toggleFavorite({ id: 502 });
    await atRest();
    expect(sara().favoriteIds).toEqual([502]);
  });

  // The edit alters only the reply. Its empty coupon is older than the activation and must not
  // keep the coupon's id, 25, out of the save.
  test('may name a coupon that it has yet to be told of', async () => {
    await startMember();
    const edit = (record: object) => ({ ...record, promo_code_id: null });
    backend.script(GET, { edit });
    elsewhere({});
    await UserStore.activateCoupon('WELCOME25');
    await atRest();
    expect(backend.requests(SAVE).at(-1)?.body).toMatchObject({ user: { promo_code_id: 25 } });
  });

  // `isAnother` compares ids strictly, so "501" must have become a number before that. Otherwise
  // each reply would look like another account and clear what is unsaved, here the ages.
  test('may send the id as text, and still means the same account', async () => {
    const edit = (record: Account) => ({ ...record, id: String(record.id) });
    backend.script(GET, { edit, times: Infinity });
    await startApp();
    await UserStore.login('sara@example.test', 'family123');
    UserStore.editAccount({ ages: [3] });
    await atRest();
    expect(sara().ages).toEqual([3]);
  });

  // A merge that looked only at keys present in the reply would leave the phone's own `true`
  // standing.
  test('may leave it to a guest to be called one', async () => {
    await startApp({ account: { is_guest: true } });
    backend.script('POST /sessions', { edit: ({ is_guest, ...record }: Account) => record });
    await UserStore.login('sara@example.test', 'family123');
    expect(UserStore.account.is_guest).toBe(false);
  });

  // The reply has just an id and a token, so nothing in it overwrites the guest's child. The list
  // has to be dropped because the account is another, or Noor would show under Sara and be saved
  // to her.
  test("may answer a log-in briefly, and is not told the last account's children", async () => {
    await startApp();
    await UserStore.signUpAsGuest({ name: 'Huda', email: 'huda@example.test', phone: '+971507654321' });
    UserStore.editAccount({ children: [noor] });
    await UserStore.saveAccount();
    const edit = ({ id, authentication_token }: Account) => ({ id, authentication_token });
    backend.script('POST /sessions', { edit });
    await UserStore.login('sara@example.test', 'family123');
    await atRest();
    expect([names(sara().children), names()]).toEqual(Array(2).fill(['Adam', 'Lina']));
  });
});

test('a like outlives the answer to an older question', async () => {
  await startMember();
  const reply = gate();
  const before = backend.requests(GET).length;
  backend.script(GET, { delay: reply.closed, edit: (record: object) => ({ ...record, liked_review_ids: [] }) });
  const refresh = UserStore.updateUser();
  // The question must be out before the like is made. The empty list in its answer is then older
  // than the like, though the like is no longer waiting to be saved.
  await until(() => backend.requests(GET).length > before);
  await createLikes({ id: 5010, total_likes: 11 }).toggle();
  reply.open();
  await refresh;
  expect(UserStore.account.liked_review_ids).toEqual([5010]);
});

test('a language chosen on another phone leaves this one as it is, hearts and all', async () => {
  await startMember();
  elsewhere({ locale: 'ar', favoriteIds: [502] });
  await UserStore.updateUser();
  await atRest();
  expect(UserStore.account.tenant).toEqual(tenantOf(1, 'en'));
  // The heart from the other phone arrives, but its name has to be in this phone's language. A
  // name in Arabic would not begin with a Latin capital.
  expect(UserStore.account.favorite_activities[0]?.name).toMatch(/^[A-Z]/);
});

// The first try makes her a member at the server while the phone still takes her for a guest. The
// next press must finish from there with the new name. The second kind of server just leaves
// `is_guest` out for members, so its absence has to be read as false.
test.each([
  ['says of a member that it is no guest', (record: Account) => record],
  ['says so of guests alone', ({ is_guest, ...record }: Account) => ({ ...record, ...(is_guest && { is_guest }) })],
])("a guest's completion whose answer is lost is made good by the next press, where the server %s", async (_, edit) => {
  backend.script(/users.\d+/, { edit, times: Infinity });
  await startApp();
  const form = { name: 'Huda Ali', email: 'huda@example.test', phone: '+971507654321' };
  await UserStore.signUpAsGuest(form);
  const complete = (name: string) =>
    UserStore.becomeMember({ ...form, name, password: 'secret12', repeatPassword: 'secret12' });
  backend.script('POST /complete_profile', { drop: 'after' });
  await expect(complete('Huda')).rejects.toBeDefined();
  expect(UserStore.account.is_guest).toBe(true);

  await complete('Huda Saleh');
  expect(UserStore.account).toMatchObject({ is_guest: false, name: 'Huda Saleh' });
  expect(backend.world.users.at(-1)).toMatchObject({ is_guest: false, name: 'Huda Saleh', password: 'secret12' });
});

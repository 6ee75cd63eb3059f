/*
 * Checks when claims, doubted contact details and surveys are due to pop up, by loading homes and
 * configuration from a simulated backend and reading `PopUpsStore`. The state outlives single
 * replies, so the tests mostly repeat loads, let them overtake each other or change the account in
 * between. The last test turns to the saving of corrections and survey answers.
 */
import { backend, gate, startApp, until } from '@test/stores';

import { ConfigStore, DataStore, HomeStore, PopUpsStore, TavoHomeStore, TavoHorizontalHomeStore, UserStore } from '..';

// Each home has a loader of its own, but a grant has to end up in the same claim. The loaders are
// functions, so that nothing is requested before `startApp` has run.
describe.each([
  ['the main home', '/home_data', () => DataStore.getHomeData()],
  ['version 2', 'tavo_home', () => HomeStore.getTavoHomeData()],
  ['the vertical feed', 'tavo_home', () => TavoHomeStore.openList(null)],
  ['the horizontal feed', 'tavo_home', () => TavoHorizontalHomeStore.getNewTavoHomeData(1)],
])('the claim that %s brings', (_, route, load) => {
  beforeEach(async () => {
    backend.world.game.type = 'milestones';
    await startApp({ member: true });
  });

  // A reply without a grant leaves the claim as it is, so the second load can't take it away.
  // After closing, only a new grant could set it again, and the third load brings none.
  test('outlasts later replies, until it is closed', async () => {
    await load();
    await load();
    expect(PopUpsStore.isClaimDue).toBe(true);
    PopUpsStore.closeClaim();
    await load();
    expect(PopUpsStore.isClaimDue).toBe(false);
  });

  test('counts though a newer load has overtaken its reply', async () => {
    const { closed, open } = gate();
    backend.script(route, { delay: closed, body: { app_oppend_action: { rewarded_coins: 5 } } });
    // The overtaking reply carries no grant, so the claim can come only from the held one, which
    // is read even if the home drops its list.
    backend.world.game.type = null;
    const first = load();
    await until(() => backend.requests(route).length > 0);
    await load();
    open();
    await first;
    expect(PopUpsStore.isClaimDue).toBe(true);
  });
});

// The reply was complete before the login, so the claim is already stored. It is the account id
// kept with it that no longer matches.
test("a claim isn't handed to the account that takes this one's place", async () => {
  backend.world.game.type = 'milestones';
  await startApp({ member: true });
  await DataStore.getHomeData();
  await UserStore.login('khalid@example.test', 'family456', null, 'device');
  expect(PopUpsStore.isClaimDue).toBe(false);
});

// Null means that nothing is known, which differs from details known to be good. A silent field
// mustn't pass for a refusal, or the member would be asked to correct a sound address.
test.each([
  [
    'a member whose phone is refused',
    { member: true },
    { body: { user_phone_valid: false } },
    { phone: true, email: false },
  ],
  ['a member whose configuration failed', { member: true }, { status: 500 }, null],
  ['a member whose configuration is silent', { member: true }, { body: { user_email_valid: null } }, null],
  ['a guest without a token', { account: { is_guest: true } }, {}, null],
])('the details doubted of %s', async (_, family, script, doubts) => {
  backend.script('/app_configurations', { ...script, times: Infinity });
  await startApp(family);
  await ConfigStore.getAppConfig();
  expect(PopUpsStore.doubts).toEqual(doubts);
});

// Closing remembers account, tenant and survey together, which holds the survey back even if a
// reload of the same list sets `showSurvey` again.
test('a closed survey comes back with a list that the family asks for, but not with a reload', async () => {
  backend.world.home.survey = true;
  await startApp({ member: true });
  const isDue = () => PopUpsStore.isSurveyDue(TavoHomeStore);
  await TavoHomeStore.openList(null);
  expect(isDue()).toBe(true);
  PopUpsStore.closeSurvey(TavoHomeStore);
  await TavoHomeStore.openList(null);
  expect(isDue()).toBe(false);
  // Without a second bucket this would be one more reload of the first list.
  await TavoHomeStore.openList(TavoHomeStore.tavoHomeBuckets[1] ?? null);
  expect(isDue()).toBe(true);
});

// The status alone doesn't prove a save: a page put in place of the reply also comes with 200. It
// has to reject both calls and leave the account's email as it was.
test.each([
  ['an empty reply', '', true],
  ['a plain "OK"', 'OK', true],
  ["a gateway's page", '\n<!DOCTYPE html><p>Back soon</p>', false],
])('after %s with the status 200, do a correction and a survey count as saved?', async (_, body, isSaved) => {
  await startApp({ member: true });
  backend.script(/personal_data|survey_user_answers/, { status: 200, body, times: 2 });
  const email = 'sara.new@example.test';
  const outcomes = await Promise.allSettled([
    UserStore.updateUserDetails({ name: 'Sara Ahmed', phone: '+971500000001', email }),
    DataStore.sendSurveryAnswers({ survey_user_answers: [] }, { id: 31 }),
  ]);
  expect(outcomes.map(({ status }) => status === 'fulfilled')).toEqual([isSaved, isSaved]);
  expect(UserStore.account.email === email).toBe(isSaved);
});

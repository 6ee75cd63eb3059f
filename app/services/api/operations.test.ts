// The calls that no store test or journey makes: the local server must understand each, and answer what its caller reads.
import { backend, startApp } from '@test/stores';

import { files } from '@/platform/files';
import { DataStore, UserStore } from '@/stores';
import { Constants } from '@/theme/constants';

import { Tracking } from '../analytics';
import { Api } from '.';

/**
 * None
 */
const TOKEN = 'sample-token-501';
/**
 * A function, because the account exists only after startApp has run for the test at hand.
 */
const me = () => UserStore.account_essentials;
/**
 * Matches a list that holds at least one entry with these fields; further entries and further
 * fields don't matter.
 */
const some = (entry: object) => expect.arrayContaining([expect.objectContaining(entry)]);
const named = some({ id: expect.any(Number), name: expect.any(String) });
/**
 * Used both for sending and for checking, so the two can't drift apart.
 */
const answer = { survey_question_id: 1, survey_answer_option_id: 11, content: 'Every week' };

beforeEach(() => startApp({ member: true }));

// Each row holds a title, a call and the data expected. The call is wrapped in a function because
// the table is built while the file loads, before beforeEach has started the app. Plain objects
// must match in full, so rows that care about a few fields use objectContaining.
test.each<[string, () => Promise<{ data: unknown }>, unknown]>([
  ['a confirmation mail', () => Api.resendConfimationMail(TOKEN), 'OK'],
  ['the running campaign', () => Api.getCampainID(TOKEN, 1), { campaign_id: 'invite-1' }],
  ['the city at a position', () => Api.getTenantByLocation(me(), 24.45, 54.4), expect.objectContaining({ id: 9 })],
  ['the home experiment', () => Api.AB_testing(TOKEN), { AB_home: true }],
  ['the areas', () => Api.getAreas(me(), 1), { areas: named }],
  ['the categories', () => Api.getCategories(me(), 1), { categories: named }],
  ['a quick search', () => Api.quickSearch({ q: 'safari' }), { activities: some({ id: 502 }) }],
  [
    'a search of version 2',
    () => Api.tavoSearch(1, { q: 'safari' }),
    expect.objectContaining({ activities: some({ id: 502 }) }),
  ],
  ['the stream', () => Api.getStream(), { streams: some({ id: expect.any(Number) }) }],
  ['the tutorial', () => Api.getGameTutorialTranslations(me(), 1), { steps: some({}) }],
  ['a game prize not yet won', () => Api.getGamePromoCodes(me(), 1, 1), expect.objectContaining({ id: null })],
  ['the wallet’s address', () => Api.getWalletRequest(501, TOKEN), { url: expect.stringContaining('/wallets/501/') }],
  ['a basket', () => Api.createBasket({ activity_id: 501 }, me(), 1), { id: expect.any(Number) }],
])('the server answers %s', async (_, call, expected) => expect((await call()).data).toEqual(expected));

// The same code is tried three times: refused with 422 before one was sent, accepted after
// getTelesignCode, and refused again because the success used it up.
test('a phone’s code counts once it was sent, and only once', async () => {
  const verify = () => Api.verifyTelesignCode(TOKEN, '4821');
  await expect(verify()).rejects.toMatchObject({ response: { status: 422 } });
  await Api.getTelesignCode(TOKEN);
  expect((await verify()).data).toBe('OK');
  await expect(verify()).rejects.toMatchObject({ response: { status: 422 } });
});

test('survey answers, an event and photos arrive under the member’s name', async () => {
  // The photo's address points to no real file, so a small blob takes its place in the form.
  // Field, name and type stay those the app chose, which keeps the upload itself under test.
  jest.spyOn(files, 'appendTo').mockImplementation(async (form, field, { name, type }) => {
    form.append(field, new Blob(['picture'], { type }), name);
  });
  const photos = [{ uri: 'file:///1.heic', fileName: '1.HEIC' }];
  await DataStore.sendSurveryAnswers(
    { survey_user_answers: [{ ...answer, question_type: 'radio_button' }] },
    { id: 31 },
  );
  // The id goes in as the number 5 and is expected below as the text '5'.
  await Tracking.tracker({ id: 5 }, me(), 'activityShared');
  await DataStore.review('Lovely.', 5, 501, photos);
  await DataStore.suggestion({ kind: 'user_photos', email: 'sara@example.test' }, photos);

  const { home, events, catalogue } = backend.world;
  // toMatchObject looks only at the fields named, so question_type, which is sent but not part of
  // `answer`, needs no mention.
  expect(home.surveyAnswers).toMatchObject([{ userId: 501, answers: [answer] }]);
  expect(events).toEqual([{ name: 'activityShared', userId: 501, properties: { id: '5' } }]);
  // Takes the newest review, since the catalogue may hold earlier ones, and all suggestions. Two
  // matches are expected, so there must be exactly one suggestion, and both entries must carry one
  // photo.
  expect([catalogue.reviews.at(-1), ...catalogue.suggestions]).toMatchObject(Array(2).fill({ photos: { length: 1 } }));
});

// The bare Api call rejects with the partner's 401, while the stores turn such a failure into an
// empty result: undefined for the time slots, null for Careem. Callers of the stores rely on that
// difference.
test('a partner that refuses our token yields no result, and no crash', async () => {
  jest.replaceProperty(Constants.raynaToursNew as { token: string }, 'token', 'expired');
  jest.replaceProperty(Constants as { careem_token: string }, 'careem_token', 'expired');
  await expect(Api.getRaynaTimeslots({})).rejects.toMatchObject({ response: { status: 401 } });
  expect(await DataStore.getRaynaTimeslots({})).toBeUndefined();
  expect(await DataStore.getCareemData(25.08, 55.14, { latitude: 25.2, longitude: 55.27 })).toBeNull();
  // Puts the replaced tokens back, since Constants is one object shared with whatever runs next in
  // this file.
  jest.restoreAllMocks();
});

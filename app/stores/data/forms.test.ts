/*
 * Sends one of each form through the store against a scripted server. The first test lets the
 * server read real contents, the second has it answer with an empty body, and the third follows
 * the survey's busy flag through a failure. A member is signed in before each test, as the forms
 * carry the account's token.
 */
import { backend, startApp } from '@test/stores';

import { createLikes, DataStore } from '..';

beforeEach(() => startApp({ member: true }));

test('the server reads a review, a comment and a like of it, a suggestion and a message', async () => {
  const { data: review } = await DataStore.review('The children loved it.', 5, 501);
  // The comment and the likes hang on the id the server gave the review, so the review has to be
  // sent first.
  const id = review?.id ?? 0;
  await DataStore.comment('So did ours.', id);
  await DataStore.like(id);
  await DataStore.unlike(id);
  await DataStore.suggestion({
    name: 'Sara',
    email: 'sara@example.test',
    kind: 'edit_activity',
    activity_id: 501,
    description: 'Opens at ten.',
  });
  await DataStore.tutorSendMessage(501, 'Is there parking?');
  expect(review).toMatchObject({ content: 'The children loved it.', stars: 5 });
});

test('an empty reply is answer enough for a like, and for whatever a family sends in', async () => {
  backend.script(/POST .*(likes|comments|reviews|suggestions|messages)$/, { body: '', times: Infinity });
  const likes = createLikes({ id: 5011, total_likes: 3 });
  // With an empty body, the step from 3 likes to 4 can't come from the reply.
  expect(await likes.toggle()).toBe(true);
  expect(likes).toMatchObject({ isLiked: true, total: 4 });
  await DataStore.review('The children loved it.', 5, 501);
  await DataStore.comment('So did ours.', 5011);
  await DataStore.suggestion({ kind: 'edit_activity' });
  await DataStore.tutorSendMessage(501, 'Is there parking?');
});

test('survey answers name the survey that was shown, and can be sent again after a failure', async () => {
  backend.script('POST /survey_user_answers', { status: 500 });
  const sending = DataStore.sendSurveryAnswers({ survey_user_answers: [] }, { id: 42 });
  // Read before the await: the flag is up as soon as the call is made.
  expect(DataStore.loadingSurvey).toBe(true);
  await expect(sending).rejects.toBeDefined();
  expect(DataStore.loadingSurvey).toBe(false);
  expect(backend.requests('POST /survey_user_answers')[0]?.query.survey_event_id).toBe('42');
});

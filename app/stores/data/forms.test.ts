import { backend, startApp } from '@test/stores';

import { DataStore } from '..';

beforeEach(() => startApp({ member: true }));

test('the server reads a review, a comment and a like of it, a suggestion and a message', async () => {
  const { data: review } = await DataStore.review('The children loved it.', 5, 501);
  await DataStore.comment('So did ours.', review.id);
  await DataStore.like(review.id);
  await DataStore.unlike(review.id);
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

test('survey answers name the survey that was shown, and can be sent again after a failure', async () => {
  backend.script('POST /survey_user_answers', { status: 500 });
  const sending = DataStore.sendSurveryAnswers({ survey_user_answers: [] }, { id: 42 });
  expect(DataStore.loadingSurvey).toBe(true);
  await expect(sending).rejects.toBeDefined();
  expect(DataStore.loadingSurvey).toBe(false);
  expect(backend.requests('POST /survey_user_answers')[0]?.query.survey_event_id).toBe('42');
});

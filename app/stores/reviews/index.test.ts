/*
 * Runs the review stores against a test backend, checking both what the stores answer and what the
 * backend received or holds. `find` and `entry` read reviews back through a real search, so a
 * change counts only once the stream shows it. The first test is one sequence in which each step
 * builds on the one before.
 */
import { backend, startApp } from '@test/stores';

import { ActivityStore, createLikes, ReviewStore } from '..';

/**
 * A failed search answers undefined, which becomes an empty list here.
 */
const find = async (text: string) => (await ReviewStore.searchReviews(text))?.data.streams ?? [];
const entry = async (id: number) => (await find('splash bay')).find((review) => review.id === id);

test('a member likes, comments and hides, and finds each of it in the stream', async () => {
  await startApp({ member: true });
  const likes = (await entry(5011))?.total_likes ?? 0;

  await ReviewStore.likeOrUnlikeReview(5011, 'like');
  // The repeated like must not count twice: the total below is expected to be `likes + 1`.
  await ReviewStore.likeOrUnlikeReview(5011, 'like');
  await ReviewStore.postComment(5011, { comment: { comment: 'Thank you' } });
  const liked = await entry(5011);
  expect(liked).toMatchObject({
    liked_by_current_user: true,
    total_likes: likes + 1,
    comments: [{ comment: 'Thank you', user: { name: 'Sara Ahmed' } }],
  });

  const commentId = liked?.comments?.[0]?.id ?? 0;
  await ReviewStore.likeOrUnlikeComment(5011, commentId, 'like');
  expect(backend.world.catalogue.reviews.find(({ id }) => id === 5011)?.comments[0]?.likedBy).toEqual([501]);

  await ReviewStore.likeOrUnlikeReview(5011, 'dislike');
  await ReviewStore.hideCommentOfReview(5011, commentId);
  expect(await entry(5011)).toMatchObject({ liked_by_current_user: false, total_likes: likes, comments: [] });

  await ReviewStore.hideReview(5011);
  expect((await find('splash bay')).map(({ id }) => id)).toEqual([5010, 5012]);
});

test('each row of a review shows one count, which follows the taps and whatever the server told last', async () => {
  await startApp({ member: true });
  // Two loads give two separate copies of the same activity, so the rows below can agree only
  // through the count they share.
  const [first, later] = await Promise.all([1, 2].map(() => ActivityStore.load(501, async () => {})));
  const rowOf = (activity = first) => createLikes(activity!.reviews!.find(({ id }) => id === 5011)!);
  const likes = rowOf().total;
  await rowOf().toggle();
  expect([rowOf().total, rowOf(later).total]).toEqual([likes + 1, likes + 1]);

  backend.world.catalogue.reviews.find(({ id }) => id === 5011)!.otherLikes += 5;
  await ActivityStore.loadVendor(first!.company!.id ?? 0);
  // `first` still holds its old number. The 6 is the member's own like plus the 5 added on the
  // backend, learnt from the vendor load.
  expect(rowOf().total).toBe(likes + 6);
});

test('a search text travels whole', async () => {
  await startApp();
  await find('ماء & sun?');
  // An unescaped `&` would end the parameter early, so the text must arrive unchanged.
  expect(backend.requests('/streams/')[0]?.query['q[content_or_activity_translations_name_cont]']).toBe('ماء & sun?');
});

// The last column is the number of requests to `/likes`: without a city the store fails before it
// sends anything.
test.each([
  ['a refusal', {}, 1],
  ['an account without a city', { city: null }, 0],
])('%s is logged and never rejects', async (_, family, requests) => {
  await startApp(family);
  await expect(ReviewStore.likeOrUnlikeReview(5011, 'like')).resolves.toBe(false);
  expect(jest.spyOn(console, 'log')).toHaveBeenCalledWith(expect.stringContaining('Like error:'));
  expect(backend.requests('/likes')).toHaveLength(requests);
});

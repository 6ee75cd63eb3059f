/*
 * Exercises the review feed and the likes of a single review against a simulated backend. Opening
 * sends two requests, and later searches, reloads, hides and likes may overlap or fail; the tests
 * check which reply decides what shows. Changes are judged by what the server accepted, although a
 * like shows before its reply. The full feed holds 33 reviews, and review 5010 serves as the
 * example throughout.
 */
import { asked, backend, gate, startApp, until } from '@test/stores';

import { createLikes, ReviewFeed } from '..';

const STREAM = 'GET /streams';
const SEARCH = 'GET /streams/';

const idsOf = (feed: ReviewFeed) => feed.entries.map(({ id }) => id);
/**
 * Empty too when review 5010 isn't in the list, so a comparison with real comments also proves
 * that the review is still there.
 */
const commentsOf = (feed: ReviewFeed) => feed.entries.find(({ id }) => id === 5010)?.comments ?? [];

async function openFeed() {
  await startApp({ member: true });
  const feed = new ReviewFeed();
  await feed.open();
  return feed;
}

test('a late reply never lands under a newer search, and a hidden review stays away', async () => {
  const feed = await openFeed();
  expect(feed.entries).toHaveLength(33);

  const held = gate();
  backend.script(SEARCH, { delay: held.closed });
  const older = feed.search('s');
  // Opening has already sent one such request, so the second is the search for "s", now held back.
  await until(() => backend.requests(SEARCH).length === 2);
  await feed.search('sp');
  // The newer search has ended the refreshing, though the older one is still under way.
  expect(feed.refreshing).toBe(false);
  held.open();
  await older;
  expect(idsOf(feed)).toEqual([5010, 5011, 5012]);

  await feed.hide(5010);
  expect(backend.requests('POST /reviews/5010/hidden_items')).toHaveLength(1);
  // Hiding leads back from the three found reviews to the whole feed: 33 less the hidden one.
  expect(feed.entries).toHaveLength(32);
  await feed.reload();
  expect(feed.entries).toHaveLength(32);
  expect(idsOf(feed)).not.toContain(5010);
});

test('of the two opening replies the first shows at once, and the later one wins', async () => {
  await startApp({ member: true });
  const held = gate();
  backend.script(STREAM, { delay: held.closed, body: { streams: [{ id: 1 }] } });
  const feed = new ReviewFeed();
  const opening = feed.open();
  // The 33 come from the opening request that isn't held. The late reply then replaces them with
  // its single review instead of adding to them.
  await until(() => feed.entries.length === 33);
  held.open();
  await opening;
  expect(idsOf(feed)).toEqual([1]);
});

test('a feed that never loaded says so; later failures keep the list', async () => {
  await startApp();
  // Two failures, one for each opening request: if either succeeded, there would be a list to
  // show.
  backend.script(/streams/, { status: 500, times: 2 });
  const feed = new ReviewFeed();
  await feed.open();
  expect(feed).toMatchObject({ failed: true, loading: false });

  await feed.reload();
  // Since the reload has brought a list, a dropped search is no longer a failed feed: the 33 stay
  // and `failed` remains false.
  backend.script(SEARCH, { drop: 'before', times: 9 });
  await feed.search('sp');
  expect(feed).toMatchObject({ failed: false, refreshing: false, entries: { length: 33 } });
});

test('a web page in place of a reply likes nothing, hides nothing and keeps the list', async () => {
  const feed = await openFeed();
  // One page for each of the three calls below. None may take it for a success just because a
  // reply arrived.
  backend.script(/likes|hidden_items|streams\/$/, { body: '<html>Back soon</html>', times: 3 });
  await feed.toggleLike(5010);
  await feed.hide(5010);
  await feed.search('sp');
  expect(feed.isLiked(5010)).toBe(false);
  expect(feed.entries).toHaveLength(33);
});

test('only what the server has hidden is left out', async () => {
  const feed = await openFeed();
  const [first, second] = commentsOf(feed);
  // One failure for the review and one for its comment; the second attempt on the comment further
  // down gets a normal reply.
  backend.script(/hidden_items/, { status: 500, times: 2 });
  await feed.hide(5010);
  await feed.hideComment(5010, first!.id);
  expect(commentsOf(feed)).toEqual([first, second]);
  backend.script('POST /reviews/5010/comments', { status: 422, body: { error: 'Not so long' } });
  await feed.postReply(5010);
  // A bare 500 gives the family the general message, while the 422 passes on the server's own
  // words. The alerts are compared in the order of the calls.
  const unknown = { message: expect.stringMatching(/^Something went wrong/) };
  expect(asked('alert')).toMatchObject([unknown, unknown, { message: 'Not so long' }]);

  await feed.hideComment(5010, first!.id);
  expect(commentsOf(feed)).toEqual([second]);
});

test('a like shows at once, outlasts a reload, and is taken back when it fails', async () => {
  const feed = await openFeed();
  await feed.toggleLike(5010);
  const nextVisit = new ReviewFeed();
  await nextVisit.open();
  await nextVisit.reload();
  expect(nextVisit.isLiked(5010)).toBe(true);

  const commentId = commentsOf(feed)[0]!.id;
  const flags = () => [feed.isLiked(5010), feed.isCommentLiked(commentId)];
  backend.script(/likes/, { status: 500, times: 2 });
  const taps = [feed.toggleLike(5010), feed.toggleCommentLike(5010, commentId)];
  // Read before either reply is awaited: the review's like has gone and the comment's has
  // appeared. When both requests fail, each flag returns to its own earlier value.
  expect(flags()).toEqual([false, true]);
  await Promise.all(taps);
  expect(flags()).toEqual([true, false]);
  expect(backend.requests('/reviews/5010/likes').map(({ method }) => method)).toEqual(['POST', 'DELETE']);
});

/** The same like as the feed and as a review's own row show it. */
const ways = {
  // The feed isn't opened here, so liking has to work for a review whose entry it hasn't loaded.
  feed(feed = new ReviewFeed()) {
    return { toggle: () => feed.toggleLike(5010), isLiked: () => feed.isLiked(5010) };
  },
  row(likes = createLikes({ id: 5010, total_likes: 11 })) {
    return { toggle: likes.toggle, isLiked: () => likes.isLiked };
  },
};

// The first tap likes and the second takes it back. If both fail, the server still has no like; if
// only the second does, the like stands. Were each failure to restore just what its own tap had
// found, the second would put back a like that the server never took.
test.each([
  ['feed', 'both fail', [500, 500], false],
  ['row', 'both fail', [500, 500], false],
  ['feed', 'only the second fails', [200, 500], true],
  ['row', 'only the second fails', [200, 500], true],
] as const)(
  'after two quick taps in the %s of which %s, the like is as the server has it',
  async (way, _, replies, on) => {
    await startApp({ member: true });
    const { toggle, isLiked } = ways[way]();
    for (const status of replies) backend.script(/likes/, status === 500 ? { status } : {});
    // Both taps come before any reply, so the second starts from a like that isn't confirmed yet.
    await Promise.all([toggle(), toggle()]);
    expect(isLiked()).toBe(on);
  },
);

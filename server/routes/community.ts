/*
 * Serves the stream of reviews and lets users like, hide and comment on what others wrote. Reviews
 * and their comments are both posts with likes and hidden lists, so like and hide work on either,
 * once reviewOf or commentOf has found the post from the path. Handlers change the stored post in
 * place and then build the reply from it with a view of the current user, which is how the reply
 * reflects the change.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';

import type { StreamEntry } from '../../app/types/review';
import { dayText } from '../catalogue/calendar';
import { commentRecord, newPost, reviewRecord, reviewsOf } from '../catalogue/reviews';
import { contains } from '../catalogue/search';
import { activityById, summaryOf } from '../catalogue/summary';
import { activitiesIn, type View, viewOf } from '../catalogue/view';
import type { Post, ReviewSeed } from '../data/catalogue/reviews';
import { userOf } from '../support/auth';
import { bodyOf, found, Refusal } from '../support/http';
import type { World } from '../world';

const commentBody = z.object({ comment: z.object({ comment: z.string() }) });

/**
 * Reshapes a review record for the stream: the writer's name goes out as both author and reviewer,
 * the attachments become photo objects, and created_at gives way to a date text in the view's
 * language.
 */
function streamEntry(review: ReviewSeed, view: View): StreamEntry {
  const { user_name, attachments, created_at: _, ...shared } = reviewRecord(review, view);
  const activity = summaryOf(activityById(view.world, review.activityId), view);
  // An entry is a "photo" only when it has attachments and no text. A review with neither still
  // counts as a "review".
  return {
    ...shared,
    type: shared.content || !attachments.length ? 'review' : 'photo',
    author: user_name,
    reviewer: user_name,
    company: activity.location_name,
    date: dayText(review.createdAt, view.locale),
    photos: attachments.map((uri) => ({ uri })),
    liked_by_current_user: !!view.user && review.likedBy.includes(view.user.id),
    activity,
  };
}

export function communityRoutes(world: World) {
  // Finds a post by the numeric id in the path. An id that is not a number becomes NaN, which
  // equals nothing, so it ends up as not found.
  const byId = <Entry extends Post>(c: Context, posts: Entry[], name: string) =>
    found(
      posts.find(({ id }) => id === Number(c.req.param('id'))),
      name,
    );
  const reviewOf = (c: Context) => byId(c, world.catalogue.reviews, 'Review');
  // Comments live inside their reviews and are searched across all of them, so their ids must be
  // unique beyond one review. The flattened array holds the same objects, so changes to a comment
  // found here reach the stored one.
  const commentOf = (c: Context) =>
    byId(
      c,
      world.catalogue.reviews.flatMap(({ comments }) => comments),
      'Comment',
    );

  // Taking the user out first keeps them from being listed twice. For user 4 and likes [3, 4],
  // POST gives [3, 4] again and DELETE gives [3]; repeating either changes nothing more.
  async function like(c: Context, post: Post) {
    const { id } = await userOf(c, world);
    const others = post.likedBy.filter((userId) => userId !== id);
    post.likedBy = c.req.method === 'POST' ? [...others, id] : others;
  }

  // The post itself stays in place; the user's id is noted on it, so hiding concerns that user
  // alone.
  async function hide(c: Context, post: Post) {
    const { id } = await userOf(c, world);
    post.hiddenFor.push(id);
    return c.json({ id: post.id }, 201);
  }

  return new Hono()
    .on('GET', ['/api/v1/streams', '/api/v1/streams/'], async (c) => {
      const view = await viewOf(c, world);
      const text = c.req.query('q[content_or_activity_translations_name_cont]') ?? '';
      // Both languages of the review and of the activity's name are searched, whatever language
      // the app uses; one match is enough.
      const matches = ({ content, activityId }: ReviewSeed) =>
        [content, activityById(world, activityId).name].some(({ en, ar }) => contains(en, text) || contains(ar, text));
      // Limits the stream to reviews of the activities in the current view before the text filter
      // runs.
      const reviews = reviewsOf(
        view,
        activitiesIn(view).map(({ id }) => id),
      );
      return c.json({ streams: reviews.filter(matches).map((review) => streamEntry(review, view)) });
    })

    .on(['POST', 'DELETE'], '/api/v1/reviews/:id/likes', async (c) => {
      // The review is looked up before like asks for the user, so an unknown id fails first. The
      // like must be awaited, or the reply could be built from the old list.
      await like(c, reviewOf(c));
      return c.json(reviewRecord(reviewOf(c), await viewOf(c, world)));
    })

    .on(['POST', 'DELETE'], '/api/v1/comments/:id/likes', async (c) => {
      await like(c, commentOf(c));
      return c.json(commentRecord(commentOf(c), await viewOf(c, world)));
    })

    .post('/api/v1/reviews/:id/comments', async (c) => {
      // Trimming comes before the empty check, so a comment of nothing but spaces is refused with
      // 422 and not stored.
      const text = (await bodyOf(c, commentBody)).comment.comment.trim();
      const user = await userOf(c, world);
      if (!text) throw new Refusal(422, 'Please write a comment');
      const comment = newPost(world, user, text);
      reviewOf(c).comments.push(comment);
      return c.json(commentRecord(comment, await viewOf(c, world)), 201);
    })

    .post('/api/v1/reviews/:id/hidden_items', (c) => hide(c, reviewOf(c)))

    .post('/api/v1/comments/:id/hidden_items', (c) => hide(c, commentOf(c)));
}

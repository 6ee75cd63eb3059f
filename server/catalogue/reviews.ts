/*
 * Reads the reviews and comments in the world's catalogue and shapes them for a viewer. Posts that
 * a user has hidden are left out of lists, for reviews and comments alike, but still count in the
 * rating. newPost makes the common part of a new review or comment.
 */
import type { Review, ReviewComment } from '../../app/types/review';
import type { Post, ReviewSeed } from '../data/catalogue/reviews';
import { text } from '../data/catalogue/types';
import type { User } from '../data/users';
import type { World } from '../world';
import type { View } from './view';

/**
 * Hiding is per user, so guests see everything.
 */
const isShownTo = ({ user }: View, { hiddenFor }: Post) => !user || !hiddenFor.includes(user.id);

/** The newest first. */
export const reviewsOf = (view: View, activityIds: number[]) =>
  view.world.catalogue.reviews
    .filter((review) => activityIds.includes(review.activityId) && isShownTo(view, review))
    .sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime());

/**
 * Hidden reviews count too, so the figures are the same for every viewer. Stars of 5, 4 and 4
 * average 4.33 and show as 4.3; with no reviews the average is 0 instead of a division by zero.
 */
export function ratingOf({ world }: View, activityIds: number[]) {
  const reviews = world.catalogue.reviews.filter(({ activityId }) => activityIds.includes(activityId));
  const sum = reviews.reduce((total, { stars }) => total + stars, 0);
  return {
    show_reviews: reviews.length > 0,
    total_reviews: reviews.length,
    average_rating: reviews.length ? Math.round((sum / reviews.length) * 10) / 10 : 0,
  };
}

export const commentRecord = ({ id, author, content }: Post, { locale }: View): ReviewComment => ({
  id,
  comment: content[locale],
  user: { name: author[locale] },
});

/**
 * Photo paths are appended to the origin as they are, so they must start with a slash.
 */
export const reviewRecord = (review: ReviewSeed, view: View) =>
  ({
    id: review.id,
    user_name: review.author[view.locale],
    avatar_url: null,
    created_at: review.createdAt.toISOString(),
    stars: review.stars,
    content: review.content[view.locale],
    attachments: review.photos.map((path) => view.origin + path),
    total_likes: review.otherLikes + review.likedBy.length,
    comments: review.comments.filter((entry) => isShownTo(view, entry)).map((entry) => commentRecord(entry, view)),
  }) satisfies Review;

/** What a user writes reads the same in both languages. */
export const newPost = (world: World, { name }: User, content: string): Post => ({
  id: ++world.catalogue.lastPostId,
  author: text(name, name),
  content: text(content, content),
  likedBy: [],
  hiddenFor: [],
});

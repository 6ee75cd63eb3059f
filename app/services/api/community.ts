/*
 * Sends likes, comments, reviews and messages, and reads the stream, in two generations of calls.
 * The older ones go through `callApi`, which takes the city from the session; the sender is named
 * in the body, if at all. The newer ones go through `callAs` and are handed the city, since
 * nothing adds it for them. An empty success reads as null for what is sent the older way.
 */
import { path, withQuery } from '@/rules/address';
import { Constants } from '@/theme/constants';
import type { AccountEssentials } from '@/types/account';
import type { CommentBody, LikeAction, Review, ReviewComment, StreamReply } from '@/types/review';

import { callApi, callExternalApiNew, tokenOf, userToken } from './client';
import { unlessWebPage, type Method } from './http';

type TenantId = number | null;

const parsed = { parseResult: true } as const;
/** For what a family sends in: its callers read no more than the status. */
const taken = { parseResult: true, mayBeEmpty: true } as const;
/**
 * A content type other than JSON makes `callApi` pass the form on as it is instead of stringifying
 * it.
 */
const multipart = { ...taken, contentType: 'multipart/form-data' } as const;

/**
 * Liking and unliking share one address; the method alone tells them apart.
 */
export function like(reviewId: number, user: AccountEssentials) {
  return callApi<Review | null>({ user }, path`/reviews/${reviewId}/likes`, 'post', taken);
}

export function unlike(reviewId: number, user: AccountEssentials) {
  return callApi<Review | null>({ user }, path`/reviews/${reviewId}/likes`, 'delete', taken);
}

/**
 * The record gets its `comment` key here, while `addCommentForReview` expects the key inside its
 * body already.
 */
export function comment(record: CommentBody['comment'], reviewId: number, user: AccountEssentials) {
  return callApi<ReviewComment | null>({ comment: record, user }, path`/reviews/${reviewId}/comments`, 'post', taken);
}

/**
 * Nothing about the sender is added, so whatever names the family must be in the form already.
 */
export function review(form: FormData, activityId: number) {
  return callApi<Review | null>(form, path`/activities/${activityId}/reviews`, 'post', multipart);
}

export function suggestion(form: FormData) {
  return callApi<{ id: number } | null>(form, '/suggestions', 'post', multipart);
}

export function tutorSendMessage(form: FormData, activityId: number) {
  return callApi<{ id: number } | null>(form, path`/activities/${activityId}/activity_messages`, 'post', multipart);
}

export function getStream() {
  return callApi<StreamReply>(null, '/streams', 'get', parsed);
}

/** The newer generation of calls: the token goes in the query and as Bearer. */
function callAs<Data>(
  essentials: AccountEssentials,
  tenant_id: TenantId,
  method: Method,
  address: string,
  { body = {}, values = {} }: { body?: object; values?: Record<string, string> } = {},
) {
  const token = tokenOf(essentials);
  // `address` is joined straight to the root, so it starts without a slash. `values` come last and
  // win over an equal key.
  const url = withQuery(`${Constants.apiV1.url}${address}`, { ...userToken(token), tenant_id, ...values });
  // A reply that isn't JSON resolves in `callExternalApiNew`, so `unlessWebPage` gets each
  // resolved reply before the caller does.
  return callExternalApiNew<Data>(url, method, body, token).then(unlessWebPage);
}

const methodOf = (action: LikeAction) => (action === 'like' ? 'post' : 'delete');

export function reviewsLikeAndDislike(user: AccountEssentials, city: TenantId, reviewId: number, action: LikeAction) {
  return callAs<Review>(user, city, methodOf(action), path`reviews/${reviewId}/likes`);
}

export function commentsLikeAndDislike(
  user: AccountEssentials,
  city: TenantId,
  _reviewId: number,
  commentId: number,
  action: LikeAction,
) {
  return callAs<ReviewComment>(user, city, methodOf(action), path`comments/${commentId}/likes`);
}

export function addCommentForReview(user: AccountEssentials, city: TenantId, reviewId: number, body: CommentBody) {
  return callAs<ReviewComment>(user, city, 'post', path`reviews/${reviewId}/comments`, { body });
}

/**
 * Removal posts a hidden item for the comment; it isn't a `delete`. `hideReview` does the same for
 * a review.
 */
export function removeCommentForReview(user: AccountEssentials, city: TenantId, _reviewId: number, commentId: number) {
  return callAs(user, city, 'post', path`comments/${commentId}/hidden_items`);
}

export function hideReview(user: AccountEssentials, city: TenantId, reviewId: number) {
  return callAs(user, city, 'post', path`reviews/${reviewId}/hidden_items`);
}

export function searchReviews(user: AccountEssentials, city: TenantId, text: string) {
  // The key holds brackets, which must arrive escaped: see the iPhone case in the client's tests.
  const values = { 'q[content_or_activity_translations_name_cont]': text };
  return callAs<StreamReply>(user, city, 'get', 'streams/', { values });
}

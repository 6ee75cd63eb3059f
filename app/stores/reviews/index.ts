import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { AccountEssentials } from '@/types/account';
import type { CommentBody, LikeAction } from '@/types/review';

import { accountSync } from '../user/account';
import { user } from '../user/state';

/** Never rejects: after a failure it answers nothing. */
async function asUser<Result>(send: (essentials: AccountEssentials, cityId: number) => Promise<Result>) {
  try {
    const cityId = user.account.tenant.id;
    if (cityId === null) throw new Error('No city is chosen');
    return await send(accountSync.account_essentials, cityId);
  } catch (error) {
    log('Like error:', error);
    return undefined;
  }
}

/** Answers whether the server took it. */
const taken = async (send: Parameters<typeof asUser<object>>[0]) => !!(await asUser(send));

/** It holds no reviews: a `ReviewFeed` does, for as long as its screen is open. */
export const ReviewStore = {
  searchReviews: (text: string) => asUser((...who) => Api.searchReviews(...who, text)),

  likeOrUnlikeReview: (reviewId: number, action: LikeAction) =>
    taken((...who) => Api.reviewsLikeAndDislike(...who, reviewId, action)),

  likeOrUnlikeComment: (reviewId: number, commentId: number, action: LikeAction) =>
    taken((...who) => Api.commentsLikeAndDislike(...who, reviewId, commentId, action)),

  postComment: (reviewId: number, body: CommentBody) =>
    taken((...who) => Api.addCommentForReview(...who, reviewId, body)),

  hideReview: (reviewId: number) => taken((...who) => Api.hideReview(...who, reviewId)),

  hideCommentOfReview: (reviewId: number, commentId: number) =>
    taken((...who) => Api.removeCommentForReview(...who, reviewId, commentId)),
};

import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { AccountEssentials } from '@/types/account';
import type { CommentBody, LikeAction } from '@/types/review';

import { account } from '../user/account';
import { user } from '../user/state';

/** Never rejects: after a failure it answers nothing. */
async function asUser<Result>(send: (essentials: AccountEssentials, cityId: number) => Promise<Result>) {
  try {
    const cityId = user.account.tenant.id;
    if (cityId === null) throw new Error('No city is chosen');
    return await send(account.account_essentials, cityId);
  } catch (error) {
    log('Like error:', error);
    return undefined;
  }
}

/** It holds no reviews: the feed loads its list again when an action has ended. */
export const ReviewStore = {
  searchReviews: (text: string) => asUser((...who) => Api.searchReviews(...who, text)),

  async likeOrUnlikeReview(reviewId: number, action: LikeAction) {
    await asUser((...who) => Api.reviewsLikeAndDislike(...who, reviewId, action));
  },

  async likeOrUnlikeComment(reviewId: number, commentId: number, action: LikeAction) {
    await asUser((...who) => Api.commentsLikeAndDislike(...who, reviewId, commentId, action));
  },

  async postComment(reviewId: number, body: CommentBody) {
    await asUser((...who) => Api.addCommentForReview(...who, reviewId, body));
  },

  async hideReview(reviewId: number) {
    await asUser((...who) => Api.hideReview(...who, reviewId));
  },

  async hideCommentOfReview(reviewId: number, commentId: number) {
    await asUser((...who) => Api.removeCommentForReview(...who, reviewId, commentId));
  },
};

import { t } from '@/i18n';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import { tellWhy } from '@/services/tell';
import type { AccountEssentials } from '@/types/account';
import type { CommentBody, LikeAction } from '@/types/review';

import { accountSync } from '../user/account';
import { thisAccount, user } from '../user/state';

type Send<Result> = (essentials: AccountEssentials, cityId: number) => Promise<Result>;

/** Never rejects: after a failure it answers nothing. */
async function asUser<Result>(send: Send<Result>, failed?: (failure: unknown) => void) {
  const isSame = thisAccount();
  try {
    const cityId = user.account.tenant.id;
    if (cityId === null) throw new Error('No city is chosen');
    return await send(accountSync.account_essentials, cityId);
  } catch (error) {
    log('Like error:', error);
    if (isSame()) failed?.(error);
    return undefined;
  }
}

/** Answers whether the server took it. */
const taken = async (send: Send<object>) => !!(await asUser(send));
/** The same for a press whose failure nothing else shows. */
const takenOrTold = async (send: Send<object>) =>
  !!(await asUser(send, (failure) => tellWhy(t('shared.error'), failure)));

/** It holds no reviews: a `ReviewFeed` does, for as long as its screen is open. */
export const ReviewStore = {
  searchReviews: (text: string) => asUser((...who) => Api.searchReviews(...who, text)),

  likeOrUnlikeReview: (reviewId: number, action: LikeAction) =>
    taken((...who) => Api.reviewsLikeAndDislike(...who, reviewId, action)),

  likeOrUnlikeComment: (reviewId: number, commentId: number, action: LikeAction) =>
    taken((...who) => Api.commentsLikeAndDislike(...who, reviewId, commentId, action)),

  postComment: (reviewId: number, body: CommentBody) =>
    takenOrTold((...who) => Api.addCommentForReview(...who, reviewId, body)),

  hideReview: (reviewId: number) => takenOrTold((...who) => Api.hideReview(...who, reviewId)),

  hideCommentOfReview: (reviewId: number, commentId: number) =>
    takenOrTold((...who) => Api.removeCommentForReview(...who, reviewId, commentId)),
};

import { observable, runInAction } from 'mobx';

import { listOf } from '@/rules/records';
import { Segment } from '@/services/analytics';
import { log } from '@/services/log';
import type { Review } from '@/types/review';

import { forms } from '../data/forms';
import { editAccount, user } from '../user/state';
import { likeSwitch } from './likeSwitch';

type Counted = Pick<Review, 'id' | 'total_likes'>;

/** By review, as last heard or changed here: lists that were loaded at different times show the same review. */
const totals = observable.map<number, number>();

/** To be told of each list of reviews as it arrives. */
export const learnLikes = (reviews: Counted[] | null | undefined) =>
  runInAction(() => listOf(reviews).forEach(({ id, total_likes }) => totals.set(id, total_likes ?? 0)));

/**
 * The likes of one review, for a row. Whether it is liked belongs to the account, and its count to all rows: a list hands
 * its reviews to `learnLikes` as it loads them, or an older count stays.
 */
export function createLikes({ id, total_likes }: Counted) {
  const total = () => totals.get(id) ?? total_likes ?? 0;
  const count = (likes: number) => runInAction(() => totals.set(id, likes));
  const isLiked = () => user.account.liked_review_ids.includes(id);

  function mark(liked: boolean) {
    const others = user.account.liked_review_ids.filter((other) => other !== id);
    editAccount({ liked_review_ids: liked ? [...others, id] : others });
    count(Math.max(0, total() + (liked ? 1 : -1)));
  }

  async function send(liked: boolean) {
    if (liked) void Segment.track('likeAdded');
    try {
      const { data } = await (liked ? forms.like(id) : forms.unlike(id));
      if (liked && isLiked()) count(data?.total_likes ?? total());
      return true;
    } catch (error) {
      log('Like error:', error);
      return false;
    }
  }

  return {
    get total() {
      return total();
    },
    get isLiked() {
      return isLiked();
    },
    toggle: likeSwitch({ isOn: isLiked, show: mark, send }),
  };
}

import { Segment } from '@/services/analytics';
import { log } from '@/services/log';
import type { Review } from '@/types/review';

import { forms } from '../data/forms';
import { localState } from '../support/state';
import { editAccount, user } from '../user/state';
import { likeSwitch } from './likeSwitch';

/** The likes of one review as one row shows them. Whether it is liked belongs to the account, and so to every row. */
export function createLikes({ id, total_likes }: Pick<Review, 'id' | 'total_likes'>) {
  const state = localState({ total: total_likes ?? 0 });
  const isLiked = () => user.account.liked_review_ids.includes(id);

  function mark(liked: boolean) {
    const others = user.account.liked_review_ids.filter((other) => other !== id);
    editAccount({ liked_review_ids: liked ? [...others, id] : others });
    state.set({ total: Math.max(0, state.total + (liked ? 1 : -1)) });
  }

  async function send(liked: boolean) {
    if (liked) void Segment.track('likeAdded');
    try {
      const { data } = await (liked ? forms.like(id) : forms.unlike(id));
      if (liked && isLiked()) state.set({ total: data?.total_likes ?? state.total });
      return true;
    } catch (error) {
      log('Like error:', error);
      return false;
    }
  }

  return {
    get total() {
      return state.total;
    },
    get isLiked() {
      return isLiked();
    },
    toggle: likeSwitch({ isOn: isLiked, show: mark, send }),
  };
}

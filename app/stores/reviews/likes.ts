import { Segment } from '@/services/analytics';
import { log } from '@/services/log';
import type { Review } from '@/types/review';

import { forms } from '../data/forms';
import { localState } from '../support/state';
import { editAccount, thisAccount, user } from '../user/state';

/** The likes of one review as one row shows them. Whether it is liked belongs to the account, and so to every row. */
export function createLikes({ id, total_likes }: Pick<Review, 'id' | 'total_likes'>) {
  const state = localState({ total: total_likes ?? 0 });
  const isLiked = () => user.account.liked_review_ids.includes(id);
  let taps = 0;

  function mark(liked: boolean) {
    const others = user.account.liked_review_ids.filter((other) => other !== id);
    editAccount({ liked_review_ids: liked ? [...others, id] : others });
    state.set({ total: Math.max(0, state.total + (liked ? 1 : -1)) });
  }

  return {
    get total() {
      return state.total;
    },
    get isLiked() {
      return isLiked();
    },

    /** Shows at once, and is taken back if the server doesn't take it: then it answers false. */
    async toggle(): Promise<boolean> {
      const liked = !isLiked();
      const tap = ++taps;
      const sameAccount = thisAccount();
      const counts = () => tap === taps && sameAccount();
      mark(liked);
      if (liked) void Segment.track('likeAdded');
      try {
        const { data } = await (liked ? forms.like(id) : forms.unlike(id));
        if (liked && counts()) state.set({ total: data.total_likes ?? state.total });
        return true;
      } catch (error) {
        log('Like error:', error);
        if (counts()) mark(!liked);
        return false;
      }
    },
  };
}

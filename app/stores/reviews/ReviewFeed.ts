import { computed, observable, runInAction } from 'mobx';

import { withoutHidden, type Hidden } from '@/rules/community/entries';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Reply } from '@/types/failure';
import type { LikeAction, StreamEntry, StreamReply } from '@/types/review';

import { localState } from '../support/state';
import { ReviewStore } from '.';
import { likeSwitch } from './likeSwitch';

type Answer = Reply<StreamReply> | void;

const askForStream = (): Promise<Answer> => Api.getStream().catch((error) => log('Stream error:', error));

class Likes {
  private readonly flags = observable.map<number, boolean>();
  private readonly switches = new Map<number, () => Promise<boolean>>();

  has = (id: number) => this.flags.get(id) ?? false;

  /** What the server says of one that hasn't been tapped here. */
  learn(id: number): void {
    if (!this.flags.has(id)) this.mark(id, true);
  }

  async toggle(id: number, send: (action: LikeAction) => Promise<boolean>): Promise<void> {
    const toggle =
      this.switches.get(id) ??
      likeSwitch({
        isOn: () => this.has(id),
        show: (liked) => this.mark(id, liked),
        send: (liked) => send(liked ? 'like' : 'dislike'),
      });
    this.switches.set(id, toggle);
    await toggle();
  }

  private mark(id: number, liked: boolean) {
    runInAction(() => this.flags.set(id, liked));
  }
}

/** One visit of the reviews feed. It also keeps what belongs to a card, since a card far from the screen is unmounted. */
export class ReviewFeed {
  private readonly state = localState({
    loaded: undefined as StreamEntry[] | undefined,
    // The stream is asked without a token, so it brings back what the user has hidden.
    hidden: { reviews: [], comments: [] } as Hidden,
    /** Replies of the newest load that are still out. A new feed is about to open. */
    awaited: 1,
  });
  private readonly shown = computed(() => withoutHidden(this.state.loaded ?? [], this.state.hidden));
  private readonly reviewLikes = new Likes();
  private readonly commentLikes = new Likes();
  private readonly drafts = observable.map<number, string>();
  private loads = 0;

  get entries() {
    return this.shown.get();
  }

  get loading() {
    return this.state.awaited > 0 && !this.state.loaded;
  }

  get refreshing() {
    return this.state.awaited > 0 && !!this.state.loaded;
  }

  /** Only while there is nothing to show: a later failure just keeps the list. */
  get failed() {
    return this.state.awaited === 0 && !this.state.loaded;
  }

  open = () => this.load(askForStream(), ReviewStore.searchReviews(''));
  reload = () => this.load(askForStream());
  search = (text: string) => this.load(ReviewStore.searchReviews(text));

  isLiked = this.reviewLikes.has;
  isCommentLiked = this.commentLikes.has;

  toggleLike = (id: number) => this.reviewLikes.toggle(id, (action) => ReviewStore.likeOrUnlikeReview(id, action));

  toggleCommentLike = (reviewId: number, id: number) =>
    this.commentLikes.toggle(id, (action) => ReviewStore.likeOrUnlikeComment(reviewId, id, action));

  hide = (id: number) => this.leaveOut('reviews', id, ReviewStore.hideReview(id));

  hideComment = (reviewId: number, id: number) =>
    this.leaveOut('comments', id, ReviewStore.hideCommentOfReview(reviewId, id));

  draftOf = (reviewId: number) => this.drafts.get(reviewId) ?? '';

  setDraft(reviewId: number, text: string): void {
    runInAction(() => this.drafts.set(reviewId, text));
  }

  async postReply(reviewId: number): Promise<void> {
    await ReviewStore.postComment(reviewId, { comment: { comment: this.draftOf(reviewId) } });
    await this.reload();
  }

  private async leaveOut(kind: keyof Hidden, id: number, hiding: Promise<boolean>) {
    if (await hiding) this.state.set({ hidden: { ...this.state.hidden, [kind]: [...this.state.hidden[kind], id] } });
    await this.reload();
  }

  /** Unlike a `Latest`, a load may have two requests. Each of their replies is shown, until a newer load starts. */
  private async load(...requests: Promise<Answer>[]) {
    const load = ++this.loads;
    this.state.set({ awaited: requests.length });
    await Promise.all(requests.map((request) => request.then((reply) => load === this.loads && this.show(reply))));
  }

  private show(reply: Answer) {
    const loaded = reply?.data ? listOf(reply.data.streams) : this.state.loaded;
    runInAction(() => {
      for (const entry of loaded ?? []) if (entry.liked_by_current_user) this.reviewLikes.learn(entry.id);
      this.state.set({ loaded, awaited: this.state.awaited - 1 });
    });
  }
}

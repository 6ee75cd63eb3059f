import { runInAction } from 'mobx';

import type { Failure } from '@/types/failure';

import { thisEra } from './state';

type Load<Data> = {
  send: () => Promise<Data>;
  /** What it throws, on a reply of the wrong shape, counts as a failure. */
  apply: (data: Data) => void;
  failed: (failure: Failure) => void;
  /** Raised at the start, and lowered in the same step as the outcome. */
  loading?: (loading: boolean) => void;
};

/**
 * One for each thing that is asked for: a search, a row, an option's slots. An outcome counts only if no newer call
 * was started and nobody has signed out since, so no late reply lands under a new question and no spinner stays.
 */
export class Latest {
  private call = 0;

  /** Never rejects. */
  async run<Data>({ send, apply, failed, loading }: Load<Data>): Promise<void> {
    const call = ++this.call;
    const sameUser = thisEra();
    const settle = (outcome: () => void) =>
      runInAction(() => {
        if (call !== this.call || !sameUser()) return;
        outcome();
        loading?.(false);
      });

    loading?.(true);
    try {
      const data = await send();
      settle(() => apply(data));
    } catch (failure) {
      settle(() => failed(failure as Failure));
    }
  }

  /** Lets the call under way come to nothing; its loading flag is then the caller's to lower. */
  drop(): void {
    this.call += 1;
  }
}

import { runInAction } from 'mobx';
import type { Dayjs } from 'dayjs';

import { searchParams } from '../data/searchParams';
import { createState } from '../support/state';

type Choice = Pick<typeof searchParams, 'reservationDate' | 'reservationPersons' | 'reservationChilds'>;

const open: SharedChoice[] = [];
const resting = createState(() => ({ choices: new Map<SharedChoice, Choice>() }));

/**
 * The day and party of one booking. All bookings share them with the date picker: the one on top has them, and each
 * beneath it keeps its own until it is on top again.
 */
export class SharedChoice {
  get day(): Dayjs | null {
    return this.choice.reservationDate;
  }

  get persons(): number | null {
    return this.choice.reservationPersons;
  }

  /** For the booking's screen. Answers the function for its end. */
  readonly open = (): (() => void) => {
    open.at(-1)?.rest();
    open.push(this);
    return () => {
      const wasOnTop = open.at(-1) === this;
      open.splice(open.indexOf(this), 1);
      if (wasOnTop) open.at(-1)?.wake();
    };
  };

  /** A day that can't be booked here counts for nothing, unless it has become another booking's. */
  forgetDay(): void {
    if (!resting.choices.has(this)) searchParams.set({ reservationDate: null });
  }

  private get choice(): Choice {
    return resting.choices.get(this) ?? searchParams;
  }

  private rest(): void {
    const { reservationDate, reservationPersons, reservationChilds } = searchParams;
    const choice = { reservationDate, reservationPersons, reservationChilds };
    resting.set({ choices: new Map(resting.choices).set(this, choice) });
  }

  private wake(): void {
    const choices = new Map(resting.choices);
    const own = choices.get(this);
    choices.delete(this);
    runInAction(() => {
      if (own) searchParams.set(own);
      resting.set({ choices });
    });
  }
}

import type { HandedOrder } from '@/types/payment';

import { thisEra } from '../support/state';
import { currentSplit } from './split';
import { payments, type Task, type Till } from './state';

/** One turn with a till's lock. */
export type TillTurn = {
  till: Till;
  /** Waits for a step. When another order or user has taken over meanwhile, the turn ends here. */
  wait<Result>(step: Promise<Result>): Promise<Result>;
};

/** One turn of a checkout, begun when `rest` showed as left to pay. */
export type Turn = TillTurn & { order: HandedOrder; rest: number };

/** A balance that has arrived since the press may have changed the sums. They then only show. */
export const isAsShown = ({ rest }: Turn) => currentSplit().rest === rest;

export type Value<Data> = { data: Data; failure?: undefined } | { data?: undefined; failure: object };

/** A request's outcome as a value, so that a turn needs no `catch` that would swallow its own end. */
export const asValue = <Data>(request: Promise<{ data: Data }>): Promise<Value<Data>> =>
  request.then(
    ({ data }) => ({ data }),
    (failure: object) => ({ failure }),
  );

/** Nothing that changes the price or its parts may happen now. */
export const isLocked = ({ task, page, isPaid }: Till = payments) => task !== null || page !== null || isPaid;

const OVERTAKEN = Symbol('overtaken');

/** The one lock. It is taken before anything is awaited, so a second press finds it taken and does nothing. */
export async function lockTill(till: Till, task: Task, work: (turn: TillTurn) => Promise<unknown>) {
  if (isLocked(till)) return;
  const { orderToken } = till;
  const isSameUser = thisEra();

  async function wait<Result>(step: Promise<Result>) {
    const result = await step;
    if (till.orderToken !== orderToken || !isSameUser()) throw OVERTAKEN;
    return result;
  }

  till.set({ task });
  try {
    await work({ till, wait });
  } catch (error) {
    if (error !== OVERTAKEN) throw error;
  } finally {
    if (till.orderToken === orderToken) till.set({ task: null });
  }
}

/** The lock of the checkout's own till. */
export async function withLock(task: Task, work: (turn: Turn) => Promise<unknown>) {
  const { order } = payments;
  if (order) await lockTill(payments, task, (turn) => work({ ...turn, order, rest: currentSplit().rest }));
}

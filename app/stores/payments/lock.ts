import type { Order } from '@/types/payment';

import { payments } from './state';

/** One turn with the lock. */
export type Turn = {
  order: Order;
  /** Waits for a step. When another order or user has taken over meanwhile, the turn ends here. */
  wait<Result>(step: Promise<Result>): Promise<Result>;
};

export type Settled<Data> = { data: Data; failure?: undefined } | { data?: undefined; failure: object };

/** A request's outcome as a value, so that a turn needs no `catch` that would swallow its own end. */
export const settled = <Data>(request: Promise<{ data: Data }>): Promise<Settled<Data>> =>
  request.then(
    ({ data }) => ({ data }),
    (failure: object) => ({ failure }),
  );

/** Nothing that changes the price or its parts may happen now. */
export const isLocked = () => payments.task !== null || payments.page !== null || payments.isPaid;

const OVERTAKEN = Symbol('overtaken');

/** The one lock. It is taken before anything is awaited, so a second press finds it taken and does nothing. */
export async function withLock(task: NonNullable<typeof payments.task>, work: (turn: Turn) => Promise<unknown>) {
  const { order, visit } = payments;
  if (!order || isLocked()) return;

  async function wait<Result>(step: Promise<Result>) {
    const result = await step;
    if (payments.visit !== visit) throw OVERTAKEN;
    return result;
  }

  payments.set({ task });
  try {
    await work({ order, wait });
  } catch (error) {
    if (error !== OVERTAKEN) throw error;
  } finally {
    if (payments.visit === visit) payments.set({ task: null });
  }
}

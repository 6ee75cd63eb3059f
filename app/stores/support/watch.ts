import { reaction } from 'mobx';

import { createState } from './state';

const visit = createState(() => ({ mark: {} }));

/**
 * Runs `effect` when a value that `read` reads has changed, unless a sign-out put it back: nobody asked for that.
 * A delay is a throttle: the first change starts the timer, and the effect runs once when it ends.
 * Answers the function that stops watching.
 */
export function watch(read: () => unknown, effect: () => unknown, delay = 0): () => void {
  return reaction(
    () => ({ mark: visit.mark, values: read() }),
    (now, before) => now.mark === before.mark && effect(),
    { delay },
  );
}

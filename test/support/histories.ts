// HISTORIES=2000 asks for a long run; SEED=17 HISTORIES=1 repeats a failed history.
import { debits } from './checkout';
import { backend } from './stores';

const HISTORIES = Number(process.env.HISTORIES ?? 25);
const FIRST_SEED = Number(process.env.SEED ?? 1);
const HOUR_MS = 3_600_000;

export const STEPS = 12;
export const seeds = Array.from({ length: HISTORIES }, (_, index) => FIRST_SEED + index);

export type Draw = <const Choice>(...choices: Choice[]) => Choice;

export function drawing(seed: number): Draw {
  let state = seed;
  return (...choices) => {
    state = (state + 0x9e3779b9) | 0;
    const mixed = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
    return choices[(Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97) >>> 16) % choices.length] as (typeof choices)[number];
  };
}

export const drawClock = (pick: Draw) => ({
  aheadMs: pick(0, 0, HOUR_MS, -HOUR_MS),
  isShown: pick(true, true, true, false),
});

type Script = Parameters<typeof backend.script>[1];

/** The next such request may fail, come late or say nothing. Answers the function that ends this. */
export function disturb(pick: Draw, route: RegExp, mayBeLost = true) {
  const losses: Script[] = mayBeLost ? [{ drop: 'after' }, { edit: () => ({}) }] : [];
  const faults: Script[] = [{ delay: 15 }, { status: 500 }, { drop: 'before' }, ...losses];
  return backend.script(route, pick<Script>({}, {}, ...faults));
}

export const paidOnes = () => backend.world.payments.all.filter(({ status }) => status === 'paid');

export const withoutZeros = (rows: Record<string, number>) =>
  Object.fromEntries(Object.entries(rows).filter(([, amount]) => amount));

type Seen = { successes: number; shownFor: Map<number, object>; transactionId?: string };

/** Paid once at most, and as shown; no success without it; no points held that the screen doesn't know of. */
export function expectSound({ successes, shownFor, transactionId }: Seen) {
  const paid = paidOnes();
  expect(paid.length).toBeLessThanOrEqual(1);
  expect(successes).toBeLessThanOrEqual(paid.length);
  expect(debits()).toEqual(paid[0] ? shownFor.get(paid[0].id) : {});
  const held = backend.world.payments.redemptions.filter(({ status }) => status === 'held');
  expect(held.filter(({ id }) => id !== transactionId)).toEqual([]);
}

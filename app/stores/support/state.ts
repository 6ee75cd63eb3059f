import { action, extendObservable, observable, runInAction } from 'mobx';

export type State<Fields> = Readonly<Fields> & {
  /** The only way to write: all of the patch shows at once. */
  set(patch: Partial<Fields>): void;
};

/**
 * Observable fields that hold their values as they came: a list or record changes by being replaced. For state with a
 * life of its own, such as a cart; what lives as long as the app is made with `createState`.
 */
export function localState<Fields extends object>(fields: Fields): State<Fields> {
  const state = observable.object(fields, undefined, { deep: false });
  const set = action((patch: Partial<Fields>) => void Object.assign(state, patch));
  return Object.defineProperty(state, 'set', { value: set }) as State<Fields>;
}

const freshOf = new Map<State<object>, () => object>();
let era = 0;

/** The fields of a store. They all go back to `fresh()` at sign-out, so a new field is safe by default. */
export function createState<Fields extends object>(fresh: () => Fields): State<Fields> {
  const state = localState(fresh());
  freshOf.set(state, fresh);
  return state;
}

type AllOf<Families> = Families extends [infer First, ...infer Rest] ? First & AllOf<Rest> : unknown;

/** A shallow state leaves functions plain. `observable` makes them actions whose reads a screen still tracks. */
const asActions = (family: object) =>
  Object.fromEntries(
    Object.entries(Object.getOwnPropertyDescriptors(family))
      .filter(([, { value }]) => typeof value === 'function')
      .map(([name]) => [name, observable]),
  );

/** Puts families of operations on a state: their functions become actions, their getters computed values. */
export function createStore<Fields extends object, Families extends object[]>(state: Fields, ...families: Families) {
  for (const family of families) extendObservable(state, family, asActions(family));
  return state as Fields & AllOf<Families>;
}

export type Survivors = { state: object; fields: readonly string[] };

export const surviving = <Fields extends object>(
  state: State<Fields>,
  ...fields: (keyof Fields & string)[]
): Survivors => ({ state, fields });

/** Puts every store back to its fresh state, but for the named fields. Replies still under way no longer count. */
export function forgetEverything(survivors: Survivors[] = []): void {
  era += 1;
  runInAction(() => {
    for (const [state, fresh] of freshOf) {
      const kept = survivors.find((entry) => entry.state === state)?.fields ?? [];
      state.set(Object.fromEntries(Object.entries(fresh()).filter(([field]) => !kept.includes(field))));
    }
  });
}

/** Answers a test that holds until the next sign-out. */
export function thisEra(): () => boolean {
  const started = era;
  return () => era === started;
}

import { dataState } from '../data/state';
import { localState } from './state';

// Not a store's, which a sign-out would empty under the home that shows.
const screen = localState({ isHomeInFront: false, hasTabBar: false, areTabsTouched: false, layers: 0 });

export const noteHomeInFront = (isHomeInFront: boolean) => screen.set({ isHomeInFront });

/** For the time that the tab bar is mounted. Answers the function that ends it. */
export function noteTabBar(): () => void {
  screen.set({ hasTabBar: true });
  return () => screen.set({ hasTabBar: false });
}

/** Takes no touch for itself, so that a view around the tabs can ask it about each. */
export function noteTabTouch(): boolean {
  screen.set({ areTabsTouched: true });
  return false;
}

/** For each modal over the window. Answers the function to call when it has gone. */
export function noteLayer(): () => void {
  screen.set({ layers: screen.layers + 1 });
  return () => screen.set({ layers: screen.layers - 1 });
}

/**
 * The one moment for what would cover or replace a screen by itself: the home is in front, and nothing lies over it that
 * a family reads, fills in or pays. Until then the value is false.
 */
export const atHome = <Value>(read: () => Value) => screen.isHomeInFront && screen.layers === 0 && read();

/**
 * The same for what belongs to the tab bar, which may also change while there is none. A link that starts the app opens
 * its tab before any configuration is there, so these tabs may change until somebody has touched them.
 */
export const mayTabsChange = () =>
  !screen.hasTabBar || (dataState.fromExternal && !screen.areTabsTouched) || atHome(() => true);

// The registry: screens and components take their stores from here. Stores import each other's files directly.
export { ConfigStore } from './config';
export { openingCounterStore } from './counters/openingCounter';
export { DataStore } from './data';
export { GameStore } from './game';
export { UserStore } from './user';

/** Always empty; the one opening counter is `openingCounterStore`. */
export const OpeningStore = undefined;

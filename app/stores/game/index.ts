import { dataState } from '../data/state';
import { olderFeed } from '../feeds/state';
import { createState, createStore } from '../support/state';

const gameState = createState(() => ({ tutorial: true }));

export const GameStore = createStore(gameState, {
  setTutorial: (tutorial: boolean) => gameState.set({ tutorial }),

  /** The one place that decides whether a game runs, for the tab bars and the game screens. */
  get runningEvent() {
    const event = olderFeed.currentGameEvent ?? dataState.currentGameEvent;
    return event?.id ? event : null;
  },

  /** False from the start until a home has loaded. */
  get isEventKnown() {
    return dataState.currentGameEvent !== undefined;
  },
});

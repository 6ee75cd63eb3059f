import { data } from '../data/state';
import { home } from '../feeds/state';
import { createState, createStore } from '../support/state';

const game = createState(() => ({ tutorial: true }));

export const GameStore = createStore(game, {
  setTutorial: (tutorial: boolean) => game.set({ tutorial }),

  /** The one place that decides whether a game runs, for the tab bars and the game screens. */
  get runningEvent() {
    const event = home.currentGameEvent ?? data.currentGameEvent;
    return event?.id ? event : null;
  },
});

import { createStore } from '../support/state';
import { cities } from './cities';
import { searchParams } from './searchParams';
import { data } from './state';

export const DataStore = createStore(data, cities, {
  searchParams,

  /** Answers the function that stops the store's reactions. */
  init(): () => void {
    void cities.getTenants();
    return () => {};
  },
});

/*
 * Keeps a tutorial flag and two counters, and mirrors them to the device as one JSON record.
 * Changes are saved only once restore has finished, and it overwrites what was counted before
 * then.
 */
import { reaction } from 'mobx';

import { storage } from '@/platform/storage';
import { fitting, parseRecord } from '@/rules/records';
import { log } from '@/services/log';

import { createState, createStore } from '../support/state';

const KEY = 'OpeningCounterStore';
const fresh = () => ({ tutorial: true, openingCount: 0, showNotifications: 0 });
const counter = createState(fresh);

export const openingCounterStore = createStore(counter, {
  increament: () => counter.set({ openingCount: counter.openingCount + 1 }),
  increaseNotificationCounter: () => counter.set({ showNotifications: counter.showNotifications + 1 }),
  resetNotificationCounter: () => counter.set({ showNotifications: 0 }),

  /** Reads the counters from the device, and from then on writes every change back. */
  async restore() {
    const failed = (error: unknown) => log('Opening counter error:', error);
    const stored = parseRecord(await storage.get(KEY).catch(() => null));
    // Fresh values fill the gaps: a record with only an openingCount of 4 gives tutorial true and
    // showNotifications 0.
    const { tutorial, openingCount, showNotifications } = { ...fresh(), ...fitting(fresh(), stored ?? {}) };
    counter.set({ tutorial, openingCount, showNotifications });
    // Starts after the stored values are set, so restoring writes nothing back. Each call of
    // restore adds another writer.
    reaction(
      () => JSON.stringify(counter, Object.keys(fresh())),
      (text) => storage.set(KEY, text).catch(failed),
    );
  },
});

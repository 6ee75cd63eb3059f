import { storage } from '@/platform/storage';
import { experiments, tagsOf, variantOf } from '@/rules/experiments';

import { createStore } from '../support/state';
import { experiment } from './state';

const KEY = '@Tavo:experiment';

export const ExpStore = createStore(experiment, {
  get experiments() {
    return experiments;
  },

  /** Empty until the id is known. */
  get activeTags() {
    return tagsOf(experiment.experimentID);
  },

  getExperimentVersion: (name: string) => variantOf(name, experiment.experimentID),

  /** The id is drawn once for an installation. A device that can't be read takes part in no experiment. */
  async init() {
    try {
      const stored = Number.parseFloat((await storage.get(KEY)) ?? '');
      const isKnown = stored >= 0 && stored < 1;
      experiment.set({ experimentID: isKnown ? stored : Math.random() });
      if (!isKnown) await storage.set(KEY, String(experiment.experimentID));
    } catch {
      // An id that wasn't stored is drawn again at the next start.
    }
  },
});

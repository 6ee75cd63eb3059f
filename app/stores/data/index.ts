/*
 * Joins the parts of the data store into the one object that screens use, all working on the same
 * `dataState`. `init` starts what runs without a screen asking: it follows the network, the search
 * parameters and the current game event, reads the version and loads the cities.
 */
import { t } from '@/i18n';
import { network } from '@/platform/network';
import { updates } from '@/platform/updates';
import { shuffle } from '@/rules/shuffle';

import { createStore } from '../support/state';
import { watch } from '../support/watch';
import { walletBalance } from '../user/balance';
import { bookings } from './bookings';
import { cities } from './cities';
import { formatting } from './formatting';
import { forms } from './forms';
import { gameData } from './game';
import { homeData } from './home';
import { partners } from './partners';
import { search, watchSearchParams } from './search';
import { searchParams } from './searchParams';
import { dataState } from './state';

const GAME_TEXTS_DELAY_MS = 50;

function readVersion() {
  const update = updates.running();
  dataState.set({
    coreVersion: update?.appVersion,
    version: update ? `${update.appVersion}.${update.label.replace('v', '')}` : t('shared.version_newest'),
  });
}

export const DataStore = createStore(
  dataState,
  cities,
  homeData,
  search,
  bookings,
  forms,
  partners,
  gameData,
  formatting,
  {
    searchParams,
    shuffle,

    // A getter, so the balance is worked out at each reading, not once when the store is built.
    get walletBalance() {
      return walletBalance();
    },

    /** Answers the function that stops the store's reactions. */
    init(): () => void {
      const stops = [
        network.onChange((wasConnected) => dataState.set({ wasConnected })),
        ...watchSearchParams(),
        watch(() => dataState.currentGameEvent ?? null, gameData.getGameTutorialTranslations, GAME_TEXTS_DELAY_MS),
      ];
      readVersion();
      void cities.getTenants();
      return () => stops.forEach((stop) => stop());
    },
  },
);

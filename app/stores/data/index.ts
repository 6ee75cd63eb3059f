import { t } from '@/i18n';
import { network } from '@/platform/network';
import { updates } from '@/platform/updates';
import { shuffle } from '@/rules/shuffle';

import { createStore } from '../support/state';
import { watch } from '../support/watch';
import { bookings } from './bookings';
import { cities } from './cities';
import { formatting } from './formatting';
import { forms } from './forms';
import { game } from './game';
import { home } from './home';
import { partners } from './partners';
import { search, watchSearchParams } from './search';
import { searchParams } from './searchParams';
import { data } from './state';

const GAME_TEXTS_DELAY_MS = 50;

function readVersion() {
  const update = updates.running();
  data.set({
    coreVersion: update?.appVersion,
    version: update ? `${update.appVersion}.${update.label.replace('v', '')}` : t('shared.version_newest'),
  });
}

export const DataStore = createStore(data, cities, home, search, bookings, forms, partners, game, formatting, {
  searchParams,
  shuffle,

  /** Answers the function that stops the store's reactions. */
  init(): () => void {
    const stops = [
      network.onChange((wasConnected) => data.set({ wasConnected })),
      ...watchSearchParams(),
      watch(() => data.currentGameEvent, game.getGameTutorialTranslations, GAME_TEXTS_DELAY_MS),
    ];
    readVersion();
    void cities.getTenants();
    return () => stops.forEach((stop) => stop());
  },
});

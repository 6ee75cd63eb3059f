/*
 * Asks for city and language, and tries to spare the user the question by finding the city from
 * the device's position. Both ways end in save, which applies the choice, starts a search and
 * opens Home. A position counts only while nothing has been picked by hand and the screen is still
 * there.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { Page, Scroller, useBusy, useHoldBack } from '@/components';
import { currentPosition } from '@/services/currentPosition';
import { useNav, type ScreenProps } from '@/services/navigation';
import { useEvent } from '@/platform/useEvent';
import { aliasesText } from '@/rules/city';
import { DataStore, TavoSearchStoreNew, UserStore } from '@/stores';
import type { City } from '@/types/city';

import { choiceOf, CityForm, ContinueFooter, useCityChoice, type Choice } from '../shared/CityForm';
import { Welcome } from './Welcome';

async function cityAtPosition(): Promise<City | undefined> {
  // A position that can't be had counts as no city, and the user simply chooses by hand.
  const fix = await currentPosition().catch(() => undefined);
  return fix && UserStore.getTenantByLocation(fix.latitude, fix.longitude);
}

// Nobody has chosen a language yet, so this screen speaks both.
export default observer(function CitySettings({ route }: ScreenProps<'CitySettings'>) {
  const nav = useNav();
  const closable = !route.params?.disableClose;
  const { choice, isPicked, choose } = useCityChoice();
  const [saving, run] = useBusy();
  useHoldBack(!closable);

  function save({ city: chosen, locale: language }: Choice) {
    if (!chosen) return;
    void run(async () => {
      // The city change is begun before the search and the move to Home; only its end is awaited
      // last, to keep run busy until then.
      const applied = UserStore.chooseCity(chosen, language);
      void TavoSearchStoreNew.search();
      nav.open('BetweenNavigator', { screen: 'Home' });
      await applied;
    });
  }

  const takePosition = useEvent((found: City) => !isPicked && save(choiceOf(found)));
  useEffect(() => {
    // An account that has a city already is never moved to another by its position.
    if (UserStore.account.city) return;
    // The position may arrive after the screen has gone; the cleanup clears this flag so that a
    // late one doesn't save and open Home.
    let open = true;
    void cityAtPosition().then((found) => open && found && takePosition(found));
    return () => void (open = false);
  }, [takePosition]);

  function close() {
    DataStore.set({ showAds: true });
    nav.goBack();
  }

  return (
    <Page header={null} footer={<ContinueFooter choice={choice} saving={saving} save={save} />}>
      <Scroller bounces={false}>
        <Welcome close={closable ? close : undefined} />
        <CityForm choice={choice} choose={choose} textOf={aliasesText} />
      </Scroller>
    </Page>
  );
});

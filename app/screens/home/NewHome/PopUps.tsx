import { observer } from 'mobx-react-lite';

import { AdsBanner } from '@/components';
import { DataStore, MainHomeStore } from '@/stores';

import { PopUps as SharedPopUps } from '../shared/PopUps';

/** The main home's take-over advert is a picture over the whole screen. */
export const PopUps = observer(function PopUps() {
  const { takeOver, closedTakeOvers, closeTakeOver } = MainHomeStore;
  const advert = takeOver && (
    <AdsBanner key={closedTakeOvers.length} type="over" ad={takeOver} onClose={() => closeTakeOver(takeOver)} />
  );
  return <SharedPopUps survey={DataStore} loading={DataStore.homeStatus === 'loading'} takeOver={advert} />;
});

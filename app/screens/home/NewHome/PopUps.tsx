/*
 * Connects the shared pop-ups to `DataStore`; as an observer it follows the home's loading status.
 */
import { observer } from 'mobx-react-lite';

import { DataStore } from '@/stores';

import { takeOverAdvert } from '../shared/main/Welcome';
import { PopUps as SharedPopUps } from '../shared/PopUps';

export const PopUps = observer(function PopUps() {
  return <SharedPopUps survey={DataStore} loading={DataStore.homeStatus === 'loading'} takeOver={takeOverAdvert()} />;
});

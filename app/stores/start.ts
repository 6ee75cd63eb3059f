import { Actions } from '@/services/actions';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';

import {
  ConfigStore,
  CountStore,
  DataStore,
  ExpStore,
  MainHomeStore,
  openingCounterStore,
  TavoSearchStore,
  TavoSearchStoreNew,
  UserStore,
} from '.';

/** Hands the services what they read of the stores, and starts the stores. Answers the function that stops them. */
export function startStores(): () => void {
  Api.connect({ tenant: () => UserStore.account.tenant, pushToken: () => ConfigStore.FCMToken });
  Segment.init({
    cityName: () => UserStore.account.tenant.name,
    homeScreen: () => ConfigStore.home_screen,
    profile: () => UserStore.clevertapDetails,
    essentials: () => UserStore.account_essentials,
  });
  Actions.init({ account: () => UserStore.account });
  void openingCounterStore.restore();
  void CountStore.restore();
  void ExpStore.init();
  const stops = [
    UserStore.init(),
    DataStore.init(),
    TavoSearchStoreNew.init(),
    TavoSearchStore.init(),
    MainHomeStore.init(),
  ];
  return () => stops.forEach((stop) => stop());
}

import { reaction, when } from 'mobx';

import { Actions } from '@/services/actions';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';

import {
  ConfigStore,
  CountStore,
  DataStore,
  ExpStore,
  HomeStore,
  MainHomeStore,
  NewPaymentsStore,
  openingCounterStore,
  TavoSearchStore,
  TavoSearchStoreNew,
  UserStore,
} from '.';
import { watchGeneration } from './config';

/** Another city or account may have another configuration. */
const watchAsker = () =>
  reaction(
    () => {
      const { tenant, authentication_token } = UserStore.account;
      return `${tenant.id} ${tenant.locale} ${authentication_token}`;
    },
    () => void ConfigStore.getAppConfig(),
  );

/** One account can take another's place without a sign-out, as when a guest logs in. */
const watchAccountChange = () =>
  reaction(
    () => UserStore.account.id,
    (_, before) => before !== null && DataStore.set({ wheelCodes: [] }),
  );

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
    UserStore.init(() => DataStore.searchParams.set({ q: '' })),
    watchAsker(),
    watchGeneration(),
    watchAccountChange(),
    when(
      () => UserStore.initialized,
      () => HomeStore.set({ loadingHomeDate: false }),
    ),
    DataStore.init(),
    TavoSearchStoreNew.init(),
    TavoSearchStore.init(),
    MainHomeStore.init(),
    NewPaymentsStore.init(),
  ];
  return () => stops.forEach((stop) => stop());
}

/*
 * Decides which home is shown, from the `home_screen` value in the configuration, and shows a
 * loader until it can. On mount it asks for the configuration and, once the user store is
 * initialized, sees to it that a city is chosen. Both results come back through observable stores,
 * which render the selection again.
 */
import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { BouncingDots, Images } from '@/components';
import { open } from '@/services/navigation';
import { crashReports } from '@/platform/crashReports';
import { onDemand } from '@/screens/onDemand';
import { ConfigStore, DataStore, UserStore } from '@/stores';

import { useHomeInFront } from './shared/useHomeInFront';

const NewHome = onDemand(() => import('./NewHome'));
const VerticalHome = onDemand(() => import('./VerticalHome'));
const HorizontalHome = onDemand(() => import('./HorizontalHome'));

export function HomeLoader() {
  return (
    <View style={styles.loader}>
      <Image source={Images.logo.src} style={{ width: Images.logo.w, height: Images.logo.h }} />
      <BouncingDots size={40} />
    </View>
  );
}

/**
 * A phone without a city goes to the account's. If that has none, somebody with an e-mail address is given the first one;
 * anybody else is asked, as is everybody without the list.
 */
async function ensureCity() {
  // A function and not a value, because the steps below can change the city between one check and
  // the next.
  const hasCity = () => !!UserStore.account.tenant.id;
  if (!hasCity() && UserStore.account.email && DataStore.tenants.length === 0) await DataStore.getTenants();
  if (!hasCity()) UserStore.followAccount();
  if (hasCity()) return;
  // Read only after the wait above, so that a list loaded there is seen.
  const [firstCity] = DataStore.tenants;
  if (UserStore.account.email && firstCity) await UserStore.chooseCity(firstCity);
  else open('ModalNavigator', { screen: 'CitySettings', params: { disableClose: true } });
}

export default observer(function HomeSelection() {
  useHomeInFront();
  useEffect(() => {
    void ConfigStore.getAppConfig();
    crashReports.setAttribute('email', UserStore.account.email);
    // `when` returns its disposer, so unmounting before the store is initialized cancels the city
    // check.
    return when(() => UserStore.initialized, ensureCity);
  }, []);

  // `String` lets the number 1 and the text "1" select the same home. Before the configuration is
  // settled this is undefined, which matches none of the cases below.
  const generation = ConfigStore.isSettled ? String(ConfigStore.home_screen) : undefined;
  // This home also needs a city: with "1" and no tenant id the loader stays until `ensureCity` has
  // led to one. The other two are shown without that check.
  if (generation === '1' && UserStore.account.tenant.id) return <NewHome />;
  if (generation === '2') return <VerticalHome />;
  if (generation === '3') return <HorizontalHome />;
  return <HomeLoader />;
});

const styles = StyleSheet.create({
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});

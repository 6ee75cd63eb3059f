/*
 * Shows the chosen city and the wallet balance in the header, with a bar below it that invites a
 * guest to register. Everything shown is derived from the user and data stores during render, so a
 * change of city, balance or login shows by itself. The buttons only navigate, the wallet's after
 * sending its reports.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Colors, Fonts, Header, HeaderButton, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { DataStore, UserStore } from '@/stores';

/** The logo between the city and the wallet, and under them the invitation to a guest. */
export const TopBar = observer(function TopBar() {
  const { open } = useNav();
  const { currency } = UserStore;
  const { tenant, name, wallet, is_guest } = UserStore.account;

  function openWallet() {
    void Segment.track('walletSelected', { source: 'home', amount: DataStore.walletBalance, currency });
    void Segment.track('AB_Wallet');
    open('WalletScreen');
  }

  // A city is named only when it has a country code and the list of cities is loaded. Otherwise
  // the button asks for a city, even if the account already holds a name.
  const city =
    tenant.country_code && DataStore.tenants.length > 0
      ? { title: tenant.name, flag: tenant.country_code }
      : { title: t('alert.pick_city'), icon: 'marker_dark' };
  // An account without a wallet counts as a balance of 0.
  const balance = UserStore.priceText(wallet?.balance ?? 0, 'shortCodeFirst');
  // The wallet button needs a name on the account, and `!!` keeps an empty name from being passed
  // on as text. The guest bar needs both the guest mark and a login.
  return (
    <>
      <Header
        style={styles.header}
        left={
          <HeaderButton
            {...city}
            position="left"
            style={styles.city}
            onPress={() => open('ModalNavigator', { screen: 'CitySettings' })}
          />
        }
        right={!!name && <HeaderButton title={balance} testID="searchButton" onPress={openWallet} />}
      />
      {is_guest && UserStore.isLoggedIn && (
        <Touchable onPress={() => open('ActivityFlow', { screen: 'GuestRegisteration' })} style={styles.guestBar}>
          <Text style={styles.guestText}>{t('login.GuestMsg')}</Text>
        </Touchable>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.light },
  city: { maxWidth: 96 },
  guestBar: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 15, backgroundColor: Colors.assertive },
  guestText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
});

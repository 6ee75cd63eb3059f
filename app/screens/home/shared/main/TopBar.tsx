/*
 * Draws a home's header from the account and the list of tenants. The left button shows the
 * current city, or asks for one, and opens the city settings in both cases; the right one comes
 * from the caller. A guest who counts as logged in also gets a bar that leads to registration.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, Fonts, Header, HeaderButton, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { openGuestRegistration } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { DataStore, UserStore } from '@/stores';

/** The logo between the city and the home's own button, and under them the invitation to a guest. */
export const TopBar = observer(function TopBar({ right }: { right: ReactNode }) {
  const { open } = useNav();
  const { tenant, is_guest } = UserStore.account;
  // Needs both a country code and a loaded list of tenants. With a code but an empty list, the
  // button still asks to pick a city. The object is spread into the button, which thus gets either
  // a flag or an icon.
  const city =
    tenant.country_code && DataStore.tenants.length > 0
      ? { title: tenant.name, flag: tenant.country_code }
      : { title: t('alert.pick_city'), icon: 'marker_dark' };
  // Being a guest isn't enough for the bar: `isLoggedIn` must hold as well.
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
        right={right}
      />
      {is_guest && UserStore.isLoggedIn && (
        <Touchable onPress={() => openGuestRegistration({ open })} style={styles.guestBar}>
          <Text style={styles.guestText}>{t('login.GuestMsg')}</Text>
        </Touchable>
      )}
    </>
  );
});

/**
 * The width limit keeps a long city name from pushing into the logo; the bar's least height of 44
 * gives a finger enough room.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: Colors.light },
  city: { maxWidth: 96 },
  guestBar: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 15, backgroundColor: Colors.assertive },
  guestText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
});

import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/components/kit/Text';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { Screens } from '@/screens';
import { GameStore, UserStore } from '@/stores';
import { Colors, Icons, type IconName } from '@/theme';

import { BookingsNavigator } from '../stacks/BookingsNavigator';
import { Feed } from '../stacks/Feed';
import { HomeNavigator } from '../stacks/HomeNavigator';
import { ProfileNavigator } from '../stacks/ProfileNavigator';
import { tabBar, tabOptions, Tabs, withoutBar } from './shared';

type Size = [width: number, height: number];

const picture = (name: IconName, focusedSize: Size, size: Size) =>
  function tabPicture(focused: boolean) {
    const [width, height] = focused ? focusedSize : size;
    return <Image source={Icons[name].src} resizeMode="contain" style={{ width, height }} />;
  };

function homeIcon(focused: boolean) {
  if (device.os !== 'ios') return picture('home_light', [20, 20], [20, 20])(focused);
  return <View style={styles.cap}>{picture('home_light', [30, 30], [20, 20])(focused)}</View>;
}

const tab = (label: string, icon: (focused: boolean) => ReactNode): BottomTabNavigationOptions => ({
  tabBarAccessibilityLabel: label,
  tabBarIcon: ({ focused }) => icon(focused),
  tabBarLabel: ({ focused }) => <Text style={[styles.label, focused && styles.focusedLabel]}>{label}</Text>,
});

/** The tab bar of the older generation of screens. */
export const TabNavigator = observer(function TabNavigator() {
  const { bottom } = useSafeAreaInsets();
  const tabBarStyle = [styles.bar, { height: 54 + bottom }];
  return (
    <Tabs.Navigator tabBar={tabBar} screenOptions={{ ...tabOptions, tabBarStyle }}>
      <Tabs.Screen name="Home" component={HomeNavigator} options={tab(t('tab.home'), homeIcon)} />
      {GameStore.runningEvent ? (
        <Tabs.Screen
          name="Game"
          component={Screens.GameEvent}
          options={{ ...tab(t('tab.game'), picture('heart_light', [21, 19], [16, 14])), ...withoutBar }}
        />
      ) : (
        <Tabs.Screen
          name={t('tab.review') as 'Reviews'}
          component={Feed}
          options={tab(t('tab.review'), picture('blog_light', [21, 19], [16, 14]))}
        />
      )}
      <Tabs.Screen
        name="Bookings"
        component={BookingsNavigator}
        options={tab(t('tab.booking'), picture('ticket_light', [30, 30], [20, 20]))}
      />
      <Tabs.Screen
        name="Profile"
        component={ProfileNavigator}
        options={tab(
          t(UserStore.isLoggedIn ? 'tab.profile' : 'tab.unRegistered'),
          picture('profile_light', [20, 20], [14, 14]),
        )}
      />
    </Tabs.Navigator>
  );
});

const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.positive,
    borderTopColor: Colors.stabledark,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  label: { color: Colors.light, fontSize: 10, lineHeight: 16 },
  focusedLabel: { fontSize: 12 },
  cap: {
    width: 60,
    height: 44,
    marginTop: -16,
    paddingTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopStartRadius: 30,
    borderTopEndRadius: 30,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
    backgroundColor: Colors.positive,
  },
});

/*
 * Builds the classic tab bar, fixed to the bottom edge, with four tabs: home, the game or the
 * reviews feed, bookings and profile. ClassicTabs takes the home component and an optional bar
 * style, and TabNavigator is its plain use. Labels are translated and the stores read while it
 * renders as an observer, so a login or a new game redraws the tabs.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactNode } from 'react';
import { Image, StyleSheet, View, type ViewStyle } from 'react-native';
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
import { isLongLabel, reviewsTabName, scene, tabBar, tabOptions, Tabs, withoutBar } from './shared';

type Size = [width: number, height: number];

/**
 * Focus is shown by size alone: the heart, for example, is 21 by 19 when focused and 16 by 14
 * otherwise. The image keeps its own colours.
 */
const picture = (name: IconName, focusedSize: Size, size: Size) =>
  function tabPicture(focused: boolean) {
    const [width, height] = focused ? focusedSize : size;
    return <Image source={Icons[name].src} resizeMode="contain" style={{ width, height }} />;
  };

/**
 * On iOS the home icon sits in a rounded cap that rises above the bar through a negative margin,
 * and grows from 20 to 30 on focus. Elsewhere it stays at 20 either way.
 */
function homeIcon(focused: boolean) {
  if (device.os !== 'ios') return picture('home_light', [20, 20], [20, 20])(focused);
  return <View style={styles.cap}>{picture('home_light', [30, 30], [20, 20])(focused)}</View>;
}

/**
 * Takes a finished text, not a key, so it must be called again on render for a changed label to
 * appear. A label of more than 12 characters gets a 1.4 share of the bar; for a shorter one the
 * style is `false`, which React Native ignores.
 */
export const classicTab = (label: string, icon: (focused: boolean) => ReactNode): BottomTabNavigationOptions => ({
  tabBarAccessibilityLabel: label,
  tabBarItemStyle: isLongLabel(label) && styles.roomy,
  tabBarIcon: ({ focused }) => icon(focused),
  // Drawn here rather than given as a string, so that the focused label can grow from 10 to 12.
  tabBarLabel: ({ focused }) => (
    <Text numberOfLines={1} style={[styles.label, focused && styles.focusedLabel]}>
      {label}
    </Text>
  ),
});

/**
 * withoutBar is spread last, so nothing from classicTab can bring the bar back while the game tab
 * is open.
 */
export const classicGameTab = () => ({
  ...classicTab(t('tab.game'), picture('heart_light', [21, 19], [16, 14])),
  ...withoutBar,
});

/**
 * Depends on the login state at the moment of the call; a caller that should follow a login has to
 * be an observer, as ClassicTabs is.
 */
export const profileLabel = () => t(UserStore.isLoggedIn ? 'tab.profile' : 'tab.unRegistered');

type Props = { home: ComponentType; barStyle?: ViewStyle };

/**
 * The reviews route takes its name from the translated label, so code that navigates to it should
 * use reviewsTabName() and not a fixed string.
 */
export const ClassicTabs = observer(function ClassicTabs({ home, barStyle }: Props) {
  const { bottom } = useSafeAreaInsets();
  // The bar grows by the bottom inset: 34 gives a height of 88, none gives 54. barStyle comes last
  // and may override this; unless it sets an absolute position, screens end above the bar and get
  // a clearance of 0.
  const tabBarStyle = [styles.bar, { height: 54 + bottom }, barStyle];
  return (
    <Tabs.Navigator tabBar={tabBar} screenLayout={scene} screenOptions={{ ...tabOptions, tabBarStyle }}>
      <Tabs.Screen name="Home" component={home} options={classicTab(t('tab.home'), homeIcon)} />
      {GameStore.runningEvent ? (
        <Tabs.Screen name="Game" component={Screens.GameEvent} options={classicGameTab()} />
      ) : (
        <Tabs.Screen
          name={reviewsTabName()}
          component={Feed}
          options={classicTab(t('tab.review'), picture('blog_light', [21, 19], [16, 14]))}
        />
      )}
      <Tabs.Screen
        name="Bookings"
        component={BookingsNavigator}
        options={classicTab(t('tab.booking'), picture('ticket_light', [30, 30], [20, 20]))}
      />
      <Tabs.Screen
        name="Profile"
        component={ProfileNavigator}
        options={classicTab(profileLabel(), picture('profile_light', [20, 20], [14, 14]))}
      />
    </Tabs.Navigator>
  );
});

/** The tab bar of the older generation of screens. */
export const TabNavigator = () => <ClassicTabs home={HomeNavigator} />;

/**
 * The cap repeats the bar's background and hairline colour, so the two read as one shape.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.positive,
    borderTopColor: Colors.stabledark,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  roomy: { flex: 1.4 },
  label: { color: Colors.light, fontSize: 10, lineHeight: 16, textAlign: 'center' },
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

/*
 * Builds the floating tab bar, where the selected tab widens into a pill with its label.
 * FloatingTabs fixes the order of five places and leaves the home, the second and third tabs and
 * the bar's position to its caller; FloatingTabNavigator fills them in. Each tab's options come
 * from floatingTab, which joins a text key and an icon function with the live navigation state. A
 * running game in GameStore takes the third place.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { Image, StyleSheet, type ViewStyle } from 'react-native';

import { byScreenWidth } from '@/components/buttons/look';
import { FLOATING_BAR_HEIGHT, useFloatingBarOffset } from '@/components/kit/floatingBar';
import { Glyph, type GlyphName } from '@/components/kit/Glyph';
import { t, type TextKey } from '@/i18n';
import { device } from '@/platform/device';
import { Screens } from '@/screens';
import { GameStore } from '@/stores';
import { Colors, Constants, Icons, type IconName } from '@/theme';

import { BookingsNavigator } from '../stacks/BookingsNavigator';
import { HomeNavigator } from '../stacks/HomeNavigator';
import { ProfileNavigator } from '../stacks/ProfileNavigator';
import { CustomTabButton } from './CustomTabButton';
import { isLongLabel, scene, tabBar, tabOptions, Tabs, withoutBar } from './shared';

type TabIcon = (selected: boolean) => ReactNode;

/**
 * Light on the selected tab's coloured pill, royal on the light bar.
 */
const tint = (selected: boolean) => (selected ? Colors.light : Colors.royal);

export const glyph = (name: GlyphName): TabIcon =>
  function tabGlyph(selected) {
    return <Glyph name={name} size={22} color={tint(selected)} />;
  };

/**
 * The tint paints the whole image in one colour, so only its shape counts.
 */
const picture = (name: IconName): TabIcon =>
  function tabPicture(selected) {
    return <Image source={Icons[name].src} resizeMode="contain" tintColor={tint(selected)} style={styles.picture} />;
  };

/**
 * Works in two steps: the first call fixes the text and icon, and the navigator calls the result
 * with each tab's navigation and route. The text is therefore looked up when the options are
 * computed.
 */
export const floatingTab =
  (key: TextKey, icon: TabIcon) =>
  ({
    navigation,
    route,
  }: {
    navigation: { getState(): TabState };
    route: { key: string };
  }): BottomTabNavigationOptions => {
    const { routes, index } = navigation.getState();
    // Shares of the bar's width: with five tabs and a long selected label, 1.25 stands against
    // four times 0.5, so the selected tab gets 1.25 of 3.25, about 38%, and each other one about
    // 15%.
    const selectedShare = isLongLabel(t(key)) ? 1.25 : byScreenWidth(1, 1.2);
    return {
      tabBarItemStyle: { flex: routes[index]?.key === route.key ? selectedShare : 0.5 },
      tabBarButton: (props) => (
        <CustomTabButton label={t(key)} icon={icon} selected={!!props['aria-selected']} onPress={props.onPress} />
      ),
    };
  };

/**
 * Only the fields read above, so the function isn't tied to one navigator's param list.
 */
type TabState = { index: number; routes: { key: string }[] };

/**
 * Decides which icons are drawn: iOS has a glyph for home and a picture for the game, other
 * platforms the reverse.
 */
const ios = device.os === 'ios';

type Props = {
  home: ComponentType;
  /**
   * Has to be a Tabs.Screen, since it becomes a direct child of the navigator.
   */
  secondTab: ReactElement;
  /** Gives its place to the game while one runs. */
  thirdTab: ReactElement;
  /**
   * Comes last in the style list and so wins over `bar`. Its `position: 'absolute'` is also what
   * makes the scene leave room for the bar.
   */
  barStyle: ViewStyle;
};

export const FloatingTabs = observer(function FloatingTabs({ home, secondTab, thirdTab, barStyle }: Props) {
  // Read under observer, so a game that starts or ends swaps the third tab at once. Game and the
  // third tab are different routes, and the one removed loses its state.
  const event = GameStore.runningEvent;
  const gameTab = floatingTab('tab.game', ios ? picture('heart_light') : glyph('heart'));
  return (
    <Tabs.Navigator
      tabBar={tabBar}
      screenLayout={scene}
      screenOptions={{ ...tabOptions, tabBarStyle: [styles.bar, barStyle] }}
    >
      <Tabs.Screen
        name="Home"
        component={home}
        options={floatingTab('tab.home', ios ? glyph('home') : picture('home_light'))}
      />
      {secondTab}
      {event ? (
        <Tabs.Screen
          name="Game"
          component={event.game_type === 'milestones_tasks' ? Screens.MilestonesTasksGame : Screens.GameEvent}
          options={(place) => ({ ...gameTab(place), ...withoutBar })}
        />
      ) : (
        thirdTab
      )}
      <Tabs.Screen
        name="Bookings"
        component={BookingsNavigator}
        options={floatingTab('tab.booking', glyph('ticket'))}
      />
      <Tabs.Screen name="Profile" component={ProfileNavigator} options={floatingTab('tab.profile', glyph('user-o'))} />
    </Tabs.Navigator>
  );
});

/** The tab bar of the newer generation of screens; the content reaches under it. */
export function FloatingTabNavigator() {
  const bottom = useFloatingBarOffset();
  return (
    <FloatingTabs
      home={HomeNavigator}
      secondTab={
        <Tabs.Screen
          name="Search"
          component={Screens.NewSearchScreen}
          options={floatingTab('tab.search', glyph('search'))}
        />
      }
      thirdTab={
        <Tabs.Screen
          name="categories"
          component={Screens.CategoryScreen}
          options={floatingTab('tab.categories', picture('categorize'))}
        />
      }
      barStyle={{ position: 'absolute', bottom }}
    />
  );
}

/**
 * Evaluated once at load, so the margin keeps the width known then: 400 gives 20 on each side.
 */
const styles = StyleSheet.create({
  bar: {
    marginHorizontal: Constants.width * 0.05,
    height: FLOATING_BAR_HEIGHT,
    paddingBottom: 0,
    borderRadius: 30,
    borderTopWidth: 0,
    backgroundColor: Colors.light,
    boxShadow: '0 2px 14px rgba(6, 15, 15, 0.16)',
  },
  picture: { width: 20, height: 20 },
});

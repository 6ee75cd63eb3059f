// Tab bars around the side drawer. No route shows them at present.
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/kit/Glyph';
import { t } from '@/i18n';
import { Screens } from '@/screens';
import { GameStore } from '@/stores';
import { Colors } from '@/theme';

import { BookingsNavigator } from '../stacks/BookingsNavigator';
import { Feed } from '../stacks/Feed';
import { DrawerNavigator } from '../stacks/HomeNavigator';
import { ProfileNavigator } from '../stacks/ProfileNavigator';
import { floatingTab, FloatingTabs, glyph } from './FloatingTabNavigator';
import { reviewsTabName, scene, tabBar, tabOptions, Tabs, withoutBar } from './shared';
import { classicGameTab, classicTab, ClassicTabs, profileLabel } from './TabNavigator';

/**
 * Puts the drawer in the home slot of the classic tabs. The bar's style comes from the shared
 * `withoutBar`, so a change there reaches this navigator too.
 */
export const DrawerTabNavigator = () => <ClassicTabs home={DrawerNavigator} barStyle={withoutBar.tabBarStyle} />;

/**
 * `floatingTab` is given translation keys here, such as 'tab.review', whereas `greyTab` below
 * takes text that `t` has already translated. Mixing the two up would still compile, since both
 * are strings.
 */
export const FloatingDrawerTabNavigator = () => (
  <FloatingTabs
    home={DrawerNavigator}
    secondTab={
      <Tabs.Screen name={reviewsTabName()} component={Feed} options={floatingTab('tab.review', glyph('newspaper-o'))} />
    }
    thirdTab={
      <Tabs.Screen
        name="Favorites"
        component={Screens.Favorites}
        options={floatingTab('tab.favorites', glyph('heart'))}
      />
    }
    barStyle={styles.floatingBar}
  />
);

/**
 * Ignores whatever the icon callback is given and asks `glyph` for its `false` drawing each time,
 * so the icon can't change with the state of its tab.
 */
const greyTab = (label: string, name: GlyphName) => classicTab(label, () => glyph(name)(false));

const centreButton = () => (
  <View style={styles.centreButton}>
    <Glyph name="home" size={25} color={Colors.light} />
  </View>
);

/**
 * The observer makes the bar follow `GameStore.runningEvent`: the tab changes between Game and
 * Favorites when an event starts or ends. Without it the choice would stay as it was at the last
 * render.
 */
export const CentreButtonTabNavigator = observer(function CentreButtonTabNavigator() {
  // The order of the screens is their order in the bar. Either branch of the condition gives
  // exactly one tab, so there are five and Home stays third, under the raised button. Because Home
  // isn't first, `initialRouteName` has to name it, and `backBehavior` leads back to it. The
  // options after `...tabOptions` win over the shared ones.
  return (
    <Tabs.Navigator
      initialRouteName="Home"
      backBehavior="initialRoute"
      tabBar={tabBar}
      screenLayout={scene}
      screenOptions={{
        ...tabOptions,
        tabBarShowLabel: false,
        tabBarStyle: styles.whiteBar,
        tabBarIconStyle: styles.icon,
      }}
    >
      <Tabs.Screen name={reviewsTabName()} component={Feed} options={greyTab(t('tab.review'), 'newspaper-o')} />
      {GameStore.runningEvent ? (
        <Tabs.Screen name="Game" component={Screens.GameEvent} options={classicGameTab()} />
      ) : (
        <Tabs.Screen name="Favorites" component={Screens.Favorites} options={greyTab(t('tab.favorites'), 'heart')} />
      )}
      <Tabs.Screen name="Home" component={DrawerNavigator} options={classicTab(t('tab.home'), centreButton)} />
      <Tabs.Screen name="Bookings" component={BookingsNavigator} options={greyTab(t('tab.booking'), 'ticket')} />
      <Tabs.Screen name="Profile" component={ProfileNavigator} options={greyTab(profileLabel(), 'user-o')} />
    </Tabs.Navigator>
  );
});

/**
 * The centre button is a circle because its radius of 28 is half of its 56 points, and the top
 * margin of -28 lifts it by that same half. Change the three together.
 */
const styles = StyleSheet.create({
  floatingBar: { marginBottom: 20 },
  whiteBar: { borderTopWidth: 0, backgroundColor: Colors.light, boxShadow: `0 -2px 10px ${Colors.shadow}` },
  icon: { flex: 1 },
  centreButton: {
    width: 56,
    height: 56,
    marginTop: -28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: Colors.assertive,
  },
});

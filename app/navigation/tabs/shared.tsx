import {
  createBottomTabNavigator,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import type { PropsWithChildren } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { Clearance } from '@/components/kit/clearance';
import { useFloatingBarClearance } from '@/components/kit/floatingBar';
import { TabBar } from '@/components/tabs/TabBar';
import { t } from '@/i18n';
import { Colors } from '@/theme';

import type { TabParams } from '@/types/routes';

export const Tabs = createBottomTabNavigator<TabParams & { Reviews: undefined; Favorites: undefined }>();

export const tabOptions = {
  headerShown: false,
  tabBarHideOnKeyboard: true,
  sceneStyle: { backgroundColor: Colors.light },
} satisfies BottomTabNavigationOptions;

/** The reviews tab is named by its label. */
export const reviewsTabName = () => t('tab.review') as 'Reviews';

/** The Arabic name of the home needs more than a tab's share of the bar. */
export const isLongLabel = (label: string) => label.length > 12;

/** The game has the whole screen, and its own way back. */
export const withoutBar = { tabBarStyle: { display: 'none' } } satisfies BottomTabNavigationOptions;

type SceneProps = PropsWithChildren<{ options: BottomTabNavigationOptions }>;

/** Tells a tab's screens what their bottom edge is: the window's, the floating bar over them, or a bar beneath. */
function Scene({ options, children }: SceneProps) {
  const floating = useFloatingBarClearance();
  const { display, position } = StyleSheet.flatten(options.tabBarStyle as ViewStyle) ?? {};
  const underBar = position === 'absolute' ? floating : 0;
  return <Clearance value={display === 'none' ? null : underBar}>{children}</Clearance>;
}

export const scene = (props: SceneProps) => <Scene {...props} />;

export const tabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

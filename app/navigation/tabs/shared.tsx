import {
  BottomTabBar,
  createBottomTabNavigator,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';

import { Colors } from '@/theme';

import type { TabParams } from '../routes';

export const Tabs = createBottomTabNavigator<TabParams & { Reviews: undefined }>();

export const tabOptions = {
  headerShown: false,
  tabBarHideOnKeyboard: true,
  sceneStyle: { backgroundColor: Colors.light },
} satisfies BottomTabNavigationOptions;

/** The game has the whole screen, and its own way back. */
export const withoutBar = { tabBarStyle: { display: 'none' } } satisfies BottomTabNavigationOptions;

export const tabBar = (props: BottomTabBarProps) => <BottomTabBar {...props} />;

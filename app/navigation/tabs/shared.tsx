import {
  createBottomTabNavigator,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';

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

/** The game has the whole screen, and its own way back. */
export const withoutBar = { tabBarStyle: { display: 'none' } } satisfies BottomTabNavigationOptions;

export const tabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

import { createStackNavigator } from '@react-navigation/stack';

import { Screens } from '@/screens';
import { onDemand } from '@/screens/onDemand';

import type { HomeParams } from '@/types/routes';
import { card } from './options';

const Stack = createStackNavigator<HomeParams>();

// The drawer brings the animation library with it, which nothing else needs in the browser.
const Drawer = onDemand(() => import('../drawer/DrawerNavigator'));

/** The drawer and the home stack hold each other, so the stack is handed in. */
export const DrawerNavigator = () => <Drawer home={HomeNavigator} />;

export function HomeNavigator() {
  return (
    <Stack.Navigator screenOptions={card}>
      <Stack.Screen name="Home" component={Screens.HomeSelection} />
      <Stack.Screen name="MatchingGame" component={Screens.MatchingGame} />
      <Stack.Screen name="SubCategorySearch" component={Screens.Search} />
      <Stack.Screen name="DrawerNavigator" component={DrawerNavigator} />
      <Stack.Screen name="WalletScreen" component={Screens.Wallet} />
    </Stack.Navigator>
  );
}

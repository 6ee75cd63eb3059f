/*
 * Stacks the comments above the reviews feed, so going back from Comments finds the feed still
 * mounted, as it was left.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { Screens } from '@/screens';

import type { FeedParams } from '@/types/routes';
import { card } from './options';

const Stack = createStackNavigator<FeedParams>();

export function Feed() {
  return (
    <Stack.Navigator screenOptions={card}>
      <Stack.Screen name="Feed" component={Screens.ReviewsFeed} />
      <Stack.Screen name="Comments" component={Screens.Comments} />
    </Stack.Navigator>
  );
}

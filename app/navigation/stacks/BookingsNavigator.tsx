/*
 * Wraps the bookings list in a stack with one route, styled as a sheet; being an observer, it
 * swaps the list component when ConfigStore.isClassic changes.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { observer } from 'mobx-react-lite';

import { Screens } from '@/screens';
import { ConfigStore } from '@/stores';

import type { BookingsParams } from '@/types/routes';
import { sheet } from './options';

const Stack = createStackNavigator<BookingsParams>();

export const BookingsNavigator = observer(function BookingsNavigator() {
  return (
    <Stack.Navigator screenOptions={sheet}>
      <Stack.Screen name="Bookings" component={ConfigStore.isClassic ? Screens.Bookings : Screens.BookingList} />
    </Stack.Navigator>
  );
});

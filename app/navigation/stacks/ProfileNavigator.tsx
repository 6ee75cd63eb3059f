/*
 * Holds the profile tab's pages in one stack and reports a visit to UserStore when the tab gains
 * focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';

import { Screens } from '@/screens';
import { UserStore } from '@/stores';

import type { ProfileParams } from '@/types/routes';
import { card, instant } from './options';

const Stack = createStackNavigator<ProfileParams>();

/**
 * Kept outside the component so that its identity never changes: useFocusEffect runs again
 * whenever it gets a new callback. `void` drops the result, since an effect may return only a
 * cleanup function or nothing.
 */
const visit = () => void UserStore.visitProfile();

export function ProfileNavigator() {
  // Called outside this component's own Stack, so it follows the focus of the tab: going from
  // Profile to Points doesn't count as a visit, coming back from another tab does.
  useFocusEffect(visit);
  return (
    <Stack.Navigator screenOptions={card}>
      <Stack.Screen name="Profile" component={Screens.Profile} />
      <Stack.Screen name="Partners" component={Screens.PartnersNew} />
      <Stack.Screen name="PartnersOlder" component={Screens.Partners} />
      <Stack.Screen name="FAQScreen" component={Screens.FAQScreen} />
      <Stack.Screen name="Points" component={Screens.Points} />
      <Stack.Screen name="Wallet" component={Screens.Wallet} />
      <Stack.Screen name="ContactUs" component={Screens.ContactUs} />
      <Stack.Screen name="Explanation" component={Screens.Explanation} />
      <Stack.Screen name="Favorites" component={Screens.Favorites} />
      <Stack.Screen name="DeleteAccount" component={Screens.DeleteAccount} options={instant} />
      <Stack.Screen name="ReferralHome" component={Screens.ReferralHome} options={instant} />
      <Stack.Screen name="InviteFriend" component={Screens.InviteFriend} options={instant} />
      <Stack.Screen name="EditProfile" component={Screens.EditProfile} options={instant} />
      <Stack.Screen name="NewForgot" component={Screens.NewForgot} />
    </Stack.Navigator>
  );
}

/*
 * Gathers the pages that can be opened over the rest of the app: filters and pickers, login,
 * reviews, claims, payments and others. They are a flat list of routes in one stack, with no state
 * or logic shared here. The navigator uses the plain `card` options, so its pages are ordinary
 * full cards, not sheets or see-through pop-ups.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { Screens } from '@/screens';

import type { ModalParams } from '@/types/routes';
import { card } from './options';

/**
 * ModalParams lists the routes and their params; a page needs an entry there as well as a Screen
 * below, or the name doesn't compile.
 */
const Stack = createStackNavigator<ModalParams>();

/**
 * A caller names the page as a nested screen, such as { screen: 'City' }; without a name the first
 * route, Ages, opens. Some names also exist in other stacks: EditProfile and NewForgot in the
 * profile's, ReviewDetails in the activity's. A navigate call is offered to the nearest navigator
 * first, so from inside those stacks the page opens there and not here. Route and component names
 * differ twice: Track shows TrackingPrompt, and ProfileKids shows RegisterKidsNew.
 */
export function Modals() {
  return (
    <Stack.Navigator screenOptions={card}>
      <Stack.Screen name="Ages" component={Screens.Ages} />
      <Stack.Screen name="First" component={Screens.First} />
      <Stack.Screen name="Second" component={Screens.Second} />
      <Stack.Screen name="Third" component={Screens.Third} />
      <Stack.Screen name="Fourth" component={Screens.Fourth} />
      <Stack.Screen name="Track" component={Screens.TrackingPrompt} />
      <Stack.Screen name="Promo" component={Screens.Promo} />
      <Stack.Screen name="City" component={Screens.City} />
      <Stack.Screen name="CitySettings" component={Screens.CitySettings} />
      <Stack.Screen name="Filters" component={Screens.Filters} />
      <Stack.Screen name="AgesFilters" component={Screens.AgesFilters} />
      <Stack.Screen name="Categories" component={Screens.Categories} />
      <Stack.Screen name="Areas" component={Screens.Areas} />
      <Stack.Screen name="Nationalities" component={Screens.Nationalities} />
      <Stack.Screen name="ProfileKids" component={Screens.RegisterKidsNew} />
      <Stack.Screen name="Datepicker" component={Screens.Datepicker} />
      <Stack.Screen name="Login" component={Screens.Login} />
      <Stack.Screen name="NewLogin" component={Screens.NewLogin} />
      <Stack.Screen name="Forgot" component={Screens.Forgot} />
      <Stack.Screen name="NewForgot" component={Screens.NewForgot} />
      <Stack.Screen name="GetAccessModal" component={Screens.GetAccessModal} />
      <Stack.Screen name="Review" component={Screens.Review} />
      <Stack.Screen name="ReviewDetails" component={Screens.ReviewDetails} />
      <Stack.Screen name="AddPhoto" component={Screens.AddPhoto} />
      <Stack.Screen name="Edit" component={Screens.Edit} />
      <Stack.Screen name="Claim" component={Screens.Claim} />
      <Stack.Screen name="EditProfile" component={Screens.EditProfile} />
      <Stack.Screen name="Maps" component={Screens.Maps} />
      <Stack.Screen name="TavoPayment" component={Screens.TavoPayment} />
      <Stack.Screen name="TavoPaymentNew" component={Screens.TavoPaymentNew} />
      <Stack.Screen name="TamaraPayment" component={Screens.TamaraPayment} />
      <Stack.Screen name="RaynaTerms" component={Screens.RaynaTerms} />
      <Stack.Screen name="SimpleLocationSearch" component={Screens.SimpleLocationSearch} />
      <Stack.Screen name="Comment" component={Screens.Comment} />
      <Stack.Screen name="Cone" component={Screens.Cone} />
      <Stack.Screen name="Ctwo" component={Screens.Ctwo} />
      <Stack.Screen name="Cthree" component={Screens.Cthree} />
      <Stack.Screen name="Done" component={Screens.Done} />
      <Stack.Screen name="DeliveryAddress" component={Screens.DeliveryAddress} />
    </Stack.Navigator>
  );
}

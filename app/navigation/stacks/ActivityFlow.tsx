/*
 * Holds the cards from looking at an activity to booking and paying for it, with packages, vendor,
 * blog and a few other pages beside them. It opens on the first route, Activity, unless the caller
 * names another. ConfigStore.isClassic picks between two generations of screens, read at two
 * different moments: on each render for the activity pages, once per opened card for the payment.
 * The booking routes are also told apart by activity id.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { Screens } from '@/screens';
import type { ScreenProps } from '@/services/navigation';
import { ConfigStore } from '@/stores';

import type { Activity } from '@/types/activity';
import type { ActivityFlowParams } from '@/types/routes';
import { card, instant } from './options';

/**
 * Built once at module level: a navigator made inside the component would be a new type on every
 * render and lose its cards. Route names are checked against ActivityFlowParams, so their spelling
 * has to match it exactly.
 */
const Stack = createStackNavigator<ActivityFlowParams>();

/** Chosen when it opens: a configuration that comes late must not swap it under a typed card or a running payment. */
function Checkout(props: ScreenProps<'NewPayment'>) {
  // The choice sits inside an initializer because useState calls a function it is given, and a
  // bare component could be taken for one. If isClassic is false on opening and turns true later,
  // this card stays on NewPayment; the next one opened gets PackageCheckout.
  const [Screen] = useState(() => (ConfigStore.isClassic ? Screens.PackageCheckout : Screens.NewPayment));
  return <Screen {...props} />;
}

/** Each activity's booking is a card of its own: another one opens above, and leaves the filled order as it is. */
const idOfBooking = ({ params }: { params: { activity: Activity } }) => String(params.activity.id);

export const ActivityFlow = observer(function ActivityFlow() {
  // Read while rendering, so a change of isClassic swaps the component for Activity and
  // Reservation together. React then mounts the new screen afresh, and local state of an open one
  // is lost.
  const activity = ConfigStore.isClassic ? Screens.Activity : Screens.ActivityScreen2;

  // A screen's own options are merged over screenOptions: `instant` only turns the animation off,
  // and the hidden header and full-height card still come from `card`.
  return (
    <Stack.Navigator screenOptions={card}>
      <Stack.Screen name="Activity" component={activity} />
      <Stack.Screen name="Reservation" component={activity} />
      <Stack.Screen name="Schedule" component={Screens.Schedule} />
      <Stack.Screen name="Pdf" component={Screens.Pdf} />
      <Stack.Screen name="PDFTicket" component={Screens.PDFTicket} />
      <Stack.Screen name="ReserveOut" component={Screens.ReserveOut} getId={idOfBooking} />
      <Stack.Screen name="Tickets" component={Screens.Tickets} getId={idOfBooking} />
      <Stack.Screen name="NewPayment" component={Checkout} />
      <Stack.Screen name="ReservationSuccess" component={Screens.ReservationSuccess} />
      <Stack.Screen name="PaymentInformation" component={Screens.PaymentInformation} />
      <Stack.Screen name="PersonalDetails" component={Screens.PersonalDetails} />
      <Stack.Screen name="Reviews" component={Screens.Reviews} />
      <Stack.Screen name="Bucket" component={Screens.Bucket} />
      <Stack.Screen name="Explore" component={Screens.Explore} />
      <Stack.Screen name="PackagesScreen" component={Screens.PackagesScreen} />
      <Stack.Screen name="SimplePackageDetails" component={Screens.SimplePackageDetails} />
      <Stack.Screen name="Package" component={Screens.Package} />
      <Stack.Screen name="SimplePackgeTicket" component={Screens.SimplePackgeTicket} />
      <Stack.Screen name="NewTickets" component={Screens.NewTickets} getId={idOfBooking} />
      <Stack.Screen name="PackageCheckout" component={Screens.PackageCheckout} />
      <Stack.Screen name="TicketsPackages" component={Screens.TicketsPackages} />
      <Stack.Screen name="SummaryPackages" component={Screens.SummaryPackages} />
      <Stack.Screen name="Vendor" component={Screens.Vendor} />
      <Stack.Screen name="Hours" component={Screens.Hours} />
      <Stack.Screen name="Stream" component={Screens.Stream} />
      <Stack.Screen name="BlogPosts" component={Screens.BlogPosts} />
      <Stack.Screen name="BlogDetails" component={Screens.BlogDetails} />
      <Stack.Screen name="MembershipGold" component={Screens.MembershipGold} />
      <Stack.Screen name="ReviewDetails" component={Screens.ReviewDetails} />
      <Stack.Screen name="GuestRegisteration" component={Screens.GuestRegisteration} options={instant} />
      <Stack.Screen name="WebBrowseGeneral" component={Screens.WebBrowseGeneral} options={instant} />
    </Stack.Navigator>
  );
});

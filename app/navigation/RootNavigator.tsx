/*
 * Holds the navigation container and the root stack that the other navigators sit in. Store values
 * decide what the stack contains: either the update screen alone, or the tabs with the flows and
 * pop-ups that open over them. Once the container reports that it is ready, a state change starts
 * listening for links, and those are followed through the shared `navigationRef`.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { direction } from '@/platform/direction';
import { links } from '@/platform/links';
import { Screens } from '@/screens';
import { ConfigStore, NewPaymentsStore, noteTabBar, noteTabTouch } from '@/stores';
import { Colors } from '@/theme';

import { handleOpenURL } from './links';
import { navigationRef } from '@/services/navigation';
import type { RootParams } from '@/types/routes';
import { ActivityFlow } from './stacks/ActivityFlow';
import { Modals } from './stacks/Modals';
import { card, fixedPopUp, swipeablePopUp } from './stacks/options';
import { DealNavigator, LoginNavigator, ReviewNavigator, WheelNavigator } from './stacks/popUps';
import { RegisterStack } from './stacks/RegisterStack';
import { FloatingTabNavigator } from './tabs/FloatingTabNavigator';
import { TabNavigator } from './tabs/TabNavigator';

const Stack = createStackNavigator<RootParams>();

/**
 * The container needs a complete theme, so the defaults are spread and just two colours replaced.
 */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: Colors.positive, background: Colors.light },
};

/** Of the generation that the configuration chooses. */
const TabBar = observer(function TabBar() {
  // With an empty dependency list it runs once each time the bar is mounted, not on every render.
  useEffect(noteTabBar, []);
  // The capture handler is asked about a touch before the tabs inside are. A true answer would
  // take the touch away from them.
  return (
    <View style={styles.tabs} onStartShouldSetResponderCapture={noteTabTouch}>
      {ConfigStore.isClassic ? <TabNavigator /> : <FloatingTabNavigator />}
    </View>
  );
});

export const RootNavigator = observer(function RootNavigator() {
  // The link that started the app is asked for only when there is a navigator to follow it.
  const [ready, setReady] = useState(false);
  // Whatever `onOpened` returns goes to React as the effect's cleanup, so it must be a function or
  // undefined.
  useEffect(() => (ready ? links.onOpened(handleOpenURL) : undefined), [ready]);

  const { force_update, isClassic } = ConfigStore;
  // A forced update waits for a payment: with both flags true this is false and the checkout stays
  // mounted. When the money has stopped moving, the observer renders again and the update takes
  // over.
  const isUpdateDue = force_update && !NewPaymentsStore.isMoneyMoving;
  // The stack starts on its first screen, so `BetweenNavigator` has to stay at the top of its
  // group. When the condition flips, routes whose screens are no longer listed leave the stack.
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={() => setReady(true)}
      theme={theme}
      direction={direction.isRTL ? 'rtl' : 'ltr'}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator screenOptions={card}>
        {isUpdateDue ? (
          <Stack.Screen name="AppUpdate" component={Screens.UpdatePrompt} />
        ) : (
          <>
            <Stack.Screen name="BetweenNavigator" component={TabBar} />
            <Stack.Screen name="CitySettings" component={Screens.CitySettings} />
            <Stack.Screen name="ModalNavigator" component={Modals} />
            <Stack.Screen name="ActivityFlow" component={ActivityFlow} />
            <Stack.Screen name="Register" component={RegisterStack} />
            <Stack.Screen name="LoginNavigator" component={LoginNavigator} options={fixedPopUp} />
            <Stack.Screen name="ReviewNavigator" component={ReviewNavigator} options={fixedPopUp} />
            <Stack.Screen name="DealNavigator" component={DealNavigator} options={swipeablePopUp} />
            <Stack.Screen name="WheelNavigator" component={WheelNavigator} options={swipeablePopUp} />
            <Stack.Screen name="Search" component={isClassic ? Screens.Search : Screens.NewSearchScreen} />
          </>
        )}
      </Stack.Navigator>
    </NavigationContainer>
  );
});

const styles = StyleSheet.create({ tabs: { flex: 1 } });

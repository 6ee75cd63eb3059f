/*
 * Provides the small navigators for pop-ups that leave the page beneath visible. Each one passes
 * its screens and gesture options to PopUpStack, which clears the background.
 */
import { DefaultTheme, ThemeProvider } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';

import { Screens } from '@/screens';

import type { DealParams, LoginParams, ReviewParams, WheelParams } from '@/types/routes';
import { fixedPopUp, swipeablePopUp } from './options';

/**
 * One typed set of building blocks serves all four navigators; each still keeps its own state when
 * mounted.
 */
const Stack = createStackNavigator<LoginParams & ReviewParams & DealParams & WheelParams>();

// A stack paints its theme's background behind its cards.
const clear = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

const dimmed = { ...swipeablePopUp, cardOverlayEnabled: true };

/**
 * The theme has to wrap the navigator, which reads its background from it. Children must be
 * Stack.Screen elements, as a navigator accepts no other components.
 */
function PopUpStack({ options, children }: { options: StackNavigationOptions; children: ReactNode }) {
  return (
    <ThemeProvider value={clear}>
      <Stack.Navigator screenOptions={options}>{children}</Stack.Navigator>
    </ThemeProvider>
  );
}

export const LoginNavigator = () => (
  <PopUpStack options={fixedPopUp}>
    <Stack.Screen name="LoginModal" component={Screens.LoginModal} />
  </PopUpStack>
);

export const ReviewNavigator = () => (
  <PopUpStack options={fixedPopUp}>
    <Stack.Screen name="ReviewModal" component={Screens.ReviewModal} />
  </PopUpStack>
);

export const DealNavigator = () => (
  <PopUpStack options={dimmed}>
    <Stack.Screen name="DealModal" component={Screens.DealModal} />
    <Stack.Screen name="TakeOverAd" component={Screens.TakeOverAD} />
  </PopUpStack>
);

/**
 * This cardStyle replaces the one in `dimmed` whole, hence the repeated `flex: 1`.
 */
export const WheelNavigator = () => (
  <PopUpStack options={{ ...dimmed, cardStyle: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' } }}>
    <Stack.Screen name="WheelModal" component={Screens.WheelSpinner} />
  </PopUpStack>
);

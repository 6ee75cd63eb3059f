import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';

import { Colors } from '@/theme';

// No stack draws a header: every screen brings its own, through `Page`.
// Without `flex` a card grows with its content in the browser, and its lists never scroll.
export const card = {
  headerShown: false,
  cardStyle: { flex: 1, backgroundColor: Colors.light },
} satisfies StackNavigationOptions;

export const instant = { animation: 'none' } satisfies StackNavigationOptions;

export const sheet = { ...card, ...TransitionPresets.ModalSlideFromBottomIOS } satisfies StackNavigationOptions;

const popUp = {
  headerShown: false,
  presentation: 'transparentModal',
  gestureDirection: 'vertical',
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
} satisfies StackNavigationOptions;

// For a pop-up's stack and for its root route alike, or the page beneath disappears. Only the route moves: a stack's
// first card never does.
export const fixedPopUp = { ...popUp, gestureEnabled: false } satisfies StackNavigationOptions;
export const swipeablePopUp = { ...popUp, gestureEnabled: true } satisfies StackNavigationOptions;

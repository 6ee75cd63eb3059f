import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const FLOATING_BAR_HEIGHT = 53;

/** The floating tab bar's distance from the bottom edge. */
export const useFloatingBarOffset = () => Math.max(useSafeAreaInsets().bottom, 16);

/** How much a tab's list or floating button must keep free at the bottom to clear the floating bar. */
export const useFloatingBarClearance = () => useFloatingBarOffset() + FLOATING_BAR_HEIGHT + 12;

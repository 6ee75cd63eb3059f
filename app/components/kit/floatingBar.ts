import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const FLOATING_BAR_HEIGHT = 53;

/** The floating tab bar's distance from the bottom edge. */
export const useFloatingBarOffset = () => Math.max(useSafeAreaInsets().bottom, 16);

/** What lies under the floating bar keeps this much free. Screens get it through `useClearance`. */
export const useFloatingBarClearance = () => useFloatingBarOffset() + FLOATING_BAR_HEIGHT + 12;

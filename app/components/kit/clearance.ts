import { createContext, use } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Given by whatever changes the bottom edge: a tab bar, a page's footer, a sheet. `null` is the edge of the window,
 * where the home indicator lies.
 */
export const Clearance = createContext<number | null>(null);

/** The room to keep free at the bottom. `List`, `Scroller` and `Footer` do it themselves; a floating button asks. */
export function useClearance(): number {
  const { bottom } = useSafeAreaInsets();
  return use(Clearance) ?? bottom;
}

/** The style of a scrolling content, with the clearance added to its own bottom padding. */
export function cleared(style: StyleProp<ViewStyle>, clearance: number): StyleProp<ViewStyle> {
  const { paddingBottom, paddingVertical, padding } = StyleSheet.flatten(style) ?? {};
  return [style, { paddingBottom: Number(paddingBottom ?? paddingVertical ?? padding ?? 0) + clearance }];
}

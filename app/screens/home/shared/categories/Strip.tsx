/*
 * Provides one horizontal scroller for rows of tabs and categories, with the looks their items
 * share. The caller's style comes after the strip's own and so wins where both set a value.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Constants, Fonts } from '@/components';

/** A few things side by side, from the start edge. */
export function Strip({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  // With "handled", a tap on an item reaches it even while the keyboard is open.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.strip, style]}
      contentContainerStyle={styles.items}
    >
      {children}
    </ScrollView>
  );
}

/**
 * At 84 wide, an item leaves 2 on each side of an 80 wide picture.
 */
export const look = StyleSheet.create({
  pictured: { alignItems: 'center', gap: 5, width: 84 },
  name: { fontSize: Fonts.xs, color: Colors.darkGey, textAlign: 'center' },
  pill: {
    justifyContent: 'center',
    minHeight: 33,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.greyBoarder,
    backgroundColor: Colors.light,
  },
});

/**
 * A ScrollView grows by default; without the 0 the strip would take spare height in a column.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  items: { gap: 8, paddingHorizontal: 0.025 * Constants.width },
});

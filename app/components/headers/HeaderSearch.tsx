/*
 * Lays its children out in the middle of a strip about 64 points high that begins where the top
 * inset ends. The inset is added to the height and also used as top padding, so an inset of 47
 * gives a bar of 111. The caller's `style` comes last and can override either.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StatusBar } from '@/platform/statusBar';
import { Colors } from '@/theme';

type Props = PropsWithChildren<{ statusbar?: 'light' | 'dark'; style?: StyleProp<ViewStyle> }>;

/** A white bar under the status bar, for a picker's search field. */
export function HeaderSearch({ statusbar = 'dark', style, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { height: top + 64, paddingTop: top }, style]}>
      <StatusBar content={statusbar} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
    backgroundColor: Colors.light,
  },
});

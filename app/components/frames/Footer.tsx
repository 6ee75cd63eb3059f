import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme';

/** The bar under a form that holds its main button, clear of the home indicator. */
export function Footer({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: Math.max(bottom, 10) }, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: 10,
    paddingHorizontal: 15,
    backgroundColor: Colors.light,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
});

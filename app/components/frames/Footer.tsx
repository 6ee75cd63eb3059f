import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/theme';

import { useClearance } from '../kit/clearance';

/** The bar that holds the main button of a `Page` or a `Sheet`, clear of the bottom edge. */
export function Footer({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const clearance = useClearance();
  return <View style={[styles.bar, { paddingBottom: Math.max(clearance, 10) }, style]}>{children}</View>;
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

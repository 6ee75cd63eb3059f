import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Constants, Fonts } from '@/theme';

export type ButtonProps = { onPress?: () => void; style?: StyleProp<ViewStyle>; testID?: string };

/** The larger of two sizes, but for the narrowest phones. */
export const byScreenWidth = (wide: number, narrow: number) => (Constants.width > 320 ? wide : narrow);

export const BUTTON_GAP = 3;

export const look = StyleSheet.create({
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, borderRadius: 8 },
  /** Shares a row equally with its neighbours. */
  stretching: { flex: 1, marginHorizontal: BUTTON_GAP },
  label: { flexShrink: 1, fontSize: Fonts.m, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
  secondLine: { fontSize: Fonts.s, color: Colors.light, opacity: 0.8, textAlign: 'center' },
  disabled: { opacity: 0.8 },
});

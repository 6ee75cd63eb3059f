/*
 * Draws a bold caption, held to one line unless `wraps` is set. The caller's `style` comes last,
 * so it wins over `align` and `color`.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Colors, Fonts, type ColorName } from '@/theme';

import { Text } from '../kit/Text';

type Props = {
  text: string;
  align?: TextStyle['textAlign'];
  /**
   * A key of `Colors`, not a colour value.
   */
  color?: ColorName;
  wraps?: boolean;
  style?: StyleProp<TextStyle>;
};

export function Label({ text, align, color = 'royal', wraps, style }: Props) {
  return (
    <Text
      numberOfLines={wraps ? undefined : 1}
      style={[styles.label, align && { textAlign: align }, { color: Colors[color] }, style]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ label: { marginBottom: 6, fontSize: Fonts.m, fontWeight: 'bold' } });

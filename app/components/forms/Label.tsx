import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Colors, Fonts, type ColorName } from '@/theme';

import { Text } from '../kit/Text';

type Props = { text: string; align?: TextStyle['textAlign']; color?: ColorName; style?: StyleProp<TextStyle> };

export function Label({ text, align, color = 'royal', style }: Props) {
  return (
    <Text numberOfLines={1} style={[styles.label, align && { textAlign: align }, { color: Colors[color] }, style]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ label: { marginBottom: 6, fontSize: Fonts.m, fontWeight: 'bold' } });

/*
 * Centres an optional title over an optional subtitle, which becomes pressable when
 * `onSubtitleClick` is given. One `color` tints both texts.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, type ColorName } from '@/theme';

import { byScreenWidth } from '../buttons/look';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = {
  title?: string;
  subtitle?: string;
  onSubtitleClick?: () => void;
  color?: ColorName;
  /** Only for a subtitle that can be pressed. */
  bold?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The heading of a form. */
export function Intro({ title, subtitle, onSubtitleClick, color, bold, style }: Props) {
  // Without `color` this is undefined, which a style list ignores, so both texts keep their own
  // colours. Otherwise it comes after those and wins.
  const ink = color && { color: Colors[color] };
  // `!!` turns an empty subtitle into `false`, so no pressable area is drawn around nothing.
  const second = !!subtitle && (
    <Text style={[styles.subtitle, ink, bold && onSubtitleClick && styles.bold]}>{subtitle}</Text>
  );
  return (
    <View style={[styles.block, style]}>
      {!!title && (
        <Text role="heading" style={[styles.title, styles.bold, ink]}>
          {title}
        </Text>
      )}
      {second && onSubtitleClick ? <Touchable onPress={onSubtitleClick}>{second}</Touchable> : second}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  title: { fontSize: Fonts.xxl, color: Colors.assertive, textAlign: 'center' },
  subtitle: { fontSize: byScreenWidth(Fonts.l, Fonts.m), color: Colors.royal, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
});

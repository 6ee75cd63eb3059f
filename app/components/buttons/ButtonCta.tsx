/*
 * Draws a row whose background, disc, texts and chevron all follow from one colour name. The faded
 * background is a layer of its own beneath the content, because an opacity set on the row itself
 * would fade the texts and the icon with it. The row keeps no state and hands the press straight
 * to its caller.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Images, type ColorName, type ImageName, type Picture } from '@/theme';

import { Icon, iconNamed } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = {
  color: ColorName;
  icon?: Exclude<ImageName, 'registerBg'>;
  iconWidth?: number;
  /**
   * An empty string keeps the line's height with a blank, while `undefined` leaves the line out.
   * The same holds for `title`.
   */
  label?: string;
  title?: string;
  action?: string;
  onPress?: () => void;
};

/** A tinted row that invites to act. */
export function ButtonCta({ color, icon, iconWidth = 24, label, title, action, onPress }: Props) {
  const tint = { backgroundColor: Colors[color] };
  // The brand colour is too pale for text on its own tint.
  const ink = { color: color === 'positive' ? Colors.positivedarker : Colors[color] };
  // The picture is scaled to `iconWidth` with its proportions kept: 48 by 36 at a width of 24
  // becomes (24 / 48) * 36 = 18 high. If both measures are missing, it comes out square.
  const picture: Picture | undefined = icon && Images[icon];
  // Looked up by a name built from the colour; where there is no such icon, the row ends without a
  // chevron.
  const chevron = iconNamed(`chevron_right_large_${color}`);
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={[StyleSheet.absoluteFill, tint, { opacity: color === 'assertive' ? 0.15 : 0.2 }]} />
      {picture && (
        <View style={[styles.disc, tint]}>
          <Icon
            icon={picture}
            style={{ width: iconWidth, height: (iconWidth / (picture.w ?? 1)) * (picture.h ?? 1) }}
          />
        </View>
      )}
      <View style={styles.texts}>
        {label !== undefined && (
          <Text numberOfLines={1} style={[styles.label, ink]}>
            {label || ' '}
          </Text>
        )}
        {title !== undefined && (
          <Text numberOfLines={1} style={[styles.title, ink]}>
            {title || ' '}
          </Text>
        )}
      </View>
      {!!action && <Text style={[styles.action, ink]}>{action}</Text>}
      {chevron && <Icon icon={chevron} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 65,
    paddingHorizontal: 12,
    borderRadius: 10,
    overflow: 'hidden',
  },
  disc: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  label: { fontSize: Fonts.s, opacity: 0.8 },
  title: { fontSize: Fonts.l, fontWeight: 'bold' },
  action: { fontSize: Fonts.s, fontWeight: 'bold' },
});

/*
 * Draws a pressable tile whose title and subtitle lie on the picture, above a shade that keeps
 * them readable.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { tilePicture } from '@/rules/pictures';
import { Colors, Constants, Fonts } from '@/theme';

import { byScreenWidth } from '../buttons/look';
import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import type { CardProps } from './CardFrame';

type Props = Pick<CardProps, 'source' | 'title' | 'onPress'> & {
  subtitle?: string | null;
  /** The whole row instead of half of it. */
  fullWidth?: boolean;
  /** Leaves the picture undarkened. */
  transparant?: boolean;
  /**
   * Merged after the box's own style, so it can replace the height or the padding.
   */
  innerStyles?: StyleProp<ViewStyle>;
};

/**
 * Runs from clear at the top to half black at the bottom, where the texts sit.
 */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.5)'] as const;

/** A category's tile, for a row that wraps. */
export function SmallCard({ source, title, subtitle, fullWidth = false, transparant, onPress, innerStyles }: Props) {
  // Later children paint over earlier ones, so the picture, the shade and the texts must keep this
  // order.
  return (
    <Touchable onPress={onPress} style={[styles.tile, fullWidth && styles.wide]}>
      <View style={[styles.box, innerStyles]}>
        <RemoteImage uri={source && tilePicture(source, fullWidth, Constants.width)} style={StyleSheet.absoluteFill} />
        {!transparant && <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />}
        {!!title && <Text style={styles.title}>{title}</Text>}
        {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      </View>
    </Touchable>
  );
}

/**
 * The gaps are padding inside the 50%, so two tiles fill a row exactly; margins would make the
 * second one wrap. On a screen 400 wide the box is 184 / 172 * 90, about 96 high, and a full-width
 * tile keeps that height.
 */
const styles = StyleSheet.create({
  tile: { width: '50%', padding: 5 },
  wide: { width: '100%' },
  box: {
    height: ((Constants.width * 0.46) / 172) * 90,
    justifyContent: 'flex-end',
    padding: 10,
    borderRadius: 4,
    overflow: 'hidden',
  },
  title: {
    fontSize: byScreenWidth(Fonts.xl, Fonts.m),
    lineHeight: byScreenWidth(20, 16),
    fontWeight: 'bold',
    color: Colors.light,
  },
  subtitle: { fontSize: byScreenWidth(Fonts.xs, Fonts.xxs), color: Colors.light },
});

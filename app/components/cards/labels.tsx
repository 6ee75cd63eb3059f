/*
 * Draws the small marks that lie on cards and pictures: stars, coloured text chips, chips with an
 * icon, a folded corner marker and a word for new items. The chips share one base style, and a
 * kind, a colour or the caller's `style` is laid over it, in that order. All of it is drawn from
 * props alone, apart from the translations and the writing direction.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import type { LabelEntry } from '@/rules/activity/cards';
import { Colors, Fonts } from '@/theme';

import { Icon, iconNamed } from '../kit/Icon';
import { Text } from '../kit/Text';

type Styled = { style?: StyleProp<ViewStyle> };

export function Star({ star_style, size }: { star_style: 'fill' | 'outline'; size?: 'large' }) {
  return <Icon icon={`${star_style}_star`} size={size ? 15 : 10} />;
}

/**
 * A star is filled while its index is below `stars`: 3 fills indexes 0 to 2, and 3.5 fills index 3
 * too, so a fraction counts as a whole star. Zero fills none, and anything above 4 fills all five.
 * A screen reader meets one image with the number as given. The small width of 69 holds five stars
 * of 10 and a padding of 6, which leaves 13 to spread between them.
 */
export function RatingLabel({ stars, size, style }: Styled & { stars: number; size?: 'large' }) {
  return (
    <View
      accessible
      role="img"
      aria-label={t('a11y.rating', { rating: stars })}
      style={[styles.rating, { width: size ? 90 : 69 }, style]}
    >
      {[0, 1, 2, 3, 4].map((index) => (
        <Star key={index} star_style={index < stars ? 'fill' : 'outline'} size={size} />
      ))}
    </View>
  );
}

/**
 * Each pair is the background and then the text colour, the order in which `TextLabel` takes them
 * apart.
 */
const KINDS = {
  good: [Colors.positive, Colors.light],
  average: [Colors.energized, Colors.light],
  company: [Colors.stable, Colors.dark],
  deal: [Colors.yellow, Colors.dark],
  buy: [Colors.orange, Colors.light],
} as const;

type TextLabelProps = Styled & { title: string | number; type?: keyof typeof KINDS; lines?: number };

export function TextLabel({ title, type, lines = 1, style }: TextLabelProps) {
  // Without a `type` the chip takes the assertive pair. A background in `style` still wins over
  // it, but the text stays light, as the cashback and promo code chips rely on.
  const [backgroundColor, color] = (type && KINDS[type]) ?? [Colors.assertive, Colors.light];
  return (
    <View style={[styles.chip, { backgroundColor }, style]}>
      <Text numberOfLines={lines} style={[styles.text, { color }]}>
        {title}
      </Text>
    </View>
  );
}

type IconLabelProps = Styled & { type?: string; title?: string | null; color?: string };

export function IconLabel({ type, title, color = Colors.positive, style }: IconLabelProps) {
  const icon = iconNamed(type);
  // A label without a title draws nothing, even where its type has an icon.
  if (!title) return null;
  // In a right-to-left layout the sign is turned round, so '<5' becomes '>5'. Only the first '<'
  // of a title is replaced.
  return (
    <View style={[styles.chip, { backgroundColor: color }, style]}>
      {icon && <Icon icon={icon} tint={Colors.light} />}
      <Text numberOfLines={1} style={styles.text}>
        {direction.isRTL ? title.replace('<', '>') : title}
      </Text>
    </View>
  );
}

/** A card has room for two. */
export function LabelChips({ labels }: { labels?: readonly LabelEntry[] }) {
  // The cut comes before `IconLabel` looks at the names, so an entry without a name still uses up
  // one of the two places.
  return labels?.slice(0, 2).map(({ type, name }, index) => <IconLabel key={index} type={type} title={name} />);
}

/** Hangs over the lower edge of a picture; "left" is the start side. */
export function AUHLabel({ position }: { position: 'left' | 'right' }) {
  const atStart = position === 'left';
  // The marker sticks out by 3 at its side, and the fold, a square of 3, sits right above that
  // part. The corner between them has no radius, so that the two join without a gap.
  return (
    <View style={[styles.chip, styles.marker, atStart ? styles.markerAtStart : styles.markerAtEnd]}>
      <View style={[styles.fold, atStart ? { start: 0 } : { end: 0 }]} />
      <Text style={styles.text}>AUH</Text>
    </View>
  );
}

/** Stands inside a title's text. */
export const NewMark = () => <Text style={styles.new}>{`${t('labels.new').toUpperCase()} `}</Text>;

const styles = StyleSheet.create({
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: 3,
    borderRadius: 10,
    backgroundColor: Colors.light,
  },
  chip: {
    flexDirection: 'row',
    flexShrink: 1,
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    maxWidth: '100%',
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 3,
  },
  text: { flexShrink: 1, fontSize: Fonts.xxxs, lineHeight: 16, color: Colors.light },
  marker: { position: 'absolute', bottom: 5, backgroundColor: Colors.blue },
  markerAtStart: { start: -3, borderTopStartRadius: 0 },
  markerAtEnd: { end: -3, borderTopEndRadius: 0 },
  fold: { position: 'absolute', top: -3, width: 3, height: 3, backgroundColor: Colors.foldBlue },
  new: { color: Colors.assertive },
});

/*
 * Buttons that consist mainly of text, and the two rows that hold them. They keep no state: what
 * is active, loading or counted comes in through props. Their spacing works as a pair with the
 * group: stretching buttons and chips carry `BUTTON_GAP` on both sides, and `ButtonGroup` takes
 * the same amount off its ends, so the outer buttons line up with the content above and below.
 * `NewButtonGroup` is a strip that can scroll sideways and has no such correction.
 */
import type { PropsWithChildren, ReactElement } from 'react';
import {
  ActivityIndicator,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Colors, Constants, Fonts, type Picture } from '@/theme';

import { Icon, iconNamed } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { BUTTON_GAP, byScreenWidth, look, type ButtonProps } from './look';

type SecondaryProps = ButtonProps & { title: string | ReactElement; color?: string; 'aria-label'?: string };

/**
 * `color` reaches only a text title; an element is drawn as it comes and brings its own colours.
 */
export function SecondaryButton({ title, color = Colors.assertive, style, ...props }: SecondaryProps) {
  return (
    <Touchable {...props} style={[look.face, styles.secondary, style]}>
      {typeof title === 'string' ? <Text style={[look.label, styles.small, { color }]}>{title}</Text> : title}
    </Touchable>
  );
}

type DoubleLineProps = ButtonProps & {
  title?: string;
  subtitle?: string;
  loading?: boolean;
  /** Of the spinner. */
  color?: string;
  /**
   * Goes on to `Touchable` and also dims the button. `loading` does neither, so pass both where a
   * second press would do harm.
   */
  disabled?: boolean;
  secondary?: boolean;
};

/** Stretches along a row; in a column, pass `flex: 0` or put it into a `ButtonGroup`. */
export function DoubleLineButton(props: DoubleLineProps) {
  // The `secondary` background stands after the caller's `style` and so wins over a background
  // given there.
  const { title, subtitle, loading, color = Colors.light, secondary, style, ...touch } = props;
  // The spinner takes the place of both texts, so the title is given as the label for that time.
  // Otherwise the texts are there to be read out.
  return (
    <Touchable
      {...touch}
      aria-label={loading ? title : undefined}
      aria-busy={loading}
      style={[
        look.face,
        look.stretching,
        styles.doubleLine,
        style,
        secondary && styles.positive,
        touch.disabled && look.disabled,
      ]}
    >
      {loading ? (
        <ActivityIndicator color={color} />
      ) : (
        <>
          {!!title && <Text style={look.label}>{title}</Text>}
          {!!subtitle && (
            <Text numberOfLines={1} adjustsFontSizeToFit style={look.secondLine}>
              {subtitle}
            </Text>
          )}
        </>
      )}
    </Touchable>
  );
}

type ChipProps = ButtonProps & {
  title?: string;
  subtitle?: string | false;
  /**
   * The icon is last in the tree for both positions; "left" reverses the row instead. A name
   * without a picture leaves the chip with its text alone.
   */
  icon?: { name: string; position: 'left' | 'right' } | false;
  active?: boolean;
  secondary?: boolean;
  styles?: { text?: StyleProp<TextStyle> };
  adjustsFontSizeToFit?: boolean;
};

/** A chip. */
export function Button(props: ChipProps) {
  // `styles` is renamed because it would hide this module's own style sheet, which is needed
  // below.
  const { title, subtitle, icon, active, secondary, styles: own, adjustsFontSizeToFit = true, style, ...touch } = props;
  const picture = icon ? iconNamed(icon.name) : undefined;
  // `active` wins when `secondary` is set too. The quiet chip is 32 high and doesn't grow, while
  // the other two are 40 high and share out the free width. The caller's `style` is applied after
  // all of them.
  const kind = active
    ? [styles.stretchingChip, styles.active]
    : secondary
      ? styles.quietChip
      : [styles.stretchingChip, styles.plainChip];
  return (
    <Touchable
      {...touch}
      aria-selected={active}
      style={[look.face, styles.chip, icon && icon.position === 'left' && styles.iconFirst, kind, style]}
    >
      <View style={styles.shrinking}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit={adjustsFontSizeToFit}
          style={[look.label, styles.small, own?.text]}
        >
          {title}
        </Text>
        {!!subtitle && (
          <Text numberOfLines={1} style={[look.secondLine, own?.text]}>
            {subtitle}
          </Text>
        )}
      </View>
      {picture && <Icon icon={picture} tint={Colors.light} />}
    </Touchable>
  );
}

export function DoubleSquareButton({ title, onPress }: { title: string; onPress?: () => void }) {
  // The touch area takes half the width and the inner view draws the face, so the gaps between
  // tiles react to presses too. On a width of 375 a tile gets (375 - 20) / 2 = 177.5, and its face
  // 167.5 after the padding of 5 on each side. The limit of 50 per cent keeps two tiles in a row
  // when the parent is narrower.
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <View style={[look.face, styles.tileFace]}>
        <Text style={[look.label, styles.dark]}>{title}</Text>
      </View>
    </Touchable>
  );
}

type FilterProps = {
  title: string;
  count: number;
  icon?: Picture;
  onPress?: () => void;
  styles?: StyleProp<ViewStyle>;
};

export function FilterButton({ title, count, icon, onPress, styles: own }: FilterProps) {
  // The icon and the bubble share one place: a count of 0 shows the icon, if there is one, and any
  // other count shows the number.
  return (
    <Touchable onPress={onPress} style={[look.face, styles.pill, own]}>
      <Text style={styles.pillTitle}>{title}</Text>
      {count === 0 ? (
        icon && <Icon icon={icon} />
      ) : (
        <View style={[look.face, styles.bubble]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </Touchable>
  );
}

export function ButtonGroup({ multiline, children }: PropsWithChildren<{ multiline?: boolean }>) {
  // The margin of -3 cancels the outer buttons' own 3. Wrapped lines stand 2 * 3 = 6 apart, the
  // same as two neighbours with 3 each.
  return <View style={[styles.group, multiline && styles.wrapping]}>{children}</View>;
}

export function NewButtonGroup({ noscroll, children }: PropsWithChildren<{ noscroll?: boolean }>) {
  // With `noscroll` the content is set to the strip's full width, so that growing children have a
  // width to share; otherwise it is as wide as its children. "handled" lets a tap reach a button
  // while the keyboard is open, where the default would only close the keyboard.
  return (
    <ScrollView
      horizontal
      scrollEnabled={!noscroll}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={[styles.stripContent, noscroll && styles.fullWidth]}
    >
      {children}
    </ScrollView>
  );
}

/**
 * `strip` turns off growing and shrinking, because a `ScrollView` by default takes up the free
 * height of a column.
 */
const styles = StyleSheet.create({
  small: { fontSize: Fonts.s },
  dark: { color: Colors.dark },
  shrinking: { flexShrink: 1 },
  secondary: { minHeight: 34, paddingHorizontal: 12, backgroundColor: Colors.stable },
  doubleLine: {
    flexDirection: 'column',
    gap: 0,
    minHeight: byScreenWidth(50, 45),
    paddingHorizontal: 10,
    backgroundColor: Colors.assertive,
  },
  positive: { backgroundColor: Colors.positive },
  chip: { paddingHorizontal: 12, marginHorizontal: BUTTON_GAP },
  iconFirst: { flexDirection: 'row-reverse' },
  // Grows from its text's width, so that it also fits a row that scrolls or wraps.
  stretchingChip: { flexGrow: 1, flexShrink: 1, height: 40 },
  active: { backgroundColor: Colors.assertive },
  plainChip: { backgroundColor: Colors.positivedark, borderBottomWidth: 2, borderColor: Colors.positivedarker },
  quietChip: { height: 32, backgroundColor: 'rgba(50,50,50,0.3)' },
  tile: { width: (Constants.width - 20) / 2, maxWidth: '50%', padding: 5 },
  tileFace: { height: 50, backgroundColor: Colors.stable },
  pill: { height: 36, paddingHorizontal: 14, borderRadius: 18, backgroundColor: Colors.assertive },
  pillTitle: { flexGrow: 1, fontSize: Fonts.s, color: Colors.light },
  bubble: { minWidth: 20, height: 20, paddingHorizontal: 5, borderRadius: 10, backgroundColor: Colors.light },
  count: { fontSize: Fonts.xs, fontWeight: 'bold', color: Colors.assertive },
  group: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -BUTTON_GAP },
  wrapping: { flexWrap: 'wrap', rowGap: 2 * BUTTON_GAP },
  strip: { flexGrow: 0, flexShrink: 0 },
  stripContent: { alignItems: 'flex-start' },
  fullWidth: { width: '100%' },
});

/*
 * Builds the parts of a grouped list: bands and headings, rows, and what stands in a row.
 * `CellGroup` puts a `CellHeader` over a plain body, and `CellButton` wraps a `CellContent` in a
 * touchable. The other parts are combined by whoever uses them. Nothing here keeps state, so what
 * is drawn follows from the properties, the theme and the layout's direction.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle } from 'react-native';

import { direction } from '@/platform/direction';
import { priceText } from '@/rules/money/priceText';
import { Colors, Fonts, type Picture } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

/** As a title, it asks for a band without a text. */
const EMPTY = 'empty';

/**
 * `location` changes the look only when it is 'login'; other values draw the same as none.
 */
type HeaderProps = PropsWithChildren<{ title?: string; location?: string }>;

/**
 * The word 'empty' works in both places: as `title` it lowers the band from 40 to 20 and draws no
 * text, as `children` it leaves out the box at the end. It must be caught here, because a bare
 * string inside a `View` is an error in React Native. A missing title also draws no text, but
 * keeps the height of 40.
 */
export function CellHeader({ title, location, children }: HeaderProps) {
  return (
    <View style={[styles.band, location === 'login' && styles.loginBand, title === EMPTY && styles.lowBand]}>
      {!!title && title !== EMPTY && (
        <Text role="heading" numberOfLines={1} style={styles.bandTitle}>
          {title}
        </Text>
      )}
      {children !== EMPTY && <View style={styles.atEnd}>{children}</View>}
    </View>
  );
}

/**
 * Only an undefined title leaves out the band, and `button` goes with it. An empty string still
 * draws a band of full height, which suits a group that has a button but no words.
 */
export function CellGroup({ title, button, location, children }: HeaderProps & { button?: ReactNode }) {
  return (
    <View style={location === 'login' && styles.lineBelow}>
      {title !== undefined && (
        <CellHeader title={title} location={location}>
          {button}
        </CellHeader>
      )}
      <View style={styles.body}>{children}</View>
    </View>
  );
}

type SimpleHeaderProps = PropsWithChildren<{
  title?: string;
  icon?: Picture;
  iconTint?: string;
  iconStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
}>;

/**
 * The icon belongs to the title: when that is missing or 'empty', neither is drawn, while
 * `children` still stand at the end. 'empty' also keeps the heading at least 60 high; with no
 * title at all, the height is the padding of 14 above and below plus whatever `children` need.
 */
export function CellHeaderSimple({ title, icon, iconTint, iconStyle, titleStyle, children }: SimpleHeaderProps) {
  return (
    <View style={[styles.heading, title === EMPTY && styles.tallHeading]}>
      {!!title && title !== EMPTY && (
        <>
          {icon && <Icon icon={icon} tint={iconTint} style={iconStyle} />}
          <Text role="heading" style={[styles.headingTitle, titleStyle]}>
            {title}
          </Text>
        </>
      )}
      <View style={styles.atEnd}>{children}</View>
    </View>
  );
}

/**
 * Draws a line under the row unless it is `last`. The row doesn't know its place, so the caller
 * has to set this.
 */
export function CellRow({ last, children }: PropsWithChildren<{ last?: boolean }>) {
  return <View style={[styles.row, !last && styles.lineBelow]}>{children}</View>;
}

/**
 * The title stands at the start and `children` at the far end. Both may shrink, so a long title
 * and a long value share the width instead of one pushing the other out.
 */
export function CellContent({ title, children }: PropsWithChildren<{ title?: string }>) {
  return (
    <View style={styles.content}>
      {!!title && (
        <Text numberOfLines={1} style={styles.contentTitle}>
          {title}
        </Text>
      )}
      {!!children && <View style={styles.farPart}>{children}</View>}
    </View>
  );
}

/**
 * `text` becomes the far part of the `CellContent`, at half opacity. The whole row takes the tap,
 * not just the words.
 */
export function CellButton({ title, text, onPress }: { title?: string; text?: string; onPress?: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.wholeRow}>
      <CellContent title={title}>
        <Text numberOfLines={1} style={styles.faint}>
          {text}
        </Text>
      </CellContent>
    </Touchable>
  );
}

/**
 * Null and undefined count the same in these fields, so values can be handed over without being
 * converted first.
 */
type PaymentProps = {
  title?: string | null;
  subtitle?: string | null;
  /** Gives the sign and the colour; `amountFormatted` is its absolute value as a text. */
  amount?: number | null;
  amountFormatted?: string;
  currency?: string | null;
};

/**
 * `amount` decides between '+ ' with the positive colour and '- ' with the assertive one, while
 * the digits come from `amountFormatted`. For -5 with "5.00", the text "5.00" goes to `priceText`
 * with the sign '- '; a minus already in the text would be a second one. Zero, null and a missing
 * amount draw nothing at the end. The amount never shrinks, so a long title wraps, to two lines at
 * most, before the figures lose room.
 */
export function CellPayment({ title, subtitle, amount, amountFormatted, currency }: PaymentProps) {
  return (
    <View style={styles.content}>
      <View style={styles.payment}>
        {!!title && (
          <Text numberOfLines={2} style={styles.paymentTitle}>
            {title}
          </Text>
        )}
        {!!subtitle && <Text style={styles.paymentSubtitle}>{subtitle}</Text>}
      </View>
      {!!amount && (
        <Text style={[styles.amount, { color: amount > 0 ? Colors.positive : Colors.assertive }]}>
          {`${priceText(amountFormatted, 'asSent', { code: currency ?? '', isRTL: direction.isRTL }, { sign: amount > 0 ? '+ ' : '- ' })} `}
        </Text>
      )}
    </View>
  );
}

const line = StyleSheet.hairlineWidth;

/**
 * The components read these styles only while rendering, when the module has already loaded, so
 * they can stand below them. `textEnd` is read once, at loading: a later change of direction would
 * not move the amounts.
 */
const styles = StyleSheet.create({
  lineBelow: { borderBottomWidth: line, borderColor: Colors.stabledark },
  atEnd: { marginStart: 'auto' },
  body: { backgroundColor: Colors.light },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 40,
    paddingHorizontal: 15,
    backgroundColor: Colors.stable,
    borderTopWidth: line,
    borderBottomWidth: line,
    borderColor: Colors.stabledark,
  },
  loginBand: { backgroundColor: Colors.stablelight, borderTopWidth: 0 },
  lowBand: { minHeight: 20 },
  bandTitle: { flexShrink: 1, fontSize: Fonts.m, fontWeight: 'bold', color: Colors.royal },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 14,
    backgroundColor: Colors.light,
    borderTopWidth: line,
    borderColor: Colors.greyBoarder,
  },
  tallHeading: { minHeight: 60 },
  headingTitle: { flex: 1, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    backgroundColor: Colors.offWhite,
  },
  wholeRow: { flexGrow: 1, flexShrink: 1, flexDirection: 'row' },
  content: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  contentTitle: { flexShrink: 1, fontSize: Fonts.m, color: Colors.dark },
  farPart: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-end' },
  faint: { fontSize: Fonts.m, color: Colors.dark, opacity: 0.5 },
  payment: { flex: 1, gap: 2, paddingVertical: 10 },
  paymentTitle: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  paymentSubtitle: { fontSize: Fonts.s, color: Colors.royal },
  amount: { flexShrink: 0, fontSize: Fonts.m, fontWeight: 'bold', textAlign: direction.textEnd },
});

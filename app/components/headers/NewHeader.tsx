/*
 * Draws a row of round marks joined by short lines, between a left and a right slot. The row
 * starts with a cart for each entry of `ticketsStoreArr`, then ends with a logo or with a cart and
 * a credit card. `status` decides which mark is lit; without it the activity carts compare their
 * position with `DataStore.ticketIndex`. That index is read while rendering, so the component has
 * to stay an observer for the marks to follow it.
 */
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { StatusBar } from '@/platform/statusBar';
import { DataStore } from '@/stores';
import { Colors, Images } from '@/theme';

import { BackButton } from '../buttons/iconButtons';
import { Glyph, type GlyphName } from '../kit/Glyph';
import { Icon } from '../kit/Icon';
import { useIsInFront } from '../kit/useIsInFront';

/**
 * The colours alone would not tell a screen reader which step is current, so the label says it
 * too. `accessible` makes the circle and its glyph one element.
 */
function Mark({ glyph, label, current }: { glyph: GlyphName; label: string; current: boolean }) {
  return (
    <View
      accessible
      role="img"
      aria-label={current ? t('a11y.currentStep', { step: label }) : label}
      style={[styles.mark, current && styles.current]}
    >
      <Glyph name={glyph} size={18} color={current ? Colors.positivedark : Colors.stable} />
    </View>
  );
}

type Props = {
  /** Without one, the activity at `DataStore.ticketIndex` is the current step. */
  status?: 'summary' | 'checkout' | 'payment';
  /** A package's carts: each gets a mark. */
  ticketsStoreArr?: readonly unknown[];
  /** In place of the cart and payment marks. */
  logo?: boolean;
  /** A plain back button unless given. */
  left?: ReactNode;
  right?: ReactNode;
  statusbar?: 'light' | 'dark';
  style?: StyleProp<ViewStyle>;
};

/** The top bar of a purchase, with a mark for each of its steps. */
export const NewHeader = observer(function NewHeader(props: Props) {
  // Both 'checkout' and 'payment' light the credit card, and 'summary' lights the last cart. Any
  // status turns the activity carts off. Without one, a `ticketIndex` of 1 lights the second
  // activity cart, whose label carries the number 2 because labels count from one.
  const { status, ticketsStoreArr = [], logo, left = <BackButton light />, right, statusbar = 'dark', style } = props;
  const { top } = useSafeAreaInsets();
  // The status bar's look is shared by the whole app, so a header sets it only while its own
  // screen is in front.
  const isInFront = useIsInFront();
  return (
    <View style={[styles.bar, { paddingTop: top }, style]}>
      {isInFront && <StatusBar content={statusbar} />}
      <View style={styles.slot}>{left}</View>
      <View style={styles.steps}>
        {ticketsStoreArr.map((_, index) => (
          <Fragment key={index}>
            <Mark
              glyph="shopping-cart"
              label={t('a11y.activityStep', { number: index + 1 })}
              current={!status && DataStore.ticketIndex === index}
            />
            <View style={styles.line} />
          </Fragment>
        ))}
        {logo ? (
          <Icon icon={Images.logoLight} style={styles.logo} />
        ) : (
          <>
            <Mark glyph="shopping-cart" label={t('a11y.cartStep')} current={status === 'summary'} />
            <View style={styles.line} />
            <Mark glyph="credit-card" label={t('a11y.paymentStep')} current={status !== 'summary'} />
          </>
        )}
      </View>
      <View style={styles.slot}>{right}</View>
    </View>
  );
});

/**
 * Slots keep a width of 44 even when empty, so a missing `right` doesn't pull the steps off centre
 * beside a button of that width. The lines may shrink while the marks keep their 36 points, which
 * lets a longer row of carts fit.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, backgroundColor: Colors.positive },
  slot: { minWidth: 44 },
  steps: { flex: 1, height: 68, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 7 },
  mark: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.positiveIcon,
    boxShadow: `0 1px 4px ${Colors.shadow}`,
  },
  current: { backgroundColor: Colors.light },
  line: { flexShrink: 1, width: 16, height: 2, borderRadius: 1, backgroundColor: Colors.positive10 },
  logo: { width: 73, height: 30 },
});

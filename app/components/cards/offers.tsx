/*
 * Shows what an activity costs and saves: the old and current price of a deal, the cashback, a
 * promo code and a ribbon. `dealPriceOf` turns an activity into the `DealPrice` that
 * `TavoDealPriceLabel` draws, so the label can also serve data from elsewhere. The price and
 * cashback parts read `UserStore` while they render and are observers, so they redraw when the
 * observable values they read change.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { percentOff, wholeCashback } from '@/rules/activity/cards';
import { priceIfAny } from '@/rules/money';
import { DataStore, UserStore } from '@/stores';
import { Colors, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';
import type { Amount } from '@/types/ticket';

import { Text } from '../kit/Text';
import { TextLabel } from './labels';

export type DealPrice = {
  /** Asks for the saving in per cent. */
  percentage?: boolean | number | null;
  /**
   * Drawn as it stands, struck through. `dealPriceOf` puts the formatted price here, unlike in
   * `new`.
   */
  old?: Amount | null;
  /**
   * Serves the percentage and tells whether there is a current price at all; the text that is
   * drawn comes from `show`, and without that the price is left out.
   */
  new?: Amount | null;
  /** The text of the current price. */
  show?: string;
  /** The city that sells it. */
  tenant?: number | null;
};

const priceOf = (amount: Amount | null | undefined) => DataStore.formatPrice(priceIfAny(amount));

export const dealPriceOf = ({ percentage, original_price, price, tenant }: Activity): DealPrice => ({
  percentage,
  old: priceOf(original_price),
  new: price,
  show: priceOf(price),
  tenant,
});

type PriceProps = { data: DealPrice; style?: StyleProp<ViewStyle> };

export const TavoDealPriceLabel = observer(function TavoDealPriceLabel({ data, style }: PriceProps) {
  const { tenant } = data;
  // Null where no saving is asked for. Null and 0 both leave the suffix away, while 25 adds " (25%
  // off)" after the current price.
  const percent = data.percentage ? percentOff(data.old, data.new) : null;
  return (
    <View style={[styles.prices, style]}>
      {!!data.old && (
        <Text style={styles.oldPrice}>{UserStore.priceText(data.old, 'asSentCodeFirst', { tenant })}</Text>
      )}
      {!!data.new && !!data.show && (
        <Text style={styles.price}>
          {UserStore.priceText(data.show, 'asSentCodeFirst', { tenant, suffix: percent ? ` (${percent}% off)` : '' })}
        </Text>
      )}
    </View>
  );
});

export const CashbackChip = observer(function CashbackChip({ activity }: { activity: Activity }) {
  const cashback = wholeCashback(activity.cashback);
  // Compared with null and not by truth, so a cashback of 0 would not be hidden here.
  if (cashback === null) return null;
  const currency = UserStore.currencyOf(activity);
  return <TextLabel title={t('activity.cashback', { cashback, currency })} style={styles.cashback} />;
});

export function PromoCodeChip({ activity }: { activity: Activity }) {
  const code = activity.promo_code?.code;
  // The `!!` makes an empty code false, which React draws as nothing. An empty string would be a
  // bare text outside a `Text`, which React Native does not allow.
  return !!code && <TextLabel title={`${t('activity.Code')}:${code}`} style={styles.code} />;
}

/** Lies across the top-start corner of a picture that clips it. */
export const DealRibbon = ({ title }: { title: string }) => (
  <TextLabel type="buy" title={title} style={styles.ribbon} />
);

/**
 * The ribbon turns about its middle, which has to lie on the diagonal of the corner. Its width of
 * 80 from -23 puts the middle at 17 across, and its height of 18 (a line of 16 and twice 1 of
 * padding) from 8 puts it at 17 down. A change of width, padding or line height needs a new
 * `start` or `top`.
 */
const styles = StyleSheet.create({
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  oldPrice: {
    fontSize: Fonts.xxs,
    lineHeight: 15,
    fontWeight: 'bold',
    color: Colors.royal,
    textDecorationLine: 'line-through',
  },
  price: { fontSize: Fonts.s, lineHeight: 18, fontWeight: 'bold', color: Colors.orange },
  cashback: { backgroundColor: Colors.blue },
  code: { backgroundColor: Colors.goldDark },
  ribbon: {
    position: 'absolute',
    top: 8,
    start: -23,
    width: 80,
    borderRadius: 0,
    transform: [{ rotate: direction.isRTL ? '45deg' : '-45deg' }],
  },
});

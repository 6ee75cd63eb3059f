/*
 * Draws a ticket option as a pressable row, with its price in a coloured tag. Both components put
 * the item through `shownPrice`: the row takes from it only whether to speak of a deal, the tag
 * takes the amounts and the flags for the former price and the saving. `OptionPrice` is an
 * observer because it formats amounts through `UserStore`, so it follows the observable state read
 * there without a redraw of the row.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { shownPrice, type OptionPrices } from '@/rules/money/optionPrice';
import { UserStore } from '@/stores';
import { Colors, Fonts } from '@/theme';

import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = {
  data: {
    item: OptionPrices & { name: string };
    onPress?: () => void;
    /** Shown only for a discount in per cent. */
    sale?: string;
    /**
     * Only the value "rayna" makes the price read "from"; with null or anything else the price
     * stands alone.
     */
    book_now?: string | null;
    description?: string | null;
  };
  testID?: string;
};

type PriceProps = {
  item: OptionPrices;
  sale?: string;
  /** Others may cost more: it reads "from". */ isLowest?: boolean;
};

/** An option's price in its label, under the former price and the saving. */
export const OptionPrice = observer(function OptionPrice({ item, sale, isLowest }: PriceProps) {
  // `sale` goes in as a mere yes or no: its text has no effect on the amounts, and an empty string
  // counts as no sale. In a sale, a price of 90 gets the suffix and 89.5 doesn't; outside a sale
  // neither does.
  const { price, listPrice, isStruck, isSale } = shownPrice(item, !!sale);
  // The suffix stands for "no cents".
  const suffix = isSale && Number.isInteger(price) ? t('shared.amount.suffix') : '';
  // The former price depends on `undefined` alone, so a `listPrice` of 0 would still be drawn.
  // "From" gives way to a sale even when `isLowest` is set.
  return (
    <View style={styles.prices}>
      {listPrice !== undefined && (
        <Text style={[styles.before, isStruck && styles.struck]}>
          {UserStore.priceText(listPrice, 'shortCodeFirst')}
        </Text>
      )}
      {isSale && <Text style={styles.before}>{sale?.toUpperCase()}</Text>}
      <View style={styles.tag}>
        {!isSale && isLowest && <Text style={styles.from}>{t('shared.amount.from')}</Text>}
        <Text style={styles.price}>{UserStore.priceText(price, 'shortCodeFirst', { suffix })}</Text>
      </View>
    </View>
  );
});

/** One ticket option of an activity, with its price. */
export function BookButton({ data, testID }: Props) {
  const { item, onPress, sale, book_now, description } = data;
  // Needs the same arguments as the call in `OptionPrice`; otherwise the wording beside the clock
  // could disagree with the tag.
  const { isDeal } = shownPrice(item, !!sale);
  return (
    <Touchable testID={testID} onPress={onPress} style={styles.option}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.name}>{item.name}</Text>
          <View style={styles.buyLine}>
            <Icon icon="clock_orange" />
            <Text style={styles.buy}>{t(isDeal ? 'tickets.deal' : 'tickets.buy')}</Text>
          </View>
        </View>
        <OptionPrice item={item} sale={sale} isLowest={book_now === 'rayna'} />
        <Icon icon="chevron_right_orange" />
      </View>
      {!!description && <Text style={styles.description}>{description}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: { gap: 8, paddingVertical: 12, borderBottomWidth: 1, borderColor: Colors.stable },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  buyLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  buy: { flexShrink: 1, fontSize: Fonts.s, color: Colors.orange },
  prices: { alignItems: 'center', gap: 2 },
  before: { fontSize: Fonts.xs, fontWeight: 'bold', color: Colors.royal },
  struck: { textDecorationLine: 'line-through' },
  tag: {
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: Colors.orange,
  },
  from: { fontSize: Fonts.xxxs, color: Colors.light },
  price: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.light },
  description: { fontSize: Fonts.xs, color: Colors.royal },
});

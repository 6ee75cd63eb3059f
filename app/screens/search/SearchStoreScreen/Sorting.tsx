/*
 * Offers two ways to sort, each as a title that opens a panel of radio boxes. Choices are written
 * to `SearchStore`, and the titles show what was chosen. The panels open and close independently,
 * so both can be open, and choosing leaves its panel open.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, Icon, Text, Touchable, type GlyphName } from '@/components';
import { t } from '@/i18n';
import { SearchStore } from '@/stores';

import { FilterBox } from '../shared/FilterBox';

/**
 * `order` is the value the store is given, `text` a translation key. The store receives the
 * translated text as well and returns it as `orderText` for the title.
 */
const ORDERS = [
  { order: 'total_favorites', text: 'filters.sorting.popular' },
  { order: 'distance', text: 'filters.sorting.distance' },
  { order: 'average_rating', text: 'filters.sorting.stars' },
] as const;
const PRICE_ORDERS = [
  { order: 'low_to_high', text: 'filters.lowtohigh', glyph: 'arrow-up' },
  { order: 'high_to_low', text: 'filters.hightolow', glyph: 'arrow-down' },
] as const;

type OpenerProps = { title: string; glyph: GlyphName; isOpen: boolean; setOpen: (isOpen: boolean) => void };

/**
 * Holds no state: it asks its owner for the opposite of what it was given, so title and panel
 * cannot disagree.
 */
function Opener({ title, glyph, isOpen, setOpen }: OpenerProps) {
  return (
    <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.cell}>
      <Text style={styles.text}>{title}</Text>
      <Glyph name={glyph} size={14} color={Colors.positivedarker} />
    </Touchable>
  );
}

export const Sorting = observer(function Sorting() {
  const [showsOrders, setShowsOrders] = useState(false);
  const [showsPrices, setShowsPrices] = useState(false);
  // Holds the entry itself, not just its order, because the title needs its text and glyph as
  // well. The ticked box is found by identity, so only entries of `PRICE_ORDERS` may be put here;
  // a copy would tick nothing.
  const [price, setPrice] = useState<(typeof PRICE_ORDERS)[number]>(PRICE_ORDERS[0]);

  // The store takes the order for searching, the local state redraws title and boxes.
  function choosePrice(chosen: typeof price) {
    SearchStore.set({ price_order: chosen.order });
    setPrice(chosen);
  }

  // Before a choice the title reads as the popular order while `SearchStore.order` may still be
  // empty, in which case no box is ticked. The ticks follow `order`, the title follows
  // `orderText`.
  const orderText = SearchStore.orderText || t('filters.sorting.popular');
  return (
    <>
      <View style={styles.row}>
        <View style={styles.cell}>
          <Icon icon="sortPositive" />
          <Text style={[styles.text, styles.bold]}>{t('filters.sort_by')}</Text>
        </View>
        <Opener title={orderText} glyph="chevron-down" isOpen={showsOrders} setOpen={setShowsOrders} />
        <Opener title={t(price.text)} glyph={price.glyph} isOpen={showsPrices} setOpen={setShowsPrices} />
      </View>
      {showsOrders && (
        <View role="radiogroup" style={styles.panel}>
          {ORDERS.map(({ order, text }) => (
            <FilterBox
              key={order}
              role="radio"
              title={t(text)}
              active={SearchStore.order === order}
              onPressBox={() => SearchStore.updateOrder(order, t(text))}
              style={styles.box}
            />
          ))}
        </View>
      )}
      {showsPrices && (
        <View role="radiogroup" style={styles.panel}>
          {PRICE_ORDERS.map((one) => (
            <FilterBox
              key={one.order}
              role="radio"
              title={t(one.text)}
              active={one === price}
              onPressBox={() => choosePrice(one)}
              style={styles.box}
            />
          ))}
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: 50,
    paddingHorizontal: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
  cell: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { flexShrink: 1, fontSize: Fonts.s, color: Colors.dark },
  bold: { fontWeight: 'bold' },
  panel: { flexDirection: 'row', gap: 8, paddingTop: 8, paddingHorizontal: 15 },
  box: { flex: 1, marginBottom: 0 },
});

/*
 * Shows a price per row, with the adult price last. `priceLinesOf` gives each term its unit and
 * ages, and `Row` turns the amount into text.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Text } from '@/components';
import { t } from '@/i18n';
import { amountOf } from '@/rules/money';
import { UserStore } from '@/stores';
import type { TermPrice } from '@/types/activity';
import type { Amount } from '@/types/ticket';

import { priceLinesOf } from './scheduleTexts';

/**
 * The adult row is left out when its amount is 0, while a term priced at 0 keeps its row and reads
 * as free.
 */
export function PriceTable({ prices, adultPrice }: { prices: TermPrice[]; adultPrice?: Amount | null }) {
  return (
    <View style={styles.table}>
      <Text style={styles.title}>{t('shared.pricing')}</Text>
      {prices.map((row, index) => (
        <Row key={index} {...priceLinesOf(row)} price={row.price} />
      ))}
      {amountOf(adultPrice) !== 0 && <Row unit={t('shared.adult')} price={adultPrice} />}
    </View>
  );
}

/**
 * The observer is the row, not the table, because the price text comes from the user store: a
 * change there redraws the rows alone. Amounts that are not above 0 read as free.
 */
const Row = observer(function Row({ unit, ages, price }: { unit: string; ages?: string; price?: Amount | null }) {
  return (
    <View style={styles.row}>
      <Text style={[styles.text, styles.unit]}>{unit}</Text>
      {!!ages && <Text style={styles.text}>{ages}</Text>}
      <Text style={styles.price}>{amountOf(price) > 0 ? UserStore.priceText(price, 'short') : t('activity.free')}</Text>
    </View>
  );
});

/**
 * Only the unit grows, which pushes the ages and the price to the end of the row.
 */
const styles = StyleSheet.create({
  table: { gap: 8, padding: 15 },
  title: { fontSize: 14, fontWeight: 'bold', color: Colors.dark },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { fontSize: Fonts.s, color: Colors.royal },
  unit: { flex: 1 },
  price: { fontSize: 14, fontWeight: 'bold', color: Colors.positivedarker },
});

/*
 * Shows an amount between two optional small lines, in a column that shares its row evenly with
 * its neighbours. With `currency` the amount is worded by `UserStore.priceText`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { UserStore } from '@/stores';
import { Colors, Fonts } from '@/theme';

import { Text } from '../kit/Text';

type Props = {
  title?: string | number;
  supertitle?: string;
  subtitle?: string;
  /** Shows `title` as money. */
  currency?: boolean;
  /**
   * Leaves out the dividing line at the column's end edge.
   */
  last?: boolean;
};

/** One column of a row of prices. */
export const PriceBlock = observer(function PriceBlock({ title, supertitle, subtitle, currency, last }: Props) {
  // Without `currency` this is falsy and `title` is shown as it came. The check below is against
  // undefined, so a price of 0 is still drawn.
  const money = currency && UserStore.priceText(title, 'short');
  return (
    <View style={[styles.column, !last && styles.divided]}>
      {!!supertitle && <Text style={styles.small}>{supertitle}</Text>}
      {title !== undefined && <Text style={styles.amount}>{money || title}</Text>}
      {!!subtitle && <Text style={styles.small}>{subtitle}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center', gap: 2, padding: 8 },
  divided: { borderEndWidth: StyleSheet.hairlineWidth, borderColor: Colors.stabledark },
  small: { fontSize: Fonts.xs, color: Colors.royal, textAlign: 'center' },
  amount: { fontSize: Fonts.l, fontWeight: 'bold', color: Colors.assertive, textAlign: 'center' },
});

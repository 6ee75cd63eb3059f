/*
 * Shows a label with an amount in riyals beside it, for the loyalty panel and the redeem dialog.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { priceText } from '@/rules/money/priceText';

import { Text } from '../../kit/Text';
import { orderLook as look } from '../orderLook';

/** Points are counted in riyals, whatever the city's currency. */
export function RiyalLine({ label, amount }: { label: string; amount: number }) {
  // Built in each render from the translated currency name and the reading direction, and handed
  // to `priceText` in place of the account's currency.
  const riyals = { code: t('loyalty.SAR'), isRTL: direction.isRTL };
  return (
    <View style={look.row}>
      <Text style={look.label}>{label}</Text>
      <Text style={[look.value, styles.amount]}>{priceText(amount, 'asSent', riyals)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ amount: { fontWeight: 'bold' } });

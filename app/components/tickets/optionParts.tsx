// What the option rows of both generations of the ticket screen are made of.
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { amountOf } from '@/rules/money';
import { UserStore } from '@/stores';
import { Colors, Fonts } from '@/theme';
import type { Amount, TicketFields, TicketOption } from '@/types/ticket';

import { Stepper } from '../forms/Stepper';
import { Text } from '../kit/Text';

export type CountField = 'adults' | 'childs';

export type OptionRowProps = {
  option: TicketOption;
  activity: Pick<TicketFields, 'book_now'>;
  /** Locked and pale, until the options that it depends on are chosen. */
  disabled?: boolean;
  onChangeText: (count: number, field: CountField, step: number) => void;
};

/** The supplier prices and counts adults and children apart; the others sell one kind of ticket to an option. */
export const countsChildren = ({ activity, disabled }: OptionRowProps) =>
  !disabled && activity.book_now !== 'tavo' && activity.book_now !== 'booking_platform';

const KINDS = { adults: 'adult', childs: 'child' } as const;

export const labelOf = (field: CountField) => t(`reservation.${KINDS[field]}`);

export const timesLabelOf = (option: TicketOption) => `${t('reservation.pick_time')}: ${option.name}`;

type PriceProps = OptionRowProps & { field?: CountField; color: string };

/** Without a `field`, the option's own price, beside which a former one stands only if it was higher. */
export const Price = observer(function Price({ option, disabled, field, color }: PriceProps) {
  const kind = KINDS[field ?? 'adults'];
  const [now, before] = [option[`price_${kind}`], option[`original_price_${kind}`]];
  const showsBefore = !disabled && amountOf(before) > (field ? 0 : amountOf(now));
  const priced = (amount?: Amount | null) =>
    amountOf(amount) ? UserStore.priceText(amount, 'full') : UserStore.currency;
  return (
    <View style={styles.prices}>
      <Text style={[styles.price, { color }]}>{priced(now)}</Text>
      {showsBefore && <Text style={styles.former}>{priced(before)}</Text>}
    </View>
  );
});

type CountProps = OptionRowProps & { field?: CountField; round?: boolean };

/** Without a `field`, the option's only count. */
export const Count = observer(function Count({ option, disabled, onChangeText, field, round }: CountProps) {
  const counted = field ?? 'adults';
  const count = option[counted];
  const change = (next: number) => onChangeText(next, counted, next - count);
  return (
    <Stepper
      name={field ? `${option.name}, ${labelOf(field)}` : (option.name ?? '')}
      count={count}
      round={round}
      onChange={option.isRequired || disabled ? undefined : change}
    />
  );
});

export const optionLook = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  locked: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  kind: { fontSize: Fonts.s, color: Colors.royal },
  note: { fontSize: Fonts.s, color: Colors.orange },
});

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  price: { fontSize: Fonts.s, fontWeight: 'bold' },
  former: { fontSize: Fonts.xs, color: Colors.royalLight, textDecorationLine: 'line-through' },
});

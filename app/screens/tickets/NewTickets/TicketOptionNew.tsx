/*
 * Draws one option of an order as a card with its name, prices and steppers. An unlocked option of
 * a 'rayna' cart gets separate rows for adults and children and a strip of time slots; any other
 * case gets a single row that counts adults. Counts go back through order.setCount and slots
 * through order.cart.selectSupplierSlot, so the components keep no state of their own and redraw
 * from the stores.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, Icon, Stepper, Text } from '@/components';
import { t } from '@/i18n';
import { isChosen } from '@/rules/booking/options';
import { amountOf, formatMoney } from '@/rules/money';
import { UserStore } from '@/stores';
import type { CartOption } from '@/stores/tickets';
import type { Amount } from '@/types/ticket';

import { look } from './look';
import type { Order } from './Order';
import { TimeChip } from './TimeChip';

type Props = { order: Order; option: CartOption };

/**
 * An amount that comes to 0 is left out, and the currency stands alone after the space.
 */
const priced = (amount?: Amount | null) => `${amountOf(amount) ? formatMoney(amount) : ''} ${UserStore.currency}`;

/**
 * The struck-through price appears whenever the amount before is above 0. It isn't compared with
 * the present price here, so a caller that wants such a condition must pass null, as the single
 * row does.
 */
function Price({ now, before }: { now?: Amount | null; before?: Amount | null }) {
  return (
    <View style={styles.prices}>
      <Text style={styles.price}>{priced(now)}</Text>
      {amountOf(before) > 0 && <Text style={styles.former}>{priced(before)}</Text>}
    </View>
  );
}

/**
 * A required or locked option still shows its count, but its stepper gets no onChange and so can't
 * call order.setCount. It observes the option itself, because Persons, which sits between it and
 * the card, is not an observer.
 */
const Count = observer(function Count(props: Props & { field: 'adults' | 'childs'; name: string }) {
  const { order, option, field, name } = props;
  const isFixed = option.isRequired || !option.visible;
  const change = (count: number) => order.setCount(option, field, count);
  return <Stepper name={name} count={option[field]} onChange={isFixed ? undefined : change} />;
});

/** The supplier prices and counts adults and children apart. */
function Persons({ field, ...props }: Props & { field: 'adults' | 'childs' }) {
  const { option } = props;
  // The count fields and the price fields are spelled differently: 'childs' becomes 'child', which
  // then selects price_child, original_price_child and the label reservation.child.
  const kind = field === 'adults' ? 'adult' : 'child';
  const label = t(`reservation.${kind}`);
  return (
    <View style={look.row}>
      <Icon icon={kind === 'adult' ? 'manIcon' : 'childIcon'} style={styles.person} />
      <View style={styles.texts}>
        <Text style={styles.kind}>{label}</Text>
        <Price now={option[`price_${kind}`]} before={option[`original_price_${kind}`]} />
      </View>
      <Count {...props} field={field} name={`${option.name}, ${label}`} />
    </View>
  );
}

const SupplierSlots = observer(function SupplierSlots({ order, option }: Props) {
  // Comes before the test for an empty list, so that the note about missing times can't appear
  // while they are still being checked.
  if (option.checkingTimes) {
    return (
      <ActivityIndicator aria-label={t('reservation.checking_timeslots')} color={Colors.positive} style={styles.wait} />
    );
  }
  if (option.availableTimes.length === 0) {
    // An empty list is worth a note only if times were expected: the cart needs a date, the option
    // has one and is chosen, and its tour item uses time slots. Otherwise the strip is simply
    // absent.
    const wereAskedFor = order.cart.needsDate && option.date && isChosen(option) && option.tour_item?.is_time_slot;
    return wereAskedFor ? <Text style={look.note}>There is no available times for this event</Text> : null;
  }
  // Sorting works in place, so a copy keeps rendering from reordering the store's list. The ids
  // are compared as numbers: 9 comes before 10, where comparing them as text would put 10 first.
  const slots = [...option.availableTimes].sort((a, b) => Number(a.timeSlotId) - Number(b.timeSlotId));
  return (
    <View role="radiogroup" aria-label={`${t('reservation.pick_time')}: ${option.name}`} style={look.row}>
      <Glyph name="clock" size={16} color={Colors.royal} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.row}>
        {slots.map((slot) => (
          <TimeChip
            key={slot.timeSlotId}
            time={slot.timeSlot}
            chosen={slot.timeSlotId === option.tourTimeSlotId}
            onPress={() => order.cart.selectSupplierSlot(option, slot)}
          />
        ))}
      </ScrollView>
    </View>
  );
});

/** One option of the order. It is locked, and pale, until the options that it depends on are chosen. */
export const TicketOptionNew = observer(function TicketOptionNew(props: Props) {
  const { order, option } = props;
  const card = [look.card, isChosen(option) && styles.chosen, !option.visible && styles.locked];
  const name = <Text style={styles.name}>{option.name}</Text>;

  // A locked option of a 'rayna' cart falls through to the single row below, so its slots and
  // child price stay hidden until it is unlocked. In this branch a child price of 0 still gets its
  // row, while an undefined one doesn't.
  if (order.cart.type === 'rayna' && option.visible) {
    return (
      <View style={card}>
        {name}
        <Persons {...props} field="adults" />
        {option.price_child !== undefined && amountOf(option.price_child) >= 0 && <Persons {...props} field="childs" />}
        <SupplierSlots {...props} />
      </View>
    );
  }

  // With 120 before and 100 now, the 120 is struck through. Equal prices, or a locked option, show
  // just the present one.
  const isReduced = option.visible && amountOf(option.original_price_adult) > amountOf(option.price_adult);
  return (
    <View style={[card, look.row]}>
      <View style={styles.texts}>
        {name}
        <Price now={option.price_adult} before={isReduced ? option.original_price_adult : null} />
      </View>
      <Count {...props} field="adults" name={option.name ?? ''} />
    </View>
  );
});

const styles = StyleSheet.create({
  chosen: { borderColor: Colors.positive, backgroundColor: Colors.stablepositivelight },
  locked: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  kind: { fontSize: Fonts.s, color: Colors.royal },
  person: { width: 16 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  price: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.dustyRose },
  former: { fontSize: Fonts.xs, color: Colors.royalLight, textDecorationLine: 'line-through' },
  wait: { height: 36 },
});

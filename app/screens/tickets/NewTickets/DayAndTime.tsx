/*
 * Lets the buyer choose the day and, for carts of type `booking_platform`, the time. Pressing the
 * field runs `order.pickDay`, which opens the date picker; the choice comes back through
 * `order.day`. Times appear only once there is a day.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors, Glyph, Icon, StatusView, Text, TimeChips, Touchable } from '@/components';
import { t } from '@/i18n';
import { shortDay } from '@/rules/dates/calendar';

import { look } from './look';
import type { Order } from './Order';

/** The booking platform has one time for the whole order. */
const PlatformSlots = observer(function PlatformSlots({ order }: { order: Order }) {
  const { loadingSlots, slotsFailed, activity, selectedTime } = order.cart;
  // The order of these checks matters: loading hides an earlier outcome, and a failure has to be
  // caught before the empty list, or it would read as no availability.
  if (loadingSlots) return <ActivityIndicator accessibilityLabel={t('a11y.loading')} color={Colors.positive} />;
  if (slotsFailed) return <StatusView failed onRetry={() => order.cart.loadPlatformSlots()} />;
  // Covers a missing activity, missing slots and an empty list alike.
  if (!activity?.timeslots?.length) return <Text style={look.note}>{t('reservation.no_availability')}</Text>;
  return (
    <TimeChips
      label={t('reservation.pick_time')}
      times={activity.timeslots.map((slot) => ({
        time: slot.time,
        chosen: slot.id === selectedTime?.id,
        // Goes through the order, not the cart, so that a refused slot brings up an alert.
        onPress: () => order.selectPlatformSlot(slot),
      }))}
    />
  );
});

export const DayAndTime = observer(function DayAndTime({ order }: { order: Order }) {
  // `day` is empty for a date the activity can't take, so the field then shows the hint again.
  const { day, cart } = order;
  const hint = t('reservation.pick_date');
  return (
    <View style={look.section}>
      <Touchable
        aria-label={day ? `${hint}, ${shortDay(day)}` : hint}
        onPress={order.pickDay}
        style={[look.row, look.field]}
      >
        <Icon icon="calendar_small_Filled" size={18} />
        <Text style={[look.label, !!day && styles.day]}>{day ? shortDay(day) : hint}</Text>
        <Glyph name="chevron-down" color={Colors.royal} />
      </Touchable>
      {!!day && cart.type === 'booking_platform' && <PlatformSlots order={order} />}
    </View>
  );
});

const styles = StyleSheet.create({
  day: { fontWeight: 'bold', color: Colors.dark },
});

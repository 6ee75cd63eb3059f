/*
 * Draws the date field of an order and, for the booking platform, the times on the chosen day. The
 * outer component decides whether a date is needed at all and opens the date picker; the slot list
 * appears once a day is set. The picker gets no callback: the day is read from the order, and the
 * observers redraw when it changes.
 */
import type { Dayjs } from 'dayjs';
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { shortDay } from '@/rules/dates/calendar';
import { useNav } from '@/services/navigation';
import type { Order } from '@/stores';
import { Colors } from '@/theme';

import { StatusView } from '../frames/StatusView';
import { Glyph } from '../kit/Glyph';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { orderLook as look } from './orderLook';
import { OrderSection } from './orderParts';
import { TimeChips } from './TimeChips';

/**
 * Before a day is picked the hint fills the field. Afterwards the field shows only the day, so the
 * spoken label keeps the hint in front of it.
 */
export function DayField({ day, onPress }: { day: Dayjs | null; onPress: () => void }) {
  const hint = t('reservation.pick_date');
  return (
    <Touchable aria-label={day ? `${hint}, ${shortDay(day)}` : hint} onPress={onPress} style={[look.row, look.field]}>
      <Icon icon="calendar_small_Filled" size={18} />
      <Text style={[look.label, !!day && styles.day]}>{day ? shortDay(day) : hint}</Text>
      <Glyph name="chevron-down" color={Colors.royal} />
    </Touchable>
  );
}

/** The booking platform has one time for the whole order. */
const PlatformSlots = observer(function PlatformSlots({ order }: { order: Order }) {
  // The order of the checks matters: loading wins over an earlier failure, and a failure over an
  // empty list, so that "no availability" appears only when neither applies.
  const { loadingSlots, slotsFailed, activity, selectedTime } = order.cart;
  if (loadingSlots) return <ActivityIndicator accessibilityLabel={t('a11y.loading')} color={Colors.positive} />;
  if (slotsFailed)
    return <StatusView load={{ loading: false, failed: true, reload: () => order.cart.loadPlatformSlots() }} />;
  // Covers a missing activity, a missing slot list and an empty one alike.
  if (!activity?.timeslots?.length) return <Text style={look.note}>{t('reservation.no_availability')}</Text>;
  return (
    <TimeChips
      label={t('reservation.pick_time')}
      times={activity.timeslots.map((slot) => ({
        time: slot.time,
        chosen: slot.id === selectedTime?.id,
        // The whole slot goes to the order, while the chip is marked as chosen by comparing ids.
        onPress: () => order.selectPlatformSlot(slot),
      }))}
    />
  );
});

/** The day, and the booking platform's slots on it. Nothing for tickets that hold on any day. */
export const DayAndTime = observer(function DayAndTime({ order, title }: { order: Order; title?: string }) {
  const nav = useNav();
  const { day, cart } = order;
  if (!cart.needsDate) return null;

  // The preset runs before the picker opens, and dayLimits is read after it, at the tap, so the
  // picker gets the limits as they stand then.
  function pickDay() {
    order.presetDay();
    nav.open('ModalNavigator', { screen: 'Datepicker', params: { reservation: true, ...order.dayLimits } });
  }

  return (
    <OrderSection title={title}>
      <DayField day={day} onPress={pickDay} />
      {!!day && cart.type === 'booking_platform' && <PlatformSlots order={order} />}
    </OrderSection>
  );
});

const styles = StyleSheet.create({
  day: { fontWeight: 'bold', color: Colors.dark },
});

import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors, Glyph, Icon, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { shortDay } from '@/rules/dates/calendar';

import { look } from './look';
import type { Order } from './Order';
import { TimeChip } from './TimeChip';

/** The booking platform has one time for the whole order. */
const PlatformSlots = observer(function PlatformSlots({ order }: { order: Order }) {
  const { loadingSlots, activity, selectedTime } = order.cart;
  if (loadingSlots) return <ActivityIndicator aria-label={t('a11y.loading')} color={Colors.positive} />;
  if (!activity?.timeslots?.length) return <Text style={look.note}>{t('reservation.no_availability')}</Text>;
  return (
    <View role="radiogroup" aria-label={t('reservation.pick_time')} style={styles.slots}>
      {activity.timeslots.map((slot) => (
        <TimeChip
          key={slot.id}
          time={slot.time}
          chosen={slot.id === selectedTime?.id}
          onPress={() => order.selectPlatformSlot(slot)}
          style={styles.slot}
        />
      ))}
    </View>
  );
});

export const DayAndTime = observer(function DayAndTime({ order }: { order: Order }) {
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
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  slot: { flexGrow: 1, flexBasis: '22%' },
});

/*
 * Draws one option of an order as a card, highlighted once it is chosen. An option that counts
 * children gets a row for adults, possibly one for children, and its time slots; any other gets a
 * single price and counter. The times part goes through checking, failed, empty and filled in that
 * order, so that just one of them is on screen.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { hasLostTimes, isChosen, lacksFreeSlot } from '@/rules/booking/options';
import { amountOf } from '@/rules/money';
import { Colors } from '@/theme';
import type { SupplierSlot } from '@/types/ticket';

import { Icon } from '../kit/Icon';
import { StatusView } from '../frames/StatusView';
import { Text } from '../kit/Text';
import {
  Count,
  countsChildren,
  labelOf,
  optionLook as look,
  Price,
  timesLabelOf,
  type CountField,
  type OptionRowProps,
} from './optionParts';
import { TimeChips } from './TimeChips';

type Props = OptionRowProps & {
  /**
   * Only needsDate is read, so any object with that flag will do.
   */
  ticketsStore: { needsDate: boolean };
  onTimeSlotPress: (slot: SupplierSlot) => void;
  reloadTimes: () => void;
};

/**
 * One line for adults or children: the field chooses the icon, the caption, the price and the
 * count.
 */
function Persons(props: OptionRowProps & { field: CountField }) {
  return (
    <View style={look.line}>
      <Icon icon={props.field === 'adults' ? 'manIcon' : 'childIcon'} style={styles.person} />
      <View style={look.texts}>
        <Text style={look.kind}>{labelOf(props.field)}</Text>
        <Price {...props} color={Colors.dustyRose} />
      </View>
      <Count {...props} />
    </View>
  );
}

const Times = observer(function Times({ option, ticketsStore, onTimeSlotPress, reloadTimes }: Props) {
  // Checking comes first, so a spinner replaces the old chips, and no slot can be tapped until the
  // check ends.
  if (option.checkingTimes) {
    return (
      <ActivityIndicator
        accessibilityLabel={t('reservation.checking_timeslots')}
        color={Colors.positive}
        style={styles.wait}
      />
    );
  }
  if (hasLostTimes(option)) return <StatusView load={{ loading: false, failed: true, reload: reloadTimes }} />;
  // An empty list is explained only for an order that needs a date and an option that lacks a free
  // slot. Otherwise nothing is drawn, since having no times is then no news for the buyer.
  if (option.availableTimes.length === 0) {
    return ticketsStore.needsDate && lacksFreeSlot(option) ? (
      <Text style={look.note}>{t('tickets.no_times')}</Text>
    ) : null;
  }
  // The chosen chip is found by the slot's id, not by its displayed time, so two slots with the
  // same time stay distinct.
  return (
    <TimeChips
      inLine
      label={timesLabelOf(option)}
      times={option.availableTimes.map((slot) => ({
        time: slot.timeSlot,
        chosen: slot.timeSlotId === option.tourTimeSlotId,
        onPress: () => onTimeSlotPress(slot),
      }))}
    />
  );
});

/** One option of an order on the newer ticket screen. */
export const TicketOptionNew = observer(function TicketOptionNew(props: Props) {
  const { option, disabled } = props;
  // Later styles win, so the chosen border replaces the grey one, and the locked look goes over
  // both.
  const card = [styles.card, isChosen(option) && styles.chosen, disabled && look.locked];
  const name = <Text style={look.name}>{option.name}</Text>;

  // The children's row needs a price that amounts to 0 or more. A price of 0 still shows the row,
  // while a missing or negative one, such as -1, hides it.
  if (countsChildren(props)) {
    return (
      <View style={card}>
        {name}
        <Persons {...props} field="adults" />
        {option.price_child !== undefined && amountOf(option.price_child) >= 0 && <Persons {...props} field="childs" />}
        <Times {...props} />
      </View>
    );
  }
  // Without separate children there is one price and one counter, and no times are drawn.
  return (
    <View style={[card, look.line]}>
      <View style={look.texts}>
        {name}
        <Price {...props} color={Colors.dustyRose} />
      </View>
      <Count {...props} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderRadius: 12, borderWidth: 1, borderColor: Colors.greyBoarder },
  chosen: { borderColor: Colors.positive, backgroundColor: Colors.stablepositivelight },
  person: { width: 16 },
  wait: { height: 36 },
});

/*
 * Draws one option of an order as a row, in one of two shapes. An option that counts children gets
 * adults and children side by side with its times below; any other gets a single price and counter
 * on one line, without times. The times part shows a retry, a note, the chips or nothing,
 * depending on the option's state.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { allAvailable } from '@/rules/booking/checks';
import { hasLostTimes, isChosen, lacksFreeSlot } from '@/rules/booking/options';
import { Colors } from '@/theme';
import type { SupplierSlot } from '@/types/ticket';

import { StatusView } from '../frames/StatusView';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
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
  /** Has no divider under it. */
  last?: boolean;
  /** A tap on the name. */
  onPress?: () => void;
  selectTimeCallback: (slot: SupplierSlot) => void;
  /**
   * Called by the retry that stands in for the chips when the times could not be loaded.
   */
  reloadTimes: () => void;
};

/**
 * The field picks whose caption, price and count are shown; the rest of the row's props pass
 * through unchanged.
 */
function Persons(props: OptionRowProps & { field: CountField }) {
  return (
    <View style={styles.half}>
      <View style={styles.caption}>
        <Text style={look.kind}>{labelOf(props.field)}</Text>
        <Price {...props} color={Colors.orange} />
      </View>
      <Count {...props} round />
    </View>
  );
}

const Times = observer(function Times({ option, selectTimeCallback, reloadTimes }: Props) {
  // Lost times are handled first: with a failed load, the checks below would say nothing reliable
  // about free slots.
  if (hasLostTimes(option)) return <StatusView load={{ loading: false, failed: true, reload: reloadTimes }} />;
  if (lacksFreeSlot(option)) return <Text style={look.note}>{t('tickets.no_times')}</Text>;
  // Chips stay away until the option is chosen, even if its times are already there.
  if (!isChosen(option) || option.availableTimes.length === 0) return null;
  // The chips remain during a check, with a notice under them. The availability rule takes a list,
  // so this option is wrapped in one.
  return (
    <>
      <TimeChips
        label={timesLabelOf(option)}
        times={option.availableTimes.map((slot) => ({
          time: slot.timeSlot,
          chosen: slot.timeSlot === option.time,
          onPress: () => selectTimeCallback(slot),
        }))}
      />
      {option.checkingTimes && <Text style={look.kind}>{t('reservation.checking_timeslots')}</Text>}
      {!allAvailable([option]) && <Text style={look.note}>{t('reservation.no_availability_description')}</Text>}
    </>
  );
});

/** One option of an order on the older ticket screens, whoever sells it. */
export const RaynaTicketOption = observer(function RaynaTicketOption(props: Props) {
  const { option, disabled, last, onPress } = props;
  const row = [styles.row, !last && styles.divided, disabled && look.locked];
  const title = <Text style={look.name}>{option.name}</Text>;
  // The name takes taps only if a handler was given and the row is not disabled; otherwise it is
  // plain text.
  const name = onPress && !disabled ? <Touchable onPress={onPress}>{title}</Touchable> : title;

  if (countsChildren(props)) {
    return (
      <View style={row}>
        {name}
        <View style={styles.halves}>
          <Persons {...props} field="adults" />
          <Persons {...props} field="childs" />
        </View>
        <Times {...props} />
      </View>
    );
  }
  // The row styles are an array inside an array, which React Native flattens. The line style comes
  // last and so wins over the row's where they overlap.
  return (
    <View style={[row, look.line]}>
      <View style={look.texts}>
        {name}
        <Price {...props} color={Colors.orange} />
      </View>
      <Count {...props} round />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { gap: 12, paddingVertical: 12 },
  divided: { borderBottomWidth: 1, borderColor: Colors.greyBoarder },
  halves: { flexDirection: 'row', gap: 8 },
  half: { flex: 1, justifyContent: 'space-between', gap: 8 },
  caption: { gap: 2 },
});

/*
 * Collects the party size, the day and the time of a table reservation. The visit holds all three:
 * the number field calls visit.setPersons, the day is picked in a separate modal, and a time chip
 * writes to visit.state. The free times depend on the other two answers and follow them on the
 * screen.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  Colors,
  DayField,
  Fonts,
  Label,
  OrderSection,
  StatusView,
  Text,
  TextInputBlock,
  TimeChips,
} from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import type { TableVisit } from '@/stores';

type Props = { visit: TableVisit };

function Notice({ text }: { text: string }) {
  return (
    <View style={styles.notice}>
      <Text style={styles.noticeText}>{text}</Text>
    </View>
  );
}

const FreeTimes = observer(function FreeTimes({ visit }: Props) {
  const { choice, times, state } = visit;
  // The order of these tests matters. A missing day or party size, where 0 also counts as missing,
  // asks for input before any loading status or empty result is considered.
  if (!choice.day || !choice.persons) return <Notice text={t('reservation.please_pick_date')} />;
  if (times.loading || times.failed) return <StatusView load={times} />;
  // An empty offer is reported as no availability only once an area is set; before that the space
  // stays blank.
  if (!choice.offered.length) return state.areaId ? <Notice text={t('reservation.no_availability')} /> : null;
  return (
    <TimeChips
      label={t('reservation.pick_time')}
      times={choice.offered.map((time) => ({
        time,
        chosen: time === choice.time,
        onPress: () => state.set({ time }),
      }))}
    />
  );
});

export const PartyAndTime = observer(function PartyAndTime({ visit }: Props) {
  const nav = useNav();
  const { day, persons } = visit.choice;

  function pickDay() {
    // No callback is passed, so this component sees the picked day only through visit.choice.
    nav.open('ModalNavigator', { screen: 'Datepicker', params: { reservation: true, ...visit.dayLimits } });
  }

  // A missing party size becomes an empty string, since String(null) would put the word null in
  // the field.
  return (
    <OrderSection>
      <TextInputBlock
        label={t('reservation.number')}
        placeholder={t('reservation.number_placeholder')}
        keyboardType="numeric"
        returnKeyType="done"
        inputProps={{ value: String(persons ?? '') }}
        onChangeText={visit.setPersons}
        style={styles.persons}
      />
      <View>
        <Label text={t('form.when')} />
        <DayField day={day} onPress={pickDay} />
      </View>
      <View>
        <Label text={t('reservation.pick_time')} />
        <FreeTimes visit={visit} />
      </View>
    </OrderSection>
  );
});

const styles = StyleSheet.create({
  persons: { marginBottom: 0 },
  notice: { padding: 16, borderRadius: 12, borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.stabledark },
  noticeText: { fontSize: Fonts.m, color: Colors.royal, textAlign: 'center' },
});

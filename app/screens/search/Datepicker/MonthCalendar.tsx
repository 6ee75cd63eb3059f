/*
 * Draws one month at a time as rows of weeks and reports a tapped day through onPick. It owns only
 * the month on show; the marked days come from the parent, which must pass new start and end
 * values for a tap to become visible. Turn changes the month, and Day works out its own look by
 * comparing calendar days.
 */
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { weeksOf } from '@/rules/dates/calendar';

type Props = {
  /** A day of the month that shows first. */
  opensAt: Dayjs;
  /** Earlier days can't be tapped. */
  firstDay: Dayjs;
  /**
   * Null means no day is marked. The band between two days needs both start and end.
   */
  start: Dayjs | null;
  end?: Dayjs | null;
  /** Days that aren't offered are pale, and take a tap so that the screen can say why. */
  isOffered: (day: Dayjs) => boolean;
  onPick: (day: Dayjs) => void;
};

/**
 * With start 10 and end 12, day 10 has a band from its middle onwards, day 11 a full band and day
 * 12 a band up to its middle. When start and end are the same day both halves apply, so the band
 * has no width and only the disc shows.
 */
function Day({ day, firstDay, start, end, isOffered, onPick }: Props & { day: Dayjs }) {
  // A blocked day is disabled. One that merely isn't offered looks as pale but still calls onPick.
  const blocked = day.isBefore(firstDay, 'day');
  const isStart = !!start && day.isSame(start, 'day');
  const isEnd = !!end && day.isSame(end, 'day');
  // Both ends count as inside, since the tests are "not before" and "not after".
  const inRange = !!start && !!end && !day.isBefore(start, 'day') && !day.isAfter(end, 'day');
  const marked = isStart || isEnd;
  const name = day.format('D MMMM YYYY');
  return (
    <Touchable
      aria-label={marked || inRange ? `${name}, ${t('shared.picked')}` : name}
      disabled={blocked}
      onPress={() => onPick(day)}
      style={styles.cell}
    >
      {inRange && <View style={[styles.band, isStart && styles.fromMiddle, isEnd && styles.toMiddle]} />}
      <View style={[styles.disc, marked && styles.marked]}>
        <Text style={[styles.number, (blocked || !isOffered(day)) && styles.pale, marked && styles.markedNumber]}>
          {day.date()}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The label carries the meaning for screen readers, because the button holds just an arrow.
 */
function Turn({ back, disabled, onPress }: { back?: boolean; disabled?: boolean; onPress: () => void }) {
  return (
    <Touchable
      aria-label={t(back ? 'a11y.previousMonth' : 'a11y.nextMonth')}
      disabled={disabled}
      onPress={onPress}
      style={styles.cell}
    >
      <Glyph name={back ? 'left' : 'right'} mirror size={24} color={disabled ? Colors.stabledark : Colors.dark} />
    </Touchable>
  );
}

export function MonthCalendar(props: Props) {
  // opensAt is read on mount only, so picking a day later doesn't turn the page.
  const [month, setMonth] = useState(props.opensAt);
  // Going back is disabled once the month on show is that of firstDay: with 15 June as first day,
  // July can go back and June can't. Days of neighbouring months become blank cells, which keeps
  // the weekdays in their columns.
  const weeks = weeksOf(month);
  return (
    <View style={styles.calendar}>
      <View style={styles.row}>
        <Turn
          back
          disabled={!month.isAfter(props.firstDay, 'month')}
          onPress={() => setMonth(month.add(-1, 'month'))}
        />
        <Text role="heading" aria-live="polite" style={styles.month}>
          {month.format('MMMM YYYY')}
        </Text>
        <Turn onPress={() => setMonth(month.add(1, 'month'))} />
      </View>
      <View aria-hidden style={styles.row}>
        {weeks[0]?.map((day) => (
          <Text key={day.day()} numberOfLines={1} style={styles.weekday}>
            {day.format('ddd')}
          </Text>
        ))}
      </View>
      {weeks.map((days, week) => (
        <View key={week} style={styles.row}>
          {days.map((day) =>
            day.isSame(month, 'month') ? (
              <Day key={day.day()} day={day} {...props} />
            ) : (
              <View key={day.day()} style={styles.cell} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Weekday names and day cells share this width, about 14.29%, so the columns line up.
 */
const DAY_WIDTH = `${100 / 7}%` as const;
/**
 * Used for both the disc's inset and the band's top and bottom, which makes the two equally tall.
 */
const GAP = 3;

const styles = StyleSheet.create({
  calendar: { alignSelf: 'center', width: '100%', maxWidth: 480, paddingHorizontal: 23, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  month: { flex: 1, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  weekday: { width: DAY_WIDTH, paddingVertical: 12, fontSize: Fonts.xs, color: Colors.royal, textAlign: 'center' },
  cell: { width: DAY_WIDTH, aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  band: { position: 'absolute', start: 0, end: 0, top: GAP, bottom: GAP, backgroundColor: Colors.positivelight },
  fromMiddle: { start: '50%' },
  toMiddle: { end: '50%' },
  disc: { position: 'absolute', inset: GAP, borderRadius: '50%', justifyContent: 'center' },
  marked: { backgroundColor: Colors.positivedark },
  number: { fontSize: Fonts.l, color: Colors.dark, textAlign: 'center' },
  pale: { color: Colors.stabledark },
  markedNumber: { fontWeight: 'bold', color: Colors.light },
});

import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { Glyph } from '../kit/Glyph';
import { leftToRight } from '../kit/leftToRight';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

/** How far around a chip a tap counts. The line is taller by as much: it takes no taps outside itself. */
const REACH = 4;

type Props = {
  /** What the time is chosen for, for screen readers. */
  label: string;
  times: { time: string; chosen: boolean; onPress: () => void }[];
  /** One line that scrolls, behind a clock, in place of four to a row. */
  inLine?: boolean;
};

export function TimeChips({ label, times, inLine }: Props) {
  const chips = times.map(({ time, chosen, onPress }, index) => (
    <Touchable
      key={index}
      role="radio"
      aria-label={time}
      aria-checked={chosen}
      hitSlop={REACH}
      onPress={onPress}
      style={[styles.chip, !inLine && styles.quarter, chosen && styles.chosen]}
    >
      <Text style={[styles.time, chosen && styles.chosenTime]}>{leftToRight(time)}</Text>
    </Touchable>
  ));
  return (
    <View role="radiogroup" aria-label={label} style={[styles.line, !inLine && styles.grid]}>
      {inLine ? (
        <>
          <Glyph name="clock" size={16} color={Colors.royal} />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={[styles.line, styles.reach]}
          >
            {chips}
          </ScrollView>
        </>
      ) : (
        chips
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  strip: { marginVertical: -REACH },
  reach: { paddingVertical: REACH },
  grid: { flexWrap: 'wrap' },
  chip: {
    height: 36,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.positive,
  },
  quarter: { flexGrow: 1, flexBasis: '22%' },
  chosen: { backgroundColor: Colors.positivedark, borderColor: Colors.positivedark },
  time: { fontSize: Fonts.s, color: Colors.dark, textAlign: 'center' },
  chosenTime: { color: Colors.light },
});

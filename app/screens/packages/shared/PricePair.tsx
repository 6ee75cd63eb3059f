/*
 * Shows two ready-made price texts side by side, or one above the other when `stacked` is set. An
 * empty text leaves out its half.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Text } from '@/components';

/** The former price, struck through, and the package's in its label. */
export function PricePair({ before, now, stacked }: { before: string; now: string; stacked?: boolean }) {
  return (
    <View style={[styles.pair, !stacked && styles.inLine]}>
      {!!before && <Text style={styles.before}>{before}</Text>}
      {!!now && <Text style={styles.now}>{now}</Text>}
    </View>
  );
}

/**
 * Hiding the overflow lets the rounded corners clip the label's background, which iOS doesn't do
 * for a Text by itself.
 */
const styles = StyleSheet.create({
  pair: { alignItems: 'center', gap: 2 },
  inLine: { flexDirection: 'row', gap: 10 },
  before: { fontSize: Fonts.s, color: Colors.royal, textDecorationLine: 'line-through' },
  now: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: Fonts.m,
    fontWeight: 'bold',
    color: Colors.light,
    backgroundColor: Colors.orange,
  },
});

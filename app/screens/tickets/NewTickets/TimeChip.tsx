/*
 * Draws one time as a radio button that keeps no selection: the parent says whether it is chosen
 * and handles the press. It belongs inside a radio group, as SupplierSlots provides.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, Text, Touchable } from '@/components';

import { leftToRight } from './look';

type Props = { time: string; chosen: boolean; onPress: () => void; style?: StyleProp<ViewStyle> };

export function TimeChip({ time, chosen, onPress, style }: Props) {
  // The caller's style comes last in the list, so it wins over both the plain and the chosen look.
  return (
    <Touchable
      role="radio"
      aria-label={time}
      aria-checked={chosen}
      hitSlop={4}
      onPress={onPress}
      style={[styles.chip, chosen && styles.chosen, style]}
    >
      <Text style={[styles.time, chosen && styles.chosenTime]}>{leftToRight(time)}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 36,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.positive,
  },
  chosen: { backgroundColor: Colors.positivedark, borderColor: Colors.positivedark },
  time: { fontSize: Fonts.s, color: Colors.dark, textAlign: 'center' },
  chosenTime: { color: Colors.light },
});

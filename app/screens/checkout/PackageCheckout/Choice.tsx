/*
 * Draws one pressable option, used both as a member of a radio group and as a plain button. The
 * caller owns the choice and passes `chosen` back in; nothing is remembered here.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, Text } from '@/components';

import { Control } from '../shared/Control';

type Props = {
  title: string;
  chosen?: boolean;
  /**
   * A radio reports its checked state to screen readers. A button leaves `aria-checked` undefined,
   * as it has no such state, though `chosen` would still fill it.
   */
  role?: 'radio' | 'button';
  onPress: () => void;
  /**
   * Comes last in the list of styles, so it wins over the outline and the filling.
   */
  style?: StyleProp<ViewStyle>;
};

/** An outlined button that is filled while it is the chosen one. */
export function Choice({ title, chosen = false, role = 'radio', onPress, style }: Props) {
  return (
    <Control
      role={role}
      aria-checked={role === 'radio' ? chosen : undefined}
      onPress={onPress}
      style={[styles.face, chosen && styles.filled, style]}
    >
      <Text style={[styles.title, chosen && styles.light]}>{title}</Text>
    </Control>
  );
}

const styles = StyleSheet.create({
  face: {
    minHeight: 46,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.positive,
    backgroundColor: Colors.light,
  },
  filled: { backgroundColor: Colors.positive },
  title: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.positivedarker, textAlign: 'center' },
  light: { color: Colors.light },
});

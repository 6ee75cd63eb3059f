import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { direction } from '@/platform/direction';

export type TouchableProps = Omit<PressableProps, 'style' | 'onPress'> & {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The look while it is held down; a fade unless given. */
  pressedStyle?: StyleProp<ViewStyle>;
};

/**
 * Phones may look for what stands in an Arabic row that scrolls sideways in the wrong place, and then believe that the
 * finger has left it.
 */
const pressRetentionOffset = direction.isRTL ? { left: Infinity, right: Infinity } : undefined;

/** Everything tappable. It is a button unless `role` says otherwise; without a text inside it needs an `aria-label`. */
export function Touchable({ onPress, disabled, style, pressedStyle = styles.fade, ...props }: TouchableProps) {
  return (
    <Pressable
      role="button"
      pressRetentionOffset={pressRetentionOffset}
      {...props}
      // Android keeps the last state that it was told.
      disabled={!!disabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    />
  );
}

/** A larger area that takes taps for the finger alone: screen readers and keyboards use a `Touchable` inside it. */
export function TapArea({ onPress, ...props }: Pick<TouchableProps, 'onPress' | 'style' | 'children'>) {
  return (
    <Pressable
      accessible={false}
      importantForAccessibility="no"
      tabIndex={-1}
      pressRetentionOffset={pressRetentionOffset}
      {...props}
      onPress={() => onPress?.()}
    />
  );
}

const styles = StyleSheet.create({ fade: { opacity: 0.6 } });

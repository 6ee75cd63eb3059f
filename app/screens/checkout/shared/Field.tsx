/*
 * Provides the labelled digit box of the checkout forms and the error line beneath it, which is
 * also used alone. Props that `NumberField` does not take for itself go on to `Input` after the
 * defaults, so a caller can override `inputMode` but not the input's style.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, field, Fonts, Input, Label, Text, type InputProps } from '@/components';
import { direction } from '@/platform/direction';

export function FieldError({ text }: { text?: string | null }) {
  // Null, undefined and an empty string all render nothing, so callers can pass their message
  // state as it is.
  if (!text) return null;
  return (
    <Text role="alert" style={styles.error}>
      {text}
    </Text>
  );
}

/**
 * `style` is taken out of the input's props because here it styles the outer view.
 */
type Props = Omit<InputProps, 'style'> & {
  label?: string;
  error?: string | null;
  /** At the box's end. */
  mark?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A labelled box for digits. They run from the left in Arabic too, or the groups of a card number would swap. */
export function NumberField({ label, error, mark, style, ...input }: Props) {
  return (
    <View style={style}>
      {!!label && <Label text={label} style={styles.label} />}
      <View style={[field.box, styles.box]}>
        <Input
          aria-label={label}
          inputMode="numeric"
          autoCorrect={false}
          placeholderTextColor={Colors.royalLight}
          {...input}
          style={[field.bare, field.digits]}
        />
        {mark}
      </View>
      <FieldError text={error} />
    </View>
  );
}

/**
 * React Native mirrors 'row' in a right-to-left layout, so 'row-reverse' there keeps the input on
 * the left and the mark on the right.
 */
const styles = StyleSheet.create({
  label: { fontSize: Fonts.s },
  box: { flexDirection: direction.isRTL ? 'row-reverse' : 'row', alignItems: 'center', gap: 8 },
  error: { marginTop: 6, fontSize: 14, color: Colors.assertive },
});

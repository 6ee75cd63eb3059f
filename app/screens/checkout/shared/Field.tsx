import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, Input, Label, Text } from '@/components';
import { field } from '@/components/forms/field';
import type { InputProps } from '@/components/forms/Input';
import { direction } from '@/platform/direction';
import { latinDigits } from '@/rules/text/digits';

export function FieldError({ text }: { text?: string | null }) {
  if (!text) return null;
  return (
    <Text role="alert" style={styles.error}>
      {text}
    </Text>
  );
}

type Props = Omit<InputProps, 'style'> & {
  label?: string;
  error?: string | null;
  /** At the box's end. */
  mark?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * A labelled box for digits, which it makes Latin whatever the keyboard. They run from the left in Arabic too, or the
 * groups of a card number would swap.
 */
export function NumberField({ label, error, mark, style, onChangeText, ...input }: Props) {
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
          onChangeText={(typed) => onChangeText?.(latinDigits(typed))}
          style={[field.bare, styles.digits]}
        />
        {mark}
      </View>
      <FieldError text={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: Fonts.s },
  box: { flexDirection: direction.isRTL ? 'row-reverse' : 'row', alignItems: 'center', gap: 8 },
  digits: { textAlign: 'left', writingDirection: 'ltr' },
  error: { marginTop: 6, fontSize: 14, color: Colors.assertive },
});

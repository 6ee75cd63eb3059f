import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { latinDigits } from '@/rules/text/digits';
import { Colors } from '@/theme';

import { field } from './field';

export type InputProps = TextInputProps & { ref?: Ref<TextInput> };

const NUMBER_KEYBOARDS = [
  'numeric',
  'decimal',
  'tel',
  'number-pad',
  'decimal-pad',
  'phone-pad',
  'numbers-and-punctuation',
];

/**
 * The bare text input in the app's type. Its hint is its accessible name unless it is given a better one. With a
 * keyboard for numbers it hands on Latin digits, whichever were typed.
 */
export function Input({ style, onChangeText, ...props }: InputProps) {
  const isNumeric = NUMBER_KEYBOARDS.includes(props.inputMode ?? props.keyboardType ?? '');
  return (
    <TextInput
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      placeholderTextColor={Colors.royal}
      {...props}
      onChangeText={(typed) => onChangeText?.(isNumeric ? latinDigits(typed) : typed)}
      aria-label={props['aria-label'] || props.placeholder}
      style={[field.text, field.input, style]}
    />
  );
}

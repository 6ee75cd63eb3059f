import type { Ref } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';

import { latinDigits } from '@/rules/text/digits';
import { Colors } from '@/theme';

import { field } from './field';

export type InputProps = TextInputProps & { ref?: Ref<TextInputInstance> };

const NUMBER_KEYBOARDS = [
  'numeric',
  'decimal',
  'tel',
  'number-pad',
  'decimal-pad',
  'phone-pad',
  'numbers-and-punctuation',
];

/** Latin digits of a keyboard for numbers, whichever were typed; an address without the blank that keyboards add. */
function handedOn(typed: string, keyboard: string) {
  if (NUMBER_KEYBOARDS.includes(keyboard)) return latinDigits(typed);
  return /^email/.test(keyboard) ? typed.trim() : typed;
}

/** The bare text input in the app's type. Its hint is its accessible name unless it is given a better one. */
export function Input({ style, onChangeText, ...props }: InputProps) {
  const keyboard = props.inputMode ?? props.keyboardType ?? '';
  return (
    <TextInput
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      placeholderTextColor={Colors.royal}
      // Else iOS wraps a field's text once it is left, and hides the last words.
      lineBreakModeIOS={props.multiline ? undefined : 'tail'}
      {...props}
      onChangeText={(typed) => onChangeText?.(handedOn(typed, keyboard))}
      aria-label={props['aria-label'] || props.placeholder}
      style={[field.text, field.input, style]}
    />
  );
}

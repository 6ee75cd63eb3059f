import type { Ref } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';

import { t } from '@/i18n';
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

/** Latin digits of a keyboard for numbers or addresses, whichever were typed; no blank that keyboards add to an address. */
function handedOn(typed: string, keyboard: string) {
  if (NUMBER_KEYBOARDS.includes(keyboard)) return latinDigits(typed);
  return /^email/.test(keyboard) ? latinDigits(typed).trim() : typed;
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
      // Closes the number pad of an iPhone, which has no such key. Every field names it, since React Native reuses fields,
      // and one without a name would then show an empty button.
      inputAccessoryViewButtonLabel={t(props.returnKeyType === 'next' ? 'shared.next' : 'shared.ok')}
      {...props}
      onChangeText={(typed) => onChangeText?.(handedOn(typed, keyboard))}
      aria-label={props['aria-label'] || props.placeholder}
      style={[field.text, field.input, style]}
    />
  );
}

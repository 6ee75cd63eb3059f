import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { Colors } from '@/theme';

import { field } from './field';

export type InputProps = TextInputProps & { ref?: Ref<TextInput> };

/** The bare text input in the app's type. Its hint is its accessible name unless it is given a better one. */
export function Input({ style, ...props }: InputProps) {
  return (
    <TextInput
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      placeholderTextColor={Colors.royal}
      {...props}
      aria-label={props['aria-label'] || props.placeholder}
      style={[field.text, field.input, style]}
    />
  );
}

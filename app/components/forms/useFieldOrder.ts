import { useState } from 'react';
import type { TextInputInstance } from 'react-native';

import type { InputProps } from './Input';

/** Answers the properties with which a field's return key moves on to the next one, and the last one's submits. */
export function useFieldOrder<Name extends string>(order: readonly Name[], submit: () => void) {
  const [inputs] = useState(() => new Map<Name, TextInputInstance | null>());

  return (name: Name) => {
    const next = order[order.indexOf(name) + 1];
    return {
      ref: (input: TextInputInstance | null) => void inputs.set(name, input),
      returnKeyType: next ? 'next' : 'go',
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      onSubmitEditing: () => (next ? inputs.get(next)?.focus() : submit()),
    } satisfies InputProps;
  };
}

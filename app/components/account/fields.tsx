import { useState } from 'react';

import { NewRegistrationInput } from '../forms/iconInputs';
import type { InputProps } from '../forms/Input';

/** What tells the keyboard and the password manager what a field is for. */
export const hints = {
  name: { autoComplete: 'name', autoCapitalize: 'words', autoCorrect: false },
  email: { autoComplete: 'email', keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false },
  password: { autoComplete: 'current-password', autoCapitalize: 'none', autoCorrect: false },
  newPassword: { autoComplete: 'new-password', autoCapitalize: 'none', autoCorrect: false },
} satisfies Record<string, InputProps>;

/** Hidden until the eye is pressed. */
export function PasswordField(props: InputProps & { label: string }) {
  const [shown, setShown] = useState(false);
  return (
    <NewRegistrationInput
      {...props}
      secureTextEntry={!shown}
      hasIcon
      icon={shown ? 'eye' : 'eye-with-line'}
      onIconPress={() => setShown(!shown)}
    />
  );
}

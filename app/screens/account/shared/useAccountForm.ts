import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useFieldOrder, useSend } from '@/components';
import { t, type TextKey } from '@/i18n';
import type { AccountForm } from '@/rules/account/forms';
import { tell } from '@/services/tell';

type Field = keyof AccountForm;

type Options = {
  start?: Partial<AccountForm>;
  /** In which the return key walks through the fields. */
  order: Field[];
  faultOf: (form: AccountForm) => TextKey | undefined;
  send: (form: AccountForm) => Promise<void>;
  next: () => void;
};

/** The flow of the sign-up and of a guest's completion: the first fault, or one request; a refusal keeps the fields. */
export function useAccountForm({ start, order, faultOf, send, next }: Options) {
  const [form, setForm] = useState({ name: '', email: '', phone: '', password: '', repeatPassword: '', ...start });
  const [busy, sendOnce] = useSend();
  const inOrder = useFieldOrder(order, submit);

  function submit() {
    const fault = faultOf(form);
    if (fault) return tell(t('reservation.oops'), t(fault));
    Keyboard.dismiss();
    void sendOnce(() => send(form), { next, errorTitle: t('register.error') });
  }

  const edit = (field: Field) => (text: string) => setForm((before) => ({ ...before, [field]: text }));
  const inputOf = (field: Field) => ({ ...inOrder(field), value: form[field], onChangeText: edit(field) });

  return { form, busy, submit, edit, inOrder, inputOf };
}

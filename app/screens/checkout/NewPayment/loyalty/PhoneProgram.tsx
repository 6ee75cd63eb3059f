/*
 * Serves two programmes with one form, which differ in the texts they show and in the `program`
 * key sent to the store. On continue the phone is checked, and then the store is asked for a code
 * with the phone and the amount.
 */
import { useState } from 'react';

import { NewPaymentsStore } from '@/stores';

import { SaudiPhoneField } from '../SaudiPhoneField';
import { AmountField, usePhone } from './inputs';
import { ProgramSteps } from './ProgramSteps';

/**
 * `provider` ends the translation key in the amount's label and `codeFrom` goes to the code step.
 * They can differ, as `mokafaaName` and `mokafaa` do.
 */
const NAMES = {
  Qitaf: { provider: 'QitafName', codeFrom: 'QitafName' },
  Alrajhi: { provider: 'mokafaaName', codeFrom: 'mokafaa' },
} as const;

/** Qitaf and Mokafaa: a phone and an amount, then the code that the programme sends. */
export function PhoneProgram({ program, totalAmount }: { program: keyof typeof NAMES; totalAmount: number }) {
  const { check, ...phoneField } = usePhone();
  const [amount, setAmount] = useState('');
  const { provider, codeFrom } = NAMES[program];
  return (
    <ProgramSteps
      codeFrom={codeFrom}
      onContinue={() => check() && NewPaymentsStore.requestCode(program, phoneField.phone, amount)}
    >
      <SaudiPhoneField {...phoneField} />
      <AmountField {...{ provider, amount, setAmount, totalAmount }} />
    </ProgramSteps>
  );
}

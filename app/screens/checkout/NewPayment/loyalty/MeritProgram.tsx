/*
 * Collects a card number and an amount, and hands both to the payments store when the shopper
 * presses continue. `ProgramSteps` decides when these fields are on screen and calls `redeem`. It
 * gets no `codeFrom` here, so it draws no code step.
 */
import { useState } from 'react';

import { t } from '@/i18n';
import { NewPaymentsStore } from '@/stores';

import { NumberField } from '../../shared/Field';
import { AmountField } from './inputs';
import { ProgramSteps } from './ProgramSteps';

/** A card number and an amount; Merit sends no code. */
export function MeritProgram({ totalAmount }: { totalAmount: number }) {
  const [cardNumber, setCardNumber] = useState('');
  const [amount, setAmount] = useState('');
  // Holds the error for an empty card number back until the first press on continue.
  const [wasPressed, setPressed] = useState(false);
  const label = t('newPayment.loyaltyProgram.meritCardNumber');

  // An empty card number stops here: the press brings up the error and the store isn't called.
  function redeem() {
    setPressed(true);
    if (cardNumber) void NewPaymentsStore.meritRedeem(cardNumber, amount);
  }

  return (
    <ProgramSteps onContinue={redeem}>
      <NumberField
        label={`${label}:`}
        aria-label={label}
        placeholder={label}
        value={cardNumber}
        onChangeText={setCardNumber}
        error={wasPressed && !cardNumber ? t('newPayment.loyaltyProgram.validation.merit.required') : null}
      />
      <AmountField provider="meritName" {...{ amount, setAmount, totalAmount }} />
    </ProgramSteps>
  );
}

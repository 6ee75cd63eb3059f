/*
 * Shares the phone and amount inputs among the loyalty programmes. `usePhone` holds the phone and
 * decides when its fault may show, while `AmountField` leaves its value to the caller and judges
 * it at each render.
 */
import { useState } from 'react';

import { t } from '@/i18n';
import { amountProblem, phoneFault } from '@/rules/payment/loyalty';

import { NumberField } from '../../shared/Field';

/** A programme's phone number, for a `SaudiPhoneField`. Its fault shows from the first change or `check` on. */
export function usePhone() {
  const [phone, setTyped] = useState('');
  const [isJudged, setJudged] = useState(false);
  // Worked out anew at each render, so `check` answers for the phone that was last drawn.
  const fault = phoneFault(phone);
  return {
    phone,
    error: isJudged && fault ? t(`newPayment.loyaltyProgram.validation.phone.${fault}`) : null,
    setPhone(typed: string) {
      setTyped(typed);
      setJudged(true);
    },
    check() {
      setJudged(true);
      return !fault;
    },
  };
}

export const tooMuch = (price: number) => t('newPayment.loyaltyProgram.validation.amountLessThan', { price });

type Props = {
  provider: 'meritName' | 'mokafaaName' | 'QitafName';
  amount: string;
  setAmount: (amount: string) => void;
  totalAmount: number;
};

/** Points pay whole amounts: anything but digits is refused. */
export function AmountField({ provider, amount, setAmount, totalAmount }: Props) {
  const label = t('newLoyalty.amount', { provider: t(`newLoyalty.${provider}`) });
  const problem = amountProblem(amount, totalAmount);
  // Picked even when there is no problem; the field below gets it only if `problem` is set. Any
  // problem but `maxAmount` reads as a missing amount.
  const error =
    problem === 'maxAmount' ? tooMuch(totalAmount) : t('newPayment.loyaltyProgram.validation.amountRequired');
  // A refused change leaves the old value standing: after "12", typing "12." changes nothing. The
  // pattern accepts an empty text, so that the field can be cleared.
  return (
    <NumberField
      label={`${label}:`}
      aria-label={label}
      placeholder={label}
      value={amount}
      onChangeText={(typed) => /^\d*$/.test(typed) && setAmount(typed)}
      error={problem && error}
    />
  );
}

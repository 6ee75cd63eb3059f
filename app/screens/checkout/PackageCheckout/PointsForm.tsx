/*
 * Collects a phone or card number, and for most programs an amount, and turns them into one
 * loyalty request. Pressing continue runs `submit`, which checks the typed values against the
 * total price; a problem becomes a message under the fields, otherwise `send` picks the store call
 * that fits the program. The typed values and the message are local state, so they are lost when
 * the form unmounts.
 */
import { useRef, useState } from 'react';
import { View, type TextInputInstance } from 'react-native';

import { t } from '@/i18n';
import { pointsProblem, type PointsProblem } from '@/rules/payment/olderForms';
import { digitsOf } from '@/rules/text/digits';
import { NewPaymentsStore } from '@/stores';
import type { LoyaltyProgram } from '@/types/payment';

import { FieldError, NumberField } from '../shared/Field';
import { Choice } from './Choice';
import { look } from './look';

/**
 * Translation keys for the provider named in the phone label. Merit has no entry because it asks
 * for a card number, and the branch on Merit in the form narrows `program` enough for this lookup
 * to type-check.
 */
const CARRIERS = { Qitaf: 'QitafPhone', Alrajhi: 'mokafaaPhone', Mobily: 'MobilyPhone' } as const;

function messageOf(problem: PointsProblem, total: number): string {
  if (problem === 'missingCard') return 'Card Number is required.';
  if (problem === 'invalidCard') return 'Invalid Card.';
  // Only this problem carries a figure: with a total of 250 the translated text is followed by
  // 250.
  return problem === 'maxAmount' ? `${t('newLoyalty.maxAmount')} ${total}` : t(`newLoyalty.${problem}`);
}

/**
 * Mobily sends the number alone, and the programs other than Merit go on to a requested code.
 * Merit redeems directly, and its flag is cleared only after the awaited call, so a rejected
 * redemption leaves the flag as it was.
 */
async function send(program: LoyaltyProgram, number: string, amount: string) {
  if (program === 'Mobily') return NewPaymentsStore.inquireMobily(number);
  if (program !== 'Merit') return NewPaymentsStore.requestCode(program, number, amount);
  await NewPaymentsStore.meritRedeem(number, amount);
  NewPaymentsStore.setLoyaltyPayClicked(false);
}

/** Whose points, and how many. Mobily has no amount here: it offers its own. */
export function PointsForm({ program, provider }: { program: LoyaltyProgram; provider: string }) {
  const [number, setNumber] = useState('');
  const [amount, setAmount] = useState('');
  const [message, setMessage] = useState('');
  const numberField = useRef<TextInputInstance>(null);
  const amountField = useRef<TextInputInstance>(null);

  function changeAmount(typed: string) {
    // The box keeps what `digitsOf` returns. If that differs from the typed text, the message
    // explains why the entry changed.
    setAmount(digitsOf(typed));
    if (digitsOf(typed) !== typed) setMessage(t('newLoyalty.fixedNumberMessage'));
  }

  function submit() {
    // Nothing here observes the store, so the total is read at the press, and the check and the
    // message share that one value.
    const total = NewPaymentsStore.totalPrice;
    const problem = pointsProblem(program, number, amount, total);
    if (!problem) return void send(program, number, amount);
    setMessage(messageOf(problem, total));
    if (problem === 'missingPhone') numberField.current?.focus();
    if (problem === 'missingAmount') amountField.current?.focus();
  }

  const numberTexts =
    program === 'Merit'
      ? { label: t('newLoyalty.meritCardNumber'), placeholder: t('newLoyalty.meritCardNumber') }
      : {
          label: t('newLoyalty.mobile', { provider: t(`newLoyalty.${CARRIERS[program]}`) }),
          placeholder: '05xxxxxxxx',
        };
  return (
    <View style={look.form}>
      <NumberField
        ref={numberField}
        {...numberTexts}
        value={number}
        onChangeText={setNumber}
        onSubmitEditing={() => amountField.current?.focus()}
      />
      {program !== 'Mobily' && (
        <NumberField
          ref={amountField}
          label={t('newLoyalty.amount', { provider })}
          placeholder={t('newLoyalty.currency')}
          value={amount}
          onChangeText={changeAmount}
        />
      )}
      <FieldError text={message} />
      <View style={look.pair}>
        <Choice
          role="button"
          title={t('shared.cancel')}
          onPress={() => NewPaymentsStore.setLoyaltyPayClicked(false)}
          style={look.half}
        />
        <Choice role="button" chosen title={t('shared.continue')} onPress={submit} style={look.half} />
      </View>
    </View>
  );
}

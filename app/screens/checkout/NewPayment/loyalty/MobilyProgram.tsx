/*
 * Walks a shopper through paying with Mobily points: a phone number, then a choice among the
 * amounts that the store got for it. `ProgramSteps` calls `goOn` from the same button on either
 * step, so `goOn` looks at the store's step to know what to send. The phone and the choice are
 * local state, while the step and the options come from the store. The code entry that follows is
 * drawn by `ProgramSteps`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors, Fonts, Text } from '@/components';
import { t } from '@/i18n';
import { amountOf } from '@/rules/money';
import { NewPaymentsStore, UserStore } from '@/stores';

import { Control } from '../../shared/Control';
import { FieldError } from '../../shared/Field';
import { SaudiPhoneField } from '../SaudiPhoneField';
import { tooMuch, usePhone } from './inputs';
import { ProgramSteps } from './ProgramSteps';

/** A phone, one of the fixed amounts that its points are worth, then the code. */
export const MobilyProgram = observer(function MobilyProgram({ totalAmount }: { totalAmount: number }) {
  const { loyaltyStep, mobilyOptions } = NewPaymentsStore;
  // `check` is split off because the rest is spread on the phone field as its props.
  const { check, ...phoneField } = usePhone();
  // Keeps the code and not the option, so the option is looked up afresh in the store's current
  // list. A code that is no longer in the list leaves nothing chosen.
  const [chosenCode, setChosenCode] = useState<string>();
  const chosen = mobilyOptions.find(({ redeem_code }) => redeem_code === chosenCode);
  // An option may be worth exactly the total: against 100, an amount of 100 passes and 101 is too
  // much.
  const isTooMuch = amountOf(chosen?.redeem_amount) > totalAmount;

  function goOn() {
    // `check` also uncovers the phone's error, and a faulty phone ends the press before the
    // inquiry.
    if (loyaltyStep === 'inputs') return check() && NewPaymentsStore.inquireMobily(phoneField.phone);
    if (chosen && !isTooMuch) return NewPaymentsStore.authenticateMobily(chosen);
    // Reached with nothing chosen or with too high an amount. The option isn't sent, and the store
    // gets the same call as from the pay button of the first step.
    return NewPaymentsStore.setLoyaltyPayClicked(true);
  }

  return (
    <ProgramSteps codeFrom="Mobily" onContinue={goOn}>
      {loyaltyStep === 'inputs' ? (
        <SaudiPhoneField {...phoneField} />
      ) : (
        <View>
          <ScrollView
            horizontal
            role="radiogroup"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.chips}
          >
            {mobilyOptions.map((option) => (
              <Control
                key={option.redeem_code}
                role="radio"
                aria-checked={option === chosen}
                onPress={() => setChosenCode(option.redeem_code)}
                style={[styles.chip, option === chosen && styles.filled]}
              >
                <Text style={[styles.chipText, option === chosen && styles.filledText]}>
                  {`${t('newPayment.loyaltyProgram.points')} ${UserStore.priceText(option.redeem_amount, 'asSent', { sign: '-' })}`}
                </Text>
              </Control>
            ))}
          </ScrollView>
          <FieldError text={isTooMuch ? tooMuch(totalAmount) : null} />
        </View>
      )}
    </ProgramSteps>
  );
});

const styles = StyleSheet.create({
  chips: { gap: 8 },
  chip: {
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.assertive,
  },
  filled: { backgroundColor: Colors.assertive },
  chipText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.assertive },
  filledText: { color: Colors.light },
});

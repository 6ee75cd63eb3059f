/*
 * Draws the step that the store's `loyaltyStep` names; no step is kept here, so a change in the
 * store is what moves the screen on. A redeemed programme shows its cancel button, and the code
 * step shows the code entry for programmes with a `codeFrom`. Otherwise there are two buttons,
 * with the programme's own fields above them once the shopper has begun to pay.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { NewPaymentsStore } from '@/stores';

import { Otp } from '../../shared/Otp';

type Props = PropsWithChildren<{
  /** The name on the code step's button, for the programmes that send a code. */
  codeFrom?: 'QitafName' | 'mokafaa' | 'Mobily';
  /**
   * Called on each press of continue after the start, so a programme with several input steps has
   * to tell them apart itself.
   */
  onContinue: () => void;
}>;

/** The steps that all programmes go through: earn or pay, their own inputs (the children), the code, redeemed. */
export const ProgramSteps = observer(function ProgramSteps({ codeFrom, onContinue, children }: Props) {
  // `earnsWith` serves as a yes or no here: the first button turns earning on when it is empty and
  // off when it is set.
  const { loyaltyStep, earnsWith, task } = NewPaymentsStore;
  const loading = task === 'redeeming';

  if (loyaltyStep === 'redeemed') {
    return (
      <SingleLineButton
        title="Cancel Redeem"
        loading={loading}
        onPress={NewPaymentsStore.cancelRedeem}
        style={styles.cancel}
      />
    );
  }
  // Without `codeFrom` a code step would fall through to the fields and buttons below.
  if (loyaltyStep === 'code' && codeFrom) {
    return <Otp selectedProgram={codeFrom} handlePress={NewPaymentsStore.redeemWithCode} />;
  }

  // Until then the second button says pay and reports that to the store; afterwards it says
  // continue and calls `onContinue`. The fields' values live in the component around this one, so
  // they outlast the steps that leave the children out.
  const hasBegun = loyaltyStep !== 'start';
  return (
    <>
      {hasBegun && children}
      <View style={styles.buttons}>
        <SingleLineButton
          title={t(earnsWith ? 'newPayment.loyaltyProgram.cancelEarn' : 'newPayment.loyaltyProgram.earn')}
          color={earnsWith ? Colors.light : Colors.positivedarker}
          onPress={() => NewPaymentsStore.setEarning(!earnsWith)}
          style={[styles.button, !earnsWith && styles.outlined]}
          textStyle={styles.label}
        />
        <SingleLineButton
          title={t(hasBegun ? 'newPayment.loyaltyProgram.continue' : 'newPayment.loyaltyProgram.pay')}
          loading={loading}
          onPress={hasBegun ? onContinue : () => NewPaymentsStore.setLoyaltyPayClicked(true)}
          style={styles.button}
          textStyle={styles.label}
        />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: Colors.positive,
    backgroundColor: Colors.positive,
  },
  outlined: { backgroundColor: Colors.light },
  label: { fontSize: Fonts.s },
  cancel: { backgroundColor: Colors.royalLight },
});

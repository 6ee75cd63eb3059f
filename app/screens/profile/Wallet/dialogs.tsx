/*
 * Holds the wallet's message box and the dialogs for adding money. TopUpDialogs follows the state
 * of the TopUp object it is given: a result replaces the prompt, and without one the prompt shows
 * or hides by promptVisible.
 */
import { observer } from 'mobx-react-lite';

import { AwesomeAlert, Icons, Prompt } from '@/components';
import { t } from '@/i18n';
import type { TopUp } from '@/stores';

type BoxProps = { face: 'emoji_happy' | 'emoji_sad'; title: string; text?: string; close: () => void };

/** It waits while the payment page or another tab lies over the wallet. */
export function WalletBox({ face, title, text, close }: BoxProps) {
  // A tap beside the box does not close it; the button and a dismissal both run the same close
  // function.
  return (
    <AwesomeAlert
      show
      icon={{ ...Icons[face], w: 48, h: 40 }}
      title={title}
      message={text}
      showConfirmButton
      confirmText={t('shared.close')}
      closeOnTouchOutside={false}
      onConfirmPressed={close}
      onDismiss={close}
    />
  );
}

export const TopUpDialogs = observer(function TopUpDialogs({ topUp, leave }: { topUp: TopUp; leave: () => void }) {
  const { promptVisible, isPosting, result } = topUp.state;
  // Closing a failure only clears the result, so the member stays in the wallet.
  if (result === 'failed')
    return <WalletBox face="emoji_sad" title={t('reservation.oops')} close={topUp.closeResult} />;
  // After a success, closing calls leave, which the wallet screen sets to going back.
  if (result === 'added') {
    return (
      <WalletBox
        face="emoji_happy"
        title={t('transaction.success')}
        text={t('transaction.success_text')}
        close={leave}
      />
    );
  }
  return (
    <Prompt
      visible={promptVisible}
      title={t('wallet.add_money')}
      placeholder="100"
      keyboardType="number-pad"
      submitText={t('shared.save')}
      loading={isPosting}
      onCancel={topUp.closePrompt}
      onSubmit={topUp.submit}
    />
  );
});

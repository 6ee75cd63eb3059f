/*
 * Keeps the address for a password reset and sends the request, telling apart an address that was
 * found, one that was not, and a failed request.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useSend } from '@/components';
import { t } from '@/i18n';
import { Api } from '@/services/api';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';

/** `typed` is the address from the log-in form. Every outcome is an alert. */
export function usePasswordReset(typed: string | undefined, onSent: () => void) {
  // Read once, at the first render: a later change of `typed` does not overwrite what is being
  // edited here.
  const [email, setEmail] = useState(() => typed ?? UserStore.account.email);
  const [busy, send] = useSend();

  function resetPassword() {
    Keyboard.dismiss();
    return send(
      async () => {
        const { data } = await Api.resetPassword(email);
        if (data?.id) tell(t('forgot.success_title'), t('forgot.success_message'));
        else tell(t('forgot.not_found_title'), t('forgot.not_found_message'));
        // Gives `send` true only if the answer carries an id, so an unknown address does not count
        // as success.
        return !!data?.id;
      },
      { next: onSent, errorTitle: t('forgot.error_title') },
    );
  }

  return { email, setEmail, busy, resetPassword };
}

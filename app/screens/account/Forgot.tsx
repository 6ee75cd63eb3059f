/*
 * Asks for an email address and requests a password reset for it. usePasswordReset holds the
 * address, starting from the one in the route if there is one, and gets goBack to leave the
 * screen. The button and the keyboard's send key share one function.
 */
import { hints, SingleLineButton, TextInputBlock } from '@/components';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { useNav, type ScreenProps } from '@/services/navigation';

import { FormPage, useTyping } from './shared/FormPage';
import { usePasswordReset } from './shared/usePasswordReset';

export default function Forgot({ route }: ScreenProps<'Forgot'>) {
  const nav = useNav();
  const typing = useTyping();
  const { email, setEmail, busy, resetPassword } = usePasswordReset(route.params?.email, nav.goBack);
  // Typing is stopped only once the reset's promise resolves, not at the press.
  const send = () => resetPassword().then(typing.stop);

  return (
    <FormPage
      title={t('profile.forgot')}
      wayBack={device.os === 'ios' ? 'arrow' : 'cross'}
      typing={typing}
      actions={<SingleLineButton title={t('profile.reset')} loading={busy} disabled={busy} onPress={send} />}
    >
      <TextInputBlock
        label={t('login.email_label')}
        placeholder={t('first.email_placeholder')}
        returnKeyType="send"
        onChangeText={setEmail}
        onFocus={typing.start}
        onSubmitEditing={send}
        inputProps={{ ...hints.email, value: email }}
      />
    </FormPage>
  );
}

/*
 * Asks for an email address and requests a password reset for it. The state and the request live
 * in usePasswordReset; this page binds them to an input and a button. The keyboard's send key and
 * the button run the same resetPassword.
 */
import { StyleSheet } from 'react-native';

import { AccountPage, hints, LinkLine, NewRegistrationInput, RoundedButton, SignUpLine, TermsLine } from '@/components';
import { t } from '@/i18n';
import { openProfile } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';

import { usePasswordReset } from './shared/usePasswordReset';

export default function NewForgot({ route }: ScreenProps<'NewForgot'>) {
  const nav = useNav();
  // The address handed over by the route is the starting value, or undefined if the page was
  // opened without one. The callback leads to the profile destination, the same one as the link
  // below.
  const { email, setEmail, busy, resetPassword } = usePasswordReset(route.params?.email, () => openProfile(nav));

  return (
    <AccountPage>
      <NewRegistrationInput
        {...hints.email}
        label={t('login.email_label')}
        placeholder={t('first.email_placeholder')}
        value={email}
        onChangeText={setEmail}
        returnKeyType="send"
        onSubmitEditing={resetPassword}
      />
      <RoundedButton title={t('profile.reset')} loading={busy} onPress={resetPassword} style={styles.button} />
      <LinkLine lead={t('forgot.backto_login')} onPress={() => openProfile(nav)} />
      <SignUpLine />
      <TermsLine />
    </AccountPage>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 12, marginBottom: 4 } });

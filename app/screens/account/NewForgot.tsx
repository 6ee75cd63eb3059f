import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import {
  AccountPage,
  hints,
  LinkLine,
  NewRegistrationInput,
  RoundedButton,
  SignUpLine,
  TermsLine,
  useBusy,
} from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { serverText } from '@/rules/failure';
import { Api } from '@/services/api';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';

import { openProfile } from './shared/openProfile';

export default function NewForgot({ route }: ScreenProps<'NewForgot'>) {
  const nav = useNav();
  const [email, setEmail] = useState(() => route.params?.email ?? UserStore.account.email);
  const [busy, run] = useBusy();

  const resetPassword = () =>
    run(async () => {
      Keyboard.dismiss();
      try {
        const { data } = await Api.resetPassword(email);
        if (!data?.id) return alert(t('forgot.not_found_title'), t('forgot.not_found_message'));
        tell(t('forgot.success_title'), t('forgot.success_message'));
        openProfile(nav);
      } catch (failure) {
        tell(t('forgot.error_title'), serverText(failure));
      }
    });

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

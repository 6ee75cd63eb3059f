import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { NewRegistrationInput } from '../forms/iconInputs';
import { useFieldOrder } from '../forms/useFieldOrder';
import { AccountPage, RoundedButton } from './AccountPage';
import { hints, PasswordField } from './fields';
import { LinkLine, SignUpLine, TermsLine } from './links';
import { ProviderButtons } from './ProviderButtons';
import { useLogin } from './useLogin';

/**
 * A whole page: screens that need an account show it in their place until there is a token. After a log-in it
 * opens `activity`; without one, a password leads to the home tab.
 */
export function LoginForm({ activity }: { activity?: Activity }) {
  const nav = useNav();
  const host = use(NavigationContext);
  const [email, setEmail] = useState(() => UserStore.account.email);
  const [password, setPassword] = useState('');
  const login = useLogin(activity);
  const submit = () => void login.withPassword(email, password);
  const inOrder = useFieldOrder(['email', 'password'], submit);

  function openReset() {
    if (host?.getState().routeNames.includes('NewForgot')) nav.open('NewForgot', { email });
    else nav.open('ModalNavigator', { screen: 'NewForgot', params: { email } });
  }

  // Whoever goes to another tab has given the activity up. What only covers the form, such as the sign-up, leads back.
  useEffect(() => {
    if (!host || !activity) return;
    return host.getParent()?.addListener('state', ({ data: { state } }) => {
      if (state.routes[state.index]?.name !== 'Profile') host.setParams({ activity: undefined });
    });
  }, [activity, host]);

  return (
    <AccountPage onBack={() => nav.open('BetweenNavigator', { screen: 'Home' })}>
      <NewRegistrationInput
        {...hints.email}
        autoComplete="username"
        {...inOrder('email')}
        label={t('login.email_label')}
        placeholder={t('first.email_placeholder')}
        value={email}
        onChangeText={setEmail}
      />
      <PasswordField
        {...hints.password}
        {...inOrder('password')}
        label={t('login.password')}
        placeholder={t('login.password')}
        value={password}
        onChangeText={setPassword}
      />
      <RoundedButton title={t('login.login')} loading={login.busy} onPress={submit} style={styles.button} />
      <LinkLine lead={t('login.forgot')} onPress={openReset} />
      <ProviderButtons onPress={login.withProvider} />
      <SignUpLine />
      <TermsLine />
    </AccountPage>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 12, marginBottom: 4 } });

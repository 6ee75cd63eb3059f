/*
 * Registers a new account on a single page. useAccountForm holds the values, checks them with
 * signUpFault, sends them through the store and then calls next. Its inputOf binds a whole input,
 * while inOrder and edit bind the phone field piece by piece. The nationality stays outside this
 * form: NationalityField writes it straight to the account.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import {
  AccountPage,
  hints,
  LinkLine,
  NewPhoneInputField,
  NewRegistrationInput,
  PasswordField,
  RoundedButton,
  TermsLine,
} from '@/components';
import { t } from '@/i18n';
import { openProfile } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { signUpCountry, signUpFault } from '@/rules/account/forms';
import { UserStore } from '@/stores';

import { useAccountForm } from '../shared/useAccountForm';
import { NationalityField } from './NationalityField';

export default observer(function Register() {
  const nav = useNav();
  // The order names the fields from top to bottom, so it has to follow the inputs below when one
  // is added or moved. The nationality is missing from it because it is no text input of this
  // form.
  const { form, busy, submit, edit, inOrder, inputOf } = useAccountForm({
    order: ['name', 'email', 'password', 'repeatPassword', 'phone'],
    faultOf: signUpFault,
    send: UserStore.signUp,
    // Success resets the navigation to BetweenNavigator, where other steps use open and so keep
    // the page they came from.
    next: () => nav.reset('BetweenNavigator'),
  });

  // The order of the spreads matters: inputOf comes after the hints and wins where both set the
  // same prop. On the phone field the return key and the submit handler come after inOrder for the
  // same reason; placed before it, they could be overwritten. The phone's country follows the
  // tenant of the account, and the observer redraws it if that changes.
  return (
    <AccountPage onBack={() => openProfile(nav)}>
      <NewRegistrationInput
        {...hints.name}
        {...inputOf('name')}
        label={t('register.new.step1.name_label')}
        placeholder={t('register.new.step1.name_placeholder')}
      />
      <NewRegistrationInput
        {...hints.email}
        {...inputOf('email')}
        label={t('register.new.step1.email_label')}
        placeholder={t('register.new.step1.email_placeholder')}
      />
      <PasswordField
        {...hints.newPassword}
        {...inputOf('password')}
        label={t('register.new.step1.password_label')}
        placeholder={t('register.new.step1.password_placeholder')}
      />
      <PasswordField
        {...hints.newPassword}
        {...inputOf('repeatPassword')}
        label={t('register.confirm_password')}
        placeholder={t('register.confirm_password')}
      />
      {/* The nationality is still to come, so the return key only closes the keyboard. */}
      <NewPhoneInputField
        {...inOrder('phone')}
        returnKeyType="done"
        onSubmitEditing={undefined}
        lableText={t('register.new.step2.phone_label')}
        country_code={signUpCountry(UserStore.account.tenant.id)}
        value={form.phone}
        onChangePhoneNumber={edit('phone')}
      />
      <NationalityField />
      <RoundedButton title={t('register.register')} loading={busy} onPress={submit} style={styles.button} />
      <LinkLine lead={t('login.signin')} accent={t('login.login')} onPress={() => openProfile(nav)} />
      <TermsLine />
    </AccountPage>
  );
});

const styles = StyleSheet.create({ button: { marginTop: 4 } });

/*
 * Turns a guest into a member with a form that starts from the details already in the account.
 * useAccountForm ties it together: it holds the values, knows the order of the fields, checks them
 * with completionFault and sends them with becomeMember. The guest ends up at Home both after
 * success and by the button that goes back.
 */
import { StyleSheet } from 'react-native';

import { hints, PhoneInputField, SingleLineButton, TextInputBlock } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { completionFault } from '@/rules/account/forms';
import { UserStore } from '@/stores';

import { StepPage } from './shared/StepPage';
import { AgreementLine } from './shared/textLinks';
import { useAccountForm } from './shared/useAccountForm';

/**
 * Takes just the three fields that the form starts with. A missing phone becomes '', because the
 * phone field needs a text.
 */
function guestDetails() {
  const { name, email, phone } = UserStore.account;
  return { name, email, phone: phone ?? '' };
}

// A guest who has booked becomes a member: the address stays, a password is added.
export default function GuestRegisteration() {
  const nav = useNav();
  // Serves as the form's next step and as the way out, so leaving without a password also leads
  // Home, not to the screen before.
  const goHome = () => nav.open('BetweenNavigator', { screen: 'Home' });
  // The email is part of the start but not of the order: it is shown from the form in a field that
  // can't be edited. The passwords are the reverse, in the order but without a starting value, as
  // the account has none to offer. Choosing another country empties the phone, so digits typed for
  // the old dial code aren't kept under the new one.
  const { form, busy, submit, edit, inOrder, inputOf } = useAccountForm({
    start: guestDetails(),
    order: ['name', 'phone', 'password', 'repeatPassword'],
    faultOf: completionFault,
    send: UserStore.becomeMember,
    next: goHome,
  });

  return (
    <StepPage title={t('register.new.step1.title')} subtitle={t('register.new.step1.subtitle')}>
      <TextInputBlock
        label={t('register.new.step1.name_label')}
        labelColor="light"
        placeholder={t('register.new.step1.name_placeholder')}
        inputProps={{ ...hints.name, ...inputOf('name') }}
      />
      <TextInputBlock
        label={t('register.new.step1.email_label')}
        labelColor="light"
        placeholder={t('register.new.step1.email_placeholder')}
        value={form.email}
        editable={false}
      />
      <PhoneInputField
        {...inOrder('phone')}
        label={{ color: 'light' }}
        input={form.phone}
        onChangePhoneNumber={edit('phone')}
        onSelectCountry={() => edit('phone')('')}
      />
      <TextInputBlock
        password
        label={t('register.new.step1.password_label')}
        labelColor="light"
        placeholder={t('register.new.step1.password_placeholder')}
        inputProps={{ ...hints.newPassword, ...inputOf('password') }}
      />
      <TextInputBlock
        password
        label={t('register.confirm_password')}
        labelColor="light"
        placeholder={t('register.new.step1.password_placeholder')}
        inputProps={{ ...hints.newPassword, ...inputOf('repeatPassword') }}
      />
      <AgreementLine page="terms" />
      <SingleLineButton
        title={t('shared.continue')}
        loading={busy}
        disabled={busy}
        onPress={submit}
        style={styles.button}
      />
      <SingleLineButton title={t('shared.go_back')} disabled={busy} onPress={goHome} style={styles.plain} />
    </StepPage>
  );
}

/**
 * The transparent background sets the way back apart from the filled button above it.
 */
const styles = StyleSheet.create({
  button: { marginTop: 12 },
  plain: { marginTop: 4, backgroundColor: 'transparent' },
});

import { StyleSheet } from 'react-native';

import { Colors, Fonts, hints, PhoneInputField, SingleLineButton, Text, TextInputBlock, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { completionFault } from '@/rules/account/forms';
import { openOutside } from '@/services/openOutside';
import { UserStore } from '@/stores';
import { settings } from '@/theme/settings';

import { StepPage } from './shared/StepPage';
import { useAccountForm } from './shared/useAccountForm';

// A guest who has booked becomes a member: the address stays, a password is added.
export default function GuestRegisteration() {
  const nav = useNav();
  const goHome = () => nav.open('BetweenNavigator', { screen: 'Home' });
  const { name, email, phone } = UserStore.account;
  const { form, busy, submit, edit, inOrder, inputOf } = useAccountForm({
    start: { name, email, phone: phone ?? '' },
    order: ['name', 'phone', 'password', 'repeatPassword'],
    faultOf: completionFault,
    send: (filled) => UserStore.becomeMember(filled).then(goHome),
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
        inputStyle={styles.fixed}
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
      <Touchable role="link" onPress={() => openOutside(settings.sitePages.terms)} style={styles.terms}>
        <Text style={styles.termsText}>
          {`${t('register.new.step1.terms_before')} `}
          <Text style={styles.underlined}>{t('profile.tc').toLowerCase()}</Text>
          {` ${t('register.new.step1.terms_after')}`}
        </Text>
      </Touchable>
      <SingleLineButton title={t('shared.continue')} loading={busy} disabled={busy} onPress={submit} />
      <SingleLineButton title={t('shared.go_back')} disabled={busy} onPress={goHome} style={styles.plain} />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  fixed: { color: Colors.royal, backgroundColor: Colors.positivelight },
  terms: { justifyContent: 'center', minHeight: 44, marginBottom: 12 },
  termsText: { fontSize: Fonts.s, color: Colors.light, textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  plain: { marginTop: 4, backgroundColor: 'transparent' },
});

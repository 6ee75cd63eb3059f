/*
 * Collects the nationality and phone number, then moves on to the children. The phone is a local
 * draft until proceed accepts it, while the nationality is picked on another screen and read from
 * the account.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { PhoneInputField, SingleLineButton, TextInputBlock } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { hasPhoneLength } from '@/rules/account/forms';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';

import { StepPage } from './shared/StepPage';

// What a provider doesn't tell. The account saves both values by itself.
export default observer(function RegisterPersonal() {
  const nav = useNav();
  const [phone, setPhone] = useState('');
  // The observer redraws the page when the picker has changed this, so proceed sees the new value
  // without anything being passed back.
  const nationality = UserStore.account.nationality.country_name;

  // Both values are needed, and one message covers either being absent. The phone is written to
  // the account before the confirmation is shown, and the next screen opens from the
  // confirmation's callback, not right away.
  function proceed() {
    Keyboard.dismiss();
    if (!nationality || !hasPhoneLength(phone)) {
      return tell(t('register.new.step2.alert_title'), t('register.new.step2.alert_message'));
    }
    UserStore.editAccount({ phone });
    tell(t('register.ConfirmTitle'), t('register.ConfirmMsg'), () => nav.open('RegisterKids'));
  }

  // Selecting a country empties the number, so digits typed for the former country aren't kept
  // under the new one.
  return (
    <StepPage withBack title={t('register.new.step2.title')} subtitle={t('register.new.step2.subtitle')}>
      <TextInputBlock
        label={t('register.new.step2.nationality_label')}
        labelColor="light"
        align="center"
        shadow
        value={UserStore.nationalityText}
        onPress={() => nav.open('RegisterNationalities', { welcome: true })}
      />
      <PhoneInputField
        label={{ color: 'light', align: 'center' }}
        input={phone}
        onChangePhoneNumber={setPhone}
        onSelectCountry={() => setPhone('')}
        returnKeyType="done"
        onSubmitEditing={proceed}
      />
      <SingleLineButton title={t('shared.continue')} onPress={proceed} style={styles.button} />
    </StepPage>
  );
});

const styles = StyleSheet.create({ button: { marginTop: 16 } });

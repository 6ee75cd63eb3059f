/*
 * Edits the name, email and phone of the account. Edits gather in local state and lie over the
 * stored details for display, so the store stays untouched until save. There the edits are checked
 * first, and only a faultless set is sent.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { hints, Intro, PhoneInputField, SingleLineButton, TextInputBlock, useSend } from '@/components';
import { t } from '@/i18n';
import { detailsFault, type Details } from '@/rules/account/profile';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';

import { FormPage, useTyping } from './shared/FormPage';

export default observer(function EditProfile() {
  // Holds edited fields only. If just the phone is changed, this is { phone }, and name and email
  // are neither checked nor sent.
  const [changes, setChanges] = useState<Partial<Details>>({});
  const [loading, send] = useSend();
  const typing = useTyping();

  // The later spread wins, so an edited field hides the stored one. An emptied field is '' and
  // stays empty instead of falling back to the account.
  const { name, email, phone } = { ...UserStore.account, ...changes };
  const change = (field: keyof Details) => (text: string) => setChanges((before) => ({ ...before, [field]: text }));

  function save() {
    Keyboard.dismiss();
    typing.stop();
    // The first fault ends the save with a message, and the edits remain in the fields to be
    // corrected.
    const fault = detailsFault(changes);
    if (fault) return tell(t('reservation.oops'), t(fault));
    void send(() => UserStore.saveDetails(changes));
  }

  const button = <SingleLineButton title={t('profile.save')} loading={loading} disabled={loading} onPress={save} />;
  return (
    <FormPage title={t('profile.edit')} wayBack="cross" typing={typing} actions={button}>
      <Intro title={t('profile.update')} />
      <TextInputBlock
        label={t('first.name_label')}
        placeholder={t('first.name_placeholder')}
        autoCapitalize="sentences"
        inputProps={{ value: name, autoCorrect: false }}
        onChangeText={change('name')}
        onFocus={typing.start}
      />
      <TextInputBlock
        label={t('first.email_label')}
        placeholder={t('first.email_placeholder')}
        inputProps={{ ...hints.email, value: email }}
        onChangeText={change('email')}
        onFocus={typing.start}
      />
      <PhoneInputField
        label={{ color: 'royal' }}
        input={phone ?? ''}
        onChangePhoneNumber={change('phone')}
        onFocus={typing.start}
      />
    </FormPage>
  );
});

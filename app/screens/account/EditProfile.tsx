import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import {
  Footer,
  GradientView,
  hints,
  Intro,
  Page,
  PhoneInputField,
  SingleLineButton,
  TextInputBlock,
  useBusy,
} from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { areValidChanges, type Details } from '@/rules/account/profile';
import { serverText } from '@/rules/failure';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';

export default observer(function EditProfile() {
  const nav = useNav();
  const [changes, setChanges] = useState<Partial<Details>>({});
  const [loading, run] = useBusy();
  const [typing, setTyping] = useState(false);

  const { name, email, phone } = UserStore.account;
  const change = (field: keyof Details) => (text: string) => setChanges((before) => ({ ...before, [field]: text }));
  const onFocus = () => setTyping(true);

  function save() {
    Keyboard.dismiss();
    setTyping(false);
    if (!areValidChanges(changes)) return alert(t('reservation.oops'));
    void run(() =>
      UserStore.saveDetails(changes).then(nav.goBack, (failure) => tell(t('shared.error'), serverText(failure))),
    );
  }

  const button = <SingleLineButton title={t('profile.save')} loading={loading} disabled={loading} onPress={save} />;
  return (
    <Page title={t('profile.edit')} onClose={nav.goBack} footer={!typing && <Footer>{button}</Footer>}>
      <GradientView style={styles.form} onKeyboardWillHide={() => setTyping(false)}>
        <Intro title={t('profile.update')} />
        <TextInputBlock
          label={t('first.name_label')}
          placeholder={t('first.name_placeholder')}
          autoCapitalize="sentences"
          value={name}
          onChangeText={change('name')}
          onFocus={onFocus}
        />
        <TextInputBlock
          label={t('first.email_label')}
          placeholder={t('first.email_placeholder')}
          inputProps={hints.email}
          value={email}
          onChangeText={change('email')}
          onFocus={onFocus}
        />
        <PhoneInputField
          label={{ color: 'royal' }}
          input={changes.phone ?? phone ?? ''}
          onChangePhoneNumber={change('phone')}
          onFocus={onFocus}
        />
        {typing && button}
      </GradientView>
    </Page>
  );
});

const styles = StyleSheet.create({ form: { justifyContent: 'flex-start' } });

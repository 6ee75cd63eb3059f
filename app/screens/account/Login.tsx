/*
 * Signs a member in with email and password. Both inputs are controlled by local state, and login
 * sends what that state holds at the time of the press. The busy flag from useSend shows the
 * request on the button and locks the button and the forgotten-password link. The typing object is
 * shared: the inputs start it, login stops it, and FormPage receives it to lay out the page.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import {
  Colors,
  hints,
  Intro,
  passwordLogin,
  SingleLineButton,
  Text,
  TextInputBlock,
  useFieldOrder,
  useSend,
} from '@/components';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { useNav, type ScreenProps } from '@/services/navigation';
import { UserStore } from '@/stores';

import { FormPage, useTyping } from './shared/FormPage';
import { TextLink } from './shared/textLinks';

export default function Login({ route: { params } }: ScreenProps<'Login'>) {
  const nav = useNav();
  // The initializer function reads the store once, on mount, so later changes to the account don't
  // overwrite what is being typed.
  const [email, setEmail] = useState(() => UserStore.account.email);
  const [password, setPassword] = useState('');
  const [busy, send] = useSend();
  const typing = useTyping();

  function login() {
    Keyboard.dismiss();
    // The stop sits in finally, so it runs after a failed login as well as a successful one, and
    // not before the request has settled.
    void send(() => passwordLogin(email, password).finally(typing.stop));
  }
  const inOrder = useFieldOrder(['email', 'password'], login);

  const actions = (
    <>
      <SingleLineButton title={t('login.login')} loading={busy} disabled={busy} onPress={login} />
      <View style={styles.links}>
        <TextLink title={t('login.forgot')} disabled={busy} onPress={() => nav.open('Forgot', { email })} />
        {!params?.firstvisit && (
          <>
            <Text aria-hidden style={styles.separator}>
              |
            </Text>
            <TextLink title={t('login.create')} onPress={() => nav.open('First')} />
          </>
        )}
      </View>
    </>
  );
  // Without params there is no way back at all. With params it is the cross, unless showback is
  // set on iOS, which gives the arrow; showback on Android still gives the cross.
  const wayBack = params?.showback && device.os === 'ios' ? 'arrow' : params && 'cross';
  return (
    <FormPage title={t('login.title')} wayBack={wayBack} typing={typing} actions={actions}>
      <Intro title={t('shared.almost')} />
      <TextInputBlock
        label={t('login.email_label')}
        placeholder={t('first.email_placeholder')}
        onChangeText={setEmail}
        onFocus={typing.start}
        inputProps={{ ...hints.email, ...inOrder('email'), autoComplete: 'username', value: email }}
      />
      <TextInputBlock
        password
        label={t('login.password')}
        onChangeText={setPassword}
        onFocus={typing.start}
        inputProps={{ ...hints.password, ...inOrder('password'), value: password }}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  separator: { color: Colors.stabledark },
});

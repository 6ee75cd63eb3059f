/*
 * Shows the deletion agreement and lets the user ask for the account to be deleted after typing a
 * confirmation word. The request, its answer and the logout that follows are handled by
 * confirmDelete, outside the component, so they don't depend on its state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BlankHeader,
  CloseButton,
  Colors,
  Fonts,
  Icon,
  Images,
  Page,
  Scroller,
  SingleLineButton,
  Text,
  TextInputBlock,
  useBusy,
  useLoad,
} from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { isConfirmation } from '@/rules/account/profile';
import { tellWhy } from '@/services/tell';
import { thisAccount, UserStore } from '@/stores';

import { logOut } from './shared/logOut';

async function confirmDelete() {
  // Taken before the request, so that an answer arriving after a change of account shows nothing
  // and cannot log the next account out.
  const isSame = thisAccount();
  try {
    const message = await UserStore.requestDeletion();
    // The logout hangs on the button, so the message comes first.
    if (isSame()) alert('', message, [{ text: 'ok', onPress: logOut }]);
  } catch (failure) {
    if (isSame()) tellWhy(t('shared.error'), failure);
  }
}

export default function DeleteAccount() {
  const nav = useNav();
  const agreement = useLoad(UserStore.getDeletionAgreement, []).data;
  // Compared with a translated word, so what must be typed depends on the language; autocorrect is
  // off so that the keyboard does not alter it.
  const [typed, setTyped] = useState('');
  const [loading, run] = useBusy();

  return (
    <Page header={<BlankHeader />}>
      <Scroller extraScrollHeight={60} contentContainerStyle={styles.content}>
        <CloseButton onPress={nav.goBack} style={styles.close} />
        <View style={styles.agreement}>
          <Icon icon={Images.logo} style={styles.logo} />
          <Text style={styles.text}>{agreement}</Text>
        </View>
        <TextInputBlock
          label={t('profile.DeleteConfimation')}
          onChangeText={setTyped}
          inputProps={{ autoCorrect: false }}
        />
        <SingleLineButton
          title={t('shared.confirm')}
          loading={loading}
          disabled={loading || !isConfirmation(typed, t('profile.deleteWord'))}
          onPress={() => run(confirmDelete)}
        />
      </Scroller>
    </Page>
  );
}

/**
 * The margins of -15 on close cancel the content's padding of 15 and bring the button into the
 * corner.
 */
const styles = StyleSheet.create({
  content: { padding: 15 },
  close: { flexGrow: 0, alignSelf: 'flex-end', marginTop: -15, marginEnd: -15 },
  agreement: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 28, paddingBottom: 32 },
  logo: { width: 146, height: 60 },
  text: { fontSize: Fonts.xl, lineHeight: 32, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
});

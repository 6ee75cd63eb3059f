import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { AccountPage, Colors, Fonts, Footer, Intro, RoundedButton, Text, useBusy } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { byFirstName, isCompleteChild, newChild } from '@/rules/account/children';
import { serverText } from '@/rules/failure';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';
import type { Child } from '@/types/account';

import { openProfile } from '../shared/openProfile';
import { ChildCard } from './ChildCard';
import { Counter } from './Counter';

export default observer(function RegisterKids({ route }: ScreenProps<'RegisterKids'>) {
  const nav = useNav();
  const inProfile = !!route.params?.profile;
  const [saving, run] = useBusy();
  // The list follows the account until the first edit; after that no refresh touches it.
  const [edited, setEdited] = useState<Child[]>();
  const kids = edited ?? byFirstName(UserStore.account.children);

  const change = (index: number, patch: Partial<Child>) =>
    setEdited(kids.map((child, place) => (place === index ? { ...child, ...patch } : child)));

  function save() {
    if (!kids.every(isCompleteChild)) return alert(t('register.new.step3.incomplete'));
    Keyboard.dismiss();
    run(async () => {
      await UserStore.saveChildren(kids, inProfile ? 'profile' : 'register');
      if (inProfile) nav.goBack();
      else openProfile(nav);
    }).catch((failure) => tell(t('register.error'), serverText(failure)));
  }

  const footer = (
    <Footer style={styles.footer}>
      <RoundedButton title={t('shared.cancel')} color={Colors.royal} onPress={nav.goBack} style={styles.cancel} />
      <RoundedButton title={t('shared.save')} loading={saving} onPress={save} style={styles.save} />
    </Footer>
  );

  return (
    <AccountPage footer={footer}>
      <Intro title={t('register.new.step3.title')} subtitle={t('register.new.step3.subtitle')} style={styles.intro} />
      <Text style={styles.question}>{t('register.new.step3.kids_label')}</Text>
      <Counter
        count={kids.length}
        add={() => setEdited([...kids, newChild()])}
        remove={() => setEdited(kids.slice(0, -1))}
      />
      {kids.length > 0 && (
        <Text style={styles.question}>{t(`register.new.step3.${inProfile ? 'date_name_label' : 'date_label'}`)}</Text>
      )}
      {kids.map((child, index) => (
        <ChildCard key={index} position={index + 1} child={child} change={(patch) => change(index, patch)} />
      ))}
    </AccountPage>
  );
});

const styles = StyleSheet.create({
  intro: { paddingTop: 0, paddingBottom: 0 },
  question: {
    marginTop: 24,
    marginBottom: 12,
    fontSize: Fonts.m,
    fontWeight: 'bold',
    color: Colors.dark,
    textAlign: 'center',
  },
  footer: { flexDirection: 'row', gap: 12, paddingHorizontal: 24 },
  cancel: { flex: 1, backgroundColor: Colors.stable },
  save: { flex: 1 },
});

/*
 * Edits the children with a counter and a card for each, asking for first names but not last
 * names. The list being edited lives in useChildren; the counter and the cards change it, and
 * submit checks it before saving. The footer's cancel goes back without calling save.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { AccountPage, Colors, Fonts, Footer, Intro, RoundedButton, Text } from '@/components';
import { t } from '@/i18n';
import { openProfile } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { byFirstName, isCompleteChild } from '@/rules/account/children';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';

import { ChildCard } from '../shared/ChildCard';
import { useChildren } from '../shared/useChildren';
import { Counter } from './Counter';

export default observer(function RegisterKids({ route }: ScreenProps<'RegisterKids'>) {
  const nav = useNav();
  const inProfile = !!route.params?.profile;
  // The children are sorted before the hook gets them. The index given to change therefore refers
  // to the kids list returned here, and not to the order in the account.
  const { kids, saving, question, add, remove, change, save } = useChildren(
    byFirstName(UserStore.account.children),
    inProfile,
  );
  // ChildCard takes a list of name fields, so this page passes a list of one.
  const names = [{ key: 'firstname' as const, label: t('form.firstname'), hint: t('register.new.step3.name_hint') }];

  // The save button stays active with incomplete cards, and pressing it tells what is missing and
  // saves nothing. An empty list passes the check, so removing every child can be saved. From the
  // profile a save leads back there; otherwise it opens the profile destination.
  function submit() {
    if (!kids.every(isCompleteChild)) return tell(t('register.new.step3.incomplete'));
    save(inProfile ? nav.goBack : () => openProfile(nav));
  }

  const footer = (
    <Footer style={styles.footer}>
      <RoundedButton title={t('shared.cancel')} color={Colors.royal} onPress={nav.goBack} style={styles.cancel} />
      <RoundedButton title={t('shared.save')} loading={saving} onPress={submit} style={styles.save} />
    </Footer>
  );

  // The question belongs to the cards, so it appears with the first child and goes with the last.
  // As the cards are keyed by position, a card stays mounted when the child at its place changes.
  return (
    <AccountPage footer={footer}>
      <Intro title={t('register.new.step3.title')} subtitle={t('register.new.step3.subtitle')} style={styles.intro} />
      <Text style={styles.question}>{t('register.new.step3.kids_label')}</Text>
      <Counter count={kids.length} add={add} remove={remove} />
      {kids.length > 0 && <Text style={styles.question}>{question}</Text>}
      {kids.map((child, index) => (
        <ChildCard
          key={index}
          position={index + 1}
          child={child}
          names={names}
          change={(patch) => change(index, patch)}
        />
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

/*
 * Edits the number of children and the details of each, either as a registration step or from the
 * profile. useChildren holds the list being edited, starting from the account's children; the
 * counter calls its add and remove, and each card sends its changes back by index. The profile
 * param decides the button's title, where a save leads, and whether there is a cancel button.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, field, Icon, Icons, Label, SingleLineButton, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { hasBirthDate } from '@/rules/account/children';
import { useNav, type ScreenProps } from '@/services/navigation';
import { UserStore } from '@/stores';

import { ChildCard } from './shared/ChildCard';
import { StepPage } from './shared/StepPage';
import { useChildren } from './shared/useChildren';

/**
 * The pictures repeat when there are more children than smileys: the fourth child has index 3, and
 * 3 % 3 is 0, so it gets the first one again.
 */
const SMILEYS = [Icons.emoji_happy_1, Icons.emoji_happy_2, Icons.emoji_happy_3];

/** The older form of the children editor: it also asks for last names, and insists only on the dates. */
export default observer(function RegisterKids({ route }: ScreenProps<'RegisterKidsOlder'>) {
  const nav = useNav();
  const editMode = !!route.params?.profile;
  const { kids, saving, question, add, remove, change, save } = useChildren(UserStore.account.children, editMode);
  const count = kids.length;
  // The key also forms the translation key: 'firstname' gives
  // register.new.step3.firstname_placeholder. Without as const the keys would be plain strings and
  // no longer typed as those two names.
  const names = (['firstname', 'lastname'] as const).map((key) => ({
    key,
    hint: t(`register.new.step3.${key}_placeholder`),
  }));

  // Where to go is handed to save as a callback, so leaving is up to save and doesn't happen here.
  // Editing returns to the page before, and registration moves on to the finish page without a
  // back button.
  const proceed = () => save(editMode ? nav.goBack : () => nav.open('RegisterFinish', { hideBack: true }));

  // An empty list passes the every check, so a user without children can continue, while a single
  // child without a birth date blocks the button. Cards are keyed by position, and change uses the
  // same index, so a card always edits the child at its place in the list. Cancel is locked during
  // a save, which keeps the user from leaving halfway through it.
  return (
    <StepPage title={t('register.new.step3.title')} subtitle={t('register.new.step3.subtitle')}>
      <Label text={t('register.new.step3.kids_label')} color="light" align="center" />
      <View style={styles.counter}>
        <Touchable aria-label={t('a11y.decrease')} onPress={remove} style={styles.step}>
          <Icon icon="min" tint={Colors.positivedarker} />
        </Touchable>
        <Text aria-live="polite" style={[field.text, styles.count, count === 0 && styles.hint]}>
          {count > 0 ? t('register.new.step3.kids_value', { count }) : t('register.new.step3.kids_placeholder')}
        </Text>
        <Touchable aria-label={t('a11y.increase')} onPress={add} style={styles.step}>
          <Icon icon="plus" tint={Colors.positivedarker} />
        </Touchable>
      </View>
      {count > 0 && <Label text={question} color="light" align="center" />}
      {kids.map((child, index) => (
        <ChildCard
          key={index}
          position={index + 1}
          child={child}
          names={names}
          smiley={SMILEYS[index % SMILEYS.length]}
          change={(patch) => change(index, patch)}
        />
      ))}
      <SingleLineButton
        title={t(editMode ? 'shared.save' : 'shared.continue')}
        loading={saving}
        disabled={saving || !kids.every(hasBirthDate)}
        onPress={proceed}
      />
      {editMode && (
        <SingleLineButton title={t('shared.cancel')} disabled={saving} onPress={nav.goBack} style={styles.plain} />
      )}
    </StepPage>
  );
});

/**
 * The count takes the width between the two step buttons, so they stay at the edges however long
 * its text gets.
 */
const styles = StyleSheet.create({
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 20,
    borderRadius: 12,
    backgroundColor: Colors.light,
  },
  step: { alignItems: 'center', justifyContent: 'center', width: 56, height: 48 },
  count: { flex: 1, textAlign: 'center' },
  hint: { color: Colors.royal },
  plain: { marginTop: 4, backgroundColor: 'transparent' },
});

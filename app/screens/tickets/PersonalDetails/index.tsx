/*
 * Edits the holder of one ticket in a local form and hands the result to the onSubmit of the
 * route. The form starts from the holder already entered, or empty, and can be filled from a child
 * of the account. Nothing leaves the screen before save, which checks the form, submits it,
 * updates the picked child and goes back.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import {
  Colors,
  Footer,
  Label,
  orderLook as look,
  Page,
  Scroller,
  SingleLineButton,
  Text,
  TextInputBlock,
  Touchable,
} from '@/components';
import { i18n, t } from '@/i18n';
import { DatePicker } from '@/platform/datePicker';
import { birthDateOf, isSameChild } from '@/rules/account/children';
import { holderFrom } from '@/rules/booking/holders';
import {
  isCompleteParticipant,
  participantBirthDate,
  participantFrom,
  type Participant,
} from '@/rules/payment/participants';
import { useNav, type ScreenProps } from '@/services/navigation';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';
import type { Child } from '@/types/account';

import { ChildPicker } from './ChildPicker';

/**
 * Each name is a key of the form and also the end of its translation key, as in form.firstname.
 */
const NAMES = ['firstname', 'lastname'] as const;
/**
 * Pairs the value stored in the form with the translation key of its button.
 */
const GENDERS = [
  ['male', 'form.gender.m'],
  ['female', 'form.gender.f'],
] as const;

/** One ticket's holder. A child that was picked from the account takes the form's changes. */
export default function PersonalDetails({ route: { params } }: ScreenProps<'PersonalDetails'>) {
  const { detail, index, onSubmit } = params;
  const nav = useNav();
  const entry = detail.personal_details?.[index];
  const [form, setForm] = useState(() => (entry ? holderFrom(entry) : participantFrom()));
  // The choices stay as they were when the screen opened. Save reads the account again, so it
  // doesn't write this older list back.
  const [children] = useState(UserStore.account.children);
  // One field serves both dialogs, so the child picker and the date picker can't be open together.
  // The picker opens at once if the account has children, and is skipped if it has none.
  const [asking, setAsking] = useState<'child' | 'date' | null>(children.length > 0 ? 'child' : null);
  const [picked, setPicked] = useState<Child | null>(null);
  // Merges into the latest form, so changing one field keeps the others.
  const change = (entries: Partial<Participant>) => setForm((before) => ({ ...before, ...entries }));

  function setChild(child: Child) {
    // Replaces the form as a whole, unlike change: what was entered before does not survive a
    // pick.
    setForm(holderFrom(child));
    setPicked(child);
    setAsking(null);
  }

  function askForDate() {
    // Puts the keyboard away before the date picker appears, as a name field may still have the
    // focus.
    Keyboard.dismiss();
    setAsking('date');
  }

  function handleDatePicked(day: Date) {
    setAsking(null);
    change({ date_of_birth: participantBirthDate(day) });
  }

  function save() {
    // An incomplete form ends here with a message: nothing is submitted and the screen stays open.
    if (!isCompleteParticipant(form)) return tell(t('reservation.alert_title'), t('reservation.alert_message'));
    onSubmit(detail, index, form);
    if (picked) {
      const { children: known } = UserStore.account;
      // The child is found by comparison with picked, as it was before editing, because the form
      // may hold a corrected name by now. Spreading the form over the child keeps fields that the
      // form lacks. With no child picked, the account is left alone.
      UserStore.editAccount({
        children: known.map((child) => (isSameChild(child, picked) ? { ...child, ...form } : child)),
      });
    }
    nav.goBack();
  }

  const footer = (
    <Footer>
      <SingleLineButton title={t('shared.save')} onPress={save} />
    </Footer>
  );
  // The date picker is mounted only while it is asked for, so each opening starts from the form's
  // current date, or from today if there is none to read. Today is also the latest day it accepts.
  return (
    <Page title={t('payment.title')} footer={footer}>
      <Scroller contentContainerStyle={styles.form}>
        {NAMES.map((name) => (
          <TextInputBlock
            key={name}
            label={t(`form.${name}`)}
            placeholder={t(`form.${name}`)}
            autoCapitalize="sentences"
            inputProps={{ value: form[name], autoCorrect: false }}
            onChangeText={(text) => change({ [name]: text })}
          />
        ))}
        <TextInputBlock label={t('form.dob')} value={form.date_of_birth} onPress={askForDate} />
        <Label text={t('form.gender.title')} />
        <View role="radiogroup" aria-label={t('form.gender.title')} style={look.row}>
          {GENDERS.map(([gender, title]) => (
            <Touchable
              key={gender}
              role="radio"
              aria-checked={form.gender === gender}
              onPress={() => change({ gender })}
              style={[look.field, styles.gender, form.gender === gender && styles.chosen]}
            >
              <Text style={[look.value, styles.title, form.gender === gender && styles.light]}>{t(title)}</Text>
            </Touchable>
          ))}
        </View>
      </Scroller>
      <ChildPicker visible={asking === 'child'} choices={children} onPick={setChild} close={() => setAsking(null)} />
      {asking === 'date' && (
        <DatePicker
          date={birthDateOf(form.date_of_birth) ?? new Date()}
          maximumDate={new Date()}
          locale={i18n.locale}
          texts={{ title: t('form.dob'), confirm: t('shared.confirm'), cancel: t('shared.cancel') }}
          onConfirm={handleDatePicked}
          onCancel={() => setAsking(null)}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16 },
  gender: { flex: 1, justifyContent: 'center', borderColor: Colors.assertive },
  chosen: { backgroundColor: Colors.assertive },
  title: { fontWeight: 'bold', color: Colors.assertive, textAlign: 'center' },
  light: { color: Colors.light },
});

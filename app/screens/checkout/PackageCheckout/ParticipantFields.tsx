/*
 * Edits one participant without holding any of the data: values come in through `participant`, and
 * each change goes out through `onChange`. Names and gender report at once, while the birth date
 * goes through a picker and is reported on confirmation. The one piece of local state is whether
 * that picker is open.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Colors, Fonts, NewRegistrationInput, Text, Touchable } from '@/components';
import { i18n, t } from '@/i18n';
import { DatePicker } from '@/platform/datePicker';
import { birthDateOf } from '@/rules/account/children';
import { participantBirthDate, type Participant } from '@/rules/payment/participants';

import { Choice } from './Choice';
import { look } from './look';

/**
 * Each name is at once a key of the participant and the end of a translation key under `form`.
 */
const NAMES = ['firstname', 'lastname'] as const;
/**
 * Pairs of the stored value and the translation key of its label.
 */
const GENDERS = [
  ['male', 'form.gender.m'],
  ['female', 'form.gender.f'],
] as const;

/**
 * `onChange` gets just the entries that changed, such as `{ gender: 'male' }`, so the caller has
 * to merge them into the participant.
 */
type Props = { participant: Participant; onChange: (entries: Partial<Participant>) => void };

export function ParticipantFields({ participant, onChange }: Props) {
  const [isPicking, setPicking] = useState(false);

  // The keyboard goes away first, as a name field may still have the focus when the date is
  // pressed.
  function pickDate() {
    Keyboard.dismiss();
    setPicking(true);
  }

  // Turns the picked day into the participant's own date format before reporting it. Cancelling
  // closes the picker and leaves the old date as it was.
  function confirmDate(day: Date) {
    setPicking(false);
    onChange({ date_of_birth: participantBirthDate(day) });
  }

  // The date looks like the other inputs but acts as a button: the input is read-only and hidden
  // from screen readers, and the `Touchable` around it speaks the label and the date. The picker
  // is mounted just while it is open, so it starts from the current date of birth each time, or
  // from today when `birthDateOf` finds none. Days after today are out of its range.
  return (
    <>
      {NAMES.map((name) => (
        <NewRegistrationInput
          key={name}
          label={t(`form.${name}`)}
          placeholder={t(`form.${name}`)}
          autoCapitalize="sentences"
          autoCorrect={false}
          value={participant[name]}
          onChangeText={(text) => onChange({ [name]: text })}
        />
      ))}
      <Touchable aria-label={`${t('form.dob')} ${participant.date_of_birth}`} onPress={pickDate}>
        <View aria-hidden style={styles.untouched}>
          <NewRegistrationInput
            readOnly
            tabIndex={-1}
            label={t('form.dob')}
            placeholder={t('form.pick_date')}
            value={participant.date_of_birth}
          />
        </View>
      </Touchable>
      <Text style={styles.caption}>{t('form.gender.title')}</Text>
      <View role="radiogroup" aria-label={t('form.gender.title')} style={look.pair}>
        {GENDERS.map(([gender, title]) => (
          <Choice
            key={gender}
            title={t(title)}
            chosen={participant.gender === gender}
            onPress={() => onChange({ gender })}
            style={look.half}
          />
        ))}
      </View>
      {isPicking && (
        <DatePicker
          date={birthDateOf(participant.date_of_birth) ?? new Date()}
          maximumDate={new Date()}
          locale={i18n.locale}
          texts={{ title: t('form.dob'), confirm: t('shared.confirm'), cancel: t('shared.cancel') }}
          onConfirm={confirmDate}
          onCancel={() => setPicking(false)}
        />
      )}
    </>
  );
}

/**
 * `untouched` lets a tap pass through the read-only input to the `Touchable` around it, which
 * opens the picker.
 */
const styles = StyleSheet.create({
  untouched: { pointerEvents: 'none' },
  caption: { marginBottom: 8, fontSize: Fonts.s, color: Colors.royalLight },
});

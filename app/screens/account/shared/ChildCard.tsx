/*
 * Edits one child of a list: the name inputs that the caller asks for, and a date of birth picked
 * in a dialog. The card keeps no copy of the child. Each edit goes up through `change` as a patch,
 * and the new value shows once the parent passes it back in `child`. The only state is the date
 * that opens the dialog, set by a press on the date field and cleared by confirming or cancelling.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Colors, Fonts, Icon, Text, TextInputBlock, type Picture } from '@/components';
import { i18n, t } from '@/i18n';
import { DatePicker } from '@/platform/datePicker';
import { birthDateOf, birthDateText, storedBirthDate } from '@/rules/account/children';
import type { Child } from '@/types/account';

/**
 * `key` names both the property that is read from the child and the one that is patched. Without a
 * `label`, the `hint` takes its place in the accessibility label.
 */
type NameField = { key: 'firstname' | 'lastname'; label?: string; hint: string };

type Props = {
  /**
   * Shown in the badge and added to the accessibility labels, so that the same field of two cards
   * can be told apart, as in "… 1" and "… 2".
   */
  position: number;
  child: Child;
  /**
   * Gets only the changed property, so the receiver has to merge it into the child.
   */
  change: (patch: Partial<Child>) => void;
  names: NameField[];
  /** The older look: it stands in place of the number, and the date has no label. */
  smiley?: Picture;
};

export function ChildCard({ position, child, change, names, smiley }: Props) {
  // Set while the date dialog is open.
  const [today, setToday] = useState<Date>();
  // Serves as the label in the newer look, as the placeholder beside a smiley, and as the dialog's
  // title in both.
  const dateLabel = t('register.new.step3.date_placeholder');

  // The moment of the press is kept for as long as the dialog is open: it is the latest date
  // allowed, and also where the dialog starts when the child has no birth date yet. Each opening
  // takes a new one, so a card left on screen past midnight does not keep yesterday's limit.
  function askForDate() {
    Keyboard.dismiss();
    setToday(new Date());
  }

  // Closes the dialog first, then passes the day on in its stored form; cancelling closes it
  // without a patch.
  function takeDate(day: Date) {
    setToday(undefined);
    change({ date_of_birth: storedBirthDate(day) });
  }

  return (
    <View style={styles.card}>
      {smiley ? (
        <Icon icon={smiley} />
      ) : (
        <View style={styles.badge}>
          <Text style={styles.position}>{position}</Text>
        </View>
      )}
      <View style={styles.fields}>
        {names.map(({ key, label, hint }) => (
          <TextInputBlock
            key={key}
            label={label}
            aria-label={`${label ?? hint} ${position}`}
            placeholder={hint}
            autoCapitalize="words"
            returnKeyType="done"
            onChangeText={(text) => change({ [key]: text })}
            inputProps={{ value: child[key] ?? '', autoComplete: 'off', autoCorrect: false }}
          />
        ))}
        <TextInputBlock
          label={!smiley && dateLabel}
          aria-label={`${dateLabel} ${position}`}
          placeholder={smiley ? dateLabel : t('register.new.step3.date_hint')}
          value={birthDateText(child)}
          onPress={askForDate}
        />
      </View>
      {today && (
        <DatePicker
          date={birthDateOf(child.date_of_birth) ?? today}
          maximumDate={today}
          locale={i18n.locale}
          texts={{ title: dateLabel, confirm: t('shared.confirm'), cancel: t('shared.cancel') }}
          onConfirm={takeDate}
          onCancel={() => setToday(undefined)}
        />
      )}
    </View>
  );
}

/**
 * The bottom padding is smaller than the rest, 4 against 16.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 12,
    padding: 16,
    paddingBottom: 4,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.positive10,
    backgroundColor: Colors.stablepositivelight,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: Colors.positive,
  },
  position: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.light },
  fields: { flex: 1 },
});

/*
 * Lets the user correct a phone number or an email address that is in doubt. The outer component
 * reads the known details from the account and passes them to a form, which edits a copy, checks
 * it on submit and saves it through `UserStore`. Success closes the pop-up, while a failed check
 * or request leaves it open with the input kept.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  Colors,
  field,
  Fonts,
  Glyph,
  Input,
  Label,
  PhoneInputField,
  SingleLineButton,
  Text,
  useBusy,
} from '@/components';
import { t } from '@/i18n';
import { correctionProblem, type Contact, type Doubts } from '@/rules/home/correction';
import { tellWhy } from '@/services/tell';
import { UserStore } from '@/stores';

import { card } from './card';

/**
 * Each doubt that is set brings up its own field; the check on submit gets the same doubts.
 */
type Props = { doubts: Doubts; onClose: () => void };

function Form({ known, doubts, onClose }: Props & { known: Contact }) {
  // `known` is just the starting value: a later change of the prop would not reach this state
  // without the new key that the outer component gives.
  const [contact, setContact] = useState(known);
  const [problem, setProblem] = useState<ReturnType<typeof correctionProblem>>(null);
  const [busy, run] = useBusy();

  function change(patch: Partial<Contact>) {
    // Merging into the latest state keeps the other field, so a new phone number leaves the typed
    // email alone.
    setContact((before) => ({ ...before, ...patch }));
    // The old message no longer fits the edited input; the next submit finds out anew.
    setProblem(null);
  }

  async function submit() {
    const found = correctionProblem(contact, doubts);
    setProblem(found);
    if (found) return;
    // Both details are sent even if one field was drawn, and the other then goes back as it was
    // known. `onClose` and the failure handler are alternatives of one `then`, so an error thrown
    // while closing is not told as a failed update.
    await UserStore.updateUserDetails({ name: UserStore.account.name, ...contact }).then(onClose, (failure) =>
      tellWhy('', failure),
    );
  }

  return (
    <View style={[card.box, styles.box]}>
      <Text role="heading" style={styles.title}>
        {t('dataCorrection.title')}
      </Text>
      <Text style={styles.description}>{t('dataCorrection.desc')}</Text>
      {!!doubts.phone && (
        <View>
          <Label text={t('dataCorrection.newPhone')} color="dark" />
          <PhoneInputField
            hideLabel
            aria-label={t('dataCorrection.newPhone')}
            input={contact.phone}
            onChangePhoneNumber={(phone) => change({ phone })}
            style={styles.phone}
          />
        </View>
      )}
      {!!doubts.email && (
        <View>
          <Label text={t('dataCorrection.email')} color="dark" />
          <View style={[field.box, field.row]}>
            <Glyph name="email" size={22} color={Colors.royalLight} />
            <Input
              aria-label={t('dataCorrection.email')}
              placeholder={t('dataCorrection.email')}
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
              value={contact.email}
              onChangeText={(email) => change({ email })}
              style={field.bare}
            />
          </View>
        </View>
      )}
      {problem && (
        <Text role="alert" style={card.message}>
          {t(problem)}
        </Text>
      )}
      <SingleLineButton title={t('dataCorrection.submit')} loading={busy} onPress={() => run(submit)} />
    </View>
  );
}

/** Asks for the contact details that the server can't use. It starts anew when the account's own change. */
export const DataCorrection = observer(function DataCorrection(props: Props) {
  // Missing details become empty strings, which gives the inputs a string from the start.
  const known = { phone: UserStore.account.phone ?? '', email: UserStore.account.email ?? '' };
  return <Form key={`${known.phone} ${known.email}`} known={known} {...props} />;
});

const styles = StyleSheet.create({
  box: { gap: 14, padding: 20 },
  title: { fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  description: { fontSize: 14, lineHeight: 20, color: Colors.royal, textAlign: 'center' },
  phone: { marginBottom: 0 },
});

/*
 * Shows the chosen nationality as a form field and opens a sheet with a searchable country list to
 * change it. The value shown comes from the account in UserStore, so the observer redraws the
 * field once pick has written there. Just the search text and the open state are kept locally.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Colors, Constants, ModernModal, NewRegistrationInput, Touchable } from '@/components';
import { t } from '@/i18n';
import { UserStore } from '@/stores';
import type { Country } from '@/types/country';

import { CountryList } from '../shared/CountryList';

/** The choice goes into the account at once, and outlives the form. */
export const NationalityField = observer(function NationalityField() {
  const [isOpen, setOpen] = useState(false);
  const [query, setQuery] = useState('');
  const label = t('register.new.step2.nationality_label');
  const chosen = UserStore.account.nationality.country_name;
  const close = () => setOpen(false);

  // The keyboard may still be up from another field of the form, and would take room from the
  // sheet.
  function open() {
    Keyboard.dismiss();
    setOpen(true);
  }

  // The search text isn't cleared here, so as long as the field stays mounted the next opening
  // starts from the last query.
  function pick(nationality: Country) {
    UserStore.editAccount({ nationality });
    close();
  }

  const sheet = (
    <>
      <Touchable aria-label={t('a11y.close')} onPress={close} style={styles.above} />
      <View style={styles.sheet}>
        <View style={styles.grip} />
        <CountryList query={query} setQuery={setQuery} hint={t('nationalities.search_country')} pick={pick} />
      </View>
    </>
  );

  // The input is there for its looks: it can't be edited and is hidden from screen readers. The
  // touchable stretched over it takes the taps and speaks for both, as the label followed by the
  // chosen country, or the label alone while there is none.
  return (
    <>
      <View>
        <View aria-hidden>
          <NewRegistrationInput
            label={label}
            placeholder={t('register.new.step2.nationality_placeholder')}
            value={chosen ?? ''}
            editable={false}
            hasIcon
            icon="chevron-small-down"
            onIconPress={open}
          />
        </View>
        <Touchable aria-label={chosen ? `${label}, ${chosen}` : label} onPress={open} style={StyleSheet.absoluteFill} />
      </View>
      <ModernModal modalVisible={isOpen} onClose={close} onRequestClose={close} ContentModal={sheet} />
    </>
  );
});

/**
 * The sheet takes 70% of the screen height, 560 of 800, and the touchable above it grows into the
 * rest, so a tap there closes the sheet. Its minimum height of 64 holds because the sheet is
 * allowed to shrink.
 */
const styles = StyleSheet.create({
  above: { flexGrow: 1, minHeight: 64, outlineStyle: 'solid', outlineWidth: 0 },
  sheet: {
    flexShrink: 1,
    height: Constants.height * 0.7,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    backgroundColor: Colors.light,
  },
  grip: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 12,
    borderRadius: 2,
    backgroundColor: Colors.stabledark,
  },
});

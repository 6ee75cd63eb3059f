/*
 * Draws the side panel: the way to the profile, the city list, the language choice and the logout.
 * A change of language is carried out as a choice of city, since the city's record holds both its
 * name and its locale. The panel observes the user store, so the logout row follows the login
 * state, and it closes through the function its owner passes in.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, Constants, DropDown, Fonts, Glyph, Icon, Images, Text, Touchable } from '@/components';
import { useClearance } from '@/components/kit/clearance';
import { i18n, t } from '@/i18n';
import { DataStore, UserStore } from '@/stores';

import { useNav } from '@/services/navigation';

/**
 * `as const` keeps each label a literal type, which `t` needs to accept it as a text key.
 */
const LANGUAGES = [
  { code: 'en', label: 'drawer.english' },
  { code: 'ar', label: 'drawer.arabic' },
] as const;

function LanguageRow() {
  // The locale only seeds this state. After that the mark follows the taps, without waiting for
  // the switch to finish.
  const [selected, setSelected] = useState<string>(i18n.locale);

  function switchLanguage(code: string) {
    setSelected(code);
    // `locale` is taken out of `rest` so that the fallback city below doesn't carry the old
    // language along.
    const { id, name, locale, ...rest } = UserStore.account.tenant;
    // Without a stored city there is nothing to choose again, and a tap on the language the city
    // already has, such as `ar` on `ar`, ends here.
    if (!id || !locale || locale === code) return;
    // The list knows the city's name in the other language.
    const city = DataStore.tenants.find((listed) => listed.id === id) ?? { ...rest, id, name: name ?? '' };
    // Not awaited: the row has nothing to do once the choice is handed over.
    void UserStore.chooseCity(city, code);
  }

  return (
    <View role="radiogroup" style={styles.row}>
      {LANGUAGES.map(({ code, label }) => (
        <Touchable
          key={code}
          role="radio"
          aria-checked={code === selected}
          onPress={() => switchLanguage(code)}
          style={[styles.language, code === selected && styles.selected]}
        >
          <Text style={[styles.label, code === selected && styles.selectedLabel]}>{t(label)}</Text>
        </Touchable>
      ))}
    </View>
  );
}

export const SideDrawerContent = observer(function SideDrawerContent({ close }: { close: () => void }) {
  const nav = useNav();
  // The inset keeps the header clear of the status bar: an inset of 47 gives a top padding of 63.
  const { top } = useSafeAreaInsets();
  const paddingBottom = useClearance();

  function openProfile() {
    // Closed before navigating, so the panel isn't still open when the user comes back to the home
    // tab.
    close();
    nav.open('BetweenNavigator', { screen: 'Profile' });
  }

  // `is_guest` is turned into a boolean because a bare 0 would be rendered as text, which React
  // Native refuses outside a `Text`.
  return (
    <ScrollView contentContainerStyle={[styles.panel, { paddingTop: top + 16, paddingBottom }]}>
      <View style={styles.header}>
        <Touchable aria-label={t('a11y.close')} hitSlop={16} onPress={close}>
          <Glyph name="left" color={Colors.lightBlack} mirror />
        </Touchable>
        <Icon icon={Images.logo} />
        <View style={styles.counterweight} />
      </View>
      <Touchable onPress={openProfile} style={styles.row}>
        <View style={styles.badge}>
          <Glyph name="user" size={16} color={Colors.light} />
        </View>
        <Text style={styles.label}>{t('drawer.profile')}</Text>
      </Touchable>
      <DropDown />
      <LanguageRow />
      {(UserStore.isLoggedIn || !!UserStore.account.is_guest) && (
        <Touchable onPress={() => UserStore.logout(close)} style={[styles.row, styles.logout]}>
          <Glyph name="logout" color={Colors.positive} mirror />
          <Text style={styles.label}>Logout</Text>
        </Touchable>
      )}
    </ScrollView>
  );
});

/**
 * `flexGrow` stretches a short panel to full height, so the logout's automatic top margin pushes
 * it to the bottom; a longer panel simply scrolls. The empty counterweight balances the close
 * button and keeps the logo near the middle. The gap follows the screen: a height of 800 gives
 * 29.6.
 */
const styles = StyleSheet.create({
  panel: { flexGrow: 1, gap: Constants.height * 0.037, paddingHorizontal: 20 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  counterweight: { width: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  badge: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: Colors.positive,
  },
  label: { fontSize: Fonts.m, color: Colors.lightBlack },
  language: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stabledark,
  },
  selected: { borderColor: Colors.positive },
  selectedLabel: { color: Colors.positive },
  logout: { marginTop: 'auto' },
});

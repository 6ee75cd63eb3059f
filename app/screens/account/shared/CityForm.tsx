/*
 * Lets a city and its language be chosen, under captions in Arabic and English. `useCityChoice`
 * supplies the current choice, `CityForm` shows it and reports changes through `choose`, and
 * `ContinueFooter` hands the same choice to `save`. The screen that uses them joins the three,
 * since neither component stores the choice. The city list is an overlay whose open state lives in
 * the form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonGroup, Colors, DoubleLineButton, Flag, Fonts, Footer, Glyph, Text, Touchable } from '@/components';
import { i18n, t } from '@/i18n';
import { defaultLocaleOf } from '@/rules/city';
import { DataStore, UserStore } from '@/stores';
import type { City } from '@/types/city';

import { CityList } from './CityList';

/**
 * `city` can be missing, but a locale is present from the start, so code that needs a city must
 * check for it.
 */
export type Choice = { city?: City; locale: string };

/**
 * The language that goes with a newly picked city: its default one, or the app's current one if it
 * has none.
 */
export const choiceOf = (city: City): Choice => ({ city, locale: defaultLocaleOf(city) ?? i18n.locale });

/** The account's city and language until others are picked. For an `observer`. */
export function useCityChoice() {
  // Stays undefined until the first pick, which lets the shown choice follow the account and the
  // loaded cities up to then.
  const [picked, choose] = useState<Choice>();
  // Finds nothing while the cities are not loaded or if the account's city is not among them. The
  // form then shows its prompt, and the continue button is disabled.
  const current = DataStore.tenants.find(({ id }) => id === UserStore.account.tenant.id);
  // `isPicked` tells a choice made here from the account's own, even when both name the same city.
  return { choice: picked ?? { city: current, locale: i18n.locale }, isPicked: !!picked, choose };
}

/**
 * `textOf` gives the city's text for the field and for the rows of the list alike, so both read
 * the same.
 */
type Props = { choice: Choice; choose: (choice: Choice) => void; textOf: (city: City) => string };

export function CityForm({ choice: { city, locale }, choose, textOf }: Props) {
  // Only the list's visibility is local; the choice itself belongs to the caller.
  const [listOpen, setListOpen] = useState(false);
  const cityText = city ? textOf(city) : t('add.choose');
  // The languages are offered only if there are at least two. With one or none, the locale stays
  // as `choice` has it.
  const languages = city?.available_locales ?? [];

  // Opens the list at once, without waiting for the cities; the list observes the store and fills
  // in when they arrive.
  function openList() {
    // Cities already in the store are not requested again; an empty store makes each opening ask
    // anew.
    if (DataStore.tenants.length === 0) void DataStore.getTenants();
    setListOpen(true);
  }

  return (
    <View style={styles.form}>
      <Caption arabic="اختر المدينة" english="Choose city" />
      <Touchable aria-label={`${t('shared.choose_city')}: ${cityText}`} onPress={openList} style={styles.field}>
        {!!city?.country_code && <Flag code={city.country_code} width={30} />}
        <Text style={[styles.city, !city && styles.prompt]}>{cityText}</Text>
        <Glyph name="chevron-right" mirror color={Colors.royal} />
      </Touchable>

      {languages.length > 1 && (
        <>
          <Caption arabic="اختر اللغة" english="Choose language" />
          <View role="radiogroup" style={styles.languages}>
            {languages.map((code) => (
              <Touchable
                key={code}
                role="radio"
                aria-checked={code === locale}
                onPress={() => choose({ city, locale: code })}
                style={[styles.field, styles.language, code === locale && styles.selected]}
              >
                <Text style={[styles.languageName, code === locale && styles.selectedName]}>
                  {code === 'en' ? 'English' : 'عربى'}
                </Text>
              </Touchable>
            ))}
          </View>
        </>
      )}

      <CityList
        visible={listOpen}
        picked={city}
        textOf={textOf}
        close={() => setListOpen(false)}
        pick={(chosen) => {
          // Replaces the language along with the city, so one tapped earlier is dropped: after
          // "ar" is tapped, picking a city whose default is "en" gives "en". A tap on a language,
          // in contrast, keeps the city.
          choose(choiceOf(chosen));
          setListOpen(false);
        }}
      />
    </View>
  );
}

type FooterProps = { choice: Choice; saving: boolean; save: (choice: Choice) => void };

/**
 * Disabled without a city, so `save` is not called from here with a choice that lacks one.
 */
export function ContinueFooter({ choice, saving, save }: FooterProps) {
  return (
    <Footer>
      <ButtonGroup>
        <DoubleLineButton
          title="استمر"
          subtitle="Continue"
          loading={saving}
          disabled={!choice.city}
          onPress={() => save(choice)}
        />
      </ButtonGroup>
    </Footer>
  );
}

/**
 * Both languages are written out rather than translated, as the reader may not know the language
 * the app is in.
 */
function Caption({ arabic, english }: { arabic: string; english: string }) {
  return (
    <View style={styles.caption}>
      <Text style={styles.captionText}>{arabic}</Text>
      <Text style={styles.captionText}>{english}</Text>
    </View>
  );
}

/**
 * `selected` and `prompt` come after the base styles in their arrays, so their colours win.
 */
const styles = StyleSheet.create({
  form: { paddingHorizontal: 20, paddingBottom: 20 },
  caption: { alignItems: 'center', gap: 2, marginTop: 28, marginBottom: 12 },
  captionText: { fontSize: Fonts.m, color: Colors.royal },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 54,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: Colors.stable,
  },
  city: { flex: 1, fontSize: Fonts.l, color: Colors.dark },
  prompt: { color: Colors.royal },
  languages: { flexDirection: 'row', gap: 12 },
  language: { flex: 1, justifyContent: 'center' },
  languageName: { fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  selected: { backgroundColor: Colors.positive },
  selectedName: { color: Colors.light },
});

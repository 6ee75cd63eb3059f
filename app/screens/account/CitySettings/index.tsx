import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ButtonGroup,
  Colors,
  DoubleLineButton,
  Flag,
  Fonts,
  Footer,
  Glyph,
  Page,
  Scroller,
  Text,
  Touchable,
  useBusy,
  useHoldBack,
} from '@/components';
import { i18n, t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { position } from '@/platform/position';
import { useEvent } from '@/platform/useEvent';
import { aliasesText, defaultLocaleOf } from '@/rules/city';
import { Segment } from '@/services/analytics';
import { DataStore, TavoSearchStoreNew, UserStore } from '@/stores';
import type { City } from '@/types/city';

import { CityList } from './CityList';
import { Welcome } from './Welcome';

type Choice = { city?: City; locale: string };

const choiceOf = (city: City): Choice => ({ city, locale: defaultLocaleOf(city) ?? i18n.locale });

async function cityAtPosition(): Promise<City | undefined> {
  const fix = await position.current().catch(() => undefined);
  if (!fix) return undefined;
  Segment.setLocation(fix.latitude, fix.longitude);
  return UserStore.getTenantByLocation(fix.latitude, fix.longitude);
}

// Nobody has chosen a language yet, so this screen speaks both.
export default observer(function CitySettings({ route }: ScreenProps<'CitySettings'>) {
  const nav = useNav();
  const closable = !route.params?.disableClose;
  const [picked, setPicked] = useState<Choice>();
  const [listOpen, setListOpen] = useState(false);
  const [saving, run] = useBusy();
  useHoldBack(!closable);

  const current = DataStore.tenants.find(({ id }) => id === UserStore.account.tenant.id);
  const choice = picked ?? { city: current, locale: i18n.locale };
  const { city, locale } = choice;

  function save({ city: chosen, locale: language }: Choice) {
    if (!chosen) return;
    void run(async () => {
      const applied = UserStore.chooseCity(chosen, language);
      void TavoSearchStoreNew.search();
      nav.open('BetweenNavigator', { screen: 'Home' });
      await applied;
    });
  }

  const takePosition = useEvent((found: City) => !picked && save(choiceOf(found)));
  useEffect(() => {
    if (UserStore.account.city) return;
    let open = true;
    void cityAtPosition().then((found) => open && found && takePosition(found));
    return () => void (open = false);
  }, [takePosition]);

  function openList() {
    if (DataStore.tenants.length === 0) void DataStore.getTenants();
    setListOpen(true);
  }

  function close() {
    DataStore.set({ showAds: true });
    nav.goBack();
  }

  const cityText = city ? aliasesText(city) : t('add.choose');
  const languages = city?.available_locales ?? [];
  const footer = (
    <Footer>
      <ButtonGroup>
        <DoubleLineButton
          title="استمر"
          subtitle="Continue"
          loading={saving}
          disabled={!city}
          onPress={() => save(choice)}
        />
      </ButtonGroup>
    </Footer>
  );
  return (
    <Page header={null} footer={footer}>
      <Scroller bounces={false}>
        <Welcome close={closable ? close : undefined} />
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
                    onPress={() => setPicked({ city, locale: code })}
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
        </View>
      </Scroller>

      <CityList
        visible={listOpen}
        picked={city}
        close={() => setListOpen(false)}
        pick={(chosen) => {
          setPicked(choiceOf(chosen));
          setListOpen(false);
        }}
      />
    </Page>
  );
});

function Caption({ arabic, english }: { arabic: string; english: string }) {
  return (
    <View style={styles.caption}>
      <Text style={styles.captionText}>{arabic}</Text>
      <Text style={styles.captionText}>{english}</Text>
    </View>
  );
}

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

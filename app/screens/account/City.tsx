/*
 * Lets the user pick a city and language by hand and applies them. useCityChoice holds the choice
 * that the form shows and changes, and the footer gives it to save. The move to Home starts before
 * the change is fully applied.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Colors, Constants, Fonts, Icon, Images, Page, Scroller, Text, useBusy } from '@/components';
import { t } from '@/i18n';
import { namesText } from '@/rules/city';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';

import { CityForm, ContinueFooter, useCityChoice, type Choice } from './shared/CityForm';

/** The older form of `CitySettings`: by hand only, and it always restarts the app. */
export default observer(function City() {
  const nav = useNav();
  const { choice, choose } = useCityChoice();
  const [saving, run] = useBusy();

  function save({ city, locale }: Choice) {
    // A choice can still lack its city, and then there is nothing to apply.
    if (!city) return;
    void run(async () => {
      // The promise is awaited only after the move to Home, so the work given to run lasts until
      // the city is applied, and a failure still reaches run.
      const applied = UserStore.chooseCity(city, locale, { alwaysRestart: true });
      nav.open('BetweenNavigator', { screen: 'Home' });
      await applied;
    });
  }

  return (
    <Page onClose={nav.goBack} footer={<ContinueFooter choice={choice} saving={saving} save={save} />}>
      <Icon icon={Images.skyline} style={styles.skyline} />
      <Scroller>
        <Text style={styles.help}>{t('city.help')}</Text>
        <CityForm choice={choice} choose={choose} textOf={namesText} />
      </Scroller>
    </Page>
  );
});

/**
 * The skyline's height follows from its width to keep its proportions: a picture of 400 by 100 at
 * a width of 360 becomes 90 high.
 */
const styles = StyleSheet.create({
  skyline: {
    position: 'absolute',
    bottom: 0,
    width: Constants.width,
    height: (Constants.width * Images.skyline.h) / Images.skyline.w,
  },
  help: { marginTop: 28, marginHorizontal: 20, fontSize: Fonts.l, color: Colors.dark, textAlign: 'center' },
});

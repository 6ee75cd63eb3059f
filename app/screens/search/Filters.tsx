/*
 * Lets the user narrow a search by category, time of day, age and environment. Each control shown
 * here reads searchParams and writes its change there at once, so there is no separate apply step
 * and closing the screen undoes nothing. The sections are observers of their own, so a change
 * redraws those that read the changed value. ResultsFooter closes off the page below the scrolling
 * sections.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  CellGroup,
  CloseButton,
  Colors,
  Fonts,
  Header,
  HeaderButton,
  LinkText,
  Page,
  Scroller,
  SquareButton,
  Text,
  TileGrid,
  Touchable,
} from '@/components';
import { t, tFrom } from '@/i18n';
import { eachOnceAscending } from '@/rules/search/choices';
import { holds } from '@/rules/search/filters';
import { useNav } from '@/services/navigation';
import { DataStore, UserStore } from '@/stores';

import { AgeTiles } from './shared/AgeTiles';
import { ResultsFooter } from './shared/ResultsFooter';

/**
 * Taken once when the module loads. DataStore must therefore keep this same object and change its
 * fields; a replacement wouldn't be noticed here.
 */
const { searchParams } = DataStore;

/**
 * Several tiles can be selected together, since a press toggles one category and leaves the
 * decision about the others to searchParams. Categories without a name are left out, as their tile
 * would have no title.
 */
const CategoryTiles = observer(function CategoryTiles() {
  return (
    <View style={styles.tiles}>
      <TileGrid>
        {DataStore.categories
          .filter(({ name }) => name)
          .map((category) => (
            <SquareButton
              key={category.id}
              small
              title={category.name}
              selected={holds(searchParams.categories, category)}
              onPress={() => searchParams.toggleCategory(category)}
            />
          ))}
      </TileGrid>
    </View>
  );
});

/**
 * One time is chosen at a time: a press overwrites time_of_day, and pressing the chosen segment
 * writes the same value again. The values double as translation keys, so a new one needs a text
 * under filters.time_of_days.
 */
const TimesOfDay = observer(function TimesOfDay() {
  return (
    <View role="radiogroup" style={styles.segments}>
      {searchParams.time_of_days.map((time, index) => {
        const isChosen = searchParams.time_of_day === time;
        return (
          <Touchable
            key={time}
            role="radio"
            aria-checked={isChosen}
            onPress={() => searchParams.set({ time_of_day: time })}
            style={[styles.segment, index > 0 && styles.divided, isChosen && styles.filled]}
          >
            <Text style={[styles.time, isChosen && styles.light]}>{tFrom('filters.time_of_days', time)}</Text>
          </Touchable>
        );
      })}
    </View>
  );
});

/**
 * The tiles behave as a single choice too, because environment holds one value. That value also
 * forms the icon name, with "_light" when selected and "_dark" otherwise, so a new environment
 * needs both icons and a translation.
 */
const Environments = observer(function Environments() {
  return (
    <View style={[styles.tiles, styles.row]}>
      {searchParams.environments.map((environment) => {
        const selected = searchParams.environment === environment;
        return (
          <SquareButton
            key={environment}
            title={tFrom('filters.environments', environment)}
            icon={`${environment}_${selected ? 'light' : 'dark'}`}
            selected={selected}
            onPress={() => searchParams.set({ environment })}
          />
        );
      })}
    </View>
  );
});

export default observer(function Filters() {
  const { open, goBack } = useNav();
  // Both age lists of the account go into one row of tiles. If nothing comes out the tiles are
  // dropped, but the edit link stays so that ages can still be reached.
  const ages = eachOnceAscending(UserStore.account.ages, UserStore.account.userages);
  // resetAllFilters is handed over without its store, so it has to work when called as a plain
  // function.
  const header = (
    <Header
      title={t('filters.title')}
      left={<HeaderButton title={t('shared.reset_filters')} onPress={DataStore.resetAllFilters} />}
      right={<CloseButton onPress={goBack} />}
    />
  );
  const editAges = (
    <LinkText title={t('filters.edit_age')} onPress={() => open('ModalNavigator', { screen: 'Ages' })} noPadding />
  );
  return (
    <Page header={header} footer={<ResultsFooter />}>
      <Scroller>
        <CellGroup title={t('filters.categories')}>
          <CategoryTiles />
        </CellGroup>
        <CellGroup title={t('filters.time_of_day')}>
          <TimesOfDay />
        </CellGroup>
        <CellGroup title={t('filters.ages')} button={editAges}>
          {ages.length > 0 && (
            <View style={styles.tiles}>
              <AgeTiles ages={ages} stress="unit" />
            </View>
          )}
        </CellGroup>
        <CellGroup title={t('filters.other')}>
          <Environments />
        </CellGroup>
      </Scroller>
    </Page>
  );
});

/**
 * Hiding the overflow clips the filled first or last segment to the rounded corners of the frame.
 */
const styles = StyleSheet.create({
  tiles: { padding: 10 },
  row: { flexDirection: 'row' },
  segments: {
    flexDirection: 'row',
    margin: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.assertive,
    overflow: 'hidden',
  },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 42 },
  divided: { borderStartWidth: 1, borderColor: Colors.assertive },
  filled: { backgroundColor: Colors.assertive },
  time: { fontSize: Fonts.s, color: Colors.assertive, textAlign: 'center' },
  light: { color: Colors.light },
});

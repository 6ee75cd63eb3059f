/*
 * Offers ready-made searches: buttons for today, the weekend and deals, and a grid of categories.
 * Each press makes a set of filters and passes it to the function from `useSearch`, which adds the
 * city and opens the search screen. Both parts read `DataStore.categories`, so the deals button
 * and the grid appear once that is filled.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { ButtonGroup, DoubleLineButton, IconButton, Loader, SmallCard } from '@/components';
import { t } from '@/i18n';
import { DEALS_CATEGORY, dealsLabelOf, shortcutDays } from '@/rules/home/olderHomes';
import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { DataStore, ExpStore, UserStore } from '@/stores';
import type { Category } from '@/types/activity';
import type { RouteParams } from '@/types/routes';

import { Section } from '../shared/Section';

/**
 * `city` comes after the spread, so it replaces one in the filters. It is read at the press, not
 * when the button was drawn.
 */
function useSearch() {
  const { open } = useNav();
  return (filters: RouteParams['Search']) => open('Search', { ...filters, city: UserStore.cityText });
}

export const Shortcuts = observer(function Shortcuts() {
  const search = useSearch();
  // Both functions are called without their object, so they have to work without `this`.
  const { getToday, getNextWeekend } = DataStore.searchParams;
  const { StartWeekEnd: date, EndWeekEnd: endDate } = getNextWeekend();
  // An empty result also disables the weekend button, so no search starts without dates to show.
  const weekend = shortcutDays(date, endDate);
  // Undefined while the categories are still missing or when none has this id; the button is then
  // left out.
  const deals = DataStore.categories.find(({ id }) => id === DEALS_CATEGORY);
  // Today's date is asked for again at the press: a page left open past midnight searches the new
  // day. `endDate: null` and `near_me: false` are passed explicitly and not left out.
  return (
    <View style={styles.shortcuts}>
      <ButtonGroup>
        <DoubleLineButton
          secondary
          title={t('home.today')}
          subtitle={shortcutDays(getToday())}
          onPress={() => search({ date: getToday(), endDate: null, dateType: 'Today' })}
        />
        <DoubleLineButton
          secondary
          title={t('home.this_weekend')}
          subtitle={weekend}
          disabled={!weekend}
          onPress={() => search({ date, endDate, near_me: false, dateType: 'This weekend' })}
        />
        {deals && (
          <IconButton
            title={dealsLabelOf(ExpStore.getExperimentVersion('home'))}
            onPress={() => search({ categories: [deals] })}
          />
        )}
      </ButtonGroup>
    </View>
  );
});

export const CategoryGrid = observer(function CategoryGrid() {
  const search = useSearch();
  const { categories, homeStatus } = DataStore;
  // With no categories the section is left out, title included, and a loader stands in only while
  // the home is loading. The hook above must stay before this return, since React needs the same
  // hooks at each draw.
  if (categories.length === 0) return homeStatus === 'loading' && <Loader />;

  function select(category: Category) {
    void Segment.track('byCategorySelected', { name: category.name, category });
    search({ categories: [category] });
  }

  // With an odd count the first card takes the full width, so that the rest pair up: 7 gives one
  // wide card and three pairs, 6 gives three pairs.
  return (
    <Section title={t('home.category')}>
      <View style={styles.grid}>
        {categories.map((category, index) => (
          <SmallCard
            key={category.id}
            transparant
            source={category.avatar_url}
            title={category.name}
            fullWidth={index === 0 && categories.length % 2 === 1}
            onPress={() => select(category)}
          />
        ))}
      </View>
    </Section>
  );
});

const styles = StyleSheet.create({
  shortcuts: { paddingHorizontal: 15, paddingVertical: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10 },
});

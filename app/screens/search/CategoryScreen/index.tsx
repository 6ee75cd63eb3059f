/*
 * Shows the categories as the header of a result list, and the results of the chosen category
 * below them. Gaining focus clears the store and loads the categories; a tap goes to
 * store.toggleCategory, and the observers redraw from what the store then holds. The first entry
 * of category_ids drives both the highlight and the choice between grid and row.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton, Colors, Fonts, Glyph, Header, Loader, Page, StatusView, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { priceIfAny } from '@/rules/money';
import { drawableResults } from '@/rules/search/results';
import { Segment } from '@/services/analytics';
import { CategoriesStore as store, ConfigStore, UserStore } from '@/stores';
import type { Category } from '@/types/activity';
import type { SearchResultData } from '@/types/search';

import { ResultCard } from '../shared/ResultCard';
import { ResultList } from '../shared/ResultList';
import { CategoryGrid } from './CategoryGrid';

const CategoryResultCard = observer(function CategoryResultCard({ data }: { data: SearchResultData }) {
  return <ResultCard data={data} price={UserStore.priceText(priceIfAny(data.new_price), 'asSent')} />;
});

const CategorySection = observer(function CategorySection() {
  // An empty list gives undefined here, which hides the back link and selects the grid.
  const [chosenId] = store.category_ids;
  const isCompact = ConfigStore.parent_categories_style === 'slider1';

  // The event is sent before the toggle and only outside the compact style. The promise isn't
  // awaited, so progress shows through the store's flags.
  function press(category: Category) {
    if (!isCompact) Segment.track('byCategorySelected', { name: category.name, source: 'CategoryScreen' });
    void store.toggleCategory(category);
  }

  // The screen shows its own loader while there are no categories, so drawing nothing here avoids
  // a second one.
  if (store.categories.length === 0) return null;
  // A loading store swaps the grid for the loader. The grid mounts afresh afterwards, and its row
  // takes its leading category anew.
  return (
    <View>
      <View style={styles.heading}>
        <Text style={styles.title}>{t('categories.title')}</Text>
        {chosenId !== undefined && (
          <Touchable onPress={store.clear} style={styles.back}>
            <Text style={styles.backText}>{t('shared.back')}</Text>
            <Glyph name="chevron-right" mirror size={16} color={Colors.royal} />
          </Touchable>
        )}
      </View>
      {store.loading ? (
        <Loader />
      ) : (
        <CategoryGrid categories={store.categories} chosenId={chosenId} isCompact={isCompact} onPress={press} />
      )}
    </View>
  );
});

export default observer(function CategoryScreen() {
  const nav = useNav();
  const cityId = UserStore.account.tenant.id;
  useFocusEffect(
    useCallback(() => {
      // Runs on each focus and again if cityId changes while focused, so an earlier choice doesn't
      // survive a return. Without a city nothing is requested.
      store.clear();
      if (cityId) void store.getCategories();
    }, [cityId]),
  );

  const isChosen = store.category_ids.length > 0;
  // While results load the list gets no items, so StatusView takes their place and receives the
  // flags and the reload call.
  const results = { loading: store.loadingResults, failed: store.resultsFailed, reload: store.searchResults };
  const waiting = store.loading && store.categories.length === 0 ? <Loader /> : undefined;
  return (
    <Page header={<Header title={t('categories.title')} left={<BackButton onPress={() => nav.open('Home')} />} />}>
      <ResultList
        results={isChosen && !store.loadingResults ? drawableResults(store.searchItems) : []}
        Card={CategoryResultCard}
        header={<CategorySection />}
        empty={isChosen ? <StatusView load={results} title={t('search.noResult')} /> : waiting}
      />
    </Page>
  );
});

/**
 * The heading is as tall as the back link, so the link's coming and going doesn't move the grid.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', height: 44, marginTop: -8 },
  title: { flex: 1, marginHorizontal: 16, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  back: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 44, paddingHorizontal: 12 },
  backText: { fontSize: Fonts.s, color: Colors.royal },
});

/*
 * Builds the part of the home that comes before the rows: a welcome, a search field, the
 * categories and the packages. The search field and the category list both lead to the `Search`
 * screen, passing it the city's text. The query lives in the search store and not in the
 * component, so the typed text outlasts this field.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { HorizontalList, SearchInput } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { DataStore, TavoSearchStoreNew, UserStore } from '@/stores';
import type { Category } from '@/types/activity';

import { SeasonalBackdrop } from '../shared/main/SeasonalBackdrop';
import { Packages } from '../shared/main/sections';
import { Welcome } from '../shared/main/Welcome';

const Search = observer(function Search() {
  const { open } = useNav();
  const query = TavoSearchStoreNew.searchQuery;

  // Called by the keyboard's submit key and, through `pressButton`, by the search button. An empty
  // query is passed on as it is.
  function submit() {
    void Segment.track('freeSearchPerformed', { freeSearchTerm: query });
    open('Search', { isFocused: true, searchText: query, city: UserStore.cityText });
  }

  // Adds its own event before the shared one, so a search by button sends two reports and one by
  // keyboard a single one.
  function pressButton() {
    void Segment.track('AB_Search');
    submit();
  }

  return (
    <View style={styles.search}>
      <SearchInput
        testID="searchInput"
        placeholder={`${t('search.search_in')} ${UserStore.cityText}`}
        value={query}
        onChangeText={TavoSearchStoreNew.onChangeSearchQuery}
        onSubmitEditing={submit}
        buttonInputRight
        buttonInputRightType="search"
        buttonInputRightTitle={t('filters.search')}
        buttonInputRightOnpress={pressButton}
      />
    </View>
  );
});

const Categories = observer(function Categories() {
  const { open } = useNav();

  function select(category: Category) {
    void Segment.track('byCategorySelected', { name: category.name, source: 'home' });
    // The store is told before the screen opens, so that `Search` finds the category chosen from
    // the start.
    TavoSearchStoreNew.chooseCategory(category);
    open('Search', { categories: [category], city: UserStore.cityText });
  }

  return <HorizontalList type="random" data={DataStore.categories} onSelect={select} />;
});

/** Everything that scrolls above the rows. */
export function Opening() {
  return (
    <>
      <Welcome>
        <SeasonalBackdrop />
      </Welcome>
      <Search />
      <Categories />
      <Packages />
    </>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 15, paddingTop: 16, paddingBottom: 4 },
});

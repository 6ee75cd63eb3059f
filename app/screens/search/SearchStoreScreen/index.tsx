/*
 * Shows the results of the shared `SearchStore` with the controls that change the search. Sorting,
 * places and category chips sit above the list, and the filter modal opens from the header. None
 * of them passes a choice to the list: they call the store, and the list, an observer, redraws
 * when `searchActivities` changes. Only the near-me switch and the modal's visibility are local
 * state, so they start afresh with a new mount while the store keeps its own values.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Switch, View } from 'react-native';

import {
  Colors,
  Fonts,
  Glyph,
  List,
  Page,
  SearchActivityCard,
  TavoModalTransparent,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';
import { toggledNumber } from '@/rules/search/choices';
import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { HomeStore, SearchStore } from '@/stores';
import type { Category } from '@/types/activity';

import { FilterBox } from '../shared/FilterBox';
import { openMap } from '../shared/openMap';
import { QueryBand } from './QueryBand';
import { SearchStoreFilterModal } from './SearchStoreFilterModal';
import { Sorting } from './Sorting';

function Places() {
  const nav = useNav();
  const [isNearMe, setNearMe] = useState(false);

  // The switch is controlled, so it stays off until `searchNearBy` resolves, and stays off if that
  // gives false.
  async function switchNearMe(on: boolean) {
    if (!on) SearchStore.searchEverywhere();
    // With `on` false the `&&` stops short: no nearby search starts and the state becomes false.
    setNearMe(on && (await SearchStore.searchNearBy()));
  }

  return (
    <View style={styles.places}>
      <Touchable onPress={() => openMap(nav)} style={styles.place}>
        <Glyph name="map" size={16} color={Colors.positivedarker} />
        <Text style={styles.text}>{t('search.select')}</Text>
      </Touchable>
      <View style={styles.place}>
        <Switch
          accessibilityLabel={t('search.nearby')}
          value={isNearMe}
          onValueChange={switchNearMe}
          trackColor={{ true: Colors.positive }}
          style={styles.switch}
        />
        <Text style={styles.text}>{t('search.nearby')}</Text>
      </View>
    </View>
  );
}

const CategoryChips = observer(function CategoryChips() {
  function toggle({ id, name }: Category) {
    void Segment.track('byCategorySelected', { name });
    // The store gets the whole new list of ids, worked out from the current one and the pressed
    // id, not just the change.
    SearchStore.updateCategoryIds(toggledNumber(SearchStore.category_ids, id));
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {HomeStore.categories.map((category) => (
        <FilterBox
          key={category.id}
          even
          title={category.name}
          active={SearchStore.category_ids.includes(category.id)}
          onPressBox={() => toggle(category)}
          style={styles.chip}
        />
      ))}
    </ScrollView>
  );
});

/** The screen of `SearchStore`. No route shows it: a host may mount it in any stack. */
export default observer(function SearchStoreScreen() {
  const [filtersOpen, setFiltersOpen] = useState(false);
  // `void` makes the effect return undefined. React would take a returned promise for a cleanup
  // function and complain.
  useEffect(() => void SearchStore.search(), []);
  return (
    <Page header={<QueryBand onPressFilter={() => setFiltersOpen(true)} />}>
      <Sorting />
      <Places />
      <CategoryChips />
      <List
        data={SearchStore.searchActivities}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <SearchActivityCard activity={item} />}
      />
      <TavoModalTransparent visible={filtersOpen}>
        <SearchStoreFilterModal closeModal={() => setFiltersOpen(false)} />
      </TavoModalTransparent>
    </Page>
  );
});

/**
 * `strip` neither grows nor shrinks, since a ScrollView does both by default and would compete
 * with the list for height. `chip` sets its width to auto to undo the half-row width of
 * `FilterBox`.
 */
const styles = StyleSheet.create({
  places: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 48 },
  text: { fontSize: Fonts.s, color: Colors.dark },
  switch: { transform: [{ scale: 0.6 }] },
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: 15 },
  chip: { width: 'auto', paddingHorizontal: 14, borderRadius: 20 },
});

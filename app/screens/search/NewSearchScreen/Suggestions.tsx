/*
 * Offers parent categories and popular searches as two horizontal strips. Both read the search
 * store and feed taps back into it, but with different results. A category either opens the Search
 * screen or, in the compact style, updates the subcategories in place; a popular search fills in
 * the query.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, RemoteImage, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { ConfigStore, TavoSearchStoreNew as store, UserStore } from '@/stores';
import type { Category } from '@/types/activity';
import type { PopularSearch } from '@/types/search';

/** What the search offers while nothing is typed. */
export function Suggestions() {
  return (
    <View style={styles.suggestions}>
      <ParentCategoriesSlider />
      <PopularSearches />
    </View>
  );
}

const ParentCategoriesSlider = observer(function ParentCategoriesSlider() {
  const nav = useNav();
  const isCompact = ConfigStore.parent_categories_style === 'slider1';
  const { categories, searchedIds } = store;
  // The compact look marks its first category until one is chosen.
  const lit = isCompact && searchedIds.length === 0 ? categories.slice(0, 1).map(({ id }) => id) : searchedIds;

  // Used outside the compact style only. The store learns of the choice before the Search screen
  // opens, and the params carry the category and the city as well.
  function choose(category: Category) {
    Segment.track('byCategorySelected', { name: category.name, source: 'search' });
    store.chooseCategory(category);
    nav.open('BetweenNavigator', { screen: 'Search', params: { categories: [category], city: UserStore.cityText } });
  }

  return (
    <Strip>
      {categories.map((category) => {
        // With ids 4 and 7 and nothing searched, the compact style lights 4 and the other style
        // lights none. Once 7 is searched, both light 7. The lit default is just for show and
        // isn't written to the store.
        const isChosen = lit.includes(category.id);
        return (
          <Touchable
            key={category.id}
            aria-selected={isChosen}
            onPress={() => (isCompact ? store.updateSubCategories : choose)(category)}
            style={styles.category}
          >
            <View style={[styles.ring, isChosen && styles.chosenRing]}>
              <RemoteImage uri={category.avatar_url} style={isCompact ? styles.icon : styles.picture} />
            </View>
            <Text numberOfLines={2} style={[styles.categoryName, isChosen && styles.chosenName]}>
              {category.name}
            </Text>
          </Touchable>
        );
      })}
    </Strip>
  );
});

// A tapped chip fills the field, which takes the chips off the screen: none is ever seen marked.
const PopularSearches = observer(function PopularSearches() {
  // The event carries the entry's name, while the field receives its search_query, which is also
  // the text on the chip. The two may differ.
  function choose({ id, name, search_query }: PopularSearch) {
    Segment.track('popularSearchClicked', { id, keyword: name });
    store.onChangeSearchQuery(search_query);
  }

  // An entry without a query would be a blank chip that fills in nothing, so it is dropped. If
  // none remain, the title goes too.
  const entries = store.poplurSearchQueries.filter((entry) => entry.search_query);
  if (entries.length === 0) return null;
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {t('search.popular')}
      </Text>
      <Strip>
        {entries.map((entry) => (
          <Touchable key={entry.id} hitSlop={5} onPress={() => choose(entry)} style={styles.chip}>
            <Text style={styles.chipText}>{entry.search_query}</Text>
          </Touchable>
        ))}
      </Strip>
    </View>
  );
});

/**
 * With "handled", a tap on a chip or category works at once while the keyboard is open, instead of
 * being spent on closing it.
 */
function Strip({ children }: PropsWithChildren) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.strip}
    >
      {children}
    </ScrollView>
  );
}

/**
 * The ring keeps a transparent border when not chosen, so lighting it up doesn't move anything. An
 * 80 wide picture plus 2 of padding and 2 of border on each side makes 88, the width of a
 * category, and half of that is the ring's radius.
 */
const styles = StyleSheet.create({
  suggestions: { gap: 12, paddingBottom: 8 },
  strip: { gap: 10, paddingHorizontal: 12 },
  category: { alignItems: 'center', gap: 4, width: 88 },
  ring: { padding: 2, borderWidth: 2, borderRadius: 44, borderColor: 'transparent' },
  chosenRing: { borderColor: Colors.positive },
  picture: { width: 80, height: 80, borderRadius: 40 },
  icon: { width: 30, height: 30, borderRadius: 15 },
  categoryName: { fontSize: Fonts.xs, color: Colors.darkGey, textAlign: 'center' },
  chosenName: { fontWeight: 'bold', color: Colors.positive },
  title: { marginHorizontal: 16, marginBottom: 4, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: Constants.width * 0.2847,
    height: 34,
    marginVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: Colors.light,
    boxShadow: `0 1px 6px ${Colors.shadow}`,
  },
  chipText: { fontSize: Fonts.s, color: Colors.dark },
});

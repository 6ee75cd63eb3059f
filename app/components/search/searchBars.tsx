/*
 * Builds the search bars, each bound to a store that holds the query. `HomeSearchBar` is the
 * common body of two home variants, which differ in store, tracked event and shadow. Typing writes
 * to the store; submitting from the keyboard opens Search with that text, while the button leaves
 * navigation to the caller.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { SearchStore, TavoSearchStoreNew, UserStore } from '@/stores';
import { Colors, Constants } from '@/theme';

import { field } from '../forms/field';
import { Glyph } from '../kit/Glyph';
import { Touchable } from '../kit/Touchable';
import { QueryInput, SearchField } from './SearchField';

type Props = { navigateToSearch: () => void };

type BarProps = Props & {
  /**
   * The handler is passed on detached from its store, so it must work without `this`.
   */
  store: { searchQuery: string; onChangeSearchQuery(text: string): void };
  buttonEvent: 'searchClicked' | 'AB_Search';
  style?: ViewStyle;
};

const HomeSearchBar = observer(function HomeSearchBar({ store, buttonEvent, navigateToSearch, style }: BarProps) {
  const nav = useNav();

  function submit() {
    // Tracking isn't awaited, so a slow call doesn't hold up the navigation.
    void Segment.track('freeSearchPerformed', { freeSearchTerm: store.searchQuery });
    // The query travels in the params along with the user's city, read at the moment of
    // submitting.
    nav.open('Search', { isFocused: true, searchText: store.searchQuery, city: UserStore.cityText });
  }

  function press() {
    // The event name comes from the variant, which keeps presses on the two bars apart in the
    // analytics.
    void Segment.track(buttonEvent);
    navigateToSearch();
  }

  return (
    <View style={[styles.bar, style]}>
      <QueryInput
        placeholder={t('shared.search')}
        value={store.searchQuery}
        onChangeText={store.onChangeSearchQuery}
        onSubmitEditing={submit}
        style={styles.input}
      />
      <Touchable aria-label={t('a11y.search')} onPress={press} style={styles.button}>
        <Glyph name="search" color={Colors.light} />
      </Touchable>
    </View>
  );
});

export const TavoHomeSearch = (props: Props) => (
  <HomeSearchBar {...props} store={TavoSearchStoreNew} buttonEvent="searchClicked" style={field.shadow} />
);

export const HomeSearch1 = (props: Props) => <HomeSearchBar {...props} store={SearchStore} buttonEvent="AB_Search" />;

export const TavoSearch = observer(function TavoSearch({ searchPress }: { searchPress?: () => void }) {
  // `searchPress` runs on leaving the field as well as from the magnifier; without it the
  // magnifier can't be pressed.
  return (
    <SearchField
      placeholder="Search"
      value={SearchStore.searchQuery}
      onChangeText={SearchStore.onChangeSearchQuery}
      searchPress={searchPress}
    />
  );
});

/**
 * The button takes a fifth of the bar: at a `Constants.width` of 400 the bar is 320 wide and the
 * button 64.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: Constants.width * 0.8,
    maxWidth: '100%',
    height: 40,
    borderRadius: 20,
    backgroundColor: Colors.light,
  },
  input: { paddingHorizontal: 16 },
  button: {
    width: '20%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.positive,
  },
});

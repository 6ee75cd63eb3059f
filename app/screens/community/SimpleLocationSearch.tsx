/*
 * Lets the person search for an activity and hands the picked one to the `callback` in the route's
 * params. The typed text is kept in the shared `DataStore.searchParams`, not in the page, and the
 * results are read back from `DataStore`. Nothing here requests them: the page writes `qq` and
 * redraws when the store changes.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  Colors,
  Fonts,
  HeaderButton,
  HeaderSearch,
  IconInput,
  List,
  Loader,
  NoResults,
  Page,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { DataStore } from '@/stores';
import type { Activity } from '@/types/activity';

/**
 * Defined outside the screen so that it stays the same component between draws; an inline one
 * would be mounted anew each time.
 */
const Line = () => <View style={styles.line} />;

export default observer(function SimpleLocationSearch({ route }: ScreenProps<'SimpleLocationSearch'>) {
  const nav = useNav();
  // Turns true at the first change of the text and stays so. Until then an empty list shows
  // nothing, rather than claiming that there are no results.
  const [searching, setSearching] = useState(false);
  const { searchParams, quickSearchResults, loading } = DataStore;

  function search(text: string) {
    setSearching(true);
    searchParams.setStoreState('qq', text);
  }

  // The callback runs before the page closes, so the page underneath has the activity by the time
  // it shows again. Without a callback, a pick merely goes back.
  function pick(activity: Activity) {
    route.params?.callback?.(activity);
    nav.goBack();
  }

  const header = (
    <HeaderSearch style={styles.header}>
      <IconInput
        new
        autoFocus
        type="search"
        autoCorrect={false}
        placeholder={`${t('favorites.explore')}...`}
        value={searchParams.qq}
        onChangeText={search}
        style={styles.field}
      />
      <HeaderButton icon="close" aria-label={t('a11y.close')} onPress={nav.goBack} />
    </HeaderSearch>
  );
  // `loading` is a number here, and anything above 0 means that results may still come.
  const nothing = loading > 0 ? <Loader /> : <NoResults />;
  // `filter(Boolean)` drops a missing or empty part, so the dot appears only between two: a place
  // without an area shows just the place.
  return (
    <Page header={header}>
      <List
        data={quickSearchResults}
        keyExtractor={({ id }) => String(id)}
        initialNumToRender={10}
        keyboardDismissMode="on-drag"
        ItemSeparatorComponent={Line}
        ListEmptyComponent={searching ? nothing : undefined}
        renderItem={({ item }) => (
          <Touchable onPress={() => pick(item)} style={styles.row}>
            <Text style={styles.name}>{item.name}</Text>
            <Text style={styles.place}>{[item.location_name, item.area_name].filter(Boolean).join(' • ')}</Text>
          </Touchable>
        )}
      />
    </Page>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingStart: 15, paddingEnd: 4 },
  field: { flex: 1 },
  row: { gap: 4, paddingHorizontal: 15, paddingVertical: 12 },
  name: { fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  place: { fontSize: Fonts.s, color: Colors.royal },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.stabledark },
});

/*
 * Shows the classic search's top bar: back, a text field, an optional filter button and the map.
 * Typing writes straight to `searchParams.q`, which the field reads back as its value, so the
 * store holds the only copy of the text. Focus and leaving are reported to the parent, which
 * decides what they mean for the layout.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { BackButton, BlankHeader, Colors, Fonts, Icon, IconInput, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import type { Scope } from '@/rules/search/classicScreen';
import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { DataStore } from '@/stores';

import { openMap } from '../shared/openMap';

/** An empty field reads from the left, which would put a hint's signs and Latin names before its Arabic words. */
const inReadingOrder = (hint: string) => (direction.isRTL ? `\u202b${hint}\u202c` : hint);

type Props = { scope: Scope; autoFocus: boolean; onFocus: () => void; onLeave: () => void };

export const SearchBar = observer(function SearchBar({ scope, autoFocus, onFocus, onLeave }: Props) {
  const nav = useNav();
  const { searchParams } = DataStore;
  // A scope with categories changes both the hint and the buttons: the filter button goes, and the
  // field keeps its own end padding.
  const isScoped = scope.categories.length > 0;

  // A scope named Sports gives the translated "search in" followed by "Sports" in quotes. The
  // plain hint serves as the accessible label; only the placeholder gets direction marks.
  const hint = isScoped ? `${t('search.search_in')} "${scope.names}"` : `${t('favorites.explore')}...`;

  // Starts no search itself: the query is already in the store from typing. It records the term,
  // with an empty string for a missing one, and tells the parent. Blur calls `onLeave` too, so
  // that callback must bear being called twice.
  function submit() {
    void Segment.track('freeSearchPerformed', { freeSearchTerm: searchParams.q ?? '' });
    onLeave();
  }

  // False in a scoped search, which React renders as nothing.
  const filterButton = !isScoped && (
    <Touchable onPress={() => nav.open('ModalNavigator', { screen: 'Filters' })} style={styles.button}>
      <Icon icon="filter" size={16} />
      <Text style={styles.caption}>{t('filters.singular')}</Text>
    </Touchable>
  );
  return (
    <View>
      <BlankHeader />
      <View style={styles.bar}>
        <BackButton />
        <IconInput
          type="search"
          value={searchParams.q ?? ''}
          aria-label={hint}
          placeholder={inReadingOrder(hint)}
          autoFocus={autoFocus}
          autoCorrect={false}
          onChangeText={(q) => searchParams.set({ q })}
          onFocus={onFocus}
          onBlur={onLeave}
          onSubmitEditing={submit}
          button_filter={filterButton}
          style={[styles.field, !isScoped && styles.withButton]}
        />
        <Touchable onPress={() => openMap(nav)} style={[styles.button, styles.map]}>
          <Icon icon="pin_light" size={16} />
          <Text style={[styles.caption, styles.light]}>{t('maps.singular')}</Text>
        </Touchable>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingEnd: 8 },
  field: { flex: 1 },
  withButton: { paddingEnd: 0 },
  button: { alignItems: 'center', justifyContent: 'center', gap: 1, minWidth: 45, height: 45, paddingHorizontal: 4 },
  map: { marginStart: 6, borderRadius: 8, backgroundColor: Colors.assertive },
  caption: { fontSize: Fonts.xxxs, lineHeight: 14, color: Colors.royal },
  light: { color: Colors.light },
});

/*
 * Lets the user pick a country by its dial code, from the full list or by search. A tap on a row
 * only marks it; the choice reaches the caller through `onConfirm`, and Cancel or closing the
 * sheet drops it. The mark is kept apart from the query, so it outlasts a search that does not
 * show it and can still be confirmed.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { Colors, Fonts } from '@/theme';
import { searchCountries } from '@/theme/countries';
import type { Country } from '@/types/country';

import { SingleLineButton } from '../buttons/SingleLineButton';
import { Flag } from '../kit/Flag';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { Sheet } from '../modals/Sheet';
import { NoResults } from '../search/NoResults';
import { SearchField } from '../search/SearchField';

/**
 * The list works out its offsets from this number instead of measuring, and the row style uses it
 * too. A row of another height would make the list open at the wrong place.
 */
const ROW_HEIGHT = 48;

type Props = { current: Country; onConfirm: (country: Country) => void; close: () => void };

/** The dial codes of all countries, in a sheet that opens at the current one. */
export function CountryPicker({ current, onConfirm, close }: Props) {
  const [query, setQuery] = useState('');
  // Rows are compared with it by identity, so the current country shows as chosen only if
  // `current` is the very object that the list holds.
  const [marked, setMarked] = useState(current);
  // Spaces alone count as no query and leave the full list in place.
  const wanted = query.trim();

  const footer = (
    <View style={styles.buttons}>
      <SingleLineButton
        title={t('shared.cancel')}
        color={Colors.positivedarker}
        onPress={close}
        style={styles.cancel}
      />
      <SingleLineButton title={t('shared.confirm')} onPress={() => onConfirm(marked)} style={styles.confirm} />
    </View>
  );

  // `initialScrollIndex` is read only on mount, so the key changes when a search begins or ends:
  // results start at the top, and the full list opens near the current country again. Three rows
  // stay visible above it: index 50 starts at 47, an offset of 2256, and index 1 starts at 0. The
  // left-to-right mark keeps the plus before the digits in right-to-left text.
  return (
    <Sheet visible title={t('a11y.countryCode')} scrolls={false} close={close} footer={footer}>
      <SearchField value={query} onChangeText={setQuery} placeholder={t('shared.search')} style={styles.search} />
      <FlatList
        key={wanted ? 'found' : 'all'}
        data={searchCountries(wanted)}
        extraData={marked}
        keyExtractor={({ country_code }) => country_code}
        getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
        initialScrollIndex={wanted ? 0 : Math.max(0, current.index - 3)}
        initialNumToRender={16}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListEmptyComponent={NoResults}
        renderItem={({ item }) => (
          <Touchable
            role="radio"
            aria-checked={item === marked}
            onPress={() => setMarked(item)}
            style={[styles.row, item === marked && styles.marked]}
          >
            <Flag code={item.country_code} />
            <Text numberOfLines={1} style={styles.name}>
              {item.country_name}
            </Text>
            <Text style={styles.code}>{`\u200e+${item.dialling_code}`}</Text>
          </Touchable>
        )}
      />
    </Sheet>
  );
}

/**
 * `flexGrow` on the list's content lets it fill the free height, so `NoResults` has the whole area
 * to lay itself out in.
 */
const styles = StyleSheet.create({
  search: { marginVertical: 10 },
  list: { flexGrow: 1 },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  marked: { backgroundColor: Colors.positivelight },
  name: { flex: 1, fontSize: Fonts.m, color: Colors.dark },
  code: { fontSize: Fonts.m, color: Colors.royal },
  buttons: { flexDirection: 'row', gap: 10, padding: 15 },
  cancel: { flex: 1, backgroundColor: Colors.stable },
  confirm: { flex: 1, backgroundColor: Colors.positive },
});

/*
 * Filters the countries by the query and reports the one pressed. The query lives with the caller;
 * spaces around it are trimmed for the search only, so the field still shows what was typed. A
 * row's key is the country's own `index`, not its place in the results, so it stays the same as
 * the search narrows.
 */
import { StyleSheet } from 'react-native';

import { CellContent, CellRow, List, NoResults, SearchField, Touchable, useOwnDrags } from '@/components';
import { searchCountries } from '@/theme/countries';
import type { Country } from '@/types/country';

/**
 * `getItemLayout` and the row style must share this height. Row 10 is taken to start at 490
 * without being measured; rows of another height would make the list scroll to wrong places.
 */
const ROW_HEIGHT = 49;

type Props = { query: string; setQuery: (query: string) => void; hint: string; pick: (country: Country) => void };

/** All countries, under a search field that stays in view. */
export function CountryList({ query, setQuery, hint, pick }: Props) {
  const ownDrags = useOwnDrags();
  return (
    <>
      <SearchField value={query} onChangeText={setQuery} placeholder={hint} style={styles.search} />
      <List
        {...ownDrags}
        data={searchCountries(query.trim())}
        keyExtractor={({ index }) => String(index)}
        getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
        initialNumToRender={16}
        automaticallyAdjustKeyboardInsets
        ListEmptyComponent={NoResults}
        renderItem={({ item }) => (
          <Touchable onPress={() => pick(item)} style={styles.row}>
            <CellRow>
              <CellContent title={item.country_name} />
            </CellRow>
          </Touchable>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: { height: 50, marginVertical: 12, borderRadius: 12 },
  row: { height: ROW_HEIGHT },
});

import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CellContent, CellRow, NoResults, Touchable } from '@/components';
import { useOwnDrags } from '@/components/modals/ModernModal';
import { SearchField } from '@/components/search/SearchField';
import { searchCountries } from '@/theme/countries';
import type { Country } from '@/types/country';

const ROW_HEIGHT = 49;

type Props = { query: string; setQuery: (query: string) => void; hint: string; pick: (country: Country) => void };

/** All countries, under a search field that stays in view. */
export function CountryList({ query, setQuery, hint, pick }: Props) {
  const { bottom } = useSafeAreaInsets();
  const ownDrags = useOwnDrags();
  return (
    <>
      <SearchField value={query} onChangeText={setQuery} placeholder={hint} style={styles.search} />
      <FlatList
        {...ownDrags}
        data={searchCountries(query.trim())}
        keyExtractor={({ index }) => String(index)}
        getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
        initialNumToRender={16}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ paddingBottom: bottom }}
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

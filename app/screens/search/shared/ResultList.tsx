import type { ComponentType, ReactElement } from 'react';
import { FlatList, StyleSheet, type FlatListProps } from 'react-native';

import { useFloatingBarClearance } from '@/components/kit/floatingBar';
import type { SearchResult, SearchResultData } from '@/types/search';

type Props = Pick<FlatListProps<SearchResult>, 'onScroll' | 'scrollEventThrottle'> & {
  results: SearchResult[];
  Card: ComponentType<{ data: SearchResultData }>;
  /** Scrolls away with the results. */
  header?: ReactElement | null;
  empty?: ReactElement | null;
};

export function ResultList({ results, Card, header, empty, ...scrolling }: Props) {
  const paddingBottom = useFloatingBarClearance();
  return (
    <FlatList
      {...scrolling}
      data={results}
      keyExtractor={({ id, type }) => `${type}-${id}`}
      renderItem={({ item }) => <Card data={item.data} />}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      initialNumToRender={7}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={[styles.content, { paddingBottom }]}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingTop: 12 } });

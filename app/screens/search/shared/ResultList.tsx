/*
 * Lists search results with a card chosen by the caller, which receives only the `data` of a
 * result. Keys join type and id, so two results of different types may share an id.
 */
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, type FlatListProps } from 'react-native';

import { List } from '@/components';
import type { SearchResult, SearchResultData } from '@/types/search';

type Props = Pick<FlatListProps<SearchResult>, 'onScroll' | 'scrollEventThrottle'> & {
  results: SearchResult[];
  Card: ComponentType<{ data: SearchResultData }>;
  /** Scrolls away with the results. */
  header?: ReactElement;
  empty?: ReactElement;
};

/**
 * The scroll props are spread first, so they can't replace the ones set here.
 */
export function ResultList({ results, Card, header, empty, ...scrolling }: Props) {
  return (
    <List
      {...scrolling}
      data={results}
      keyExtractor={({ id, type }) => `${type}-${id}`}
      renderItem={({ item }) => <Card data={item.data} />}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      initialNumToRender={7}
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 12 } });

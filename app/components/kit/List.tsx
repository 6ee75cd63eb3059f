/*
 * Wraps FlatList with the app's defaults for refreshing, loading more and keeping clear of the
 * bottom edge. The settings before the spread props can be overridden by the caller. The content
 * style, footer and refresh control come after it, so they are always the ones composed here.
 */
import type { Ref } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native';

import { t } from '@/i18n';
import { Refresh } from '@/platform/refresh';
import { Colors } from '@/theme';

import { BouncingDots } from './BouncingDots';
import { cleared, useClearance } from './clearance';

/**
 * `refreshControl` is left out because the one built here would replace it.
 */
type Props<Item> = Omit<FlatListProps<Item>, 'refreshControl'> & {
  /** Shows a spinner under the last row. */
  loadingMore?: boolean;
  ref?: Ref<FlatList<Item>>;
};

/** A virtualised list that ends clear of the bottom edge. With `onRefresh` it can be pulled; an empty view fills it. */
export function List<Item>({
  onRefresh,
  refreshing,
  loadingMore,
  ListFooterComponent,
  contentContainerStyle,
  ...props
}: Props<Item>) {
  // Called for horizontal lists too, as hooks must keep their order, but those use 0: their
  // content ends at the side.
  const clearance = useClearance();
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      initialNumToRender={6}
      windowSize={7}
      onEndReachedThreshold={1}
      {...props}
      contentContainerStyle={cleared([styles.content, contentContainerStyle], props.horizontal ? 0 : clearance)}
      ListFooterComponent={
        loadingMore ? (
          <View style={styles.more}>
            <BouncingDots />
          </View>
        ) : (
          ListFooterComponent
        )
      }
      refreshControl={
        onRefresh ? (
          <Refresh refreshing={!!refreshing} onRefresh={onRefresh} label={t('a11y.refresh')} color={Colors.positive} />
        ) : undefined
      }
    />
  );
}

/**
 * Growing lets content shorter than the list take its full height, which an empty view needs to
 * fill it.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 }, more: { alignItems: 'center', padding: 20 } });

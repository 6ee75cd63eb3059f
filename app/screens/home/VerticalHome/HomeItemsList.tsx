/*
 * Shows the items of the active home list under its title and loads more as the end comes near.
 * Scrolling writes the position into offset, which the parent passes in and uses to shrink its
 * adverts. A failure shows a retry view in place of an empty list, or below the items already
 * loaded.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, type Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { Colors, Constants, Fonts, List, StatusView, Text } from '@/components';
import { t } from '@/i18n';
import { drawableFeed } from '@/rules/feed/replies';
import { isListScrolled } from '@/rules/feed/scrolling';
import { catchUp, TavoHomeStore, UserStore } from '@/stores';

import { CONTACT_BUTTON_ROOM } from '../shared/feedParts';
import { trackList } from './events';
import { FeedItem } from './FeedItem';

/** With so few items the list would fit once the adverts gave way, and bring them back. */
const TOO_FEW_TO_COLLAPSE = 2;

const Title = observer(function Title() {
  const { tavoHomeActiveBuckets: list, user_nearby } = TavoHomeStore;
  // A list without a tag line has no title at all, even when the text for a far city would
  // otherwise replace the tag line.
  if (!list?.tag_line) return null;
  const isFar = list.kind === 'nearby' || user_nearby;
  return (
    <Text role="heading" style={styles.title}>
      {isFar ? t('home.far', { city: UserStore.account.tenant.name ?? '' }) : list.tag_line}
    </Text>
  );
});

function reachEnd() {
  // There are three cases: when paging has ended the event is only reported, after a failure
  // nothing happens until the user retries, and otherwise the next page is requested.
  if (TavoHomeStore.pagingEnded) trackList('endScrollReached');
  // The failure view moves the end, and so would ask again without a pause.
  else if (!TavoHomeStore.failed) void TavoHomeStore.showMore();
}

function retry() {
  catchUp();
  void TavoHomeStore.openList(TavoHomeStore.tavoHomeActiveBuckets);
}

/** It keeps `offset` at its scroll position. */
export const HomeItemsList = observer(function HomeItemsList({ offset }: { offset: Animated.Value }) {
  // showMore is taken off the store and passed on as a plain function, so it must not rely on
  // being called as a method.
  const { tavoHomeItems, pagingEnded, failed, showMore } = TavoHomeStore;
  // The index given to FeedItem is looked up in tavoHomeItems, not in this list. The items must
  // therefore stay the same objects, since indexOf compares identity and gives -1 for a copy.
  const items = drawableFeed(tavoHomeItems);
  const isEmpty = items.length === 0;
  // When the list goes away its scroll position goes with it, so the adverts return to full
  // height.
  useEffect(() => () => offset.setValue(0), [offset]);

  function follow({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    // With one or two items offset is left alone; from three on, it follows the scroll.
    if (items.length <= TOO_FEW_TO_COLLAPSE) return;
    offset.setValue(contentOffset.y);
    if (isListScrolled(contentOffset.y)) trackList('homeListScroll');
  }

  // The key includes the index, so an id that occurs twice still gives two distinct keys. On an
  // empty list reload reopens the whole list, while the footer's reload asks only for more.
  return (
    <>
      <Title />
      <List
        testID="feed-list"
        data={items}
        keyExtractor={({ id }, index) => `${index} ${id}`}
        renderItem={({ item }) => <FeedItem entry={item} index={tavoHomeItems.indexOf(item)} />}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        keyboardDismissMode="on-drag"
        scrollEventThrottle={16}
        onScroll={follow}
        onEndReachedThreshold={0.5}
        onEndReached={reachEnd}
        loadingMore={!isEmpty && !pagingEnded && !failed}
        ListEmptyComponent={
          <StatusView load={{ loading: false, failed, reload: retry }} title={t('search.noResult')} />
        }
        ListFooterComponent={
          failed && !isEmpty ? <StatusView load={{ loading: false, failed, reload: showMore }} /> : undefined
        }
        contentContainerStyle={styles.items}
      />
    </>
  );
});

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 0.035 * Constants.width,
    paddingVertical: 6,
    fontSize: Fonts.l,
    fontWeight: 'bold',
    color: Colors.positive,
  },
  items: { paddingBottom: CONTACT_BUTTON_ROOM },
});

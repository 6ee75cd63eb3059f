/*
 * Draws one bucket of the feed as a heading over a sideways strip of tiles, and asks the store for
 * more when the strip nears its end. Two strips share the same props: a virtualised one, and a
 * plain one that works out for itself when the end is near. The store's list of paging rows drives
 * the spinner in the heading.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useRef } from 'react';
import { ActivityIndicator, FlatList, ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';

import { Colors, Constants, Fonts, Text } from '@/components';
import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import { offsetFromStart } from '@/platform/paging';
import { drawableItems } from '@/rules/feed/replies';
import { isNearRowEnd, isRowScrolled } from '@/rules/feed/scrolling';
import { Segment } from '@/services/analytics';
import { TavoHorizontalHomeStore } from '@/stores';
import type { FeedRow, RowItem } from '@/types/feed';

import { TILE_STEP } from '../shared/OfferTile';
import { RowTile } from './RowTile';

type StripProps = {
  items: RowItem[];
  onMove: (offset: number) => void;
  /** Answers whether the row has grown. */
  onEnd: () => Promise<boolean>;
};

/**
 * Every tile is taken to be `TILE_STEP` wide, which lets the list compute positions without
 * measuring. A tile of another width would put the offsets wrong.
 */
function VirtualStrip({ items, onMove, onEnd }: StripProps) {
  const list = useRef<FlatList<RowItem>>(null);

  async function showMore() {
    // The place where the first new tile will start. With 6 tiles it is 6 × `TILE_STEP`, the
    // offset that `getItemLayout` gives to index 6. When `onEnd` answers false the row stays where
    // it is.
    const offset = items.length * TILE_STEP;
    // The new tiles are laid out in the next frame.
    if (await onEnd()) requestAnimationFrame(() => list.current?.scrollToOffset({ offset }));
  }

  return (
    <FlatList
      {...strip}
      ref={list}
      data={items}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <RowTile item={item} />}
      getItemLayout={(_, index) => ({ index, length: TILE_STEP, offset: index * TILE_STEP })}
      windowSize={10}
      scrollEventThrottle={400}
      onScroll={({ nativeEvent }) => onMove(offsetFromStart(nativeEvent))}
      onEndReachedThreshold={0.5}
      onEndReached={showMore}
    />
  );
}

/** Right to left, a virtualised row loses its place on Android and in browsers. */
function PlainStrip({ items, onEnd }: StripProps) {
  // Remembers the last check, so that `onEnd` runs on entering the zone near the end and not on
  // each scroll event within it.
  const wasNearEnd = useRef(false);
  // A ref, since a new offset has to be known to the next check but needs no render.
  const offset = useRef(0);

  function check(content: number) {
    const isNearEnd = isNearRowEnd({ offset: offset.current, visible: Constants.width, content });
    if (isNearEnd && !wasNearEnd.current) void onEnd();
    wasNearEnd.current = isNearEnd;
  }

  const follow: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    offset.current = offsetFromStart(nativeEvent);
    check(nativeEvent.contentSize.width);
  };

  // A row too short to be scrolled is at its end from the start.
  function resize(content: number) {
    // New content arms the check again. If the grown row still ends within reach, `onEnd` is asked
    // once more without a scroll.
    wasNearEnd.current = false;
    check(content);
  }

  return (
    <ScrollView {...strip} scrollEventThrottle={16} onScroll={follow} onContentSizeChange={resize}>
      {items.map((item, index) => (
        <RowTile key={index} item={item} />
      ))}
    </ScrollView>
  );
}

/**
 * Chosen once, when the module loads, so the kind of strip can't change under a mounted row.
 */
const Strip = direction.isRTL && device.os !== 'ios' ? PlainStrip : VirtualStrip;

export const HorizontalBucketRow = observer(function HorizontalBucketRow({ bucket }: { bucket: FeedRow }) {
  // Worked out again only for another `bucket` object, so new items must arrive as a new object to
  // be drawn.
  const items = useMemo(() => drawableItems(bucket), [bucket]);
  // Small movements that `isRowScrolled` turns down send nothing.
  const report = (offset: number) => isRowScrolled(offset) && Segment.track('BucketScroll', { bucketID: bucket.id });
  return (
    <View testID="feed-row" style={styles.row}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {bucket.name}
        </Text>
        {TavoHorizontalHomeStore.pagingRows.includes(bucket) && <ActivityIndicator color={Colors.positive} />}
      </View>
      <Strip items={items} onMove={report} onEnd={() => TavoHorizontalHomeStore.reachEndOf(bucket)} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { marginBottom: 14 },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 30, marginHorizontal: 0.025 * Constants.width },
  title: { flex: 1, fontSize: Fonts.l, fontWeight: '800', color: Colors.dark },
  tiles: { paddingHorizontal: 5, paddingBottom: 4 },
});

/**
 * Stands below `styles` because it reads `styles.tiles` while the module loads; the strips above
 * read it only when they render.
 */
const strip = { horizontal: true, showsHorizontalScrollIndicator: false, contentContainerStyle: styles.tiles } as const;

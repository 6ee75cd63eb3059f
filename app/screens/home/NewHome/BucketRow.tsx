/*
 * Draws one bucket of the home as a title over a sideways strip of tiles, or nothing when it
 * yields no tiles. The tiles depend on the bucket and on whether the chosen city takes
 * suggestions. Which strip is used depends on the writing direction, and both pass a tapped
 * video's address up through `onVideo`.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';

import { SectionTitle } from '@/components';
import { direction } from '@/platform/direction';
import { tilesOf, type Tile } from '@/rules/home/tiles';
import { DataStore, UserStore } from '@/stores';
import type { Bucket } from '@/types/home';

import { RowTile } from './RowTile';

const FIRST_TILES = 4;

type StripProps = { tiles: Tile[]; onVideo: (url: string) => void };

/**
 * A `windowSize` of 3 keeps the visible part rendered, plus one screen's length on either side.
 */
function VirtualStrip({ tiles, onVideo }: StripProps) {
  return (
    <FlatList
      {...strip}
      data={tiles}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <RowTile tile={item} onVideo={onVideo} />}
      initialNumToRender={FIRST_TILES}
      maxToRenderPerBatch={FIRST_TILES}
      windowSize={3}
    />
  );
}

/** Right to left, a virtualised row loses its place on Android and in browsers. This one fills up when it is moved. */
function GrowingStrip({ tiles, onVideo }: StripProps) {
  // Of 10 tiles the first 4 are drawn, and all 10 after the first scroll event. It never turns
  // false again, so a filled row stays filled.
  const [isMoved, setMoved] = useState(false);
  return (
    <ScrollView {...strip} scrollEventThrottle={400} onScroll={() => setMoved(true)}>
      {tiles.slice(0, isMoved ? undefined : FIRST_TILES).map((tile, index) => (
        <RowTile key={index} tile={tile} onVideo={onVideo} />
      ))}
    </ScrollView>
  );
}

const Strip = direction.isRTL ? GrowingStrip : VirtualStrip;

type Props = { bucket: Bucket; onVideo: StripProps['onVideo'] };

export const BucketRow = observer(function BucketRow({ bucket, onVideo }: Props) {
  // The city is looked up in the loaded list. Until it is found there, the row does without
  // suggestions.
  const takesSuggestions = !!DataStore.tenants.find(({ id }) => id === UserStore.account.tenant.id)?.add_activities;
  const tiles = useMemo(() => tilesOf(bucket, takesSuggestions), [bucket, takesSuggestions]);
  // Must stay below `useMemo`: a return above it would change the number of hooks between renders.
  if (tiles.length === 0) return null;
  return (
    <View testID="home-row" style={styles.row}>
      <SectionTitle title={bucket.name} />
      <Strip tiles={tiles} onVideo={onVideo} />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingBottom: 8 }, tiles: { paddingHorizontal: 10, paddingBottom: 4 } });

/**
 * Reads `styles.tiles` while the module loads, so it has to follow `styles`.
 */
const strip = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: styles.tiles,
} as const;

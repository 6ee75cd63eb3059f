/*
 * Lists the buckets of `DataStore` as rows between an opening and a closing part, with one video
 * window for the whole list. A tile hands its video's address up through `onVideo`, which opens
 * the window; closing it sets the address back to null. While there are no buckets, the list shows
 * the load status instead, with a way to retry.
 */
import { observer } from 'mobx-react-lite';
import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { List, StatusView, VideoModal } from '@/components';
import { DataStore, MainHomeStore } from '@/stores';

import { BucketRow } from './BucketRow';
import type { TileHandlers } from './RowTile';

const NoRows = observer(function NoRows() {
  // Read here and not in `Rows`, so a change of status redraws this view without the list. A
  // status other than these two sets neither flag.
  const status = DataStore.homeStatus;
  return (
    <StatusView load={{ loading: status === 'loading', failed: status === 'failed', reload: MainHomeStore.retry }} />
  );
});

type Props = Pick<TileHandlers, 'report'> & {
  /** What scrolls above and below the rows. */
  opening: ComponentType;
  /**
   * Like `opening`, a component and not an element: a function made anew in each render would be a
   * new type to React, which would mount it afresh and lose its state.
   */
  closing: ComponentType;
  /** Kept free at the end, for floating buttons. */
  room: number;
};

/** The body of a home that shows the rows of `DataStore`. */
export const Rows = observer(function Rows({ opening, closing, room, report }: Props) {
  // The setter keeps its identity, so passing it down as `onVideo` doesn't defeat the memo of the
  // tiles.
  const [video, setVideo] = useState<string | null>(null);
  // The index in the key keeps two buckets with the same id apart: id 7 in places 0 and 3 gives "0
  // 7" and "3 7".
  return (
    <View style={styles.body}>
      <List
        testID="home-list"
        data={DataStore.buckets}
        keyExtractor={({ id }, index) => `${index} ${id}`}
        renderItem={({ item }) => <BucketRow bucket={item} onVideo={setVideo} report={report} />}
        initialNumToRender={2}
        maxToRenderPerBatch={2}
        windowSize={5}
        keyboardDismissMode="on-drag"
        ListHeaderComponent={opening}
        ListFooterComponent={closing}
        ListEmptyComponent={NoRows}
        contentContainerStyle={{ paddingBottom: room }}
      />
      <VideoModal url={video} onClose={() => setVideo(null)} />
    </View>
  );
});

const styles = StyleSheet.create({ body: { flex: 1, overflow: 'hidden' } });

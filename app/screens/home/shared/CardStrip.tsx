import { Fragment, useState, type ReactElement } from 'react';
import { FlatList, ScrollView, StyleSheet } from 'react-native';

import { direction } from '@/platform/direction';

type Props<Item> = {
  data: readonly Item[];
  draw: (item: Item) => ReactElement;
  /** How many cards are drawn before the row is moved; they must overfill the window. */
  first?: number;
};

function VirtualStrip<Item>({ data, draw, first = 4 }: Props<Item>) {
  return (
    <FlatList
      {...strip}
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => draw(item)}
      initialNumToRender={first}
      maxToRenderPerBatch={first}
      windowSize={3}
    />
  );
}

/** Right to left, a virtualised row loses its place on Android and in browsers. This one fills up when it is moved. */
function GrowingStrip<Item>({ data, draw, first = 4 }: Props<Item>) {
  const [isMoved, setMoved] = useState(false);
  return (
    <ScrollView {...strip} scrollEventThrottle={400} onScroll={() => setMoved(true)}>
      {data.slice(0, isMoved ? undefined : first).map((item, index) => (
        <Fragment key={index}>{draw(item)}</Fragment>
      ))}
    </ScrollView>
  );
}

/** A row of cards that scrolls sideways. Cards with a margin of 5 line up with a `SectionTitle`. */
export const CardStrip = direction.isRTL ? GrowingStrip : VirtualStrip;

const styles = StyleSheet.create({ row: { flexGrow: 0 }, cards: { paddingHorizontal: 10, paddingBottom: 4 } });

const strip = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
  style: styles.row,
  contentContainerStyle: styles.cards,
} as const;

/*
 * Keeps the scroll position in two forms: `scrollY`, driven natively for the animation, and the
 * plain `offset` and `step`, which `listener` records for `snap`. Until `attach` has received a
 * list, `toTop` and `snap` do nothing.
 */
import { Animated, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { snapOffset, type ResultRow } from '@/rules/search/classicScreen';
import { ClassicSearch } from '@/stores';
import { localState } from '@/stores/support/state';

export const FOLDS_AT = 120;

/** The offset of the result list, kept outside React so that scrolling redraws nothing. */
export function createScrolling() {
  const scrollY = new Animated.Value(0);
  const chips = localState({ isFolded: false });
  let list: FlatList<ResultRow> | null = null;
  let [offset, step] = [0, 0];

  function listener({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    // The right side is read before either is assigned, so `step` is the new offset minus the
    // previous one: from 100 to 130 it is 30.
    [offset, step] = [contentOffset.y, contentOffset.y - offset];
    chips.set({ isFolded: offset > FOLDS_AT });
    ClassicSearch.scrolledTo(offset);
  }

  return {
    scrollY,
    chips,
    // `void` hides the assigned list, since React may take a ref callback's return value for a
    // cleanup.
    attach: (mounted: FlatList<ResultRow> | null) => void (list = mounted),
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: true, listener }),
    toTop: () => list?.scrollToOffset({ offset: 0 }),

    snap() {
      const target = snapOffset(offset, step);
      if (target !== undefined) list?.scrollToOffset({ offset: target });
    },

    /** The list has gone, and the next one starts at its top. */
    forget() {
      [offset, step] = [0, 0];
      scrollY.setValue(0);
      chips.set({ isFolded: false });
    },
  };
}

export type Scrolling = ReturnType<typeof createScrolling>;

/*
 * Puts the classic search together and owns what its parts share. One `scrolling` object goes to
 * both the results, which feed it, and the chip block, which folds by it. `ChipBlock` comes after
 * `Results` so that it is drawn on top.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Page } from '@/components';
import { scopeOf } from '@/rules/search/classicScreen';
import type { ScreenProps } from '@/services/navigation';
import { ClassicSearch, DataStore } from '@/stores';

import { blockHeight, ChipBlock } from './ChipBlock';
import { Results } from './Results';
import { createScrolling } from './scrolling';
import { SearchBar } from './SearchBar';

const COMPACT_GAP = 8;

/** The classic search. It reads its parameters once: opened again, it keeps what the family has chosen. */
export default function Search({ route }: ScreenProps<'Search'>) {
  const [params] = useState(route.params ?? {});
  const [scope] = useState(() => scopeOf(params, DataStore.categories));
  const [scrolling] = useState(createScrolling);
  const [isTyping, setTyping] = useState(!!params.isFocused);
  // A layout effect, so the store has taken in the parameters before the screen is first painted.
  useLayoutEffect(() => ClassicSearch.open(params), [params]);

  function startTyping() {
    // Going to the top also unfolds the chips, as they follow the offset.
    scrolling.toTop();
    setTyping(true);
  }

  const header = (
    <SearchBar scope={scope} autoFocus={!!params.isFocused} onFocus={startTyping} onLeave={() => setTyping(false)} />
  );
  // Compact: 108 + 8 = 116. Otherwise 216, with no gap.
  const top = blockHeight(scope) + (scope.isCompact ? COMPACT_GAP : 0);
  return (
    <Page header={header}>
      <View style={styles.body}>
        <Results top={top} scrolling={scrolling} isTyping={isTyping} />
        <ChipBlock scrolling={scrolling} scope={scope} categoryId={params.category_id} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, overflow: 'hidden' } });

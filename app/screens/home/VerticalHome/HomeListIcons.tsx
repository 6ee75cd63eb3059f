/*
 * Draws the home lists as a horizontal strip of icon tabs, and a press opens the chosen list
 * through the store. The strip holds no state: the highlighted tab follows the store's active
 * list.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';

import { Constants, Icon, iconNamed, Touchable } from '@/components';
import { TavoHomeStore } from '@/stores';
import type { HomeList } from '@/types/feed';

import { trackList } from './events';

function choose(list: HomeList) {
  // The list is passed explicitly, because trackList defaults to the active one, which at this
  // point can still be the list being left.
  trackList('homeListSelected', list);
  void TavoHomeStore.openList(list);
}

export const HomeListIcons = observer(function HomeListIcons() {
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
    >
      {TavoHomeStore.tavoHomeBuckets.map((list) => {
        const isActive = list.id === TavoHomeStore.tavoHomeActiveBuckets?.id;
        // Inactive tabs use a sibling icon named by suffix, so "map" becomes "map_inactive". If
        // iconNamed finds nothing, the slot keeps its 70 by 60 size and can still be pressed.
        const icon = iconNamed(isActive ? list.icon : `${list.icon}_inactive`);
        return (
          <Touchable
            key={list.id}
            role="tab"
            aria-label={list.tag_line ?? undefined}
            aria-selected={isActive}
            onPress={() => choose(list)}
            style={styles.slot}
          >
            {icon && <Icon icon={icon} size={48} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, marginTop: 6 },
  slot: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 60,
    marginHorizontal: 0.01 * Constants.width,
  },
});

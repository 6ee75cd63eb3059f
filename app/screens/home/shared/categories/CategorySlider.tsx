/*
 * Draws a strip of categories, each a picture over a name, in one of two modes chosen by
 * `ConfigStore.parent_categories_style`. With 'slider1' a tap marks the category in local state
 * and hands its sub-categories up through `setSubCategories`. With another style the tap is
 * tracked, the category goes into the search store and the search opens. The highlight follows the
 * same split: the local mark in the first mode, the ids held by the search store in the second.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, Constants, RemoteImage, Text, Touchable } from '@/components';
import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { ConfigStore, TavoSearchStoreNew, UserStore } from '@/stores';
import type { Category } from '@/types/activity';

import { look, Strip } from './Strip';

type Props = {
  categories: readonly Category[];
  /** Takes what the compact look has marked. */
  setSubCategories: (list: Category['sub_categories']) => void;
};

/** In its usual look a tap opens the category's results; in the compact one it only marks the category. */
export const CategorySlider = observer(function CategorySlider({ categories, setSubCategories }: Props) {
  const { open } = useNav();
  // An empty list gives undefined here, which matches no category.
  const [markedId, setMarkedId] = useState(categories[0]?.id);
  const style = ConfigStore.parent_categories_style;
  const isCompact = style === 'slider1';
  // Called during the render, so the observer tracks what it reads. The compact mode highlights
  // one id at a time, while `searchedIds` can light up several.
  const isChosen = ({ id }: Category) => (isCompact ? id === markedId : TavoSearchStoreNew.searchedIds.includes(id));

  function mark(category: Category) {
    setMarkedId(category.id);
    setSubCategories(category.sub_categories);
  }

  // The store takes the category before the screen opens, so the search finds it set. Tracking
  // isn't awaited and doesn't hold up the tap.
  function search(category: Category) {
    void Segment.track('byCategorySelected', { name: category.name, source: 'home' });
    TavoSearchStoreNew.chooseCategory(category);
    open('Search', { categories: [category], city: UserStore.cityText });
  }

  // 'image' isn't the compact style, so a lowered strip has the large pictures. For other styles
  // the expression is false, which React Native ignores as a style.
  return (
    <Strip style={style === 'image' && styles.lowered}>
      {categories.map((category) => (
        <Touchable
          key={category.id}
          aria-selected={isChosen(category)}
          onPress={() => (isCompact ? mark : search)(category)}
          style={look.pictured}
        >
          <RemoteImage uri={category.avatar_url} style={isCompact ? styles.small : styles.large} />
          <Text numberOfLines={2} style={[look.name, isChosen(category) && { color: Colors.positive }]}>
            {category.name}
          </Text>
        </Touchable>
      ))}
    </Strip>
  );
});

/**
 * The large radius is half the side, which makes a circle.
 */
const styles = StyleSheet.create({
  lowered: { marginTop: 0.02 * Constants.height },
  small: { width: 30, height: 30, borderRadius: 6, overflow: 'hidden' },
  large: { width: 80, height: 80, borderRadius: 40, overflow: 'hidden' },
});

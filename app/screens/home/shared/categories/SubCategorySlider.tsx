/*
 * Draws the sub-categories as pictures or as text pills, depending on
 * `ConfigStore.categories_style`. A tap moves the local highlight and passes the sub-category to
 * `HomeStore`. The highlight is read from local state, not back from the store.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, Constants, RemoteImage, Text, Touchable } from '@/components';
import { ConfigStore, HomeStore } from '@/stores';
import type { SubCategory } from '@/types/activity';

import { look, Strip } from './Strip';

type Props = { subCategories: readonly SubCategory[] };

export const SubCategorySlider = observer(function SubCategorySlider({ subCategories }: Props) {
  // The first entry starts out highlighted, but this is only drawn: `HomeStore` hears of a choice
  // at a tap.
  const [chosenId, setChosenId] = useState(subCategories[0]?.id);
  const hasPictures = ConfigStore.categories_style === 'image';

  function choose(subCategory: SubCategory) {
    setChosenId(subCategory.id);
    HomeStore.updateSelectedSubCategories(subCategory);
  }

  return (
    <Strip>
      {subCategories.map((subCategory) => {
        // In the pill look the choice colours both border and name; in the picture look only the
        // name changes.
        const isChosen = subCategory.id === chosenId;
        return (
          <Touchable
            key={subCategory.id}
            aria-selected={isChosen}
            onPress={() => choose(subCategory)}
            style={hasPictures ? look.pictured : [look.pill, styles.chip, isChosen && styles.chosenChip]}
          >
            {hasPictures && <RemoteImage uri={subCategory.image} style={styles.picture} />}
            <Text style={[look.name, isChosen && styles.chosenName]}>{subCategory.name}</Text>
          </Touchable>
        );
      })}
    </Strip>
  );
});

/**
 * The picture's width follows the screen's height: 800 gives 64, close to its fixed height of 63.
 * A chip on a screen 400 wide is at least 120 wide, and a longer name can widen it.
 */
const styles = StyleSheet.create({
  chip: { minWidth: 0.3 * Constants.width },
  chosenChip: { borderColor: Colors.positive },
  chosenName: { color: Colors.positive },
  picture: { width: 0.08 * Constants.height, height: 63, borderRadius: 8, overflow: 'hidden' },
});

/*
 * Puts a row of parent tabs above the strip of categories, in two variants that differ in the
 * stores behind them. A tapped tab changes the selected parent in a store; the observer then
 * renders again with that parent's categories. `ParentTabs` keeps no state, so the highlight comes
 * from the store's selection.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Text, Touchable } from '@/components';
import { HomeStore, TavoHorizontalHomeStore, TavoSearchStoreNew } from '@/stores';
import type { ParentCategory } from '@/types/activity';

import { CategorySlider } from './CategorySlider';
import { look, Strip } from './Strip';

export { CategorySlider };
export { SubCategorySlider } from './SubCategorySlider';

/** How far above and below a tab a tap counts. The strip is taller by as much: it takes no taps outside itself. */
const REACH = 6;

type TabsProps = {
  parents: readonly ParentCategory[];
  /**
   * Null while nothing is selected; the first tab is then highlighted.
   */
  chosen: ParentCategory | null;
  onChoose: (parent: ParentCategory) => void;
};

/**
 * Not an observer itself: it gets what it draws as props from the two observers below.
 */
function ParentTabs({ parents, chosen, onChoose }: TabsProps) {
  // With no parents either, this is undefined and no tab is drawn.
  const chosenId = (chosen ?? parents[0])?.id;
  return (
    <Strip style={styles.tabs}>
      {parents.map((parent) => (
        <Touchable
          key={parent.id}
          role="tab"
          aria-selected={parent.id === chosenId}
          hitSlop={{ top: REACH, bottom: REACH }}
          onPress={() => onChoose(parent)}
          style={[look.pill, styles.tab, parent.id === chosenId && styles.chosen]}
        >
          <Text style={[styles.name, parent.id === chosenId && styles.chosenName]}>{parent.name}</Text>
        </Touchable>
      ))}
    </Strip>
  );
}

/**
 * Both stores have to be told: the tabs' list comes from the first and the highlight and
 * categories from the second. Updating just one would let them drift apart.
 */
function chooseForSearch(parent: ParentCategory) {
  TavoHorizontalHomeStore.updateSelectedParentCategory(parent);
  TavoSearchStoreNew.updateSelectedParentCategory(parent);
}

/** The tabs and categories of the horizontal feed, which the search follows. */
export const HorizontalCategorySlider = observer(function HorizontalCategorySlider() {
  // The update method is taken off its store and later called as a plain function, so it must work
  // without `this`. With no parent selected, the store's own `categories` are shown.
  const { selectedParentCategory: parent, categories, updateSubCategories } = TavoSearchStoreNew;
  return (
    <View style={styles.apart}>
      <ParentTabs parents={TavoHorizontalHomeStore.parentCategories ?? []} chosen={parent} onChoose={chooseForSearch} />
      <CategorySlider categories={parent?.categories ?? categories} setSubCategories={updateSubCategories} />
    </View>
  );
});

/** The same for the homes of `HomeStore`. */
export const ParentCategorySlider = observer(function ParentCategorySlider() {
  // The two update methods of `HomeStore` are handed over in the same way and must also work when
  // called on their own.
  const { parentCategories, selectedParentCategory: parent, categories } = HomeStore;
  return (
    <View style={styles.apart}>
      <ParentTabs parents={parentCategories} chosen={parent} onChoose={HomeStore.updateSelectedParentCategory} />
      <CategorySlider categories={parent?.categories ?? categories} setSubCategories={HomeStore.updateSubCategories} />
    </View>
  );
});

/**
 * The strip's margin of -6 cancels the tabs' 6, so the row takes no extra room in the layout. A
 * tab at its least height of 33 still answers over 45.
 */
const styles = StyleSheet.create({
  apart: { gap: 10 },
  tabs: { marginVertical: -REACH },
  tab: { marginVertical: REACH },
  chosen: { borderColor: Colors.positive, backgroundColor: Colors.positive },
  name: { fontSize: 14, fontWeight: 'bold', color: Colors.darkGey },
  chosenName: { color: Colors.light },
});

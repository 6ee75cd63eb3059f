/*
 * Draws the categories it is given as cards and reports a tap through onPress, holding no choice
 * itself. The caller passes the chosen id back in, and that id decides between the wrapping grid
 * and the scrolling row. Both layouts wrap their cards in Growing, which animates the scale, while
 * CategoryCard handles looks and taps. Switching layouts mounts new cards, so the entrance plays
 * again.
 */
import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, RemoteImage, Text, Touchable } from '@/components';
import { withFirst } from '@/rules/search/choices';
import type { Category } from '@/types/activity';

/**
 * The card at index 3 starts after 3 * 50 = 150 ms and is full size at 650 ms.
 */
const STAGGER_MS = 50;
const GROW_MS = 500;

type Props = {
  categories: Category[];
  /**
   * Undefined means nothing is chosen. The test is against undefined, so an id of 0 would still
   * count as a choice.
   */
  chosenId?: number;
  /** Small pills in the grid too. */
  isCompact: boolean;
  onPress: (category: Category) => void;
};

/** Two columns; one row while a category is chosen. */
export function CategoryGrid(props: Props) {
  const { categories, chosenId, isCompact, onPress } = props;
  if (chosenId !== undefined) return <CategoryRow {...props} />;
  return (
    <View style={styles.grid}>
      {categories.map((category, index) => (
        <Growing key={category.id} index={index} style={styles.cell}>
          <CategoryCard category={category} isPill={isCompact} onPress={onPress} />
        </Growing>
      ))}
    </View>
  );
}

/**
 * State keeps the first chosenId for as long as the row stays mounted. If another pill is chosen
 * meanwhile, only the highlight moves and the order stays put under the finger.
 */
function CategoryRow({ categories, chosenId, onPress }: Props) {
  // The one that was tapped in the grid leads the row, or it might lie out of sight.
  const [leadingId] = useState(chosenId);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {withFirst(categories, leadingId).map((category, index) => (
        <Growing key={category.id} index={index}>
          <CategoryCard category={category} isPill isChosen={category.id === chosenId} onPress={onPress} />
        </Growing>
      ))}
    </ScrollView>
  );
}

/**
 * The parent settles isPill and isChosen, so a card needs no knowledge of the layout around it.
 */
type CardProps = Pick<Props, 'onPress'> & { category: Category; isPill: boolean; isChosen?: boolean };

function CategoryCard({ category, isPill, isChosen = false, onPress }: CardProps) {
  return (
    <Touchable
      aria-selected={isChosen}
      onPress={() => onPress(category)}
      style={[styles.card, isPill ? styles.pill : styles.tile, isChosen && styles.chosen]}
    >
      <RemoteImage uri={category.avatar_url} style={isPill ? styles.icon : styles.picture} />
      <Text style={[styles.name, !isPill && styles.centred, isChosen && styles.chosenName]}>{category.name}</Text>
    </Touchable>
  );
}

/** Each card has a scale of its own, so one that comes with a later list grows into place as well. */
function Growing({ index, style, children }: PropsWithChildren<{ index: number; style?: StyleProp<ViewStyle> }>) {
  // The initialiser function runs once per mount, so re-renders keep the same animated value
  // instead of jumping back to zero.
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(scale, {
      toValue: 1,
      delay: index * STAGGER_MS,
      duration: GROW_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    growth.start();
    // Stops a running animation on unmount or when index changes. After a change of index the new
    // run starts from the current scale, so a full-size card doesn't shrink.
    return growth.stop;
  }, [scale, index]);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
}

/**
 * The border has the card's own background colour until chosen recolours it, so choosing doesn't
 * shift the layout.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10 },
  cell: { width: '50%', padding: 6 },
  row: { gap: 10, paddingHorizontal: 12, paddingTop: 6, paddingBottom: 16 },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 8,
    borderWidth: 2,
    borderColor: Colors.light,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 8px ${Colors.shadow}`,
  },
  tile: { paddingHorizontal: 8, paddingVertical: 14, borderRadius: 15 },
  pill: { flexDirection: 'row', padding: 6, paddingEnd: 14, borderRadius: 30 },
  chosen: { borderColor: Colors.assertive },
  picture: { width: 70, height: 70, borderRadius: 10 },
  icon: { width: 30, height: 30, borderRadius: 15 },
  name: { flexShrink: 1, fontSize: Fonts.s, fontWeight: 'bold', color: Colors.dark },
  centred: { textAlign: 'center' },
  chosenName: { color: Colors.assertive },
});

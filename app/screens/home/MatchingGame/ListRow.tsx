/*
 * Draws one card of the matching game and animates its coming and going. A single animated value,
 * from 0 to 1, drives height, opacity, scale and rotation together. The card grows on mount; when
 * `remove` turns true it shrinks, and `onRemoved` tells the game that the space is free.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Colors, Icon, Touchable, useIsInFront, type Picture } from '@/components';
import { useEvent } from '@/platform/useEvent';

/**
 * The game's "growing" phase lasts as long as this, so taps are let in again when the new cards
 * have grown.
 */
export const GROW_MS = 250;
export const CARD_MARGIN = 10;

type Props = {
  image: Picture;
  label: string;
  size: number;
  isChosen: boolean;
  disabled: boolean;
  /** Shrinks the card away, and then runs `onRemoved`. */
  remove: boolean;
  onRemoved?: () => void;
  onPress: () => void;
};

export function ListRow({ image, label, size, isChosen, disabled, remove, onRemoved, onPress }: Props) {
  // Created once and kept between renders. It starts at 0, which is why a new card grows in.
  const [grown] = useState(() => new Animated.Value(0));
  // With the screen out of front the change takes no time, so the game need not wait for an
  // animation nobody sees.
  const duration = useIsInFront() ? GROW_MS : 0;
  const report = useEvent(() => onRemoved?.());

  useEffect(() => {
    // The native driver can't animate `height`, so it has to stay off here.
    const change = Animated.timing(grown, { toValue: remove ? 0 : 1, duration, useNativeDriver: false });
    // Stopping an animation also calls this, with `finished` false. The test keeps a halted
    // shrinking from being reported as a removal.
    change.start(({ finished }) => finished && remove && report());
    return change.stop;
  }, [duration, grown, remove, report]);

  // Halfway, at 0.5, a card of size 100 is 50 high, turned by 17.5 degrees and half transparent.
  const rotate = grown.interpolate({ inputRange: [0, 1], outputRange: ['35deg', '0deg'] });
  const height = grown.interpolate({ inputRange: [0, 1], outputRange: [0, size] });
  return (
    <Animated.View style={[styles.row, { height, opacity: grown, transform: [{ scale: grown }, { rotate }] }]}>
      <Touchable aria-label={label} aria-selected={isChosen} disabled={disabled} onPress={onPress} style={styles.card}>
        <Icon icon={image} size={size} style={styles.picture} />
        <View style={[styles.frame, isChosen && styles.veil]} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', marginVertical: CARD_MARGIN },
  card: { borderRadius: 5, backgroundColor: Colors.light, boxShadow: '0 4px 8px rgba(0, 0, 0, 0.3)' },
  picture: { borderRadius: 5 },
  frame: { ...StyleSheet.absoluteFill, borderRadius: 5, borderWidth: 3, borderColor: Colors.light },
  veil: { borderWidth: 5, borderColor: Colors.gameYellowBorder, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});

/*
 * Animates three dots that swell one after another while their screen is in front. One looping
 * value runs from 0 to 1, and each dot reads its scale from its own stretch of it, so the dots
 * can't drift apart.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Colors, type ColorName } from '@/theme';

import { useIsInFront } from './useIsInFront';

/**
 * Where in the turn each dot starts. A swell takes 0.7 of the turn, so 0.3 is the latest start
 * that still ends within it.
 */
const DOTS = [0, 0.15, 0.3];

/** The three-dot spinner; `size` is its width. */
export function BouncingDots({ size = 40, color = 'positive' }: { size?: number; color?: ColorName }) {
  const [turn] = useState(() => new Animated.Value(0));
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return undefined;
    const bounce = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 1400, easing: Easing.linear, useNativeDriver: true }),
    );
    bounce.start();
    return () => bounce.stop();
  }, [isInFront, turn]);

  const dot = { width: size / 4, height: size / 4, borderRadius: size / 8, backgroundColor: Colors[color] };
  return (
    <View role="progressbar" style={[styles.row, { width: size }]}>
      {DOTS.map((start) => {
        // The dot starting at 0.15 peaks at 0.5 and is small again at 0.85; the clamp holds it
        // there until the next turn.
        const scale = turn.interpolate({
          inputRange: [start, start + 0.35, start + 0.7],
          outputRange: [0.6, 1, 0.6],
          extrapolate: 'clamp',
        });
        return <Animated.View key={start} style={[dot, { transform: [{ scale }] }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });

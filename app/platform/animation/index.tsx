import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AnimationProps } from './types';

/** A vector animation that repeats. It is decoration: taps go through it and screen readers skip it. */
export function Animation({ source, paused = false, style }: AnimationProps) {
  const player = useRef<LottieView>(null);
  // Switching `autoPlay` on starts the native player, but switching it off doesn't stop it.
  useEffect(() => {
    if (paused) player.current?.pause();
  }, [paused]);

  return (
    <View aria-hidden style={[styles.frame, style]}>
      <LottieView
        ref={player}
        source={source as AnimationObject}
        loop
        autoPlay={!paused}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { pointerEvents: 'none' } });

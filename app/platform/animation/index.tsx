import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet, View } from 'react-native';

import type { AnimationProps } from './types';

/** A vector animation. It is decoration: taps go through it and screen readers skip it. */
export function Animation({ source, loop = false, autoPlay = false, resizeMode, style, onFinish }: AnimationProps) {
  return (
    <View aria-hidden style={[styles.frame, style]}>
      <LottieView
        source={source as AnimationObject}
        loop={loop}
        autoPlay={autoPlay}
        resizeMode={resizeMode}
        style={StyleSheet.absoluteFill}
        onAnimationFinish={(cancelled) => !cancelled && onFinish?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { pointerEvents: 'none' } });

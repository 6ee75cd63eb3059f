/*
 * Turns the scroll offset of a page into the movement of the pictures at its top. `motionOf`
 * derives a shift, a scale and an opacity from the one animated value; the outer view takes the
 * first two and the inner view the last, so the frame's background stays while the pictures fade.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { device } from '@/platform/device';
import { Colors } from '@/theme';

import { MEDIA_HEIGHT } from './sizes';

function motionOf(scrollY: Animated.Value, bar: number) {
  const hidden = MEDIA_HEIGHT - bar;
  // Past `hidden` the shift grows as fast as the scroll, which holds a strip as high as the bar in
  // place. Pulled down by 100, the picture shifts up by 50 and the scale adds 100 to its height,
  // half at each edge, so its bottom edge stays put.
  const translateY = scrollY.interpolate({
    inputRange: [-2, 0, hidden, MEDIA_HEIGHT],
    outputRange: [-1, 0, 0, bar],
    extrapolate: device.os === 'ios' ? 'extend' : 'clamp',
  });
  const scale = scrollY.interpolate({ inputRange: [-MEDIA_HEIGHT, 0], outputRange: [2, 1], extrapolate: 'clamp' });
  // With a bar of 80 the fade takes the last 40 before `hidden`.
  const opacity = scrollY.interpolate({
    inputRange: [hidden - bar / 2, hidden],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return { frame: { transform: [{ translateY }, { scale }] }, fade: { opacity } };
}

type Props = PropsWithChildren<{ scrollY?: Animated.Value; barHeight: number }>;

/** Lies over the top of a page's scrolling content: it stretches when that is pulled, and fades under the bar. */
export function CollapsingPicture({ scrollY, barHeight, children }: Props) {
  const motion = scrollY && motionOf(scrollY, barHeight);
  return (
    <Animated.View style={[styles.frame, motion?.frame]}>
      <Animated.View style={motion?.fade}>
        {children}
        <LinearGradient colors={['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)']} style={styles.shade} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: MEDIA_HEIGHT,
    overflow: 'hidden',
    backgroundColor: Colors.positive,
  },
  shade: { position: 'absolute', top: 0, start: 0, end: 0, height: MEDIA_HEIGHT / 2, pointerEvents: 'none' },
});

/*
 * Draws a ring of two arcs, a fixed track and a fill that eases to its value, with the children
 * centred inside. `useRising` turns the clamped target into a number that changes with the
 * animation, and each change renders the ring again with a new dash length.
 */
import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Colors } from '@/theme';

type Props = PropsWithChildren<{
  size: number;
  /** In per cent of the whole circle, as is `track`. */
  fill: number;
  track?: number;
  stroke?: number;
  /** Where both arcs start, in degrees clockwise from the top. */
  rotation?: number;
  color?: string;
  trackColor?: string;
}>;

/** Runs from 0 to the target, and follows it. */
function useRising(target: number) {
  // Created once and kept across targets, so a change from 40 to 70 rises from 40 instead of from
  // 0.
  const [value] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);
  useEffect(() => {
    // The arc is computed in JavaScript from `shown`, so each step has to reach React state.
    const listener = value.addListener((step) => setShown(step.value));
    const rise = Animated.timing(value, {
      toValue: target,
      duration: 600,
      easing: Easing.out(Easing.quad),
      useNativeDriver: false,
    });
    rise.start();
    // A new target ends the old run before the next one starts, and no listener is left to set
    // state after unmounting.
    return () => {
      rise.stop();
      value.removeListener(listener);
    };
  }, [target, value]);
  return shown;
}

/** An arc that fills clockwise over a track, around its children. */
export function ProgressRing(props: Props) {
  const {
    size,
    fill,
    track = 100,
    stroke = 5,
    rotation = 0,
    color = Colors.positive,
    trackColor = Colors.ringTrack,
  } = props;
  // Kept within 0 to 100: 130 gives a full circle, and NaN counts as 0.
  const shown = useRising(Math.max(0, Math.min(fill || 0, 100)));
  // The stroke is centred on the radius. With size 100 and stroke 5 that is 47.5, so the outer
  // edge meets the box at 50.
  const radius = (size - stroke) / 2;
  const length = 2 * Math.PI * radius;
  // The dash is the visible part and the gap a whole circumference, so it can't repeat: 25 per
  // cent of a length of about 298 draws about 75. Zero draws nothing, as round caps could leave a
  // dot.
  const arc = (perCent: number, ink: string) =>
    perCent > 0 && (
      <Circle
        cx={size / 2}
        cy={size / 2}
        r={radius}
        fill="none"
        stroke={ink}
        strokeWidth={stroke}
        strokeLinecap="round"
        strokeDasharray={[(length * perCent) / 100, length]}
      />
    );
  // SVG circles start at three o'clock, so 90 degrees are taken off to start at the top. The
  // children lie outside the turned view and stay upright.
  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <View aria-hidden style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${rotation - 90}deg` }] }]}>
        <Svg width={size} height={size}>
          {arc(track, trackColor)}
          {arc(shown, color)}
        </Svg>
      </View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });

/*
 * Draws the prize wheel and turns it. Wheel asks useRotation for one angle and applies it to
 * whatever is shown, the segments or the ready-made picture. That angle comes from one of two
 * animated values: a slow wobble while spin is null, and a timed turn from spin.from to spin.to
 * once there is a spin. The caller decides where the wheel stops; nothing here picks a winner or
 * reports that the turn has ended.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Colors, Icon, Icons, Images, NormalizeFont, Text, useIsInFront } from '@/components';
import { makeWheel, pointAt, segmentAngle, type Spin } from '@/rules/game/wheel';
import type { WheelPrize } from '@/types/game';

import { look } from '../shared/look';

const WOBBLE_MS = 3000;
const HUB_RADIUS = 20;
const BULBS = 24;
const FONT_SIZE = NormalizeFont(12);

function useRotation(spin: Spin | null, duration: number) {
  const [angle] = useState(() => new Animated.Value(0));
  const isInFront = useIsInFront();

  // Depends on the spin object itself, so a new one starts a new turn even if its numbers are the
  // same. The cleanup stops the previous turn first.
  useEffect(() => {
    if (!spin) return undefined;
    angle.setValue(spin.from);
    const easing = Easing.bezier(0.25, 0, 0.15, 1);
    const turn = Animated.timing(angle, { toValue: spin.to, duration, easing, useNativeDriver: true });
    turn.start();
    return turn.stop;
  }, [angle, duration, spin]);

  // A covered wheel goes straight to where its spin ends.
  useEffect(() => {
    // Effects run in the order they are written, so for a spin given to a covered wheel the turn
    // has already started here, and setValue stops it. isInFront isn't a dependency of the turn
    // above, so coming back doesn't replay it.
    if (spin && !isInFront) angle.setValue(spin.to);
  }, [angle, isInFront, spin]);

  const [wobble] = useState(() => new Animated.Value(0));
  const wobbles = !spin && isInFront;
  useEffect(() => {
    if (!wobbles) return undefined;
    wobble.setValue(0);
    // One round ends at the angle it began with (0, -10, 0 degrees), so the loop repeats without a
    // jump.
    const loop = Animated.loop(Animated.timing(wobble, { toValue: 1, duration: WOBBLE_MS, useNativeDriver: true }));
    loop.start();
    return loop.stop;
  }, [wobble, wobbles]);

  // Interpolation continues beyond its input range by default: an angle of 1800 becomes 1800deg,
  // five full turns.
  return spin
    ? angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] })
    : wobble.interpolate({ inputRange: [0, 0.5, 1], outputRange: ['0deg', '-10deg', '0deg'] });
}

/** The labels are ordinary texts over the drawing: a phone's vector text doesn't join Arabic letters. */
function Segments({ prizes, width }: { prizes: WheelPrize[]; width: number }) {
  // The rings are fractions of the width. At 360 the slices reach 162, and the orange ring,
  // centred at 171.7 and 16.6 wide, ends at the outer edge, 180.
  const radius = width * 0.45;
  const slices = makeWheel(prizes.length, HUB_RADIUS, radius);
  const bulbs = Array.from({ length: BULBS }, (_, index) => pointAt(index * segmentAngle(BULBS), width * 0.477));
  // The view box has its origin in the middle and one unit per point, so centroids serve directly
  // as offsets for the centred labels. Drawing and labels share the turned layer and stay aligned;
  // a segment of 60 degrees turns it by -30.
  return (
    <View style={[styles.layer, { transform: [{ rotate: `${-segmentAngle(prizes.length) / 2}deg` }] }]}>
      <Svg width={width} height={width} viewBox={`${-width / 2} ${-width / 2} ${width} ${width}`}>
        <Circle r={width / 2} fill={Colors.light} />
        <Circle r={width * 0.477} fill="none" stroke={Colors.gameOrange} strokeWidth={width * 0.046} />
        {bulbs.map(({ x, y }, index) => (
          <Circle
            key={index}
            cx={x}
            cy={y}
            r={width * 0.012}
            fill={index % 2 ? Colors.gameYellowBorder : Colors.light}
          />
        ))}
        {slices.map(({ path }, index) => (
          <Path key={index} d={path} fill={index % 2 ? Colors.positive : Colors.assertive} />
        ))}
        <Circle r={HUB_RADIUS + 8} fill={Colors.light} />
      </Svg>
      {slices.map(({ centroid: { x, y }, labelTurn }, index) => (
        <View key={index} style={styles.layer}>
          <View
            style={{
              maxWidth: radius * 0.7,
              transform: [{ translateX: x }, { translateY: y }, { rotate: `${labelTurn}deg` }],
            }}
          >
            {[prizes[index]?.title, prizes[index]?.subtitle].map((line, row) => (
              <Text key={row} numberOfLines={1} style={[look.bold, look.white, look.centred, styles.label]}>
                {line}
              </Text>
            ))}
          </View>
        </View>
      ))}
      <View style={styles.layer}>
        <Icon icon={Images.ganeCoin} size={52} />
      </View>
    </View>
  );
}

type Props = { prizes: WheelPrize[]; width: number; spin: Spin | null; duration: number };

/** The wheel under its pointer; without prizes, the picture of one. */
export function Wheel({ prizes, width, spin, duration }: Props) {
  const rotate = useRotation(spin, duration);
  const square = { width, height: width };
  // The pointer stands outside the animated view, so it stays still. A light icon of 76 behind one
  // of 64 gives it an outline.
  return (
    <View aria-hidden style={[styles.stand, square]}>
      <Animated.View testID="wheel" style={[square, { transform: [{ rotate }] }]}>
        {prizes.length > 0 ? (
          <Segments prizes={prizes} width={width} />
        ) : (
          <Image source={Icons.pizza_wheel.src} resizeMode="cover" style={square} />
        )}
      </Animated.View>
      {prizes.length > 0 && (
        <View style={styles.pointer}>
          <Icon icon={Icons.wheel} size={76} tint={Colors.light} />
          <Icon icon={Icons.wheel} size={64} style={styles.pin} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stand: { alignItems: 'center', pointerEvents: 'none' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: FONT_SIZE, lineHeight: FONT_SIZE * 1.4 },
  pointer: { position: 'absolute', top: -38, alignItems: 'center' },
  pin: { position: 'absolute', top: 4.5 },
});

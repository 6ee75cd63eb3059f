/*
 * Draws the add-content choices on a layer over the page and animates them in and out. The parent
 * owns `open` and acts on the chosen route, while `drawn` keeps the layer mounted until it has
 * faded. Two animated values run side by side: `dimming` fades the layer, and `entrance` drives
 * the buttons and labels.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import { Colors, Fonts, Icons } from '@/theme';

import { Text } from '../kit/Text';

/**
 * `start` is the point of the entrance at which a button sets off, and `x` and `y` are its offset
 * until then. Edit rises straight from 600 below; the others come in diagonally.
 */
const CHOICES = [
  { route: 'Review', icon: 'review_dark', label: 'tab.add.review', start: 0, x: 300, y: 300 },
  { route: 'Edit', icon: 'edit_dark', label: 'tab.add.activity', start: 0.2, x: 0, y: 600 },
  { route: 'AddPhoto', icon: 'camera', label: 'tab.add.picture', start: 0.4, x: -300, y: 300 },
] as const;

export type ContentRoute = (typeof CHOICES)[number]['route'];

type Props = { open: boolean; onChoose: (route: ContentRoute) => void };

/** Three round buttons that fly in over a dimmed page. */
export function AddContentOverlay({ open, onChoose }: Props) {
  const [dimming] = useState(() => new Animated.Value(0));
  const [entrance] = useState(() => new Animated.Value(0));
  const [drawn, setDrawn] = useState(open);
  // Setting state during render makes React render again at once with the layer present. The
  // `!drawn` check keeps this from looping.
  if (open && !drawn) setDrawn(true);

  useEffect(() => {
    if (!drawn) return;
    const move = { toValue: open ? 1 : 0, useNativeDriver: true };
    Animated.timing(entrance, { ...move, duration: 400, easing: Easing.quad }).start();
    Animated.timing(dimming, { ...move, duration: 300, easing: Easing.linear }).start(({ finished }) => {
      // `finished` is false when a newer animation interrupts this one, as on reopening during the
      // fade, and the layer must then stay.
      if (!finished || open) return;
      // The fade takes 300 ms and the entrance 400, so this cuts off the rest and starts the next
      // opening from 0.
      entrance.setValue(0);
      setDrawn(false);
    });
  }, [open, drawn, dimming, entrance]);

  if (!drawn) return null;

  // With a start of 0.4 and an offset of -300, an entrance of 0.7 is halfway and gives -150.
  // Clamping holds the first value before the start; otherwise a scale would go negative.
  const from = (start: number, first: number, last: number) =>
    entrance.interpolate({ inputRange: [start, 1], outputRange: [first, last], extrapolate: 'clamp' });

  return (
    <Animated.View style={[styles.layer, { opacity: dimming }]}>
      <View style={styles.row}>
        {CHOICES.map(({ route, icon, label, start, x, y }) => {
          // The scale comes first and so shrinks the offsets too: halfway, 300 has become 150 and
          // shows as 75. A row mirrors itself in right-to-left layouts but transforms don't, hence
          // the flipped `x`.
          const transform = [
            { scale: from(start, 0, 1) },
            { translateY: from(start, y, 0) },
            { translateX: from(start, direction.isRTL ? -x : x, 0) },
          ];
          // Only the middle button has `x` 0, so the outer two hang 40 lower.
          return (
            <Animated.View key={route} style={[x !== 0 && styles.lower, { opacity: from(0.45, 0, 1), transform }]}>
              <Pressable
                role="button"
                aria-label={t(label)}
                onPress={() => onChoose(route)}
                style={({ pressed }) => [styles.circle, pressed && styles.pressed]}
              >
                <Image source={Icons[icon].src} style={{ width: Icons[icon].w, height: Icons[icon].h }} />
              </Pressable>
              <Animated.View aria-hidden style={{ opacity: from(0.9, 0, 1) }}>
                <Text style={styles.label}>{t(label)}</Text>
              </Animated.View>
            </Animated.View>
          );
        })}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 50,
    backgroundColor: 'rgba(0,0,0,0.75)',
  },
  row: { flexDirection: 'row', marginBottom: device.os === 'ios' && device.hasNotch ? 64 : 20 },
  lower: { marginTop: 40 },
  circle: {
    width: 60,
    height: 60,
    marginHorizontal: 10,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: Colors.light,
  },
  pressed: { opacity: 0.75 },
  label: { marginTop: 5, textAlign: 'center', fontWeight: 'bold', color: Colors.light, fontSize: Fonts.xxxs },
});

import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, PanResponder, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { UNZOOMED, zoomAfter, type Finger, type Zoom } from '@/rules/activity/media';
import { Constants } from '@/theme';

const fingersOf = ({ nativeEvent }: GestureResponderEvent): Finger[] =>
  Array.from(nativeEvent.touches, ({ pageX, pageY }) => ({ x: pageX, y: pageY }));

function createZoom(setHeld: (held: boolean) => void) {
  const shift = new Animated.ValueXY();
  const scale = new Animated.Value(1);
  let zoom = UNZOOMED;
  let fingers: Finger[] = [];

  function show(next: Zoom) {
    zoom = next;
    shift.setValue({ x: next.x, y: next.y });
    scale.setValue(next.scale);
  }

  // One finger on a picture that isn't zoomed belongs to the pager around it.
  const wants = (event: GestureResponderEvent) => zoom.scale > 1 || event.nativeEvent.touches.length > 1;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: wants,
    onMoveShouldSetPanResponder: wants,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant(event) {
      setHeld(true);
      fingers = fingersOf(event);
    },
    onPanResponderMove(event) {
      const moved = fingersOf(event);
      show(zoomAfter(zoom, fingers, moved, Constants));
      fingers = moved;
    },
    onPanResponderEnd: () => setHeld(zoom.scale > 1),
  });
  const reset = () => {
    show(UNZOOMED);
    setHeld(false);
  };
  return { panHandlers, transform: [...shift.getTranslateTransform(), { scale }], reset };
}

type Props = PropsWithChildren<{
  isShown: boolean;
  /** Told while the fingers are the picture's own, since iOS would turn the page around it all the same. */
  setHeld: (held: boolean) => void;
}>;

/** Two fingers zoom it and one then moves it. A scroll view does that on iOS alone. */
export function Zoomable({ isShown, setHeld, children }: Props) {
  const [{ panHandlers, transform, reset }] = useState(() => createZoom(setHeld));
  useEffect(() => {
    if (!isShown) reset();
  }, [isShown, reset]);
  return (
    <View {...panHandlers} style={styles.window}>
      <Animated.View style={{ transform }}>{children}</Animated.View>
    </View>
  );
}

// A browser would zoom the whole page; phones don't know this style.
const keepsPinch = { touchAction: 'pan-x' };

const styles = StyleSheet.create({ window: { overflow: 'hidden', ...keepsPinch } });

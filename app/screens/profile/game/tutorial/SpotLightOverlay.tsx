/*
 * Lays a dimmed layer over the window with one round spot left open, and places a card above or
 * below that spot. The spot reaches the dimming through a spring, so the hole glides between
 * steps. When a copy of a control is given, the hole shrinks to a point and the copy is drawn on
 * the dimmed layer instead. Window and card are measured by layout first, since the card's place
 * depends on both heights.
 */
import { useEffect, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Circle, Path } from 'react-native-svg';

import { Colors, Constants, Overlay } from '@/components';
import { direction } from '@/platform/direction';
import { useEvent } from '@/platform/useEvent';
import { cardTop, spotBetween, type CardSide, type Spot } from '@/rules/game/spotlight';

/** Beyond the edge of any window. */
const FAR = 5000;

/** Bounces from where it is to each new spot. */
function useGliding({ x, y, radius }: Spot) {
  // Starts with no radius, so the first spot opens out from its own centre.
  const [shown, setShown] = useState({ x, y, radius: 0 });
  // Keeps `shown` out of the effect's dependencies. Listed there, each frame's `setShown` would
  // start the spring over.
  const present = useEvent(() => shown);
  useEffect(() => {
    // Taken once per glide: a new spot that arrives midway sets off from the place reached, not
    // from the old target.
    const from = present();
    const share = new Animated.Value(0);
    share.addListener(({ value }) => setShown(spotBetween(from, { x, y, radius }, value)));
    // The value feeds React state through the listener, not a view's style, so the spring runs in
    // JavaScript.
    const glide = Animated.spring(share, { toValue: 1, bounciness: 6, useNativeDriver: false });
    glide.start();
    // Runs before the next glide starts and on unmount, so that two springs never set `shown` in
    // turn.
    return () => {
      glide.stop();
      share.removeAllListeners();
    };
  }, [present, radius, x, y]);
  return shown;
}

type Shade = { fill: string; opacity: number };
const GREY: Shade = { fill: 'gray', opacity: 0.7 };

function Dimming({ spot, shade }: { spot: Spot; shade: Shade }) {
  const { x, y, radius: r } = useGliding(spot);
  // Two half circles from the left edge and back. For x 100, y 50 and r 20 it is "M80 50", an arc
  // 40 to the right, then an arc 40 to the left. The even-odd rule leaves this inner shape
  // unfilled.
  const hole = `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%">
        <Path d={`M0 0H${FAR}V${FAR}H0z${hole}`} fillRule="evenodd" {...shade} />
        <Circle cx={x} cy={y} r={r} fill="none" stroke={Colors.gameYellowBorder} strokeWidth={4} />
      </Svg>
    </View>
  );
}

/** A control drawn anew on the dimmed window, under a pale circle. */
function Copy({ spot: { x, y, radius }, children }: PropsWithChildren<{ spot: Spot }>) {
  // `x` counts from the left but `start` from the reading edge, so right-to-left turns it back
  // before the radius is taken off.
  const start = (direction.isRTL ? Constants.width - x : x) - radius;
  return (
    <View aria-hidden style={[styles.copy, { start, top: y - radius, width: 2 * radius, height: 2 * radius }]}>
      {children}
      <View style={[styles.pale, { borderRadius: radius }]} />
    </View>
  );
}

type Props = PropsWithChildren<{
  spot: Spot;
  side: CardSide;
  shade?: Shade;
  /** Stands on the spot, in place of a hole. */
  copy?: ReactNode;
}>;

/** Dims the window but for one spot, and shows a card beside it. Nothing beneath takes a tap, nor does going back. */
export function SpotLightOverlay({ spot, side, shade = GREY, copy, children }: Props) {
  const insets = useSafeAreaInsets();
  // Zero until the first layout. The card is transparent until both heights are known, or it would
  // show for a moment at a wrong place.
  const [windowHeight, setWindowHeight] = useState(0);
  const [cardHeight, setCardHeight] = useState(0);
  const top = cardTop(spot, side, cardHeight, { top: insets.top, bottom: windowHeight - insets.bottom });
  return (
    <Overlay visible>
      <View style={styles.window} onLayout={({ nativeEvent }) => setWindowHeight(nativeEvent.layout.height)}>
        <Dimming spot={copy ? { ...spot, radius: 0 } : spot} shade={shade} />
        {!!copy && <Copy spot={spot}>{copy}</Copy>}
        <View
          onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
          style={[styles.card, { top, opacity: windowHeight && cardHeight ? 1 : 0 }]}
        >
          {children}
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  card: { position: 'absolute', width: '100%', alignItems: 'center' },
  copy: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  pale: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.25)' },
});

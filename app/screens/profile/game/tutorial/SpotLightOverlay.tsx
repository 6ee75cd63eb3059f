import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Circle, Path } from 'react-native-svg';

import { Colors, Overlay } from '@/components';
import { useEvent } from '@/platform/useEvent';
import { cardTop, spotBetween, type CardSide, type Spot } from '@/rules/game/spotlight';

import { look } from '../shared/look';

/** Beyond the edge of any window. */
const FAR = 5000;

/** Bounces from where it is to each new spot. */
function useGliding({ x, y, radius }: Spot) {
  const [shown, setShown] = useState({ x, y, radius: 0 });
  const present = useEvent(() => shown);
  useEffect(() => {
    const from = present();
    const share = new Animated.Value(0);
    share.addListener(({ value }) => setShown(spotBetween(from, { x, y, radius }, value)));
    const glide = Animated.spring(share, { toValue: 1, bounciness: 6, useNativeDriver: false });
    glide.start();
    return () => {
      glide.stop();
      share.removeAllListeners();
    };
  }, [present, radius, x, y]);
  return shown;
}

function Dimming({ spot }: { spot: Spot }) {
  const { x, y, radius: r } = useGliding(spot);
  const hole = `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%">
        <Path d={`M0 0H${FAR}V${FAR}H0z${hole}`} fillRule="evenodd" fill="gray" opacity={0.7} />
        <Circle cx={x} cy={y} r={r} fill="none" stroke={Colors.gameYellowBorder} strokeWidth={4} />
      </Svg>
    </View>
  );
}

type Props = PropsWithChildren<{ spot: Spot; side: CardSide }>;

/** Dims the window but for one spot, and shows a card beside it. Nothing beneath takes a tap, nor does going back. */
export function SpotLightOverlay({ spot, side, children }: Props) {
  const insets = useSafeAreaInsets();
  const [windowHeight, setWindowHeight] = useState(0);
  const [cardHeight, setCardHeight] = useState(0);
  const top = cardTop(spot, side, cardHeight, { top: insets.top, bottom: windowHeight - insets.bottom });
  return (
    <Overlay visible>
      <View style={look.fill} onLayout={({ nativeEvent }) => setWindowHeight(nativeEvent.layout.height)}>
        <Dimming spot={spot} />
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

const styles = StyleSheet.create({ card: { position: 'absolute', width: '100%', alignItems: 'center' } });

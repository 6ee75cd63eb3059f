/*
 * Fills the space behind the wheel with translucent rays, drawn as one path that is computed once,
 * when the module loads.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/components';
import { makeWheel } from '@/rules/game/wheel';

/**
 * Keeps the odd slices, 12 of the 24. The radius of 150 reaches past the corners of the 200 by 200
 * view box, which lie about 141 from its middle.
 */
const beams = makeWheel(24, 0, 150)
  .flatMap(({ path }, index) => (index % 2 ? path : []))
  .join('');

/** Sunbeams from the middle of the screen to its edges. */
export function Beams() {
  return (
    <View aria-hidden style={styles.ground}>
      <Svg width="100%" height="100%" viewBox="-100 -100 200 200" preserveAspectRatio="xMidYMid slice">
        <Path d={beams} fill={Colors.gameAqua} fillOpacity={0.3} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, backgroundColor: Colors.gameGreenText } });

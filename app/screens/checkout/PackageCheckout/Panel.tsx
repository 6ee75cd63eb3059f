/*
 * Wraps its children in a band with a small notch at the middle of its upper edge, made from a
 * rotated square.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components';

import { GUTTER } from './look';

/** A grey band into which the row above it points. */
export function Panel({ children }: PropsWithChildren) {
  return (
    <View style={styles.band}>
      <View style={styles.pointer} />
      {children}
    </View>
  );
}

/**
 * The square is 16 wide and starts at -8, so its centre lies on the band's edge. Turned by 45
 * degrees it reaches about 11 down, clear of the content at 20, and `overflow` cuts off the half
 * above the edge.
 */
const styles = StyleSheet.create({
  band: { gap: 16, padding: GUTTER, paddingTop: 20, overflow: 'hidden', backgroundColor: Colors.backgroudGrey },
  pointer: {
    position: 'absolute',
    top: -8,
    alignSelf: 'center',
    width: 16,
    height: 16,
    backgroundColor: Colors.light,
    transform: [{ rotate: '45deg' }],
  },
});

/*
 * Draws an upright bar that fills from the bottom by a share of its height, and reports the same
 * share to screen readers as a percentage.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Constants, Images } from '@/components';

import { look } from '../shared/look';

type Props = { progress: number; progressbarHeight: number };

export function ProgressBar({ progress, progressbarHeight }: Props) {
  // Progress outside 0 to 1 is held at the ends, so 1.3 gives a full bar and 100. At 0.25 and a
  // height of 400 the fill is 100 high.
  const share = Math.min(Math.max(progress, 0), 1);
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * share)}
      style={[styles.track, { height: progressbarHeight }]}
    >
      <View testID="game-fill" style={[styles.fill, { height: share * progressbarHeight }]}>
        <Image aria-hidden source={Images.gameProgressFilled.src} resizeMode="stretch" style={look.cover} />
        <Image aria-hidden source={Images.gameProgressWhite.src} resizeMode="repeat" style={styles.stripes} />
      </View>
    </View>
  );
}

/**
 * The fill is wider than the track, 0.14 against 0.1 of the width, so it stands out on both sides.
 */
const styles = StyleSheet.create({
  track: {
    width: 0.1 * Constants.width,
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginTop: 70,
    marginBottom: 0.03 * Constants.height,
    borderRadius: 10,
    backgroundColor: Colors.gameMainBorder,
  },
  fill: {
    width: 0.14 * Constants.width,
    alignItems: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.gameOrange,
  },
  stripes: { width: 0.12 * Constants.width, height: '100%' },
});

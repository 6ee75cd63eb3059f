import { StyleSheet, View } from 'react-native';

import { webAddress } from '@/rules/links/webAddress';
import { Colors } from '@/theme';

import { VideoFrame } from '../html/VideoFrame';
import { useIsInFront } from '../kit/useIsInFront';

/** A page's video, if it has one. The player exists only while the page is in front, so its sound doesn't follow. */
export function Film({ link }: { link?: string | null }) {
  const isInFront = useIsInFront();
  const address = webAddress(link);
  if (!address) return null;
  return <View style={styles.film}>{isInFront && <VideoFrame url={address} />}</View>;
}

const styles = StyleSheet.create({
  film: { aspectRatio: 16 / 9, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.black },
});

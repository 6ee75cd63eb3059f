/*
 * Draws a video in a rounded 16:9 frame. The link first goes through `webAddress`, and when that
 * gives no address nothing is drawn, not even the black frame.
 */
import { StyleSheet, View } from 'react-native';

import { webAddress } from '@/rules/links/webAddress';
import { Colors } from '@/theme';

import { VideoFrame } from '../html/VideoFrame';

/** A page's video, if it has one. */
export function Film({ link }: { link?: string | null }) {
  const address = webAddress(link);
  if (!address) return null;
  return (
    <View style={styles.film}>
      <VideoFrame url={address} />
    </View>
  );
}

const styles = StyleSheet.create({
  film: { aspectRatio: 16 / 9, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.black },
});

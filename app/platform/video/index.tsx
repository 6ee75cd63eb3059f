import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoProps } from './types';

function configure(player: VideoPlayer, muted: boolean, loop: boolean): void {
  player.muted = muted;
  player.loop = loop;
}

export function Video({
  url,
  paused,
  muted = false,
  loop = false,
  fit = 'cover',
  controls = false,
  style,
  onEnd,
}: VideoProps) {
  // iOS can't cache a stream.
  const player = useVideoPlayer({ uri: url, useCaching: !url.includes('.m3u8') });
  const ended = useRef(false);

  useEventListener(player, 'playToEnd', () => {
    if (loop) return;
    ended.current = true;
    onEnd?.();
  });
  useEffect(() => configure(player, muted, loop), [player, muted, loop]);
  useEffect(() => {
    if (paused) return player.pause();
    if (ended.current) player.replay();
    ended.current = false;
    player.play();
  }, [player, paused]);

  return (
    <View style={[styles.frame, !controls && styles.passive, style]}>
      {/* Android's default surface ignores rounded corners and shows through neighbouring pages. */}
      <VideoView
        player={player}
        contentFit={fit}
        nativeControls={controls}
        surfaceType="textureView"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, passive: { pointerEvents: 'none' } });

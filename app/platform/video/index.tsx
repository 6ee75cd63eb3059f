import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import { AppState, StyleSheet, View } from 'react-native';

import { useEvent } from '../useEvent';
import type { VideoProps } from './types';

function configure(player: VideoPlayer, muted: boolean, loop: boolean): void {
  // Only a film with sound ends the family's music.
  player.audioMixingMode = 'auto';
  player.muted = muted;
  player.loop = loop;
}

export function Video({ url, paused, muted = false, loop = false, fit = 'cover', style, onEnd }: VideoProps) {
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
  // The library pauses what plays when the app is left, and never goes on.
  const resume = useEvent(() => {
    if (!paused && !ended.current) player.play();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && resume());
    return () => subscription.remove();
  }, [resume]);

  return (
    <View style={[styles.frame, style]}>
      {/* Android's default surface ignores rounded corners and shows through neighbouring pages. */}
      <VideoView
        player={player}
        contentFit={fit}
        nativeControls={false}
        surfaceType="textureView"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden', pointerEvents: 'none' } });

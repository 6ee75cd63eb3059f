/*
 * Shows a film in the browser's own video element, and drives it from `paused` through an effect
 * that also logs each change.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { mayLoad, record } from '../standIn';
import type { VideoProps } from './types';

export function Video({ url, paused, muted, loop, fit = 'cover', style, onEnd }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    // An undefined `paused` counts as playing. A new `url` runs this again, since the element
    // doesn't start a new source by itself here.
    record('video', paused ? 'pause' : 'play', { url });
    // After the end, the browser's `play` starts again from the beginning.
    if (paused) video.current?.pause();
    else video.current?.play().catch(() => console.info('A video did not play.'));
  }, [url, paused]);

  return (
    <View style={[styles.frame, style]}>
      <video
        ref={video}
        src={mayLoad(url) ? url : undefined}
        muted={muted}
        loop={loop}
        playsInline
        preload="metadata"
        onEnded={() => onEnd?.()}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden', pointerEvents: 'none' } });

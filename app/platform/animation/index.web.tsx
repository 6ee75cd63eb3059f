/*
 * Plays a Lottie document in the browser with a player that is loaded on demand. One effect
 * creates the player for the current source, and a second starts or pauses it. If the player can't
 * be loaded, the frame stays empty.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AnimationProps } from './types';

export function Animation({ source, paused = false, style }: AnimationProps) {
  const container = useRef<HTMLDivElement>(null);
  const [player, setPlayer] = useState<AnimationItem>();

  useEffect(() => {
    let loaded: AnimationItem | undefined;
    let removed = false;
    import('lottie-web/build/player/lottie_light').then(
      ({ default: lottie }) => {
        // The import may finish after an unmount or a change of source, when the cleanup has
        // already run and nothing would destroy a new player.
        if (removed || !container.current) return;
        // The player writes into the document that it is given.
        const animationData = structuredClone(source);
        loaded = lottie.loadAnimation({ container: container.current, animationData, loop: true, autoplay: false });
        setPlayer(loaded);
      },
      () => console.info('The animation player could not be loaded.'),
    );
    return () => {
      removed = true;
      loaded?.destroy();
      setPlayer(undefined);
    };
  }, [source]);

  // The player is kept in state so that this runs once it has loaded; with `autoplay` off, nothing
  // else starts it.
  useEffect(() => {
    if (paused) player?.pause();
    else player?.play();
  }, [player, paused]);

  return (
    <View aria-hidden style={[styles.frame, style]}>
      <div ref={container} style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { pointerEvents: 'none' } });

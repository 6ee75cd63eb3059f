import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useEvent } from '../useEvent';
import type { AnimationProps } from './types';

export function Animation({ source, loop = false, autoPlay = false, resizeMode, style, onFinish }: AnimationProps) {
  const container = useRef<HTMLDivElement>(null);
  const finish = useEvent(() => onFinish?.());

  useEffect(() => {
    let player: AnimationItem | undefined;
    let removed = false;
    import('lottie-web/build/player/lottie_light').then(
      ({ default: lottie }) => {
        if (removed || !container.current) return;
        player = lottie.loadAnimation({
          container: container.current,
          // The player writes into the document that it is given.
          animationData: structuredClone(source),
          loop,
          autoplay: autoPlay,
          rendererSettings: { preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet' },
        });
        player.addEventListener('complete', () => finish());
      },
      () => console.info('The animation player could not be loaded.'),
    );
    return () => {
      removed = true;
      player?.destroy();
    };
  }, [source, loop, autoPlay, resizeMode, finish]);

  return (
    <View aria-hidden style={[styles.frame, style]}>
      <div ref={container} style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { pointerEvents: 'none' } });

/*
 * Lays out photo addresses as tiles and opens the tapped one over the whole screen. The address in
 * `enlarged` is both the choice and the switch: a tap sets it, which mounts the large view, and
 * closing clears it, which unmounts that view.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { Colors, Constants } from '@/theme';

import { CloseButton } from '../buttons/iconButtons';
import { RemoteImage } from '../kit/RemoteImage';
import { ZoomScroller } from '../kit/ZoomScroller';
import { Overlay } from '../modals/Overlay';
import { SquareButton, TileGrid } from './SquareButton';

function EnlargedPhoto({ uri, close }: { uri: string; close: () => void }) {
  const { top } = useSafeAreaInsets();
  // Each opening mounts the component anew, so the photo grows from a quarter of its size every
  // time.
  const [scale] = useState(() => new Animated.Value(0.25));
  // `start` returns nothing, so this short form hands React no cleanup function.
  useEffect(() => Animated.spring(scale, { toValue: 1, friction: 8, useNativeDriver: true }).start(), [scale]);

  return (
    <Overlay visible onRequestClose={close}>
      <View style={styles.backdrop}>
        <ZoomScroller maximumZoomScale={3} centerContent contentContainerStyle={styles.centred}>
          <Animated.View style={{ transform: [{ scale }] }}>
            <RemoteImage uri={uri} alt={t('a11y.photo')} contentFit="contain" style={styles.photo} />
          </Animated.View>
        </ZoomScroller>
        <CloseButton underlayColor={Colors.light} onPress={close} style={[styles.close, { top: top + 8 }]} />
      </View>
    </Overlay>
  );
}

/** Photos as tiles; a tap enlarges one. */
export function PhotoGrid({ photos }: { photos: readonly string[] }) {
  const [enlarged, setEnlarged] = useState<string>();
  // Tiles are keyed by position, so the same address may occur twice in the list. An empty address
  // opens nothing.
  return (
    <>
      <TileGrid>
        {photos.map((uri, index) => (
          <SquareButton
            key={index}
            photo={uri}
            aria-label={`${t('a11y.photo')} ${index + 1}`}
            onPress={() => setEnlarged(uri)}
          />
        ))}
      </TileGrid>
      {!!enlarged && <EnlargedPhoto uri={enlarged} close={() => setEnlarged(undefined)} />}
    </>
  );
}

/**
 * `flexGrow` lets the content fill the scroller, without which `justifyContent` would have no
 * spare height to centre the photo in.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: Colors.black },
  centred: { flexGrow: 1, justifyContent: 'center' },
  photo: { width: Constants.width, height: 400 },
  close: { position: 'absolute', end: 8 },
});

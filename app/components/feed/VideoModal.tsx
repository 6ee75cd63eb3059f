/*
 * Shows a video in a card at the lower edge of the screen. The caller owns the state: a `url`
 * opens it, and `onClose` has to take that `url` away, since the overlay stays visible as long as
 * an address comes out of it.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { videoAddress } from '@/rules/links/videoAddress';
import { Colors } from '@/theme';

import { VideoFrame } from '../html/VideoFrame';
import { Glyph } from '../kit/Glyph';
import { Touchable } from '../kit/Touchable';
import { Backdrop, Overlay } from '../modals/Overlay';

type Props = { url: string | null; onClose: () => void };

/** Plays a card's video over its screen while `url` is a web address. Only its own button closes it. */
export function VideoModal({ url, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const address = videoAddress(url);
  // Stands after the hook, because React needs the same hooks at every render, also while there is
  // no video.
  if (!address) return null;
  // The bottom inset is added to the padding: 34 gives 54, which keeps the video clear of the
  // system's bar.
  return (
    <Overlay visible>
      <Backdrop />
      <View style={[styles.card, { paddingBottom: bottom + 20 }]}>
        <Touchable aria-label={t('a11y.close')} onPress={onClose} style={styles.close}>
          <Glyph name="close" size={24} />
        </Touchable>
        <VideoFrame url={address} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 'auto',
    paddingHorizontal: 10,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: Colors.light,
  },
  close: { alignSelf: 'flex-end', padding: 12 },
});

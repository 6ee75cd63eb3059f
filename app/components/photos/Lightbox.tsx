/*
 * Shows pictures and videos over the whole screen, starting from the slide whose number the owner
 * passes. Each page is a `Slide` inside a `Zoomable` inside the `Pager`, and word passes both ways
 * between them. The pager tells a page whether it is in front, which runs or pauses its video and
 * resets its zoom; the page answers through `setHeld`, which locks the pager while fingers work on
 * the picture.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { StatusBar } from '@/platform/statusBar';
import { isVideo } from '@/rules/activity/media';
import { Colors, Constants } from '@/theme';

import { Glyph } from '../kit/Glyph';
import { Pager } from '../kit/Pager';
import { RemoteImage } from '../kit/RemoteImage';
import { Touchable } from '../kit/Touchable';
import { Video } from '../kit/Video';
import { Overlay } from '../modals/Overlay';
import { Zoomable } from './Zoomable';

type SlideProps = { address: string; plays: boolean; fit?: 'cover' | 'contain'; style: StyleProp<ViewStyle> };

/** A picture, or a silent video that repeats in front. What lies behind shows through while it is missing. */
export function Slide({ address, plays, fit = 'cover', style }: SlideProps) {
  // The address alone decides between video and picture. A video that isn't in front is paused, so
  // neighbouring pages don't play unseen.
  if (isVideo(address)) return <Video url={address} paused={!plays} muted loop fit={fit} style={style} />;
  return (
    <View style={style}>
      <RemoteImage uri={address} contentFit={fit} style={styles.picture} />
    </View>
  );
}

type Props = {
  slides: readonly string[];
  /** The slide to start at; closed without one. */
  opened: number | undefined;
  onClose: () => void;
};

function Pages({ slides, opened, onClose }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // The window's height serves until the first layout reports the real one. Slides need a number
  // here: the animated view around the pager has no height of its own, so a share of it would come
  // to nothing.
  const [height, setHeight] = useState(Constants.height);
  const [isHeld, setHeld] = useState(false);
  // The initialiser runs once, so later renders keep the same value and the opening spring from
  // 0.8 to 1 isn't started over.
  const [scale] = useState(() => new Animated.Value(0.8));
  useEffect(() => {
    Animated.spring(scale, { toValue: 1, tension: 50, friction: 10, useNativeDriver: true }).start();
  }, [scale]);

  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <StatusBar content="light" hidden />
      <Animated.View style={{ transform: [{ scale }] }}>
        <Pager
          data={slides}
          firstPage={opened}
          locked={isHeld}
          dots="over"
          dotsBottom={20 + bottom}
          dotColor={Colors.light}
          activeDotColor={Colors.assertive}
          renderItem={(address, _index, isShown) => (
            <Zoomable isShown={isShown} setHeld={setHeld}>
              <Slide address={address} plays={isShown} fit="contain" style={{ height }} />
            </Zoomable>
          )}
        />
      </Animated.View>
      <Touchable aria-label={t('a11y.close')} onPress={onClose} style={[styles.close, { top: top + 12 }]}>
        <Glyph name="close" size={24} color={Colors.light} />
      </Touchable>
    </View>
  );
}

/** Pictures and videos over the whole screen, to swipe through and zoom. */
export function Lightbox(props: Props) {
  // Compared with undefined because 0 is a valid slide: a test for truth would keep the first one
  // from opening.
  return (
    <Overlay visible={props.opened !== undefined} onRequestClose={props.onClose}>
      <Pages {...props} />
    </Overlay>
  );
}

/**
 * Padding of 10 around the glyph of 24 makes the close button 44 wide, which the radius of 22
 * rounds to a circle.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, backgroundColor: 'transparent' },
  room: { flex: 1, overflow: 'hidden', backgroundColor: Colors.black },
  close: { position: 'absolute', end: 12, padding: 10, borderRadius: 22, backgroundColor: Colors.modalBg },
});

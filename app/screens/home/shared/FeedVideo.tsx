import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, Glyph, Text, Touchable, useIsInFront, VideoFrame } from '@/components';
import { t } from '@/i18n';
import { Video } from '@/platform/video';
import { embedAddress, isHostedVideo } from '@/rules/links/videoAddress';
import { webAddress } from '@/rules/links/webAddress';
import { navigationHandler } from '@/services/adLinks';
import { settings } from '@/theme/settings';

type Link = { link?: string | null };

export function CornerButton({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Touchable hitSlop={8} onPress={onPress} style={styles.corner}>
      <Text style={styles.cornerText}>{title}</Text>
    </Touchable>
  );
}

/** The host's player can't be paused from outside, so it exists only while its screen is in front. */
export function HostedPage({ link }: Link) {
  const isInFront = useIsInFront();
  const address = embedAddress(link, settings.videoHostUrl);
  return isInFront && !!address && <VideoFrame url={address} style={styles.page} />;
}

function HostedVideo({ link }: Link) {
  return (
    <>
      <HostedPage link={link} />
      <CornerButton title="Visit" onPress={() => navigationHandler({ link })} />
    </>
  );
}

const GLYPHS = { paused: 'play', playing: 'pausecircle', ended: 'replay' } as const;

function VideoFile({ link }: Link) {
  const isInFront = useIsInFront();
  const [state, setState] = useState<keyof typeof GLYPHS>('paused');
  const isPlaying = state === 'playing';
  if (isPlaying && !isInFront) setState('paused');
  const address = webAddress(link);
  return (
    <>
      {!!address && (
        <Video url={address} paused={!isPlaying} onEnd={() => setState('ended')} style={StyleSheet.absoluteFill} />
      )}
      <Touchable
        aria-label={t(isPlaying ? 'a11y.pause' : 'a11y.play')}
        onPress={() => setState(isPlaying ? 'paused' : 'playing')}
        style={styles.control}
      >
        <Glyph name={GLYPHS[state]} size={25} color={Colors.light} />
      </Touchable>
      {state === 'ended' && <CornerButton title={t('activity.buy')} onPress={() => navigationHandler({ link })} />}
    </>
  );
}

/** A video among a feed's items: a page of the video host, or a file that waits for a tap. `style` gives the size. */
export function FeedVideo({ link, style }: Link & { style: StyleProp<ViewStyle> }) {
  return (
    <View testID="feed-video" style={[styles.box, style]}>
      {isHostedVideo(link) ? <HostedVideo link={link} /> : <VideoFile key={link} link={link} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: Colors.dark,
  },
  page: { flexGrow: 1, aspectRatio: undefined },
  control: { padding: 12, borderRadius: 25, backgroundColor: Colors.modalBg },
  corner: {
    position: 'absolute',
    top: 20,
    start: 20,
    paddingHorizontal: 16,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: Colors.assertive,
  },
  cornerText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.light },
});

/*
 * Shows a video in a rounded box, in one of two ways chosen by its link. A hosted link becomes an
 * embedded page with a button in the corner. Another link becomes a file whose paused, playing or
 * ended state is kept here and handed down to `Player`, which reports taps and the end back. In
 * both ways the corner button passes the same link to `navigationHandler`.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, Text, Touchable, useIsInFront, VideoFrame } from '@/components';
import { t } from '@/i18n';
import { embedAddress, isHostedVideo } from '@/rules/links/videoAddress';
import { navigationHandler } from '@/services/adLinks';
import { settings } from '@/theme/settings';

import { Player } from './Player';

type Link = { link?: string | null };

export function CornerButton({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Touchable hitSlop={8} onPress={onPress} style={styles.corner}>
      <Text style={styles.cornerText}>{title}</Text>
    </Touchable>
  );
}

export function HostedPage({ link }: Link) {
  // Without an address for the link the result is false, and no frame is drawn.
  const address = embedAddress(link, settings.videoHostUrl);
  return !!address && <VideoFrame url={address} style={styles.page} />;
}

function HostedVideo({ link }: Link) {
  return (
    <>
      <HostedPage link={link} />
      <CornerButton title="Visit" onPress={() => navigationHandler({ link })} />
    </>
  );
}

function VideoFile({ link }: Link) {
  const isInFront = useIsInFront();
  const [state, setState] = useState<'paused' | 'playing' | 'ended'>('paused');
  const isPlaying = state === 'playing';
  // Setting state during the render makes React render again at once with 'paused', and the test
  // of `isPlaying` keeps this from looping. So a video stops when its screen leaves the front, and
  // waits for a tap after the return.
  if (isPlaying && !isInFront) setState('paused');
  return (
    <>
      <Player
        link={link}
        isPlaying={isPlaying}
        hasEnded={state === 'ended'}
        onToggle={() => setState(isPlaying ? 'paused' : 'playing')}
        onEnd={() => setState('ended')}
        onReplay={() => setState('playing')}
        style={StyleSheet.absoluteFill}
      />
      {state === 'ended' && <CornerButton title={t('activity.buy')} onPress={() => navigationHandler({ link })} />}
    </>
  );
}

/** A video among a feed's items: a page of the video host, or a file that waits for a tap. `style` gives the size. */
export function FeedVideo({ link, style }: Link & { style: StyleProp<ViewStyle> }) {
  // The key ties the state to the file: when the link changes, the new file starts paused instead
  // of inheriting 'playing' or 'ended'.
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

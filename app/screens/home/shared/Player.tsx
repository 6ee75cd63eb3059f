/*
 * Plays a video file under a control that covers the whole box. It keeps no playing state of its
 * own: taps and the end go to the owner through callbacks, and the owner answers with `isPlaying`
 * and `hasEnded`. Just the count of rewinds lives here.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Glyph, Touchable, Video } from '@/components';
import { t } from '@/i18n';
import { webAddress } from '@/rules/links/webAddress';

type Props = {
  link?: string | null;
  isPlaying: boolean;
  /** The control offers a replay. */
  hasEnded: boolean;
  onToggle: () => void;
  onEnd: () => void;
  /** Follows the rewinding. */
  onReplay: () => void;
  style: StyleProp<ViewStyle>;
};

/** A video file under one control. Its owner decides when it plays. */
export function Player({ link, isPlaying, hasEnded, onToggle, onEnd, onReplay, style }: Props) {
  // Serves as the key of the video. A new number, say 0 to 1, mounts a fresh video, which starts
  // from the beginning.
  const [rewinds, setRewinds] = useState(0);
  const address = webAddress(link);
  // An ended video counts as paused even if the owner still says it is playing.
  const isRunning = isPlaying && !hasEnded;

  // Both updates come from one press, so React draws the fresh video together with the owner's new
  // state.
  function replay() {
    setRewinds(rewinds + 1);
    onReplay();
  }

  return (
    <View style={[styles.box, style]}>
      {!!address && (
        <Video key={rewinds} url={address} paused={!isRunning} onEnd={onEnd} style={StyleSheet.absoluteFill} />
      )}
      <Touchable
        aria-label={t(isRunning ? 'a11y.pause' : 'a11y.play')}
        onPress={hasEnded ? replay : onToggle}
        style={styles.control}
      >
        <View style={styles.disc}>
          <Glyph name={hasEnded ? 'replay' : isPlaying ? 'pausecircle' : 'play'} size={25} color={Colors.light} />
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.dark },
  disc: { padding: 12, borderRadius: 25, backgroundColor: Colors.modalBg },
  control: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

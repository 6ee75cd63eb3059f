/*
 * Shows a sheet with three example challenges, each with a progress bar and a gift. A completed
 * challenge rocks its gift until it is tapped. That state lives in the Challenge component, so it
 * is lost when the sheet is unmounted.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Colors, Icon, Images, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { GameImages } from '@/theme/game';

import { useEntrance } from '../shared/hooks';
import { look } from '../shared/look';
import { Pill } from '../shared/parts';
import { Panel } from './Panel';

/**
 * Progress is a fraction from 0 to 1, and exactly 1 means completed. The titles are used as keys
 * and must differ.
 */
const EXAMPLES = [
  { title: 'Book your first activity', progress: 1 },
  { title: 'Visit ten days in a row', progress: 0.7 },
  { title: 'Try four new places', progress: 0.5 },
];

/**
 * Returns a rotation for a transform style, which swings while isRocking is true and rests upright
 * otherwise.
 */
function useRocking(isRocking: boolean) {
  // Created once and kept, so the running animation and the style stay tied to the same value
  // across renders.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isRocking) return undefined;
    const to = (toValue: number, duration: number) =>
      Animated.timing(turn, { toValue, duration, easing: Easing.linear, useNativeDriver: true });
    // One swing goes from 0 to 1, over to -1 and back to 0 in 600 ms. The middle part covers twice
    // the distance in twice the time, so the speed stays even, and ending at 0 lets the loop
    // repeat without a jump.
    const rocking = Animated.loop(Animated.sequence([to(1, 150), to(-1, 300), to(0, 150)]));
    rocking.start();
    // Runs when the rocking ends or the row goes away. Stopping alone would leave the gift tilted
    // at whatever angle it had reached, so the value is set back to 0.
    return () => {
      rocking.stop();
      turn.setValue(0);
    };
  }, [isRocking, turn]);
  // Maps the value to an angle, with 0 as upright and the ends at a tenth of a radian, a little
  // under 6 degrees.
  return turn.interpolate({ inputRange: [-1, 1], outputRange: ['-0.1rad', '0.1rad'] });
}

function Challenge({ title, progress }: (typeof EXAMPLES)[number]) {
  const [isOpened, setOpened] = useState(false);
  // Of the examples only the first has progress 1, so it alone rocks; the first tap sets isOpened
  // and ends that.
  const rotate = useRocking(progress === 1 && !isOpened);
  const scaleX = useEntrance(700);
  // The width gives the final length, 50% for a progress of 0.5, and scaleX multiplies only what
  // is drawn, so the entrance does not change the layout.
  return (
    <Touchable onPress={() => setOpened(true)} style={[look.row, styles.challenge]}>
      <View style={styles.texts}>
        <Text style={[look.text, look.bold]}>{title}</Text>
        <View style={styles.track}>
          <Animated.View style={[styles.fill, { width: `${100 * progress}%`, transform: [{ scaleX }] }]} />
        </View>
        <Text style={look.text}>Get 20% OFF</Text>
      </View>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Icon icon={GameImages.gift} size={40} />
      </Animated.View>
    </Touchable>
  );
}

/** Fixed examples. No control opens this sheet. */
export function Challenges({ onClose }: { onClose: () => void }) {
  // Starts on the monthly pill; the choice colours the pills and leaves the examples as they are.
  const [chosen, choose] = useState('monthly');
  return (
    <Panel
      title="Tavo Challenges"
      banner={Images.ChallengesHeaderFrame}
      emblem={Images.gameChallenges}
      onClose={onClose}
    >
      <View style={look.row}>
        {(['weekly', 'monthly'] as const).map((period) => (
          <Pill
            key={period}
            title={t(`game.Challenges.${period}`)}
            color={period === chosen ? Colors.positive : Colors.mutedGrey}
            onPress={() => choose(period)}
            style={look.fill}
          />
        ))}
      </View>
      {EXAMPLES.map((example) => (
        <Challenge key={example.title} {...example} />
      ))}
    </Panel>
  );
}

/**
 * The track clips its fill, so the bar keeps round ends while it is being scaled.
 */
const styles = StyleSheet.create({
  challenge: { marginTop: 10, padding: 12, borderRadius: 12, backgroundColor: Colors.gameFluorescentBlue },
  texts: { flex: 1, gap: 6 },
  track: { borderRadius: 6, overflow: 'hidden', backgroundColor: Colors.light },
  fill: { height: 12, borderRadius: 6, backgroundColor: Colors.gameOrange },
});

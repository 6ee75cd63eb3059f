import { useEffect, useReducer } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, Text, useIsInFront } from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { countdownParts, secondsLeft } from '@/rules/game/countdown';

import { look } from '../shared/look';

/** A component of its own, so that a tick redraws nothing else. */
export function GameTimer({ date }: { date?: string | null }) {
  const [now, tick] = useReducer(Date.now, undefined, Date.now);
  const seconds = secondsLeft(date, now);
  const isTicking = useIsInFront() && seconds > 0;
  useEffect(() => {
    if (!isTicking) return undefined;
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [isTicking]);
  const [first, second] = countdownParts(seconds, (count) => t('game.day', { count }), direction.isRTL);
  return (
    <Text role="timer" style={[look.bold, styles.time]}>
      {first} <Text style={direction.isRTL && styles.days}>{second}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  time: { minWidth: 130, fontSize: 16, fontVariant: ['tabular-nums'], color: Colors.gameMainBorder },
  // In Arabic the two numbers meet, and in one colour they read as one.
  days: { color: Colors.assertive },
});

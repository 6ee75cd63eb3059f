import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useIsInFront } from '@/components';

/** True once the condition has held for that long without a break. */
export function useHeldFor(holds: boolean, ms: number): boolean {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    if (!holds) return undefined;
    const timer = setTimeout(() => setDue(true), ms);
    return () => {
      clearTimeout(timer);
      setDue(false);
    };
  }, [holds, ms]);
  return holds && isDue;
}

const overshoot = Easing.out(Easing.back(1.4));

/** Runs from 0 to 1, once. Leaving the screen takes it to its end at once. */
export function useEntrance(duration: number, { delay = 0, easing = overshoot } = {}) {
  const [value] = useState(() => new Animated.Value(0));
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return undefined;
    Animated.timing(value, { toValue: 1, duration, delay, easing, useNativeDriver: true }).start();
    return () => value.setValue(1);
  }, [delay, duration, easing, isInFront, value]);
  return value;
}

import { useMemo, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { Segment } from '@/services/analytics';
import type { Activity } from '@/types/activity';

const TRACKED = { from: 300, to: 320, pauseMs: 400 };

// The pause is kept here: throttling the scroll view itself would make the header's fade stutter.
function scrollHandler(scrollY: Animated.Value, id: number, name: Activity['name']) {
  let sentAt = 0;
  function track({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (contentOffset.y < TRACKED.from || contentOffset.y > TRACKED.to || Date.now() - sentAt < TRACKED.pauseMs) return;
    sentAt = Date.now();
    void Segment.track('activityScreenScroll', { activity: name, id });
  }
  return Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
    useNativeDriver: true,
    listener: track,
  });
}

/** The page's scroll position for the header, and the event that tells it was scrolled past the pictures. */
export function useTrackedScroll({ id, name }: Activity) {
  const [scrollY] = useState(() => new Animated.Value(0));
  const onScroll = useMemo(() => scrollHandler(scrollY, id, name), [scrollY, id, name]);
  return { scrollY, onScroll };
}

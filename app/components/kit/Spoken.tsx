import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

import { device } from '@/platform/device';

import { useIsInFront } from './useIsInFront';

/** After a press VoiceOver reads the button once more, and over whatever is said meanwhile. */
const VOICE_OVER_MS = 500;

type Props = {
  text: string;
  /** Says the first text too, not only its changes. */
  atOnce?: boolean;
};

/** Says news to a phone's screen reader, which doesn't watch the page as a browser's does. It draws nothing. */
export function Spoken({ text, atOnce }: Props) {
  const isInFront = useIsInFront();
  // Null while there is news that wasn't said yet.
  const known = useRef<string | null>(atOnce ? '' : text);
  useEffect(() => {
    if (!isInFront || text === known.current) return;
    function say() {
      known.current = text;
      if (text) AccessibilityInfo.announceForAccessibility(text);
    }
    if (!text || device.os !== 'ios') return say();
    known.current = null;
    const timer = setTimeout(say, VOICE_OVER_MS);
    return () => clearTimeout(timer);
  }, [text, isInFront]);
  return null;
}

import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

import { useIsInFront } from './useIsInFront';

type Props = {
  text: string;
  /** Says the first text too, not only its changes. */
  atOnce?: boolean;
};

/** Says news to a phone's screen reader, which doesn't watch the page as a browser's does. It draws nothing. */
export function Spoken({ text, atOnce }: Props) {
  const isInFront = useIsInFront();
  const known = useRef(atOnce ? '' : text);
  useEffect(() => {
    if (!isInFront || text === known.current) return;
    known.current = text;
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text, isInFront]);
  return null;
}

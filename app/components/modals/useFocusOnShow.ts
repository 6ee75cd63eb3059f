import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import { device } from '@/platform/device';

/** Until then Android's keyboard belongs to the window beneath. */
const WINDOW_FOCUS_MS = 100;

/**
 * For a dialog with a field to type in at once. `autoFocus` alone comes too early: over another modal iOS ignores it, and
 * Android gives such a field the focus without a keyboard, which then opens only if the field takes the focus anew.
 */
export function useFocusOnShow() {
  const input = useRef<TextInputInstance>(null);

  function onShow() {
    setTimeout(() => {
      if (device.os === 'android') input.current?.blur();
      input.current?.focus();
    }, WINDOW_FOCUS_MS);
  }

  return { input, onShow };
}

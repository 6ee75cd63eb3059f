import { when } from 'mobx';
import { useCallback, useEffect, useState } from 'react';

import { localState } from '@/stores/support/state';

import { useIsInFront } from './kit/useIsInFront';

/** For work that has a question to ask: the promise resolves when the screen is on top, and never once it is closed. */
export function useWaitForFront() {
  const isInFront = useIsInFront();
  const [screen] = useState(() => localState({ isInFront }));
  useEffect(() => {
    screen.set({ isInFront });
    return () => screen.set({ isInFront: false });
  }, [screen, isInFront]);
  return useCallback(() => when(() => screen.isInFront), [screen]);
}

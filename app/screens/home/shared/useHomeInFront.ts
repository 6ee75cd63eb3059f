import { useEffect } from 'react';

import { useIsInFront } from '@/components';
import { noteHomeInFront } from '@/stores';

/** Gives the stores the moment that `atHome` waits for. */
export function useHomeInFront(): boolean {
  const isInFront = useIsInFront();
  useEffect(() => {
    noteHomeInFront(isInFront);
    return () => noteHomeInFront(false);
  }, [isInFront]);
  return isInFront;
}

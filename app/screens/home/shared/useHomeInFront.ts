import { useEffect } from 'react';

import { useIsInFront } from '@/components';
import { noteHomeInFront } from '@/stores';

/** For each home that has a deal of the day, which mustn't open over a booking or its payment. */
export function useHomeInFront(): boolean {
  const isInFront = useIsInFront();
  useEffect(() => {
    noteHomeInFront(isInFront);
    return () => noteHomeInFront(false);
  }, [isInFront]);
  return isInFront;
}

import { useCallback, useEffect, useRef } from 'react';

import { useNav } from '@/services/navigation';

/**
 * To ask before a late reply opens something by itself, such as the system's sheet: once the component is closed or its
 * screen covered, that would come over whatever the family does by now, such as paying.
 */
export function useIsAwaited(): () => boolean {
  const { isInFront } = useNav();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  return useCallback(() => isOpen.current && isInFront(), [isInFront]);
}

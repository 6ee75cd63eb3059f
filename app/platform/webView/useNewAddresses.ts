import { useRef } from 'react';

/** A page reports its address several times while it loads; a payment's result must be acted on once. */
export function useNewAddresses(listener?: (url: string) => void): (url: string) => void {
  const last = useRef<string>(null);
  return (url) => {
    if (url === last.current) return;
    last.current = url;
    listener?.(url);
  };
}

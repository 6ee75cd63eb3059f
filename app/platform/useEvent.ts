import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * A function that never changes and always runs the newest `handler`, for effects and listeners. React 19.2's own
 * `useEffectEvent` keeps the first render's handler inside `memo`, and so inside every `observer`.
 */
export function useEvent<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const newest = useRef(handler);
  useInsertionEffect(() => {
    newest.current = handler;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}

import { useRef, useState } from 'react';

/** Runs one task at a time. The lock is taken on the press, before the next render, so a second tap finds it taken. */
export function useBusy() {
  const locked = useRef(false);
  const [busy, setBusy] = useState(false);

  /** Gives the task's result, or `undefined` to a press that came too soon. */
  async function run<Result>(task: () => Promise<Result>): Promise<Result | undefined> {
    if (locked.current) return undefined;
    locked.current = true;
    setBusy(true);
    try {
      return await task();
    } finally {
      locked.current = false;
      setBusy(false);
    }
  }

  return [busy, run] as const;
}

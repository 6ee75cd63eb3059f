import { useRef, useState } from 'react';

/** Runs one task at a time. The lock is taken on the press, before the next render, so a second tap finds it taken. */
export function useBusy() {
  const locked = useRef(false);
  const [busy, setBusy] = useState(false);

  async function run(task: () => Promise<void>): Promise<void> {
    if (locked.current) return;
    locked.current = true;
    setBusy(true);
    try {
      await task();
    } finally {
      locked.current = false;
      setBusy(false);
    }
  }

  return [busy, run] as const;
}

import { useCallback, useEffect, useState } from 'react';

import { Latest } from '@/stores/support/Latest';
import type { Failure } from '@/types/failure';

type Loaded<Data> = { data?: Data; failure?: Failure; loading: boolean };

/**
 * What one screen loads for itself. It loads again when `send` changes, so wrap that in `useCallback`. Only the newest
 * call counts, and a failed one keeps what was shown.
 */
export function useLoad<Data>(send: () => Promise<Data>) {
  const [latest] = useState(() => new Latest());
  const [loaded, setLoaded] = useState<Loaded<Data>>({ loading: true });

  const reload = useCallback(
    () =>
      latest.run({
        send,
        apply: (data) => setLoaded({ data, loading: false }),
        failed: (failure) => setLoaded(({ data }) => ({ data, failure, loading: false })),
        loading: (loading) => setLoaded((before) => ({ ...before, loading })),
      }),
    [latest, send],
  );

  useEffect(() => {
    void reload();
    return () => latest.drop();
  }, [latest, reload]);

  return { ...loaded, reload };
}

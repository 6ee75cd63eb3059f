import { useCallback, useEffect, useState } from 'react';

import { useEvent } from '@/platform/useEvent';
import { Latest } from '@/stores/support/Latest';
import type { Failure } from '@/types/failure';
import type { Load } from '@/types/load';

/** Plain values only: a record made anew in each render would ask without end. */
type Key = string | number | boolean | null | undefined;

type State<Data> = { question: string; isUnderWay: boolean; answer?: { data: Data }; failure?: Failure };

export type Loaded<Data> = Load & {
  data: Data | undefined;
  failure: Failure | undefined;
  /** A reload is under way, and `data` stays meanwhile. */
  refreshing: boolean;
};

/**
 * What one screen loads for itself: at first, and from nothing again whenever one of `keys` changes. Only the newest
 * call counts, and a failed reload keeps what was shown.
 */
export function useLoad<Data>(send: () => Promise<Data>, keys: readonly Key[]): Loaded<Data> {
  const question = JSON.stringify(keys);
  const sendNewest = useEvent(send);
  const [latest] = useState(() => new Latest());
  const [state, setState] = useState<State<Data>>({ question, isUnderWay: true });
  if (state.question !== question) setState({ question, isUnderWay: true });

  const reload = useCallback(() => {
    const change = (patch: Partial<State<Data>>) =>
      setState((before) => (before.question === question ? { ...before, ...patch } : before));
    return latest.run({
      send: sendNewest,
      apply: (data) => change({ answer: { data }, failure: undefined }),
      failed: (failure) => change({ failure }),
      loading: (isUnderWay) => change({ isUnderWay }),
    });
  }, [latest, sendNewest, question]);

  useEffect(() => {
    void reload();
    return () => latest.drop();
  }, [latest, reload]);

  const { isUnderWay, answer, failure } = state;
  return {
    data: answer?.data,
    loading: isUnderWay && !answer,
    refreshing: isUnderWay && !!answer,
    failed: !!failure,
    failure,
    reload,
  };
}

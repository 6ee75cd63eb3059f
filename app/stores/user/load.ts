import type { Failure, Reply } from '@/types/failure';

import type { Latest } from '../support/Latest';
import { thisAccount } from './state';

type Load<Data> = {
  send: () => Promise<Reply<Data>>;
  apply: (data: Data) => void;
  failed: (failure: Failure) => void;
  loading?: (loading: boolean) => void;
};

/** Loads something that belongs to the account in use, and to no later one. Resolves with "error" after a failure. */
export async function loadForAccount<Data>(latest: Latest, { send, apply, failed, loading }: Load<Data>) {
  const isSame = thisAccount();
  let outcome: 'error' | undefined;
  await latest.run({
    send,
    loading,
    apply: ({ data }) => isSame() && apply(data),
    failed(failure) {
      outcome = 'error';
      if (isSame()) failed(failure);
    },
  });
  return outcome;
}

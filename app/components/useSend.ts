import { useNav } from '@/services/navigation';
import { thisAccount } from '@/stores';
import type { Failure } from '@/types/failure';

import { useBusy } from './useBusy';

type Outcomes = {
  /** Where the form leads: back, unless another way is given. */
  next?: () => void;
  refused?: (failure: Failure) => void;
};

/**
 * Sends a form, once at a time. A request that answers false has said why, and keeps the form open. The family may be
 * elsewhere when the answer comes: then the form closes only itself, and tells a refusal only to the account that asked.
 */
export function useSend() {
  const nav = useNav();
  const [busy, run] = useBusy();

  const send = (request: () => Promise<unknown>, { next = nav.goBack, refused }: Outcomes = {}) =>
    run(async () => {
      const isSame = thisAccount();
      try {
        if ((await request()) === false) return;
      } catch (failure) {
        if (isSame()) refused?.(failure as Failure);
        return;
      }
      if (nav.isInFront()) next();
      else nav.goBack();
    });

  return [busy, send] as const;
}

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { tellWhy } from '@/services/tell';
import { thisAccount } from '@/stores';

import { useBusy } from './useBusy';

type Outcomes = {
  /** Where the form leads: back, unless another way is given. */
  next?: () => void;
  /** Of the alert that says why it failed: "Error", unless another is given. */
  errorTitle?: string;
};

/**
 * Sends a form, once at a time. A request that answers false has said why, and keeps the form open. The family may be
 * elsewhere when the answer comes: then the form closes only itself, and tells a refusal only to the account that asked.
 */
export function useSend() {
  const nav = useNav();
  const [busy, run] = useBusy();

  const send = (request: () => Promise<unknown>, { next = nav.goBack, errorTitle }: Outcomes = {}) =>
    run(async () => {
      const isSame = thisAccount();
      try {
        if ((await request()) === false) return;
      } catch (failure) {
        if (isSame()) tellWhy(errorTitle ?? t('shared.error'), failure);
        return;
      }
      if (nav.isInFront()) next();
      else nav.goBack();
    });

  return [busy, send] as const;
}

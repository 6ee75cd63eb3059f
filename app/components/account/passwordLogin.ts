import { t } from '@/i18n';
import { Segment } from '@/services/analytics';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';
import type { Failure } from '@/types/failure';

import { tellIfLost } from './tellIfLost';

/** Answers whether the account has been opened; a failure is an alert. One that a newer log-in has replaced is silent. */
export async function passwordLogin(...request: Parameters<typeof UserStore.login>): Promise<boolean> {
  try {
    const reply = await UserStore.login(...request);
    if (!reply.data?.authentication_token) throw { response: reply } satisfies Failure;
    void Segment.track('loginPerformed', { type: 'tavo' });
    return true;
  } catch (failure) {
    if (failure !== false && !tellIfLost(failure)) tell(t('login.incorrect'), t('login.incorrect_message'));
    return false;
  }
}

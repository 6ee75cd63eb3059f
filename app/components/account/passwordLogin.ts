import { t } from '@/i18n';
import { Segment } from '@/services/analytics';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';

/** Answers whether the account has been opened; a failure is an alert. One that a newer log-in has replaced is silent. */
export async function passwordLogin(...request: Parameters<typeof UserStore.login>): Promise<boolean> {
  const outcome = await UserStore.login(...request).catch((failure) => failure !== false && undefined);
  if (outcome === false) return false;
  const isAccepted = !!outcome?.data?.authentication_token;
  if (isAccepted) void Segment.track('loginPerformed', { type: 'tavo' });
  else tell(t('login.incorrect'), t('login.incorrect_message'));
  return isAccepted;
}

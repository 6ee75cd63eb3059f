import { t } from '@/i18n';
import { wasUnjudged } from '@/rules/failure';
import { tell } from '@/services/tell';

/** For a log-in that nobody has judged: it says nothing about the password. Answers whether it was one. */
export function tellIfLost(failure: unknown): boolean {
  const isLost = failure !== false && wasUnjudged(failure);
  if (isLost) tell(t('login.incorrect'), t('shared.data_not_loaded'));
  return isLost;
}

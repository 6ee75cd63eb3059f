import type { Account } from '@/types/account';

/** Every second start reminds somebody without an account to log in. */
export const needsLoginReminder = (account: Pick<Account, 'startups' | 'authentication_token' | 'is_guest'>) =>
  account.startups > 0 && account.startups % 2 === 0 && !account.authentication_token && !account.is_guest;

/** While tracking isn't granted: whether to explain it, or to ask the system, given the choice stored on the device. */
export function trackingStep(stored: string | null, startups: number): 'explain' | 'ask' | null {
  if (stored === 'allow') return 'ask';
  const isTimeAgain = stored === 'notAllow' && startups > 0 && startups % 10 === 0;
  return stored === null || isTimeAgain ? 'explain' : null;
}

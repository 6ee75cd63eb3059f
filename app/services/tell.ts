import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { reasonOf, wasAnswered } from '@/rules/failure';
import type { Failure } from '@/types/failure';

import { isUnreadable } from './api';

/** An alert that only its "Ok" closes. */
export function tell(title: string, message?: string, onPress?: () => void): void {
  alert(title, message, [{ text: t('shared.ok'), onPress }]);
}

/** Why a press came to nothing: in the server's words, if it has any, or else as far as the phone knows. */
export function tellWhy(title: string, failure: unknown): void {
  const body = (failure as Failure | null | undefined)?.response?.data;
  const reason = isUnreadable(body) ? undefined : reasonOf(failure);
  tell(title, reason ?? t(wasAnswered(failure) ? 'bookings.redeem.error' : 'shared.data_not_loaded'));
}

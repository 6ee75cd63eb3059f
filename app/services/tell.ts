import { t } from '@/i18n';
import { alert } from '@/platform/alert';

/** An alert that only its "Ok" closes. */
export function tell(title: string, message?: string, onPress?: () => void): void {
  alert(title, message, [{ text: t('shared.ok'), onPress }]);
}

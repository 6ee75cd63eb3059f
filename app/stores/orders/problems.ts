import { t } from '@/i18n';
import type { OrderProblem } from '@/rules/booking/order';
import { tell } from '@/services/tell';

export function problemText(problem: OrderProblem): string {
  if (problem === 'time') return t('tickets.choose_time');
  if (problem === 'total') return t('tickets.choose_ticket');
  if (problem === 'slot') return t('reservation.validation.time');
  return t(`reservation.validation.${problem === 'email' ? 'address' : problem}`);
}

/** How the older ticket screen and the packages refuse a press on their button. Answers whether there was a problem. */
export function tellProblem(problem: OrderProblem | null): boolean {
  if (problem) tell(t('reservation.oops'), problemText(problem));
  return !!problem;
}

import { rulesAreMet } from '@/rules/booking/options';
import type { TicketOption } from '@/types/ticket';

import { localState, type State } from '../support/state';

/** Each option is observable by itself, so a changed count redraws its own row and the sums, not the list. */
export type CartOption = State<TicketOption & { visible: boolean }>;

export function cartOption(option: TicketOption, siblings: () => TicketOption[]): CartOption {
  return localState({
    ...option,
    get visible() {
      return rulesAreMet(option, siblings());
    },
  });
}

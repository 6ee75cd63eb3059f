import { linesWith, newChildren, participantsAsked, type Participant } from '@/rules/payment/participants';

import { accountSync } from '../user/account';
import { editAccount, user } from '../user/state';
import { events } from './events';
import { isLocked } from './lock';
import { payments } from './state';

/** The older checkout asks who is coming. */
export const participants = {
  /** How many people must still be named before the order may be posted. */
  get participantsDue(): number {
    const { order, areParticipantsNamed } = payments;
    return order && !areParticipantsNamed ? participantsAsked(order) : 0;
  },

  /** A press on a pay button counts, also when the form opens in place of the payment. */
  trackPayPress() {
    if (payments.order) events.posting(payments.order);
  },

  /** They go with the booking. The account keeps its children and gains the new ones, while the order goes on. */
  nameParticipants(named: Participant[]): void {
    const { order } = payments;
    if (!order || isLocked()) return;
    const body = { ...order.body, ...linesWith(order.body, named) };
    payments.set({ order: { ...order, body }, areParticipantsNamed: true });

    const gained = newChildren(user.account.children, named);
    if (gained.length === 0) return;
    editAccount({ children: [...user.account.children, ...gained] });
    void accountSync.saveQuietly();
  },
};

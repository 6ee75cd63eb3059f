import type { Activity } from '@/types/activity';

import { isSignUpPhone } from '../account/forms';
import type { DayLimits } from '../dates/calendar';
import { containsEmail } from '../text/email';

export const dayLimitsOf = (activity: Activity): DayLimits => ({
  todayDisabled: activity.activity_with_code,
  startDate: activity.start_date,
  endDate: activity.end_date,
});

export type ContactDetails = { name: string; email: string; phone: string };

export type OrderFacts = {
  /** A "newGuest" has no token yet. */
  buyer: 'member' | 'guest' | 'newGuest';
  contact: ContactDetails;
  hasTicket: boolean;
  /** The tickets alone, before delivery and discounts. */
  ticketsTotal: number;
  lacksTerms: boolean;
  missingChoice: 'date' | 'time' | null;
  beforeFee: number;
};

export type OrderProblem = 'name' | 'email' | 'phone' | 'ticket' | 'terms' | 'date' | 'time' | 'total';

function contactProblem({ buyer, contact }: OrderFacts): OrderProblem | null {
  // The sign-up that follows answers for these.
  if (buyer === 'newGuest') return null;
  if (!contact.name.trim()) return 'name';
  if (!containsEmail(contact.email)) return 'email';
  return !contact.phone || (buyer === 'guest' && !isSignUpPhone(contact.phone)) ? 'phone' : null;
}

/** The first reason why an order can't go on to payment. */
export function orderProblem(order: OrderFacts): OrderProblem | null {
  const ofContact = contactProblem(order);
  if (ofContact) return ofContact;
  if (!order.hasTicket || order.ticketsTotal <= 0) return 'ticket';
  if (order.lacksTerms) return 'terms';
  return order.missingChoice ?? (order.beforeFee > 0 ? null : 'total');
}

import type { Activity, DayLimits } from '@/types/activity';

import { isSignUpPhone } from '../account/forms';
import { weekdaysOf, type WeekdayNames } from '../activity/schedule';
import { listOf } from '../records';
import { containsEmail, isEmail } from '../text/email';

export const dayLimitsOf = (activity: Activity, nameOf: WeekdayNames): DayLimits => ({
  todayDisabled: activity.activity_with_code,
  startDate: activity.start_date,
  endDate: activity.end_date,
  /** Worked out only when a day is proposed: a course can have hundreds of terms, and the screen asks at each render. */
  get openings() {
    return [activity, ...listOf(activity.activity_terms)].map((term) => ({
      startDate: term.start_date,
      endDate: term.end_date,
      weekdays: weekdaysOf(term, nameOf),
    }));
  },
});

export type ContactDetails = { name: string; email: string; phone: string };

/** A "newGuest" has no token yet. */
export type BuyerKind = 'member' | 'guest' | 'newGuest';

export type OrderFacts = {
  buyer: BuyerKind;
  contact: ContactDetails;
  hasTicket: boolean;
  /** The tickets alone, before delivery and discounts. */
  ticketsTotal: number;
  lacksTerms: boolean;
  missingChoice: 'date' | 'time' | null;
  beforeFee: number;
};

/** "time" and "slot" are the same lack, in the words of the newer ticket screen and of the others. */
export type OrderProblem = 'name' | 'email' | 'phone' | 'ticket' | 'terms' | 'date' | 'time' | 'slot' | 'total';

/** A member can't edit the phone here, so it need only be filled. */
const isTicketsPhone = (phone: string, buyer: BuyerKind) => (buyer === 'member' ? !!phone : isSignUpPhone(phone));
const isPackagePhone = (phone: string) => phone.length >= 5;

/** Nor the address, which is tested strictly only where a guest types it. */
const isOlderEmail = (email: string, buyer: BuyerKind) => (buyer === 'member' ? containsEmail(email) : isEmail(email));

const CONTACT_FORMS = {
  newTickets: { email: containsEmail, phone: isTicketsPhone },
  tickets: { email: isOlderEmail, phone: isTicketsPhone },
  package: { email: containsEmail, phone: isPackagePhone },
  bundle: { email: isOlderEmail, phone: isPackagePhone },
};

export type ContactForm = keyof typeof CONTACT_FORMS;

export function contactProblem(form: ContactForm, buyer: BuyerKind, { name, email, phone }: ContactDetails) {
  const accepts = CONTACT_FORMS[form];
  if (!name.trim()) return 'name';
  if (!accepts.email(email, buyer)) return 'email';
  return accepts.phone(phone, buyer) ? null : 'phone';
}

/** The first reason why an order of the newer ticket screen can't go on to payment. */
export function orderProblem(order: OrderFacts): OrderProblem | null {
  // The sign-up that follows answers for a new guest's details.
  const ofContact = order.buyer !== 'newGuest' && contactProblem('newTickets', order.buyer, order.contact);
  if (ofContact) return ofContact;
  if (!order.hasTicket || order.ticketsTotal <= 0) return 'ticket';
  if (order.lacksTerms) return 'terms';
  return order.missingChoice ?? (order.beforeFee > 0 ? null : 'total');
}

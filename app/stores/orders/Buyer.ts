import { t } from '@/i18n';
import { hasPhoneLength } from '@/rules/account/forms';
import { contactProblem, type BuyerKind, type ContactDetails, type ContactForm } from '@/rules/booking/order';
import { tellWhy } from '@/services/tell';

import { localState } from '../support/state';
import { UserStore } from '../user';

/** Who buys, for one visit of a booking screen: the contact details on it, and the tick at the terms. */
export class Buyer {
  readonly state = localState({
    /** What a guest has typed over the account's details, or a member where there are none. */
    typed: {} as Partial<ContactDetails>,
    agreesToTerms: false,
  });

  get kind(): BuyerKind {
    if (!UserStore.account.is_guest) return 'member';
    return UserStore.isLoggedIn ? 'guest' : 'newGuest';
  }

  /** A member's details are the account's; only what it lacks is typed here. */
  mayType(field: keyof ContactDetails): boolean {
    return this.kind !== 'member' || !UserStore.account[field];
  }

  get contact(): ContactDetails {
    const { typed } = this.state;
    const detail = (field: keyof ContactDetails) =>
      (this.mayType(field) ? typed[field] : undefined) ?? UserStore.account[field] ?? '';
    return { name: detail('name'), email: detail('email'), phone: detail('phone') };
  }

  /** For the checks: a phone that a member has only begun to type counts as none. */
  get checkedContact(): ContactDetails {
    const { contact, kind } = this;
    const isBegun = kind === 'member' && this.mayType('phone') && !hasPhoneLength(contact.phone);
    return isBegun ? { ...contact, phone: '' } : contact;
  }

  editContact(details: Partial<ContactDetails>): void {
    this.state.set({ typed: { ...this.state.typed, ...details } });
  }

  contactProblem(form: ContactForm) {
    return contactProblem(form, this.kind, this.checkedContact);
  }

  termsProblem(hasTerms: string | boolean) {
    return hasTerms && !this.state.agreesToTerms ? 'terms' : null;
  }

  /** Gives a new guest the token that a booking needs. Answers whether it may go on; if not, the guest was told why. */
  async signUpGuest(): Promise<boolean> {
    if (this.kind !== 'newGuest') return true;
    try {
      return await UserStore.signUpAsGuest(this.contact);
    } catch (failure) {
      tellWhy(t('register.error'), failure);
      return false;
    }
  }
}

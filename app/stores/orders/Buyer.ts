import { t } from '@/i18n';
import { contactProblem, type BuyerKind, type ContactDetails, type ContactForm } from '@/rules/booking/order';
import { serverText } from '@/rules/failure';
import { tell } from '@/services/tell';

import { localState } from '../support/state';
import { UserStore } from '../user';

/** Who buys, for one visit of a booking screen: the contact details on it, and the tick at the terms. */
export class Buyer {
  readonly state = localState({
    /** What a guest has typed over the account's details. */
    typed: {} as Partial<ContactDetails>,
    agreesToTerms: false,
  });

  get kind(): BuyerKind {
    if (!UserStore.account.is_guest) return 'member';
    return UserStore.isLoggedIn ? 'guest' : 'newGuest';
  }

  get contact(): ContactDetails {
    const { name, email, phone, is_guest } = UserStore.account;
    return { name: name ?? '', email: email ?? '', phone: phone ?? '', ...(is_guest && this.state.typed) };
  }

  editContact(details: Partial<ContactDetails>): void {
    this.state.set({ typed: { ...this.state.typed, ...details } });
  }

  contactProblem(form: ContactForm) {
    return contactProblem(form, this.kind, this.contact);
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
      tell(t('register.error'), serverText(failure) ?? t('shared.data_not_loaded'));
      return false;
    }
  }
}

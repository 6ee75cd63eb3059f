import { computed, makeObservable, observableRef } from 'mobx';

import {
  allAvailable,
  checkAddress,
  emptyAddress,
  hasTicket,
  slotsBookable,
  slotsConfirmed,
  timesValid,
} from '@/rules/booking/checks';
import { awaitsSupplier, isChosen, termsOf, toursNeedDate } from '@/rules/booking/options';
import * as sums from '@/rules/booking/sums';
import { discountPart, roundMoney } from '@/rules/money';
import type { Activity } from '@/types/activity';
import type { BookableOption, Discount, PlatformFields, PlatformSlot } from '@/types/ticket';

import { walletBalance } from '../user/balance';
import type { CartOption } from './option';
import type { SharedChoice } from './SharedChoice';

export type CartActivity = Activity & PlatformFields;

/** What a cart holds, and what follows from it. `TicketsStore` adds what it does. */
export class Cart {
  activity: CartActivity | null = null;
  ticketOptions: CartOption[] = [];
  deliveryOptions: BookableOption[] = [];
  deliveryOption: BookableOption | null = null;
  deliveryAddress = emptyAddress();
  /** The booking platform's slot. The supplier's are chosen for each option. */
  selectedTime: PlatformSlot | null = null;
  discount: Discount | null = null;
  useWallet = false;
  /** The booking platform is being asked for the day's slots. */
  loadingSlots = false;
  /** It didn't answer, which isn't the same as a day without free slots. */
  slotsFailed = false;

  /** `type` is the activity's `book_now`; any other than the three back-ends books no lines. */
  constructor(
    readonly type: string,
    private readonly shared: SharedChoice,
  ) {
    makeObservable(this, {
      activity: observableRef,
      ticketOptions: observableRef,
      deliveryOptions: observableRef,
      deliveryOption: observableRef,
      deliveryAddress: observableRef,
      selectedTime: observableRef,
      discount: observableRef,
      useWallet: observableRef,
      loadingSlots: observableRef,
      slotsFailed: observableRef,
      date: computed,
      needsDate: computed,
      amountOfDifferentTickets: computed,
      amountOfPersons: computed,
      totalAdults: computed,
      totalChilds: computed,
      adultTotal: computed,
      childTotal: computed,
      hasTicket: computed,
      allTicketOptionsValid: computed,
      validTime: computed,
      awaitsSupplier: computed,
      allOptionsAvailable: computed,
      missingChoice: computed,
    });
  }

  get date() {
    return this.shared.day;
  }

  get needsDate(): boolean {
    return !!this.activity?.needsDate || (this.type !== 'booking_platform' && toursNeedDate(this.activity));
  }

  /** The terms' text, if there are any to agree with. */
  get hasTerms() {
    return termsOf(this.activity) || false;
  }

  get hasTavoTourItems() {
    return this.activity?.book_now === 'tavo';
  }

  /** All options, each with its `visible`: one that isn't is shown locked. */
  get visibleOptions() {
    return this.ticketOptions;
  }

  get amountOfDifferentTickets() {
    return this.ticketOptions.filter(isChosen).length;
  }

  get amountOfPersons() {
    return sums.amountOfPersons(this.ticketOptions);
  }

  get totalAdults() {
    return sums.totalAdults(this.ticketOptions);
  }

  get totalChilds() {
    return sums.totalChilds(this.ticketOptions);
  }

  get adultTotal() {
    return sums.adultTotal(this.ticketOptions);
  }

  get childTotal() {
    return sums.childTotal(this.ticketOptions);
  }

  /** Like the three after it, without delivery and service fee: see `orderTotals`. */
  get grandTotalWithoutDiscount() {
    return roundMoney(this.adultTotal + this.childTotal);
  }

  get grandTotalWithoutWallet() {
    return roundMoney(this.grandTotalWithoutDiscount - discountPart(this.grandTotalWithoutDiscount, this.discount));
  }

  get amountFromWallet() {
    return this.useWallet ? Math.min(Math.max(0, walletBalance()), this.grandTotalWithoutWallet) : 0;
  }

  get grandTotal() {
    return roundMoney(this.grandTotalWithoutWallet - this.amountFromWallet);
  }

  /** Something is chosen beside what is always added. */
  get hasTicket() {
    return hasTicket(this.ticketOptions);
  }

  get allTicketOptionsValid() {
    return this.hasTicket && this.validTime && slotsBookable(this.ticketOptions);
  }

  get validTime() {
    return !this.lacksPlatformSlot && timesValid(this.ticketOptions);
  }

  /** Until the ticket supplier has answered, nobody knows whether the order can be booked. */
  get awaitsSupplier() {
    return this.ticketOptions.some(awaitsSupplier);
  }

  get allOptionsAvailable() {
    return allAvailable(this.ticketOptions);
  }

  /** For the newer ticket screen: what must still be chosen before an order that needs a date can go on. */
  get missingChoice(): 'date' | 'time' | null {
    if (!this.needsDate) return null;
    if (!this.date) return 'date';
    return this.lacksPlatformSlot || (this.type === 'rayna' && !slotsConfirmed(this.ticketOptions)) ? 'time' : null;
  }

  get validateRequiredInputs() {
    return checkAddress(this.deliveryAddress);
  }

  private get lacksPlatformSlot() {
    return this.type === 'booking_platform' && this.needsDate && !this.selectedTime;
  }
}

/*
 * Holds the state and the steps of buying tickets for one activity. `load` fills the cart, the
 * components then change cart, contact and consent, and `buy` checks it all before `goToPayment`
 * signs up a new guest if need be and hands the order to a checkout. The getters work out day,
 * contact and totals afresh from the stores, so the screen and the checks see the same values.
 * `close` must be called at the end: it stops late work from touching shared stores or navigating.
 */
import { t } from '@/i18n';
import type { Nav } from '@/services/navigation';
import { alert } from '@/platform/alert';
import { device } from '@/platform/device';
import { dayLimitsOf, orderProblem, type ContactDetails, type OrderProblem } from '@/rules/booking/order';
import { bookableDay, presetDay } from '@/rules/dates/calendar';
import { orderTotals } from '@/rules/money';
import { ConfigStore, DataStore, ExpStore, NewPaymentsStore, TicketsStore, UserStore } from '@/stores';
import { localState } from '@/stores/support/state';
import type { CartOption } from '@/stores/tickets';
import type { Activity } from '@/types/activity';
import type { OptionId, PlatformSlot } from '@/types/ticket';

import { signUpGuest } from '../shared/signUpGuest';
import { PromoCode } from './PromoCode';

/**
 * Waited between a guest's sign-up and the checkout, much longer off iOS.
 */
const PAUSE_AFTER_SIGN_UP_MS = device.os === 'ios' ? 100 : 3000;

/**
 * Time and total have texts of their own. The rest use the problem's name as key, except `email`,
 * whose text is filed under `address`.
 */
function textOf(problem: OrderProblem): string {
  if (problem === 'time') return t('tickets.choose_time');
  if (problem === 'total') return t('tickets.choose_ticket');
  return t(`reservation.validation.${problem === 'email' ? 'address' : problem}`);
}

/** One visit of the ticket screen: its cart, what is entered around it, and the way on to payment. */
export class Order {
  readonly cart: TicketsStore;
  readonly promo: PromoCode;
  readonly state = localState({
    options: 'loading' as 'loading' | 'loaded' | 'failed',
    /** What a guest has typed over the account's details. */
    typed: {} as Partial<ContactDetails>,
    agreesToTerms: false,
    asksForAddress: false,
    /** From the last press of the buyer until the checkout opens. */
    isLeaving: false,
    message: null as string | null,
  });
  /**
   * Read after each await that may outlive the screen. It is no part of `state`, as nothing is
   * drawn from it.
   */
  private isClosed = false;

  constructor(
    private readonly opened: Activity,
    private readonly timeOption: OptionId | undefined,
    private readonly nav: Nav,
    private readonly isInFront: () => boolean,
  ) {
    this.cart = new TicketsStore(opened.book_now, { confirmsSlots: true });
    this.promo = new PromoCode(opened.id, nav);
  }

  /** The full record once it has loaded. Only the link that led here knows the referral code. */
  get activity(): Activity {
    return { ...(this.cart.activity ?? this.opened), referral_code: this.opened.referral_code };
  }

  /**
   * Empty when the cart's date breaks the activity's limits, so use this and not `cart.date` to
   * tell whether a day is chosen.
   */
  get day() {
    return bookableDay(this.cart.date, dayLimitsOf(this.activity));
  }

  /**
   * Typed entries win over the account's, but only for a guest. With an account name of "Guest"
   * and only an email typed, the name stays and the email is the typed one. For a member,
   * `...false` adds nothing.
   */
  get contact(): ContactDetails {
    const { name, email, phone, is_guest } = UserStore.account;
    return { name: name ?? '', email: email ?? '', phone: phone ?? '', ...(is_guest && this.state.typed) };
  }

  get totals() {
    return orderTotals({
      tickets: this.cart.grandTotalWithoutDiscount,
      delivery: this.cart.deliveryOption?.price_adult,
      fees: ConfigStore.fees,
      promo: this.promo.state.accepted,
      gameDiscount: UserStore.userGamePromoCodes.discount,
    });
  }

  readonly load = async (): Promise<void> => {
    this.state.set({ options: 'loading' });
    // An error counts as not loaded, so the screen can leave its loading state and show the
    // failure.
    const loaded = await this.cart.setActivity(this.opened).catch(() => false);
    // Must come before the lines below: the reservation date is shared, and a closed visit may not
    // clear it for the next one.
    if (this.isClosed) return;
    // All bookings share one date, and the last one's may not suit this activity.
    if (this.cart.date && !this.day) DataStore.searchParams.set({ reservationDate: null });
    // Needs the activity in the cart, hence after the await. `!= null` lets an option of 0
    // through.
    if (this.timeOption != null) this.cart.preselect(this.timeOption);
    this.state.set({ options: loaded ? 'loaded' : 'failed' });
  };

  close(): void {
    this.isClosed = true;
    this.cart.destroy();
    this.promo.drop();
  }

  readonly pickDay = (): void => {
    const limits = dayLimitsOf(this.activity);
    // Replaces a missing or unsuitable date before the picker opens, which then gets the same
    // limits.
    if (!this.day) DataStore.searchParams.set({ reservationDate: presetDay(limits) });
    this.nav.open('ModalNavigator', { screen: 'Datepicker', params: { reservation: true, ...limits } });
  };

  setCount(option: CartOption, field: 'adults' | 'childs', count: number): void {
    // The cart decides and returns whether it took the count. A refusal only tells the buyer the
    // capacity.
    if (this.cart.setCount(option, field, count)) return;
    alert(t('tickets.available', { capacity: this.cart.selectedTime?.capacity }));
  }

  selectPlatformSlot(slot: PlatformSlot): void {
    if (!this.cart.selectPlatformSlot(slot)) alert(t('tickets.unavailable', { capacity: slot.capacity }));
  }

  editContact(details: Partial<ContactDetails>): void {
    this.state.set({ typed: { ...this.state.typed, ...details } });
  }

  /**
   * The first of two steps. If the activity needs delivery details, it only raises
   * `asksForAddress`, and `goToPayment` has to be called separately.
   */
  readonly buy = (): void => {
    if (this.state.isLeaving || this.isRefused()) return;
    if (this.activity.ask_for_delivery_details) this.state.set({ asksForAddress: true });
    else void this.goToPayment();
  };

  readonly goToPayment = async (): Promise<void> => {
    // Checked here too, since this method can be called without `buy`.
    if (this.state.isLeaving) return;
    this.state.set({ isLeaving: true, asksForAddress: false });
    this.promo.drop();
    try {
      // Kept from before the sign-up, which may change what `buyer` returns, yet the checkout is
      // chosen by it afterwards.
      const isNewGuest = this.buyer === 'newGuest';
      if (isNewGuest) {
        // Without a sign-up there is no checkout; `finally` still frees the button.
        if (!(await signUpGuest(this.contact))) return;
        await new Promise((resolve) => setTimeout(resolve, PAUSE_AFTER_SIGN_UP_MS));
      }
      const deviceId = await device.id();
      // A screen that is sliding away, or that a link has covered, is still mounted.
      if (!this.isClosed && this.isInFront()) this.handOver(isNewGuest ? 'PackageCheckout' : 'NewPayment', deviceId);
    } finally {
      // Runs on every way out, errors included, or the buyer could never press again.
      this.state.set({ isLeaving: false });
    }
  };

  /**
   * A guest with a login has been signed up before, so only `newGuest` goes through the sign-up.
   */
  private get buyer() {
    if (!UserStore.account.is_guest) return 'member';
    return UserStore.isLoggedIn ? 'guest' : 'newGuest';
  }

  private isRefused(): boolean {
    const { cart } = this;
    // A missing day comes before any other missing choice of the cart.
    const problem = orderProblem({
      buyer: this.buyer,
      contact: this.contact,
      hasTicket: cart.hasTicket,
      ticketsTotal: cart.grandTotalWithoutDiscount,
      lacksTerms: !!cart.hasTerms && !this.state.agreesToTerms,
      missingChoice: cart.needsDate && !this.day ? 'date' : cart.missingChoice,
      beforeFee: this.totals.beforeFee,
    });
    if (problem) this.state.set({ message: textOf(problem) });
    return !!problem;
  }

  /**
   * Passes the order on twice: the request body goes to the payments store, while the route gets
   * what the checkout shows. Both take contact, promo code and total from the same reading, so
   * they agree.
   */
  private handOver(checkout: 'NewPayment' | 'PackageCheckout', device_id: string): void {
    const { cart, contact, activity } = this;
    const { total } = this.totals;
    const { referral_code, book_now } = activity;
    const promotional = this.promo.state.accepted?.code ?? '';
    const choice = cart.handOver();
    const body = cart.getReservationForPaymentTerminalNew({
      contact: { ...contact, promotional, device_id },
      versionTag: ExpStore.activeTags,
      referralCode: referral_code,
    });

    // Not awaited, so the checkout opens without waiting for it.
    void UserStore.getPaymentInfoAndWallet();
    NewPaymentsStore.handOver({ body, activity, total, ticketOptions: choice.ticketOptions });
    this.nav.open(checkout, { ...contact, ...choice, activity, book_now, promotional, totalPrice: total });
  }
}

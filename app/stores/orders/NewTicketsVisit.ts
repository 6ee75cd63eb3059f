import { device } from '@/platform/device';
import { orderProblem } from '@/rules/booking/order';
import { orderTotals } from '@/rules/money';
import type { Nav } from '@/services/navigation';
import type { Activity } from '@/types/activity';
import type { OptionId } from '@/types/ticket';

import { ConfigStore } from '../config';
import { ExpStore } from '../experiments';
import { GameStore } from '../game';
import { NewPaymentsStore } from '../payments';
import { localState } from '../support/state';
import { UserStore } from '../user';
import { Buyer } from './Buyer';
import { Order } from './Order';
import { problemText } from './problems';
import { PromoCode } from './PromoCode';

const PAUSE_AFTER_SIGN_UP_MS = device.os === 'ios' ? 100 : 3000;

/** One visit of the newer ticket screen: what is entered on it, and the way on to the checkout. */
export class NewTicketsVisit {
  readonly order: Order;
  readonly buyer = new Buyer();
  readonly promo: PromoCode;
  readonly state = localState({
    asksForAddress: false,
    /** From the last press of the buyer until the checkout opens. */
    isLeaving: false,
    message: null as string | null,
  });

  /** Ends once the fees and the game's discount are known, or can't be had. */
  private prices: Promise<unknown> = Promise.resolve();

  constructor(
    activity: Activity,
    timeOption: OptionId | undefined,
    private readonly nav: Nav,
  ) {
    this.order = new Order(activity, { timeOption, confirmsSlots: true });
    this.promo = new PromoCode(activity.id, nav);
  }

  get totals() {
    const { cart } = this.order;
    return orderTotals({
      tickets: cart.grandTotalWithoutDiscount,
      delivery: cart.deliveryOption?.price_adult,
      fees: ConfigStore.fees,
      promo: this.promo.accepted,
      gameDiscount: UserStore.userGamePromoCodes.discount,
    });
  }

  /** Asks for all that makes the price. Answers the function that closes the visit. */
  open(): () => void {
    void this.order.reload();
    this.prices = Promise.all([ConfigStore.getFees(), UserStore.getUserPromoCodes(GameStore.runningEvent?.id)]);
    return () => {
      this.order.close();
      this.promo.drop();
    };
  }

  readonly buy = (): void => {
    if (this.state.isLeaving || this.showProblem()) return;
    if (this.order.activity.ask_for_delivery_details) this.state.set({ asksForAddress: true });
    else void this.goToPayment();
  };

  readonly goToPayment = async (): Promise<void> => {
    if (this.state.isLeaving) return;
    this.state.set({ isLeaving: true, asksForAddress: false });
    this.promo.drop();
    try {
      const isNewGuest = this.buyer.kind === 'newGuest';
      if (isNewGuest) {
        if (!(await this.buyer.signUpGuest())) return;
        await new Promise((resolve) => setTimeout(resolve, PAUSE_AFTER_SIGN_UP_MS));
      }
      // The checkout shows what the server will charge, also on a slow line.
      const [deviceId] = await Promise.all([device.id(), this.prices]);
      // A screen that is sliding away, or that a link has covered, is still mounted.
      if (this.order.isClosed || !this.nav.isInFront()) return;
      this.handOver(isNewGuest ? 'PackageCheckout' : 'NewPayment', deviceId);
    } finally {
      this.state.set({ isLeaving: false });
    }
  };

  private showProblem(): boolean {
    const { buyer, order } = this;
    const { cart } = order;
    const problem = orderProblem({
      buyer: buyer.kind,
      contact: buyer.checkedContact,
      hasTicket: cart.hasTicket,
      ticketsTotal: cart.grandTotalWithoutDiscount,
      lacksTerms: !!buyer.termsProblem(cart.hasTerms),
      missingChoice: cart.needsDate && !order.day ? 'date' : cart.missingChoice,
      beforeFee: this.totals.beforeFee,
    });
    if (problem) this.state.set({ message: problemText(problem) });
    return !!problem;
  }

  private handOver(checkout: 'NewPayment' | 'PackageCheckout', device_id: string): void {
    const { cart, activity } = this.order;
    const { contact } = this.buyer;
    const { total } = this.totals;
    const { referral_code, book_now } = activity;
    const promotional = this.promo.code;
    const choice = cart.handOver();
    const body = cart.getReservationForPaymentTerminalNew({
      contact: { ...contact, promotional, device_id },
      versionTag: ExpStore.activeTags,
      referralCode: referral_code,
    });

    void UserStore.getPaymentInfoAndWallet();
    NewPaymentsStore.handOver({ body, activity, total, ticketOptions: choice.ticketOptions });
    this.nav.open(checkout, { ...contact, ...choice, activity, book_now, promotional, totalPrice: total });
  }
}

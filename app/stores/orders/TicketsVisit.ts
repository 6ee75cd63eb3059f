import { t } from '@/i18n';
import { namesEverybody, withHolder, withHolderSlots, withoutMandatory } from '@/rules/booking/holders';
import { roundMoney, twoDecimals } from '@/rules/money';
import type { Participant } from '@/rules/payment/participants';
import { openPaymentPage } from '@/services/destinations';
import type { Nav } from '@/services/navigation';
import { tell } from '@/services/tell';
import type { Activity } from '@/types/activity';
import type { Posting, Press } from '@/types/purchase';
import type { OptionId, ReservationBody, ReservationLine } from '@/types/ticket';

import { ExpStore } from '../experiments';
import { Purchase } from '../payments';
import { ownEvents } from '../payments/events';
import { localState } from '../support/state';
import { UserStore } from '../user';
import { walletBalance } from '../user/balance';
import { Buyer } from './Buyer';
import { Order } from './Order';
import { PromoCode } from './PromoCode';

const SUGGESTIONS_DELAY_MS = 500;

type Bill = { total: number; offersWallet: boolean; fromWallet: number };

/** One visit of the older ticket screen, which pays by itself, with the address form and the summary that follow it. */
export class TicketsVisit {
  readonly order: Order;
  readonly buyer = new Buyer();
  readonly promo: PromoCode;
  readonly purchase: Purchase;
  readonly state = localState({
    /** The order that the summary shows, with the persons named so far. */
    reservation: null as ReservationBody | null,
    paidBill: null as Bill | null,
    relatedVisible: false,
  });

  /** Routes can't name a store's type. */
  static of({ visit }: { visit: object }): TicketsVisit {
    if (visit instanceof TicketsVisit) return visit;
    throw new Error('Only the ticket screen opens this route');
  }

  constructor(
    activity: Activity,
    timeOption: OptionId | undefined,
    private readonly nav: Pick<Nav, 'open' | 'push' | 'goBack' | 'isInFront'>,
  ) {
    this.order = new Order(activity, { timeOption });
    this.purchase = new Purchase({
      kind: 'tickets',
      basket: () => this.basket,
      total: () => this.order.getTotal(),
      usesWallet: () => this.order.cart.useWallet,
      openPage: (params) => openPaymentPage(nav, params),
    });
    this.promo = new PromoCode(activity.id, nav, this.order.cart, this.purchase.leaveFor);
  }

  /** A paid order keeps its figures, although the wallet has changed. */
  get bill(): Bill {
    const { tenant } = UserStore.account;
    return (
      this.state.paidBill ?? {
        total: this.order.getTotal(),
        offersWallet: (UserStore.isUAE || tenant.country_code === 'SA') && walletBalance() > 0,
        fromWallet: this.order.cart.amountFromWallet,
      }
    );
  }

  private get basket() {
    const { activity, cart } = this.order;
    const price = roundMoney(this.order.getTotal() + cart.amountFromWallet);
    return { activityId: activity.id, bodies: [cart.getReservationForPaymentTerminal()], price };
  }

  /** The first reason why the order can't be bought. */
  get problem() {
    const { buyer, order } = this;
    const ofChoice = order.choiceProblem;
    if (ofChoice === 'date') return ofChoice;
    return buyer.contactProblem('tickets') ?? ofChoice ?? buyer.termsProblem(order.cart.hasTerms);
  }

  /** Answers the step that ends the visit, for an effect's clean-up. */
  readonly open = (): (() => void) => {
    void this.order.reload();
    // The server takes what the wallet holds now, which may be more than the configuration said.
    UserStore.reloadBalance();
    const closePurchase = this.purchase.open();
    return () => {
      closePurchase();
      this.promo.drop();
      this.order.close();
    };
  };

  /** Closes the ticket screen, which must be the one in front. */
  readonly leave = (): void => this.purchase.leaveFor(this.nav.goBack);

  readonly countChanged = (): void => {
    if (this.order.cart.grandTotalWithoutDiscount === 0) this.purchase.points.fold();
  };

  readonly suggestMore = (): void => {
    setTimeout(() => this.state.set({ relatedVisible: true }), SUGGESTIONS_DELAY_MS);
  };

  /** The ticket screen's button. */
  readonly buy = async (): Promise<void> => {
    const { order, purchase, nav } = this;
    if (purchase.isLocked || !(await order.checkBeforeBuying(() => this.problem, nav.isInFront))) return;
    this.promo.drop();
    await this.press(() => {
      ownEvents.pressed(order.activity);
      if (!order.activity.ask_for_delivery_details) return this.postOrAskForPersons();
      this.nav.open('ModalNavigator', { screen: 'DeliveryAddress', params: { visit: this } });
      return undefined;
    });
  };

  /** The address form's button. The form closes once the payment page has given a status. */
  async continueWithAddress(closeForm: () => void): Promise<void> {
    const { key } = this.order.cart.validateRequiredInputs;
    if (key) return tell(`${key} is required`);
    await this.press(() => this.postOrAskForPersons(closeForm));
  }

  readonly updateDetails = (line: ReservationLine, index: number, holder: Participant): void => {
    const { reservation } = this.state;
    if (reservation && !this.purchase.isLocked)
      this.state.set({ reservation: withHolder(reservation, line, index, holder) });
  };

  /** The summary's button. */
  readonly completeBooking = async (): Promise<void> => {
    const { reservation } = this.state;
    if (!reservation || !namesEverybody(reservation)) return tell(t('shared.fill_all'));
    await this.press(() =>
      this.posting(withoutMandatory(reservation), (activity, total) => ownEvents.paid(activity, twoDecimals(total))),
    );
  };

  private press(next: Press['next']): Promise<void> {
    return this.purchase.buy({ signUp: () => this.buyer.signUpGuest(), next });
  }

  private postOrAskForPersons(onStatus?: () => void): Posting | undefined {
    const { cart, activity } = this.order;
    const body = cart.getReservationForPaymentTerminal({
      contact: { ...this.buyer.contact, promotional: this.promo.code },
      versionTag: ExpStore.activeTags,
    });
    if (activity.book_now === 'booking_platform' || activity.ask_for_child_details) {
      this.state.set({ reservation: withHolderSlots(body, cart.deliveryOption) });
      this.nav.open('ActivityFlow', { screen: 'PaymentInformation', params: { visit: this } });
      return undefined;
    }
    const posting = this.posting(body, (paidFor, total) => {
      ownEvents.paid(paidFor, total);
      ownEvents.purchased(paidFor, total);
    });
    return { ...posting, onStatus };
  }

  /** Its figures are those of this moment: the form may have changed by the time the outcome is known. */
  private posting(body: ReservationBody, trackPaid: (activity: Activity, total: number) => void): Posting {
    const { bill } = this;
    const { activity } = this.order;
    return {
      body,
      fromWallet: bill.fromWallet,
      onPaid: () => {
        this.state.set({ paidBill: bill });
        trackPaid(activity, bill.total);
      },
      onDeclined: () => ownEvents.declined(activity),
    };
  }
}

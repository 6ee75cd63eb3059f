import { splitPrice } from '@/rules/money/splitPrice';
import type { PaidOrder } from '@/rules/payment/routing';
import type {
  Generation,
  LoyaltyProgram,
  MobilyInquiry,
  Order,
  PaymentMethod,
  PaymentPageParams,
  PaymentPageRoute,
  PaymentReference,
  Redemption,
  ReservationReply,
  SuccessParams,
  TamaraAvailability,
} from '@/types/payment';

import { config } from '../config/state';
import { createState } from '../support/state';
import { user } from '../user/state';

/** The moves that a checkout screen makes for the store. */
export type CheckoutNavigation = {
  openPage(route: PaymentPageRoute, params: PaymentPageParams): void;
  /** In place of the checkout and of the filled cart beneath it, so that no way leads back to them. */
  showSuccess(params: SuccessParams): void;
  goBack(): void;
};

/** A posted order of which we don't know yet whether it was paid. It has no `reference` when the reply was lost. */
export type Unsettled = { reference?: PaymentReference; postedAt: number; success: SuccessParams };

/** A redemption on its way. It has an `amount` once the programme has sent its code. */
export type Challenge = {
  program: Exclude<LoyaltyProgram, 'Merit'>;
  phone: string;
  amount?: string;
  otpToken?: string | null;
  inquiry?: MobilyInquiry;
};

export const freshCheckout = () => ({
  /** A new one for each hand-over: work that was begun for an earlier order comes to nothing. */
  visit: {},
  order: null as Order | null,
  isPaid: false,
  /** What holds the lock. */
  task: null as 'paying' | 'redeeming' | 'removingCard' | null,
  /** The order itself is on its way to the server. */
  isPosting: false,
  /** The payment page that lies over the checkout. */
  page: null as PaymentPageRoute | null,
  unsettled: null as Unsettled | null,
  areParticipantsNamed: false,
  /** The last suggestions that came with a reply. */
  related: null as ReservationReply['related_activities'],

  method: 'creditCard' as PaymentMethod,
  walletChecked: false,

  wantsNewCard: false,
  chosenCardId: null as number | null,
  typedCvv: null as { cardId: number; text: string } | null,
  /** What the "save this card" switch shows. */
  savesCard: false,
  /** The typed card was mistyped, or the gateway refused it. */
  isCardInvalid: false,

  /** The last answer about a phone number: `availability` false means that it isn't served. */
  tamaraResponse: null as TamaraAvailability | null,
  /** The reservation that waits for the carrier's code; the code step shows while there is one. */
  stcReservationId: null as number | null,
  /** For the error line of the STC Pay form; it goes by itself. */
  stcError: null as { text: string } | null,

  chosenProgram: null as LoyaltyProgram | null,
  earnsWith: null as LoyaltyProgram | null,
  loyaltyPayClicked: false,
  challenge: null as Challenge | null,
  redemption: null as Redemption | null,
});

export const payments = createState(() => ({
  ...freshCheckout(),
  generation: 'newer' as Generation,
  navigation: null as CheckoutNavigation | null,
  /** Bookings paid since the app started, so that none is taken for a later order of the same tickets. */
  paidOrders: [] as PaidOrder[],
  /** The last order whose checkout was left before its outcome was known. */
  leftUnsettled: null as (Unsettled & { order: Order }) | null,
}));

export const isNewer = () => payments.generation === 'newer';

export const goBack = () => payments.navigation?.goBack();

export const walletBalance = () => (isNewer() ? (user.account.wallet.balance ?? 0) : config.wallet_balance);

export const currentSplit = (walletTicked = payments.walletChecked) =>
  splitPrice(payments.order?.total ?? 0, walletBalance(), walletTicked, payments.redemption?.amount ?? 0);

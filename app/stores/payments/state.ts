import type { PostedOrder } from '@/rules/payment/lookUp';
import type {
  Generation,
  HandedOrder,
  LoyaltyProgram,
  MobilyInquiry,
  PaymentMethod,
  PaymentPageParams,
  PaymentPageRoute,
  PaymentReference,
  Redemption,
  ReservationReply,
  SuccessParams,
  TamaraAvailability,
} from '@/types/payment';

import { createState, type State } from '../support/state';

/** The moves that a checkout screen makes for the store. */
export type CheckoutNavigation = {
  openPage(route: PaymentPageRoute, params: PaymentPageParams): void;
  /** In place of the checkout and of the filled cart beneath it, so that no way leads back to them. */
  showSuccess(params: SuccessParams): void;
  goBack(): void;
};

/** One clock can be put right between two presses; the other stops while the phone sleeps, and starts anew with the app. */
export type Moment = { clock: number; steady: number | null };

/** A posted order of which we don't know yet whether it was paid. */
export type Unsettled = {
  /** As it was posted: the form may have changed since. */
  order: PostedOrder;
  posted: Moment;
  /** Whose bookings can tell. */
  userId: number | null;
  /** It holds no id when the reply was lost. */
  reference?: PaymentReference;
  /** The family has yet to confirm it, on a page or by a code. Nothing is charged before. */
  isConfirmedLater: boolean;
  /** The server has refused it in words, which prove nothing: it is asked once more, but the family isn't warned. */
  isRefused?: boolean;
  /** The points that were posted with it. */
  transactionId?: string;
  /** The accounts that have been warned that it may be paid. Null stands for a guest. */
  toldTo: Set<number | null>;
  /** What posted it. Nothing of it is left after a restart. */
  screen?: {
    till: Till;
    orderToken: object;
    /** The same tickets, day, times and delivery still show. */
    isUnchanged(): boolean;
    showPaid(): void;
    /** What the wallet holds if it was paid. */
    walletLeft: number;
  };
};

export type Task = 'paying' | 'redeeming' | 'removingCard';

export const freshTill = () => ({
  /** A new one for each order that the till holds: work that was begun for an earlier one comes to nothing. */
  orderToken: {},
  isPaid: false,
  /** What holds the lock. */
  task: null as Task | null,
  /** The payment page that lies over the screen. */
  page: null as PaymentPageRoute | 'TavoPayment' | null,
  /** The server has refused to give the points back, or hasn't answered, and the family has read so. */
  failedReversal: null as 'refused' | 'none' | null,
  redemption: null as Redemption | null,
});

/** Where the money of one order stands. The checkouts share one; each screen that pays by itself has its own. */
export type Till = State<ReturnType<typeof freshTill>>;

/** A redemption on its way. It has an `amount` once the programme has sent its code. */
export type Challenge = {
  program: Exclude<LoyaltyProgram, 'Merit'>;
  phone: string;
  amount?: string;
  otpToken?: string | null;
  inquiry?: MobilyInquiry;
};

export const freshCheckout = () => ({
  ...freshTill(),
  order: null as HandedOrder | null,
  /** The order itself is on its way to the server. */
  isPosting: false,
  areParticipantsNamed: false,
  /** The last suggestions that came with a reply. */
  related: null as ReservationReply['related_activities'],

  method: 'creditCard' as PaymentMethod,
  walletChecked: false,

  wantsNewCard: false,
  chosenCardId: null as number | null,
  typedCvv: null as { cardId: number; text: string } | null,
  /** The "save this card" switch; null until it is moved. */
  saveSwitch: null as boolean | null,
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
});

export const payments = createState(() => ({
  ...freshCheckout(),
  generation: 'newer' as Generation,
  navigation: null as CheckoutNavigation | null,
  /** Orders whose outcome isn't known, the oldest first, on whichever screen they were posted. */
  unsettled: [] as Unsettled[],
  /** Redeemed points, by their transactions, until they are spent or given back. */
  standing: [] as string[],
  /** A redemption is out. After a restart nobody knows what became of it. */
  isRedeeming: false,
  /** Bookings that a reply has named, so that none is taken for an order whose reply was lost. */
  knownBookings: [] as number[],
  /** The tills of the open screens that pay by themselves, the newest first. */
  tills: [] as Till[],
  /** Stands for the payment page that shows now, whoever opened it. */
  shownPage: null as object | null,
}));

export const isNewer = () => payments.generation === 'newer';

export const goBack = () => payments.navigation?.goBack();

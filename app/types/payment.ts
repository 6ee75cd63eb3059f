import type { SavedCard } from './account';
import type { Activity } from './activity';
import type { ApplePayTokenData, LoyaltyProgram, ReservationBody, TicketOption } from './ticket';

/** The answer to a posted order, and to the capture of a carrier payment. */
export type ReservationReply = {
  payment_link?: string | null;
  reservation_id?: number | null;
  package_reservation_id?: number | null;
  /** Paid without a card. */
  payment_success?: boolean | null;
  checkout_payment_success?: boolean | null;
  /** 200 means paid. */
  code?: number | null;
  message?: string | null;
  require_otp?: boolean | null;
  related_activities?: Activity[] | null;
  game_event_cashback?: number | null;
  game_event_coins?: number | null;
};

export type CaptureRequest = { reservation_id: number; otp_value: string };
export type CaptureReply = ReservationReply & {
  error?: string | null;
  response?: { error_type?: string | null } | null;
};

/** "paid", "payment_pending", null while nothing has been tried; any other text has failed. */
export type PaymentStatus = { payment_status?: string | null; message?: string | null };

export type TamaraAvailability = { availability?: boolean | null; installments?: number | null };
export type AvailableMethodsReply = { available_payment_methods?: { tamara?: TamaraAvailability | null } | null };

/** A partner's code has `partner` and `promo_code_id`; any other is a plain discount. */
export type PromoReply = {
  discount?: number | null;
  absolute?: boolean | null;
  partner?: string | null;
  promo_code_id?: number | null;
  activity_id?: number | null;
};

export type CouponReply = { promo_code_id?: number | null; amount?: number | null };

/** `amount` is below 0 for what was spent. */
export type WalletEntry = { description?: string | null; created_at?: string | null; amount?: number | null };
export type WalletReply = { balance?: number | null; transaction_logs?: WalletEntry[] | null };

export type { LoyaltyProgram };
export type MobilyOption = { redeem_code: string; redeem_amount: number | string; redeem_points?: number | string };
export type MobilyInquiry = {
  token?: string | null;
  uuid?: string | null;
  options_data?: { redeem_options?: MobilyOption[] | MobilyOption | null } | null;
};

/** Qitaf and Merit call the transaction `uuid`, the other two `transactionID`. */
export type RedeemReply = Pick<CaptureReply, 'code' | 'error' | 'message'> & {
  uuid?: string | true | null;
  transactionID?: string | true | null;
};
export type PointsRequest = { phoneNumber: string; otp: string; amount: string | number };

/** The two checkout screens. They share all logic, but for a few keys, texts and events. */
export type Generation = 'newer' | 'older';
export type PaymentMethod = 'creditCard' | 'applePay' | 'tamara' | 'stcPay';

/** What a ticket or package screen hands to the checkout. */
export type HandedOrder = {
  body: ReservationBody;
  activity: Activity;
  /** As it was shown, fee and discounts included. */
  total: number;
  /** For the lines of the Apple Pay sheet. */
  ticketOptions?: OrderedOption[];
  package?: { id: number; quantity: number };
};

export type OrderedOption = Partial<Pick<TicketOption, 'name' | 'adults' | 'childs' | 'price_adult' | 'price_child'>>;

/** Points that the programme has taken and holds for this order. */
export type Redemption = { program: LoyaltyProgram; transactionId: string; amount: number; phone: string | null };

/** How one attempt pays what wallet and points leave. With "none" the server offers its own page for any rest. */
export type Charge =
  | { by: 'none' }
  /** `save` is null while its switch hasn't been moved. */
  | { by: 'newCard'; token: string; save: boolean | null }
  | { by: 'savedCard'; card: SavedCard; cvv: string }
  | { by: 'applePay'; token: ApplePayTokenData }
  | { by: 'tamara'; phone: string; instalments: number | null }
  | { by: 'stcPay'; phone: string };

/** A card as it is typed; the expiry reads "MM/YY". */
export type CardFields = { number: string; expiry: string; cvv: string };
export type CardDetails = { number: string; expiry_month: number; expiry_year: number; cvv: string };

/** What the payment status is asked by. A wallet top-up has neither. */
export type PaymentReference = { reservationID?: number | null; reservation_type?: 'package' };
export type PaymentPageParams = PaymentReference & { url: string };
export type PaymentPageRoute = 'TavoPaymentNew' | 'TamaraPayment';

/**
 * How a payment page ended: at a return address, by a status that was asked for, by breaking off, or with no word at
 * all. A return address that says nothing, while the server can't be asked either, has an empty status. After a loss it
 * is null where nobody knows what became of the money.
 */
export type PaymentPageEnd =
  | { by: 'address' | 'status'; status: PaymentStatus }
  | { by: 'loss'; status: PaymentStatus | null }
  | { by: 'leaving' };

export type SuccessParams = {
  activity: Activity & { relatedActivities?: Activity[] };
  isWalletOrLoyality?: boolean;
  gameCashback?: number;
  gameEventCoins?: number | null;
};

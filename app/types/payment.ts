import type { Activity } from './activity';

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

/** "paid", "payment_pending", null while nothing has been tried; anything else has failed. */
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

export type LoyaltyProgram = 'Qitaf' | 'Alrajhi' | 'Mobily' | 'Merit';
export type MobilyOption = { redeem_code: string; redeem_amount: number | string; redeem_points?: number | string };
export type MobilyInquiry = {
  token?: string | null;
  uuid?: string | null;
  options_data?: { redeem_options?: MobilyOption[] | MobilyOption | null } | null;
};

/** Qitaf and Merit call the transaction `uuid`, the other two `transactionID`. */
export type RedeemReply = { uuid?: string | true | null; transactionID?: string | true | null };
export type PointsRequest = { phoneNumber: string; otp: string; amount: string | number };

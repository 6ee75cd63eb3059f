import type { Dayjs } from 'dayjs';

import type { Child } from './account';

/** Servers send prices as numbers or as numeric texts; bodies hand them back as they came. */
export type Amount = number | string;
/** The booking platform's ids are texts, all others numbers. */
export type OptionId = number | string;

export type TimeOption = {
  id: number;
  name?: string | null;
  description?: string | null;
  price_adult?: Amount | null;
  price_child?: Amount | null;
  original_price_adult?: Amount | null;
  original_price_child?: Amount | null;
  price_group_row_id?: number | null;
  rayna_id?: OptionId | null;
  sequence?: number | null;
};

export type PriceGroup = {
  group_type?: string | null;
  reservation_date_required?: boolean | null;
  time_options?: TimeOption[] | null;
  show_as_percentage?: boolean | null;
};

export type TourItem = {
  rayna_id?: OptionId | null;
  is_time_slot?: boolean | null;
  terms_and_conditions?: string | null;
  price_groups?: PriceGroup[] | null;
  belongable_type?: string | null;
  tavo_tour_item_id?: number | null;
};

/** What an activity's record says about its tickets. */
export type TicketFields = {
  /** Who sells: "tavo" (we), "rayna" (the ticket supplier), "booking_platform", or somebody without tickets. */
  book_now?: string | null;
  bookingplatform_id?: OptionId | null;
  tour_items?: TourItem[] | null;
  deliver_fees?: TourItem[] | null;
  ask_for_child_details?: boolean | null;
  ask_for_delivery_details?: boolean | null;
};

/** Offered only while the option `option` has at least `amount` tickets. */
export type OptionRule = { amount: number; option: OptionId };

/** Something that can be booked, whoever sells it. */
export type BookableOption = Omit<TimeOption, 'id'> & {
  id: OptionId;
  /** "ticket", "mandatory", "package", or another kind such as an add-on. */
  type?: string | null;
  isRequired?: boolean;
  rules?: OptionRule[];
  /** How many tickets one package holds. */
  totalTickets?: number;
  tour_item?: Pick<TourItem, 'rayna_id' | 'is_time_slot'>;
};

/** `timeSlot` is shown and booked: "16:00" on the older ticket screens, "04:00 PM" on the newer one. */
export type SupplierSlot = { timeSlotId: OptionId; timeSlot: string; eventId: OptionId | null };

export type OptionChoice = {
  date: Dayjs | null;
  adults: number;
  childs: number;
  availableTimes: SupplierSlot[];
  /** The supplier has listed slots for the day, free or not. */
  slotsListed: boolean;
  time: string | null;
  eventId: OptionId | null;
  tourTimeSlotId: OptionId | null;
  /** Null until the supplier has answered for the chosen slot and the present counts. */
  available: boolean | null;
  checkingAvailability: boolean;
  checkingTimes: boolean;
  /** How often in a row the supplier's list of slots got lost. */
  timesLost: number;
};

export type TicketOption = BookableOption & OptionChoice;

/** `time` is "HH:mm" in UTC, `capacity` the free places. */
export type PlatformSlot = { id: OptionId; time: string; capacity: number };
export type PlatformDetails = { options: BookableOption[]; timeslots?: unknown; capacity: number | null };

/** What a cart adds to its activity's record; all of it comes from the booking platform. */
export type PlatformFields = {
  needsDate?: boolean;
  capacity?: number | null;
  timeslots?: PlatformSlot[];
};

export type DeliveryAddress = Record<
  'country' | 'city' | 'villa_number' | 'villa' | 'street' | 'area' | 'additional_instructions',
  string
>;

/** In per cent, or an amount when `absolute`. */
export type Discount = { discount: Amount; absolute?: boolean | null };

export type LoyaltyProgram = 'Qitaf' | 'Alrajhi' | 'Mobily' | 'Merit';
export type LoyaltyAttributes = { transaction_id?: string | number; user_phone_number?: string | null };

export type ApplePayTokenData = Record<
  'data' | 'signature' | 'ephemeral_public_key' | 'public_key_hash' | 'transaction_id',
  string
>;

export type PersonDetails = Child | Record<string, unknown>;

export type Contact = {
  email?: string | null;
  name?: string | null;
  phone?: string | null;
  /** The promo code as typed. */
  promotional?: string | null;
  device_id?: string | null;
  children_attributes?: PersonDetails[];
};

export type ReservationLine = {
  total_adults: number;
  total_childs: number;
  activityOptionsName?: string | null;
  price_adult?: Amount | null;
  price_child?: Amount | null;
  children_attributes?: PersonDetails[];
  date_and_time?: string | null;
  price_group_row_id?: OptionId | null;
  rayna_id?: OptionId | null;
  event_id?: OptionId | null;
  time?: string | null;
  rayna_time_slot_id?: OptionId | null;
  tickable_type?: 'package' | 'ticket';
  type?: string | null;
  tickable_id?: OptionId;
  name?: string | null;
  price?: Amount | null;
  /** Null stands for a person whose details are still to be asked for. */
  personal_details?: (PersonDetails | null)[];
};

export type PaymentKeys = {
  checkout_payment_token?: string | null;
  payment_gateway?: number | string | null;
  checkout_save_payment?: 'true' | 'false' | boolean;
  checkout_customer_id?: string | null;
  checkout_cvv?: string | null;
  checkout_last4?: string | null;
  referral_code?: string | null;
  tamara_instalments?: number | null;
  tamara_phone?: string;
  checkout_stc_number?: string | null;
  checkout_payment_channel?: 'stcpay';
  apple_pay_token_data?: ApplePayTokenData | null;
};

export type LoyaltyKeys = {
  loyalty_program: LoyaltyProgram | null;
  qitaf_partner_attributes?: LoyaltyAttributes;
  alrajhi_partner_attributes?: LoyaltyAttributes;
  mobily_partner_attributes?: LoyaltyAttributes;
  merit_partner_attributes?: LoyaltyAttributes;
};

export type ReservationBody = PaymentKeys &
  LoyaltyKeys & {
    activity_id: number | undefined;
    reservation_date: string | null;
    email?: string | null;
    status: 'to_be_defined';
    persons: number;
    phone?: string | null;
    name?: string | null;
    version_tag?: string | string[] | null;
    partner: string;
    use_wallet: boolean;
    comment?: string | null;
    /** With the delivery price. */
    price_adult_sell: number;
    price_child_sell: string;
    /** Without the delivery price. */
    price_total_sell: number;
    loyalty_earn: boolean;
    device_id?: string | null;
    time?: string | null;
    slot_id?: OptionId;
    tavo_details_attributes?: ReservationLine[];
    delivery_detail_attributes?: DeliveryAddress;
    rayna_details_attributes?: ReservationLine[];
    booking_platform_details_attributes?: ReservationLine[];
  };

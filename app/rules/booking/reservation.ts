/*
 * Builds the body that asks the server for a reservation, from a cart and the person who books.
 * Both exported builders start from the keys common to all carts and then spread the keys of the
 * one backend that the cart's `type` names, so on a clash the backend's value wins. The backends
 * differ in the name and the extra keys of their list of lines, but all lines come from `linesOf`,
 * which passes over options that aren't chosen. The newer builder also sets the referral code, a
 * count of persons and the children's details.
 */
import type { Child } from '@/types/account';
import type {
  BookableOption,
  Contact,
  DeliveryAddress,
  PlatformSlot,
  ReservationBody,
  ReservationLine,
  TicketOption,
} from '@/types/ticket';

import { ymd } from '../dates/day';
import { amountOf, roundMoney, twoDecimals } from '../money';
import { serverDate, type Day } from './days';
import { isChosen, quantityOf } from './options';
import { adultTotal, childTotal, totalAdults, totalChilds } from './sums';

/** What a body is made from. */
export type Cart = {
  type: string;
  activity: { id: number; ask_for_child_details?: boolean | null } | null;
  needsDate: boolean;
  date: Day | null;
  ticketOptions: TicketOption[];
  selectedTime: PlatformSlot | null;
  deliveryOption: BookableOption | null;
  deliveryAddress: DeliveryAddress;
  useWallet: boolean;
};

export type Booker = { contact?: Contact; versionTag?: ReservationBody['version_tag'] };

/**
 * The part of a line that differs by backend. `linesOf` spreads it last, so it may replace a
 * common key.
 */
type BackendKeys = (option: TicketOption) => Partial<ReservationLine>;

/**
 * A date left in a cart that needs none is ignored, so the body can't carry a day that doesn't
 * matter.
 */
const neededDate = (cart: Cart) => (cart.needsDate ? cart.date : null);

/**
 * Without `children_attributes` the key is left out, while an empty list is still sent. Each line
 * gets its own copies of the children, so a change to one line doesn't reach another.
 */
const linesOf = (cart: Cart, { children_attributes }: Contact, backendKeys: BackendKeys): ReservationLine[] =>
  cart.ticketOptions.filter(isChosen).map((option) => ({
    total_adults: option.adults,
    total_childs: option.childs,
    activityOptionsName: option.name,
    price_adult: option.price_adult,
    price_child: option.price_child,
    ...(children_attributes && { children_attributes: children_attributes.map((child) => ({ ...child })) }),
    ...backendKeys(option),
  }));

function ownKeys(cart: Cart, contact: Contact) {
  const date = neededDate(cart);
  const lines = linesOf(cart, contact, ({ price_group_row_id }) => ({
    date_and_time: date ? ymd(date) : null,
    price_group_row_id,
  }));
  // Delivery travels as one more line, for one adult and without a date. It is pushed last, so the
  // chosen options keep the first places.
  if (cart.deliveryOption) {
    lines.push({ total_adults: 1, total_childs: 0, date_and_time: null, price_group_row_id: cart.deliveryOption.id });
  }
  // The address is sent whether or not a delivery option is chosen.
  return { tavo_details_attributes: lines, delivery_detail_attributes: { ...cart.deliveryAddress } };
}

function supplierKeys(cart: Cart, contact: Contact, newer: boolean) {
  // The newer body takes the cart's date even if none is needed. Both bodies fall back to today,
  // so a supplier's line always has a day, unlike the lines of `ownKeys`.
  const date = (newer ? cart.date : neededDate(cart)) ?? new Date();
  return {
    ...(cart.needsDate && { time: cart.ticketOptions[0]?.time }),
    rayna_details_attributes: linesOf(cart, contact, (option) => ({
      rayna_id: option.rayna_id,
      price_group_row_id: option.id,
      event_id: option.eventId,
      time: option.time,
      ...(newer && { rayna_time_slot_id: option.tourTimeSlotId }),
      date_and_time: ymd(date),
    })),
  };
}

function personsToName(option: TicketOption): number {
  if (option.type === 'package') return option.totalTickets ?? 0;
  return option.type === 'ticket' && !option.isRequired ? quantityOf(option) : 0;
}

function platformKeys(cart: Cart, contact: Contact) {
  const date = neededDate(cart);
  // Without a needed date a selected slot is dropped too, so `slot_id`, `time` and `date_and_time`
  // are left out together. With 5 March 2027 and a slot time of "16:00", a line says "2027-03-05
  // 16:00".
  const slot = date ? cart.selectedTime : null;
  return {
    ...(slot && { slot_id: slot.id, time: slot.time }),
    booking_platform_details_attributes: linesOf(cart, contact, (option) => ({
      tickable_type: option.type === 'package' ? 'package' : 'ticket',
      type: option.type,
      tickable_id: option.id,
      name: option.name,
      ...(slot && { date_and_time: `${ymd(date)} ${slot.time}` }),
      price: option.price_adult,
      personal_details: Array.from({ length: personsToName(option) }, () => null),
    })),
  };
}

function backendKeys(cart: Cart, contact: Contact, newer: boolean): Partial<ReservationBody> {
  if (cart.type === 'tavo') return ownKeys(cart, contact);
  if (cart.type === 'rayna') return supplierKeys(cart, contact, newer);
  // Any other type adds nothing, and the body keeps its common keys alone.
  return cart.type === 'booking_platform' ? platformKeys(cart, contact) : {};
}

function commonKeys(cart: Cart, { contact = {}, versionTag }: Booker): ReservationBody {
  const date = neededDate(cart);
  // Required options are charged but bring no persons: 2 adults at 100 and 2 required pairs of
  // socks at 10 make an adult sum of 220 for 2 persons.
  const [adults, children] = [adultTotal(cart.ticketOptions), childTotal(cart.ticketOptions)];
  return {
    activity_id: cart.activity?.id,
    reservation_date: date ? serverDate(date, 'DD-MM-YYYY') : null,
    email: contact.email,
    status: 'to_be_defined',
    persons: totalAdults(cart.ticketOptions) + totalChilds(cart.ticketOptions),
    phone: contact.phone,
    name: contact.name,
    version_tag: versionTag,
    partner: cart.type,
    use_wallet: cart.useWallet,
    comment: contact.promotional,
    price_adult_sell: roundMoney(adults + amountOf(cart.deliveryOption?.price_adult)),
    price_child_sell: twoDecimals(children),
    price_total_sell: roundMoney(adults + children),
    // Each attempt to pay puts its own in their place.
    loyalty_earn: false,
    loyalty_program: null,
    device_id: contact.device_id,
  };
}

export function olderReservation(cart: Cart, booker: Booker): ReservationBody {
  return { ...commonKeys(cart, booker), ...backendKeys(cart, booker.contact ?? {}, false) };
}

export type NewerBooker = Booker & {
  referralCode?: string | null;
  /** In place of the cart's own count, for a package. */
  persons?: number;
};

/** The order alone: `attemptBody` adds the payment and loyalty keys of each attempt to pay it. */
export function newerReservation(cart: Cart, booker: NewerBooker, children: Child[]): ReservationBody {
  const { contact = {}, referralCode, persons } = booker;
  // The order matters: `persons` must follow the common keys to replace the cart's count. Only
  // undefined keeps that count; a 0 would replace it.
  const body: ReservationBody = {
    ...commonKeys(cart, booker),
    ...(persons !== undefined && { persons }),
    referral_code: referralCode ?? '',
    ...backendKeys(cart, contact, true),
  };
  // Only a cart of the type "tavo" has this list. The details of all children go on its first
  // line, and the other lines get none.
  const firstOwnLine = body.tavo_details_attributes?.[0];
  if (firstOwnLine && cart.activity?.ask_for_child_details) firstOwnLine.personal_details = children;
  return body;
}

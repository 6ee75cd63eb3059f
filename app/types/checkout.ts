import type { Activity } from './activity';
import type { Package } from './home';
import type { BookableOption, DeliveryAddress, PlatformSlot, TicketOption } from './ticket';

/** What both checkouts are opened with. The order itself is in `NewPaymentsStore` by then, ready to be posted. */
export type CheckoutParams = {
  name?: string | null;
  email?: string | null;
  phone?: string | null;
  /** As it was shown, fee and discounts included. */
  totalPrice: number;
  /** The accepted promo code, or "". */
  promotional: string;
  /** The cart's full record, with the `referral_code` of the link that led to it. */
  activity: Activity;
  book_now?: string | null;
  ticketOptions: TicketOption[];
  deliveryOption: BookableOption | null;
  /** Complete if the opener has asked for it. */
  deliveryAddress: DeliveryAddress;
  selectedTime: PlatformSlot | null;
  /** What makes the order a package is `HandedOrder.package`, given in the hand-over. */
  packageData?: Package;
};

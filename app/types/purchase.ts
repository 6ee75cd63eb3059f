import type { PaymentPageParams, PaymentStatus } from './payment';
import type { ReservationBody } from './ticket';

/** The screens that pay by themselves: the older ticket screen, a guest's package of one activity, and a bundle. */
export type PurchaseKind = 'tickets' | 'package' | 'bundle';

export type PointsProgram = 'Qitaf' | 'Alrajhi' | 'Mobily';

/** What a loyalty dialog collects. The phone begins with "+966". */
export type EnteredPoints = { phone: string; amount: string; otp: string };

/** What one step of a bundle has chosen. */
export type BundleEntry = ReservationBody & { activityName: string };

/** A package's request without its loyalty keys and `device_id`. */
export type PackageRequest = {
  reservations_list: ReservationBody[];
  package_id: number;
  email: string;
  phone: string;
  use_wallet: boolean;
  package_quantities?: number;
};

/** An order, ready to be posted. It gains the loyalty keys and `device_id`, and never a payment key. */
export type Posting = ({ body: ReservationBody; package?: undefined } | { package: PackageRequest }) & {
  /** The part that the screen shows as the wallet's. */
  fromWallet?: number;
  /** Once, however the payment became known. */
  onPaid?(): void;
  /** The payment page was closed, and the server's status is a failure. */
  onDeclined?(): void;
  /** The payment page was closed and the server gave a status, whichever. */
  onStatus?(): void;
};

/** One press on a button that buys. */
export type Press = {
  /** For a guest without a token. Answers whether the press may go on. */
  signUp?: () => Promise<boolean>;
  /** Called when the guest is signed up and the points are redeemed. It answers the order, or opens the next form. */
  next(): Posting | undefined;
};

export type PurchaseResult = { paid: true } | { paid: false; message: string };

/** `callback` gets the server's status once the page has closed; when none could be had, `onLeft` is called instead. */
export type OwnPageParams = PaymentPageParams & { callback?: (status: PaymentStatus) => void; onLeft?: () => void };

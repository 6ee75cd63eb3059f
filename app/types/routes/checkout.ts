import type { CheckoutParams } from '../checkout';
import type { PaymentPageParams, PaymentStatus, SuccessParams } from '../payment';

export type CheckoutRoutes = {
  NewPayment: CheckoutParams;
  PackageCheckout: CheckoutParams;
  /** `callback` isn't called when the page was left without the server having given a status. */
  TavoPayment: PaymentPageParams & { callback?: (status: PaymentStatus) => void };
  TavoPaymentNew: PaymentPageParams;
  TamaraPayment: PaymentPageParams;
  /** `terms` is HTML. Our own and the supplier's look alike. */
  RaynaTerms: { terms: string; type?: 'tavo' | 'rayna' };
  ReservationSuccess: SuccessParams;
};

import type { CheckoutParams } from '../checkout';
import type { PaymentPageParams, SuccessParams } from '../payment';
import type { OwnPageParams } from '../purchase';

export type CheckoutRoutes = {
  NewPayment: CheckoutParams;
  PackageCheckout: CheckoutParams;
  TavoPayment: OwnPageParams;
  TavoPaymentNew: PaymentPageParams;
  TamaraPayment: PaymentPageParams;
  /** `terms` is HTML. Our own and the supplier's look alike. */
  RaynaTerms: { terms: string; type?: 'tavo' | 'rayna' };
  ReservationSuccess: SuccessParams;
};

import type { ScreenProps } from '@/services/navigation';
import { NewPaymentsStore } from '@/stores';
import type { PaymentPageParams } from '@/types/payment';

import { PaymentPage } from './shared/PaymentPage';

export type Params = PaymentPageParams;

/** The payment page of both checkouts. It closes by itself once the payment is approved or declined. */
export default function TavoPaymentNew({ route }: ScreenProps<Params>) {
  return <PaymentPage params={route.params} watchesAddress onEnd={NewPaymentsStore.pageEnded} />;
}

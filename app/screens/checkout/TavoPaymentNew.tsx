import type { ScreenProps } from '@/services/navigation';
import { NewPaymentsStore } from '@/stores';

import { PaymentPage } from './shared/PaymentPage';

/** The payment page of both checkouts. It closes by itself once the payment is approved or declined. */
export default function TavoPaymentNew({ route }: ScreenProps<'TavoPaymentNew'>) {
  return <PaymentPage params={route.params} watchesAddress onEnd={NewPaymentsStore.pageEnded} />;
}

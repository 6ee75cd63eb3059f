import type { ScreenProps } from '@/services/navigation';
import { tellOpener } from '@/stores';

import { PaymentPage } from './shared/PaymentPage';

/** The payment page of screens that post their order themselves. It stays until it is closed. */
export default function TavoPayment({ route: { params } }: ScreenProps<'TavoPayment'>) {
  return <PaymentPage params={params} onEnd={tellOpener(params)} />;
}

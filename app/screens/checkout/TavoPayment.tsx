import type { ScreenProps } from '@/services/navigation';
import type { PaymentPageParams, PaymentStatus } from '@/types/payment';

import { PaymentPage } from './shared/PaymentPage';

/** `callback` isn't called when the page was left without the server having given a status. */
export type Params = PaymentPageParams & { callback?: (status: PaymentStatus) => void };

/** The payment page of screens that post their order themselves. It stays until it is closed. */
export default function TavoPayment({ route: { params } }: ScreenProps<Params>) {
  return <PaymentPage params={params} onEnd={(end) => end.by === 'status' && params.callback?.(end.status)} />;
}

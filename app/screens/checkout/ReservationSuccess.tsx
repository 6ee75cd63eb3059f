/*
 * Exports what `placeholder` returns for 'ReservationSuccess', along with the route's parameter
 * type.
 */
import { placeholder } from '@/screens/placeholder';

export type { SuccessParams as Params } from '@/types/payment';

export default placeholder('ReservationSuccess');

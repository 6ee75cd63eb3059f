/*
 * Makes the default export with `placeholder` and passes on the `Params` type from `NewPayment`.
 */
import { placeholder } from '@/screens/placeholder';

export type { Params } from './NewPayment';

export default placeholder('PackageCheckout');

/*
 * Exports a placeholder for 'NewPayment' together with the checkout parameter type.
 */
import { placeholder } from '@/screens/placeholder';

export type { CheckoutParams as Params } from '@/types/checkout';

export default placeholder('NewPayment');

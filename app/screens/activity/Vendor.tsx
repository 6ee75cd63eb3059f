/*
 * Exports a placeholder screen under the name Vendor, with its parameters.
 */
import { placeholder } from '@/screens/placeholder';

export type Params = { company: { id: number } };

export default placeholder('Vendor');

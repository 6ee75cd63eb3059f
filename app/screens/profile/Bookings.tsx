/*
 * Exports a placeholder screen that shows the name "Bookings".
 */
import { placeholder } from '@/screens/placeholder';

export type { Params } from './BookingList';

export default placeholder('Bookings');

/*
 * Types the route's params and exports a placeholder named Datepicker.
 */
import { placeholder } from '@/screens/placeholder';

export type Params =
  { reservation?: boolean; todayDisabled?: boolean; startDate?: string | null; endDate?: string | null } | undefined;

export default placeholder('Datepicker');

/*
 * Exports a placeholder as the screen, along with the type of its route params.
 */
import { placeholder } from '@/screens/placeholder';
import type { Activity } from '@/types/activity';

export type Params = {
  activity?: Omit<Activity, 'id'> & { id: number | string };
  id?: number | string;
  redirect_to_buy?: boolean;
};

export default placeholder('ActivityScreen2');

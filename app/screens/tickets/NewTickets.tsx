/*
 * Exports a placeholder screen and the type of its params.
 */
import { placeholder } from '@/screens/placeholder';
import type { Activity } from '@/types/activity';

export type Params = { activity: Activity; timeOption?: number | string };

export default placeholder('NewTickets');

/*
 * Exports a placeholder named 'Activity' as the screen, and passes on the `Params` type.
 */
import { placeholder } from '@/screens/placeholder';

export type { Params } from './ActivityScreen2';

export default placeholder('Activity');

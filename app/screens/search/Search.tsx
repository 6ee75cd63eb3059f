/*
 * Exports a placeholder for 'Search', with `Params` from NewSearchScreen beside it.
 */
import { placeholder } from '@/screens/placeholder';

export type { Params } from './NewSearchScreen';

export default placeholder('Search');

/*
 * Declares the route parameters of CitySettings and exports its placeholder screen.
 */
import { placeholder } from '@/screens/placeholder';

export type Params = { disableClose?: boolean; welcome?: boolean } | undefined;

export default placeholder('CitySettings');

import { placeholder } from '@/screens/placeholder';

export type Params = { data: object };

export default placeholder('TakeOverAD');

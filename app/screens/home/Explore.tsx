import { placeholder } from '@/screens/placeholder';

export type Params = { id?: number | string; bucket?: { id: number | string } };

export default placeholder('Explore');

import { placeholder } from '@/screens/placeholder';

export type Params = { package?: { id: number | string }; id?: number | string };

export default placeholder('Package');

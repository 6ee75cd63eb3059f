import { placeholder } from '@/screens/placeholder';

export type Params = { id?: number | string; review_id?: number | string };

export default placeholder('ReviewDetails');

import { placeholder } from '@/screens/placeholder';

export type Params = { item: object };

export default placeholder('BlogDetails');

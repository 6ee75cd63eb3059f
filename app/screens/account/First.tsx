import { placeholder } from '@/screens/placeholder';

export type Params = object | undefined;

export default placeholder('First');

import { placeholder } from '@/screens/placeholder';

export type Params = { deal: object };

export default placeholder('DealModal');

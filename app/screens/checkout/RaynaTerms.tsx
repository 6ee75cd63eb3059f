import { placeholder } from '@/screens/placeholder';

export type Params = { terms: string; type?: 'tavo' | 'rayna' };

export default placeholder('RaynaTerms');

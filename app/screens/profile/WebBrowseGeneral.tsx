import { placeholder } from '@/screens/placeholder';

export type Params = { source: string };

export default placeholder('WebBrowseGeneral');

import { placeholder } from '@/screens/placeholder';

export type Params = { url: string };

export default placeholder('Pdf');

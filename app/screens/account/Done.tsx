import { placeholder } from '@/screens/placeholder';

export default placeholder('Done');

import { placeholder } from '@/screens/placeholder';
import type { Activity, Company } from '@/types/activity';
import type { Review } from '@/types/review';

export type Params = {
  id?: number | string;
  review_id?: number | string;
  data?: Review;
  activity?: Activity | Company;
  fromActivity?: boolean;
};

export default placeholder('ReviewDetails');

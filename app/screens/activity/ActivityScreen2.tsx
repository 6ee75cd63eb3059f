import { placeholder } from '@/screens/placeholder';

export type Params = {
  activity?: { id: number | string; referral_code?: string };
  id?: number | string;
  redirect_to_buy?: boolean;
};

export default placeholder('ActivityScreen2');

import { placeholder } from '@/screens/placeholder';

export type Params = { code?: string } | undefined;

export default placeholder('InviteFriend');

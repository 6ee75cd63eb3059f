import type { Reply } from '@/types/failure';
import { isRecord } from '@/rules/records';

import { thisAccount, user } from '../user/state';
import { popUps } from './state';

/** Every request for a home goes through here: only one reply of a day grants the claim, and it may be one that is dropped. */
export async function keepingClaim<Data>(request: Promise<Reply<Data>>): Promise<Reply<Data>> {
  const isSame = thisAccount();
  const reply = await request;
  const isGranted = isRecord(reply.data) && !!reply.data.app_oppend_action;
  if (isGranted && isSame()) popUps.set({ claim: { accountId: user.account.id } });
  return reply;
}

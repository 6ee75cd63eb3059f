import { storage } from '@/platform/storage';
import { listOf, parseRecord } from '@/rules/records';
import { log } from '@/services/log';

import { thisAccount, user } from '../user/state';
import { payments, type Unsettled } from './state';

// What outlasts a restart. It names neither the family nor its way to pay. Points are their account's alone; an order whose
// outcome is open outlasts a sign-out too, or it would be paid for again without a word.

const KEY = '@Tavo:payments';
export const DAY_MS = 86_400_000;

type KeptOrder = Omit<Unsettled, 'screen' | 'toldTo'>;
type Kept = { userId: number | null; unsettled: KeptOrder[]; standing: string[]; isRedeeming: boolean };

export async function keep(): Promise<void> {
  const unsettled = payments.unsettled.map(({ screen: _, toldTo: __, ...order }): KeptOrder => order);
  const { standing, isRedeeming } = payments;
  const kept: Kept = { userId: user.account.id, unsettled, standing, isRedeeming };
  const isEmpty = unsettled.length + standing.length === 0 && !isRedeeming;
  const writing = isEmpty ? storage.remove(KEY) : storage.set(KEY, JSON.stringify(kept));
  await writing.catch((error) => log('Payments note error:', error));
}

/** Brings back what an earlier run left open, without a word. Answers the points that nobody shows any more. */
export async function restore(): Promise<string[]> {
  const isSame = thisAccount();
  // When Android builds the app's window anew, the app starts again, and the store still has them.
  const known = payments.unsettled.map(({ posted }) => posted.clock);
  const kept = parseRecord(await storage.get(KEY).catch(() => null)) as Partial<Kept> | undefined;
  if (!kept) return [];
  const unsettled = listOf(kept.unsettled)
    .filter(({ posted }) => Date.now() - posted.clock < DAY_MS && !known.includes(posted.clock))
    .map((order) => ({ ...order, posted: { ...order.posted, steady: null }, toldTo: new Set<number | null>() }));
  payments.set({ unsettled: [...unsettled, ...payments.unsettled] });
  // A guest's new account may not have reached the device.
  if (!isSame() || ![null, kept.userId].includes(user.account.id)) return [];
  const standing = listOf(kept.standing);
  payments.set({ standing: [...new Set([...standing, ...payments.standing])], isRedeeming: !!kept.isRedeeming });
  return standing;
}

import { device } from '@/platform/device';
import { position } from '@/platform/position';
import { log } from '@/services/log';
import { Constants } from '@/theme/constants';
import type { Reply } from '@/types/failure';

import { keepingClaim } from '../popUps/claim';
import { readable } from '../support/readable';
import { accountSync } from '../user/account';
import { user } from '../user/state';

export const logFailure = (failure: unknown) => log('Get Home Data Error', failure);

/** Answers a test that holds while the city and the account stay the same; its token may be renewed. */
export function thisReader(): () => boolean {
  const reader = () => `${user.account.tenant.id} ${user.account.id}`;
  const before = reader();
  return () => reader() === before;
}

export const credentials = () =>
  [{ user: accountSync.account_essentials }, user.account.authentication_token ?? ''] as const;

type Degrees = number | undefined;
type Origin = [tenantId: number | null, platform: string, appVersion: string, latitude: Degrees, longitude: Degrees];
type Sender = [...ReturnType<typeof credentials>, brand: string];

/** The calls of all versions begin and end with the same arguments. */
type FeedCall<Data> = (origin: Origin, sender: Sender) => Promise<Reply<Data>>;

/**
 * Asks for a feed at the device's position, if that is known. While the feed is still wanted, an outcome that was meant
 * for another city or user is thrown away, and the request sent again.
 */
export async function askForFeed<Data>(call: FeedCall<Data>, isWanted: () => boolean): Promise<Data> {
  const fix = await position.rough();
  for (;;) {
    const sameReader = thisReader();
    const origin: Origin = [user.account.tenant.id, device.os, Constants.currentVersion, fix?.latitude, fix?.longitude];
    const reply = readable(keepingClaim(call(origin, [...credentials(), device.brand])));
    await reply.catch(() => {});
    if (sameReader() || !isWanted()) return reply;
  }
}

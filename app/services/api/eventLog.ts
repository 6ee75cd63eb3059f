/*
 * Posts one event body to the events log, with the account's token in the query and the event
 * itself as the request body.
 */
import { withQuery } from '@/rules/address';
import type { eventLogBody } from '@/rules/analytics';
import type { AccountEssentials } from '@/types/account';

import { callApi, tokenOf, userToken } from './client';

export function track(body: ReturnType<typeof eventLogBody>, essentials: AccountEssentials) {
  const address = withQuery('/clevertap_events_logs', userToken(tokenOf(essentials)));
  return callApi<unknown>(body, address, 'post', { parseResult: true });
}

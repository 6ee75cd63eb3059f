/*
 * Sends the searches and category requests for the tenant of the moment, and logs failures.
 */
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { SearchBody } from '@/types/search';

import { readable } from '../support/readable';
import { accountSync } from '../user/account';
import { user } from '../user/state';

export const logFailure = (failure: unknown) => log('Filtering Error', failure);

export const askForResults = (body: SearchBody) => readable(Api.tavoSearchV3(user.account.tenant.id, body));

/**
 * Rejects when the reply is unreadable, so the caller has to handle failure; `tenant.id` is read
 * at each call.
 */
export async function askForCategories() {
  const reply = await readable(Api.getCategories(accountSync.account_essentials, user.account.tenant.id));
  return listOf(reply.categories);
}

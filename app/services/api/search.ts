/*
 * Sends searches to the server in four forms. The first two use callApi and can be cancelled and
 * retried, while the tavo ones use callExternalApi with the tenant and locale in the query and
 * have neither option.
 */
import { withQuery } from '@/rules/address';
import { Constants } from '@/theme/constants';
import type { SearchBody, SearchReply, SearchReplyV3 } from '@/types/search';

import { callApi, callExternalApi, locale, type Retry } from './client';

/** A first page abandons the unfinished one before it; further pages neither cancel nor are cancelled. */
export function search(body: SearchBody, base: object = {}, retry: Retry = false) {
  // A missing page and page 0 count as the first; 1 or more does not.
  const options = { parseResult: true, cancelable: !body.page, retry } as const;
  // Fields of `body` win over those of the same name in `base`.
  return callApi<SearchReply>({ ...base, ...body }, '/search_results.json', 'post', options);
}

export function quickSearch(body: { q: string }, retry: Retry = false) {
  const options = { parseResult: true, cancelable: true, retry } as const;
  return callApi<SearchReply>(body, '/quick_search_results.json', 'post', options);
}

export function tavoSearch(tenant_id: number | null, body: SearchBody) {
  const address = withQuery(`${Constants.apiV2.url}search_results.json`, { tenant_id, locale });
  return callExternalApi<SearchReply>(address, 'post', body);
}

export function tavoSearchV3(tenant_id: number | null, body: SearchBody) {
  const address = withQuery(`${Constants.apiV3.url}search_results`, { tenant_id, locale });
  return callExternalApi<SearchReplyV3>(address, 'post', body);
}

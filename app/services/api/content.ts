/*
 * Reads areas, categories, activities, companies, collections and the blog feed, and counts views.
 * Single records come through `callApi`, which adds the session's city and language. The `apiV2`
 * lists name both themselves and send the token in query and header. The feed bypasses both routes
 * and stays text for its reader to parse.
 */
import { path, withQuery } from '@/rules/address';
import { Constants } from '@/theme/constants';
import { settings } from '@/theme/settings';
import type { AccountEssentials } from '@/types/account';
import type { Activity, Area, Category, Company, Coordinates } from '@/types/activity';
import type { BucketDetails, Collection, Package } from '@/types/home';

import { callApi, callExternalApiNew, locale, tokenOf, userToken } from './client';
import { asText, send } from './http';

/** Ids cut from a link are texts. */
type Id = number | string;

const parsed = { parseResult: true } as const;
/**
 * For the lookups that alert by themselves; `getSubBucket` and `getPackages` reject without a
 * message and leave it to the caller.
 */
const withAlert = { ...parsed, showError: true, mayBeGone: true } as const;

export function getAreas(essentials: AccountEssentials, tenant_id: number | null) {
  const token = tokenOf(essentials);
  const address = withQuery(`${Constants.apiV2.url}areas/`, { ...userToken(token), tenant_id, locale });
  return callExternalApiNew<{ areas?: Area[] | null }>(address, 'get', {}, token);
}

export function getCategories(essentials: AccountEssentials, tenant_id: number | null, page = 1) {
  const token = tokenOf(essentials);
  // Pages start at 1, so a caller that names none gets the first.
  const address = withQuery(`${Constants.apiV2.url}categories/`, { ...userToken(token), tenant_id, locale, page });
  return callExternalApiNew<{ categories?: Category[] | null }>(address, 'get', {}, token);
}

export function getBucket(id: Id, position?: Coordinates | null) {
  // Without a position both values are undefined and stay out of the address.
  const address = withQuery(path`/buckets/${id}`, { latitude: position?.latitude, longitude: position?.longitude });
  return callApi<BucketDetails>(null, address, 'get', withAlert);
}

export function getSubBucket(id: Id) {
  return callApi<Collection>(null, path`/sub_buckets/${id}`, 'get', parsed);
}

export function getActivity(id: Id) {
  return callApi<Activity>(null, withQuery(path`/activities/${id}`, { with_tavo_tour_items: 't' }), 'get', withAlert);
}

export function trackView(id: Id) {
  // For 510 this posts to `/activities/510/views?locale=en`: `withoutTenant` drops the city but
  // keeps its language.
  return callApi({}, path`/activities/${id}/views`, 'post', { withoutTenant: true });
}

export function getCompany(id: Id) {
  return callApi<Company>(null, path`/companies/${id}`, 'get', withAlert);
}

export function getPackages(id: Id, tenant_id: number | null) {
  return callApi<Package>(null, withQuery(path`/packages/${id}`, { tenant_id }), 'get', parsed);
}

/** The feed's XML. */
export function getblogPosts() {
  // Goes straight to `send`, since neither the `/api/v1` prefix nor reading as JSON suits a feed.
  return send({ url: settings.blogFeedUrl, read: asText });
}

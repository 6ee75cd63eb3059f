/*
 * Fetches the home screen's content and what surrounds it: a configuration flag, personal deals
 * and the sending of survey answers. Short addresses such as /home_data go through callApi, while
 * full addresses built on Constants go through callExternalApiNew, with the token as an argument
 * of its own. The feed calls share feedAddress for the tenant and locale, and the three tavo_home
 * calls also share whereabouts.
 */
import { type QueryValue, withQuery } from '@/rules/address';
import { Constants } from '@/theme/constants';
import type { AccountEssentials } from '@/types/account';
import type { Activity } from '@/types/activity';
import type { FeedReplyV2, FeedReplyV3, FeedReplyV4, RowPageReply } from '@/types/feed';
import type { HomeDataQuery, HomeDataReply, SurveyAnswers } from '@/types/home';

import { callApi, callExternalApiNew, locale, type Retry, session, tokenOf, userToken } from './client';
import { unlessWebPage } from './http';

type UserBody = { user: AccountEssentials };
type Degrees = number | null | undefined;

export function getHomeData(user: AccountEssentials, retry: Retry, values: HomeDataQuery) {
  // Not cancelable: the reply that a newer request would abandon may be the one with the day's claim.
  const options = { parseResult: true, retry } as const;
  // The account travels in the body under `user`, the other values in the query.
  return callApi<HomeDataReply>({ user }, withQuery('/home_data', values), 'post', options);
}

export function AB_testing(token: string | null) {
  const address = withQuery('/configurations/pre_home_configuration', userToken(token));
  return callApi<{ AB_home?: boolean | null }>(null, address, 'get', { parseResult: true });
}

export function personalDeals(page: number) {
  const address = withQuery('/personal_deals.json', { page });
  return callApi<{ personal_deals?: Activity[] | null }>(null, address, 'get', { parseResult: true, cancelable: true });
}

/**
 * A tenant of null or 0 becomes 1. The given values are spread last, so one named tenant_id or
 * locale would replace the default.
 */
const feedAddress = (address: string, tenantId: number | null, values: Record<string, QueryValue>) =>
  withQuery(address, { tenant_id: tenantId || 1, locale, ...values });

/** An unknown position is left out: the server would read the text "null" as 0°. */
const whereabouts = (latitude: Degrees, longitude: Degrees) => ({
  ...(latitude == null || longitude == null ? {} : { latitude, longitude }),
  push_token: session.pushToken(),
});

/**
 * The three tavo_home calls differ in API version and in reply type, so an address can't be
 * swapped without its type. Only this one asks for ad_banners and headers.
 */
export function getTavoHomeData(
  tenantId: number | null,
  plateform: string,
  app_version: string,
  latitude: Degrees,
  longitude: Degrees,
  body: UserBody,
  token: string,
  brand: string,
) {
  const values = {
    plateform,
    app_version,
    ad_banners: true,
    headers: true,
    ...whereabouts(latitude, longitude),
    brand,
  };
  return callExternalApiNew<FeedReplyV2>(
    feedAddress(`${Constants.apiV2.url}tavo_home`, tenantId, values),
    'post',
    body,
    token,
  );
}

/**
 * Pages through the feed: `page` and `home_bucket_id` go into the query beside the position, where
 * the other two tavo_home calls have neither.
 */
export function getNewTavoHomeData(
  tenantId: number | null,
  plateform: string,
  app_version: string,
  latitude: Degrees,
  longitude: Degrees,
  page: number,
  home_bucket_id: QueryValue,
  body: UserBody,
  token: string,
  brand: string,
) {
  const values = { plateform, app_version, ...whereabouts(latitude, longitude), page, home_bucket_id, brand };
  return callExternalApiNew<FeedReplyV3>(
    feedAddress(`${Constants.apiV3.url}tavo_home`, tenantId, values),
    'post',
    body,
    token,
  );
}

export function getNewTavoHorizontalHomeData(
  tenantId: number | null,
  plateform: string,
  app_version: string,
  latitude: Degrees,
  longitude: Degrees,
  body: UserBody,
  token: string,
  brand: string,
) {
  const values = { plateform, app_version, ...whereabouts(latitude, longitude), brand };
  return callExternalApiNew<FeedReplyV4>(
    feedAddress(`${Constants.apiV4.url}tavo_home`, tenantId, values),
    'post',
    body,
    token,
  );
}

/**
 * Fetches a further page of a single bucket from the same API version as
 * getNewTavoHorizontalHomeData. It sends no position or push token, but unlike the tavo_home calls
 * it puts the token in the query too.
 */
export function pagingHorizontalHome(
  tenantId: number | null,
  bucket_id: number,
  page: number,
  body: UserBody,
  token: string,
) {
  const values = { ...userToken(token), bucket_id, page };
  const address = feedAddress(`${Constants.apiV4.url}tavo_home/bucket_items`, tenantId, values);
  return callExternalApiNew<RowPageReply>(address, 'post', body, token);
}

export function sendSurveyAnswers(
  answers: SurveyAnswers,
  essentials: AccountEssentials,
  tenant_id: number | null,
  survey_event_id: number | null | undefined,
) {
  const token = tokenOf(essentials);
  const values = { ...userToken(token), survey_event_id, tenant_id };
  const address = withQuery(`${Constants.apiV2.url}survey_user_answers`, values);
  // A reply whose data is the web page marker becomes a rejection here, even with a status of 200,
  // so that the caller can't take it for saved answers. Other replies pass unchanged.
  return callExternalApiNew<{ message?: string | null }>(address, 'post', answers, token).then(unlessWebPage);
}

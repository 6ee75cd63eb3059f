import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { direction } from '@/platform/direction';
import { query, withQuery } from '@/rules/address';
import { isGone, wasCancelled } from '@/rules/failure';
import { Constants } from '@/theme/constants';
import { settings } from '@/theme/settings';
import type { AccountEssentials } from '@/types/account';
import type { Tenant } from '@/types/city';
import type { Reply } from '@/types/failure';

import { asJson, asJsonOrNull, asJsonOrUnreadable, asText, send, type Method } from './http';

export type Retry = (() => void) | false;

export type CallOptions = {
  /** Without it, `data` is the reply's text. */
  parseResult?: boolean;
  /** An empty success then reads as null, where it would be a failure. */
  mayBeEmpty?: boolean;
  showError?: boolean;
  /** With `showError`: old links lead here too, so a 404 isn't blamed on the connection. */
  mayBeGone?: boolean;
  retry?: Retry;
  /** Abandons the unfinished request of the same path and query. */
  cancelable?: boolean;
  withoutTenant?: boolean;
  /** The city to name, for what may be sent after a sign-out. */
  tenant?: Tenant;
  contentType?: string;
};

const JSON_TYPE = 'application/json';
const JSON_HEADERS = { Accept: JSON_TYPE, 'Content-Type': JSON_TYPE };

export const prefix = '/api/v1';

/** The language of the versioned requests: it follows the layout at the start, not the city. */
export const locale = direction.isRTL ? 'ar' : 'en';

/** What requests need to know of the stores; handed in, since services don't import them. */
export const session: { tenant: () => Tenant | null; pushToken: () => string | null } = {
  tenant: () => null,
  pushToken: () => null,
};

export function connect(readers: Partial<typeof session>): void {
  Object.assign(session, readers);
}

/** Calls that are given the essentials send the fallback token for somebody who isn't logged in. */
export const tokenOf = (essentials: Pick<AccountEssentials, 'authentication_token'>) =>
  essentials.authentication_token ?? settings.fallbackToken;

export const userToken = (token: string | null) => ({ 'user[authentication_token]': token });

export function showError({ title, message }: { title: string; message: string }, retry?: Retry): void {
  const buttons = [{ text: t('shared.ok') }, ...(retry ? [{ text: t('shared.retry'), onPress: () => retry() }] : [])];
  alert(title, message, buttons);
}

function withCity(path: string, { withoutTenant, tenant = session.tenant() ?? undefined }: CallOptions): string {
  if (!tenant?.id) return path;
  return withQuery(path, { tenant_id: withoutTenant ? undefined : tenant.id, locale: tenant.locale || 'en' });
}

const cancelTokens = new Map<string, AbortController>();

function supersede(key: string): AbortController {
  cancelTokens.get(key)?.abort();
  const controller = new AbortController();
  cancelTokens.set(key, controller);
  return controller;
}

const jsonBody = (method: Method, body: unknown) => (method === 'get' ? undefined : JSON.stringify(body));

/** A call of the app's own server under "/api/v1", in the account's city and language. */
export function callApi<Data = unknown>(
  body: object | null,
  path: string,
  method: Method,
  options: CallOptions & { parseResult: true },
): Promise<Reply<Data>>;
/** Without `parseResult` the reply is a text, so this form takes no type. */
export function callApi(
  body: object | null,
  path: string,
  method: Method,
  options?: CallOptions & { parseResult?: false },
): Promise<Reply<string>>;
export async function callApi(
  body: object | null,
  path: string,
  method: Method,
  options: CallOptions = {},
): Promise<Reply<unknown>> {
  const { contentType = JSON_TYPE } = options;
  const key = withCity(path, options);
  const asResult = options.mayBeEmpty ? asJsonOrNull : asJson;
  const controller = options.cancelable ? supersede(key) : undefined;
  try {
    return await send({
      url: `${Constants.api_url}${prefix}${key}`,
      method,
      headers: { ...JSON_HEADERS, 'Content-Type': contentType },
      body: contentType === JSON_TYPE ? jsonBody(method, body) : (body as FormData),
      timeout: 35_000,
      signal: controller?.signal,
      read: options.parseResult ? asResult : asText,
    });
  } catch (failure) {
    if (options.showError && !wasCancelled(failure)) {
      if (options.mayBeGone && isGone(failure)) showError({ title: t('search.nothing_found'), message: '' });
      else showError({ title: t('shared.network_error'), message: t('shared.data_not_loaded') }, options.retry);
    }
    throw failure;
  } finally {
    if (controller && cancelTokens.get(key) === controller) cancelTokens.delete(key);
  }
}

/**
 * A call of a versioned root or a partner. A reply that isn't JSON resolves: see `isUnreadable`. Visitors have an empty
 * token: a server that takes the header apart may fail without one.
 */
export function callExternalApiNew<Data>(
  url: string,
  method: Method = 'get',
  body: object = {},
  token?: string | null,
) {
  return send<Data>({
    url,
    method,
    headers: token != null ? { ...JSON_HEADERS, Authorization: `Bearer ${token}` } : JSON_HEADERS,
    body: jsonBody(method, body),
    timeout: 30_000,
    read: asJsonOrUnreadable,
  });
}

export function callExternalApi<Data>(url: string, method?: Method, body?: object) {
  return callExternalApiNew<Data>(url, method, body);
}

export function callCareemApi<Data>(path: string) {
  return send<Data>({
    url: `${settings.careem.url}/v1${path}`,
    headers: { Authorization: Constants.careem_token },
    timeout: 5000,
    read: asJson,
  });
}

/** The social network's app events. It explains refusals in the body, so an error status resolves too. */
export async function fbTrackCustomEvents(parameters: object, eventName: string): Promise<unknown> {
  const { url, appId, advertiserId, clientToken } = settings.socialEvents;
  const values = query({
    event: 'CUSTOM_APP_EVENTS',
    advertiser_id: advertiserId,
    advertiser_tracking_enabled: 1,
    application_tracking_enabled: 1,
    custom_events: JSON.stringify([{ _eventName: eventName, ...parameters }]),
    access_token: `${appId}|${clientToken}`,
  });
  const { data } = await send({ url: `${url}/${appId}/activities?${values}`, method: 'post', read: asJson }).catch(
    (failure: { response?: Reply<unknown> }) => failure.response ?? Promise.reject(failure),
  );
  return data;
}

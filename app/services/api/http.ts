import { create, isAxiosError, isCancel } from 'axios';

import { Constants } from '@/theme/constants';
import type { Failure, Reply } from '@/types/failure';

import { restoreNumbers } from './numbers';

export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';

export type Request<Data> = {
  url: string;
  method?: Method;
  headers?: Record<string, string>;
  /** JSON text or a multipart form. */
  body?: string | FormData;
  timeout?: number;
  signal?: AbortSignal;
  /**
   * Turns the text of a reply, also of an error reply, into its `data`. What it throws fails the request. An empty error
   * reply has no `data`: its status is answer enough.
   */
  read: (text: string) => Data;
};

const http = create({
  // Because the phones' `fetch` refuses file parts.
  adapter: 'xhr',
  // The token alone says who asks. Phones would add the server's cookies, which outlive a sign-out.
  withCredentials: false,
  responseType: 'text',
  transformResponse: [],
  validateStatus: null,
});

/** Every request of the app goes through here, so that no failure leaves with its address, headers or body. */
export async function send<Data>({ read, body, ...request }: Request<Data>): Promise<Reply<Data>> {
  let reply: Reply<Data>;
  let date: unknown;
  try {
    const { status, data, headers } = await http.request<string>({ ...request, data: body });
    const isBare = status >= 400 && data.trim() === '';
    reply = { status, data: isBare ? (null as Data) : read(data) };
    if (request.url.startsWith(`${Constants.api_url}/api/`)) restoreNumbers(reply.data);
    date = headers.date;
  } catch (error) {
    const failure: Failure = isCancel(error) ? {} : { message: isAxiosError(error) ? error.message : NOT_JSON };
    throw failure;
  }
  if (reply.status >= 200 && reply.status < 300) return typeof date === 'string' ? { ...reply, date } : reply;
  throw { message: `Request failed with status code ${reply.status}`, response: reply } satisfies Failure;
}

const NOT_JSON = 'The reply is not JSON';
const unreadable = Object.freeze({ message: NOT_JSON });
const webPage = Object.freeze({ ...unreadable });

export const asText = (text: string) => text;

const MAY_HAVE_HOLES = /[[,]\s*null\s*[,\]]/;
const withoutHoles = (_: string, value: unknown) =>
  Array.isArray(value) ? value.filter((entry) => entry !== null) : value;

/** A null in a list is left out here, so that no reader has to expect one. Only replies that hold one pay for it. */
export const asJson = <Data>(text: string) =>
  JSON.parse(text, MAY_HAVE_HOLES.test(text) ? withoutHoles : undefined) as Data;

/** For a call whose status may be answer enough. */
export const asJsonOrNull = <Data>(text: string) => (text.trim() === '' ? null : asJson<Data>(text));

/** For interfaces whose callers cope with missing fields: an error page becomes a record with only a `message`. */
export function asJsonOrUnreadable<Data>(text: string): Data {
  try {
    return asJson<Data>(text);
  } catch {
    return (/^\s*</.test(text) ? webPage : unreadable) as Data;
  }
}

export const isUnreadable = (data: unknown) => data === unreadable || data === webPage || data == null;

/** For a call whose status is its whole answer. An empty reply will do, but a gateway's page has saved nothing. */
export function unlessWebPage<Data>(reply: Reply<Data>): Reply<Data> {
  if (reply.data === webPage) throw { response: reply } satisfies Failure;
  return reply;
}

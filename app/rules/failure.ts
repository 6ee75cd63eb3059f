import type { Failure } from '@/types/failure';

import { isRecord, parseRecord } from './records';

const statusOf = (failure: unknown) => (failure as Failure | null | undefined)?.response?.status ?? 0;

/** No reply came, or that of a server which broke down: nobody has looked at what was sent. */
export const wasUnjudged = (failure: unknown) => !(statusOf(failure) > 0 && statusOf(failure) < 500);

/**
 * A text of the server's error body, also where the call reads its replies as text. The `error` of a server that broke
 * down is not meant for the family.
 */
export function serverText(failure: unknown, field = 'error'): string | undefined {
  if (field === 'error' && wasUnjudged(failure)) return undefined;
  const data = (failure as Failure | null | undefined)?.response?.data;
  const body = typeof data === 'string' ? parseRecord(data) : data;
  const text = isRecord(body) ? body[field] : undefined;
  return typeof text === 'string' && text !== '' ? text : undefined;
}

/** What the server says to the family. */
export const reasonOf = (failure: unknown) => serverText(failure, 'message') ?? serverText(failure);

/** The server was reached. It may have refused, or have had no time or a fault of its own. */
export const wasAnswered = (failure: unknown) => isRecord(failure) && isRecord(failure.response);

/** There is no such thing, or no longer: another try is of no use. */
export const isGone = (failure: unknown) => statusOf(failure) === 404;

/** What was taken down loads as nothing, which no page offers to try again. For a `catch`. */
export function nothingIfGone(failure: unknown): undefined {
  if (!isGone(failure)) throw failure;
}

const PASSING_REFUSALS = [401, 408, 429];

/** The server won't take this, however often it is sent. */
export function wasRefused(failure: unknown): boolean {
  const status = statusOf(failure);
  return status >= 400 && status < 500 && !PASSING_REFUSALS.includes(status);
}

/** To a request for the account's own record: the account is gone, or its token no longer holds. */
export const isAccountRefused = (failure: unknown) => [401, 403, 404].includes(statusOf(failure));

export const wasCancelled = (failure: unknown) => isRecord(failure) && failure.message === undefined;

import type { Failure } from '@/types/failure';

import { isRecord } from './records';

/** A text of the server's error body, its `error` unless another field is named. */
export function serverText(failure: unknown, field = 'error'): string | undefined {
  const body = (failure as Failure | null | undefined)?.response?.data;
  const text = isRecord(body) ? body[field] : undefined;
  return typeof text === 'string' && text !== '' ? text : undefined;
}

/** The server was reached, and refused. */
export const wasAnswered = (failure: unknown) => isRecord(failure) && isRecord(failure.response);

export const wasCancelled = (failure: unknown) => isRecord(failure) && failure.message === undefined;

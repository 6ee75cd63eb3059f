import { isRecord } from '@/rules/records';
import type { Failure } from '@/types/failure';

function describe(error: unknown): string {
  if (!isRecord(error)) return String(error);
  const { message, response } = error as Failure;
  return [message ?? 'cancelled', response?.status].filter(Boolean).join(' ');
}

/** The app's one log. Of a failure it writes the message and the status; addresses and bodies may hold tokens. */
export function log(text: string, error?: unknown): void {
  const line = error === undefined ? text : `${text} ${describe(error)}`;
  console.log(line.replace(/\b[a-z][a-z0-9+.-]*:\/\/\S+/gi, '[address]'));
}

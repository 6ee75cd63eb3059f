import { storage } from '../storage';
import type { Links } from './types';

type Listener = Parameters<Links['onOpened']>[0];

const KEY = '@Tavo:waitingLink';

/** After a restart the link that still waited then, or ""; null at a cold start. */
const kept = take().catch(() => null);

/** On iOS the log-in pages of Facebook and Google return by a link, which is their kits' own affair. */
const LOG_IN_RETURN = /^(fb\d+|com\.googleusercontent\.apps\.[\w-]+):/i;

let hasBegun = false;
let waiting = '';

async function take(): Promise<string | null> {
  const url = await storage.get(KEY);
  if (url !== null) await storage.remove(KEY);
  return url;
}

export async function report(url: string, listener: Listener): Promise<void> {
  if (LOG_IN_RETURN.test(url)) return;
  waiting = url;
  const isOpened = await listener(url);
  if (isOpened && waiting === url) waiting = '';
}

/**
 * The system names the link that started the app after each restart too, so it is asked at a cold start alone. One that
 * came `early`, before anybody listened, is always new.
 */
export async function reportFirst(
  askSystem: () => Promise<string | null | undefined>,
  listener: Listener,
  isListening: () => boolean,
  early?: string | null,
): Promise<void> {
  const first = (await kept) ?? (await askSystem());
  const url = early ?? (hasBegun ? null : first);
  if (!url || !isListening()) return;
  hasBegun = true;
  await report(url, listener);
}

/** For a restart, which forgets all that isn't stored. */
export const keepWaitingLink = () => storage.set(KEY, waiting);

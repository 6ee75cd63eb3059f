import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { oneAtATime } from '@/rules/oneAtATime';
import type { Unsaved } from '@/rules/account/unsaved';
import { isRecord, parseRecord } from '@/rules/records';
import { restoreNumbers } from '@/services/api/numbers';
import { log } from '@/services/log';
import type { Account, ServerUser } from '@/types/account';

const KEY = '@Tavo:account';
const SECRETS = ['authentication_token', 'facebook', 'google', 'apple'] as const;
type Secret = (typeof SECRETS)[number];

const secureKey = (secret: Secret) => `tavo.${secret}`;

// What the secure store holds, as far as we know. It is slow, so only changes are written.
const held = new Map<Secret, string>();
/** Of an earlier installation or account: removed before a record is stored, which it would join. */
const LEFT_OVER = 'left over';
/** Couldn't be read just now. It may be this account's own, and so stays until somebody logs in. */
const UNREAD = 'unread';

// A slow save must not land after the sign-out that followed it, nor any before the record has been read.
const inTurn = oneAtATime();

const PATIENCE_MS = 2000;
const PAUSE_MS = 100;

/** A record that can't be read is there all the same: only another account or a newly chosen city may take its place. */
let isUnread = false;

async function readText(): Promise<string | null> {
  for (const end = Date.now() + PATIENCE_MS; ; await new Promise((resolve) => setTimeout(resolve, PAUSE_MS))) {
    try {
      const text = await storage.get(KEY);
      isUnread = false;
      return text;
    } catch (error) {
      isUnread = true;
      if (Date.now() > end) throw error;
    }
  }
}

async function readSecret(secret: Secret): Promise<unknown> {
  try {
    const text = await secureStore.get(secureKey(secret));
    if (text === null) return null;
    held.set(secret, text);
    return JSON.parse(text);
  } catch (error) {
    log('Secure store error:', error);
    held.set(secret, UNREAD);
    return null;
  }
}

/** Answers why the secure store refuses the secret, if it does. An older one goes all the same: it would join this account. */
async function replaceSecret(secret: Secret, text?: string): Promise<unknown> {
  let refusal: unknown;
  if (text) {
    try {
      await secureStore.set(secureKey(secret), text);
      held.set(secret, text);
      return undefined;
    } catch (error) {
      refusal = error;
    }
  }
  await secureStore.remove(secureKey(secret));
  held.delete(secret);
  return refusal;
}

/** Rejects when a secret couldn't be stored, but the rest of the record then is. */
async function write(record: Partial<Record<Secret, unknown>> & { unsaved?: unknown }): Promise<void> {
  const open = { ...record };
  let failure: unknown;
  for (const secret of SECRETS) {
    delete open[secret];
    const text = record[secret] == null ? undefined : JSON.stringify(record[secret]);
    const known = held.get(secret);
    if (text === known || (known === UNREAD && !record.authentication_token)) continue;
    const refusal = await replaceSecret(secret, text);
    if (!refusal) continue;
    // An older version kept it in the record. There it may stay, or its family would be logged out.
    const before = parseRecord(await storage.get(KEY));
    if (JSON.stringify(before?.[secret]) === text) open[secret] = record[secret];
    else failure = refusal;
  }
  await storage.set(KEY, JSON.stringify(open));
  if (failure) throw failure;
}

async function clearSecrets(): Promise<void> {
  SECRETS.forEach((secret) => held.set(secret, LEFT_OVER));
  await Promise.all(SECRETS.map((secret) => secureStore.remove(secureKey(secret)).then(() => held.delete(secret))));
}

async function replaceUnread({ tenant, authentication_token }: Account): Promise<boolean> {
  if (!isUnread) return true;
  if (!tenant.id && !authentication_token) return false;
  await clearSecrets();
  isUnread = false;
  return true;
}

/** The account on the device: its secrets in the secure store, the rest in the key-value store. */
export const deviceRecord = {
  get isUnread() {
    return isUnread;
  },

  /** Nothing on a first run, or when the record is damaged. Rejects when the device can't read it. */
  read: () =>
    inTurn(async (): Promise<{ record: ServerUser; unsaved: Unsaved } | undefined> => {
      const stored = parseRecord(await readText());
      if (!stored) return undefined;
      // An older version kept them as the server wrote them.
      restoreNumbers(stored);
      const { unsaved, ...record } = stored;
      const fromOlderVersion = SECRETS.some((secret) => record[secret] != null);
      const secrets = await Promise.all(SECRETS.map(readSecret));
      // Without an id it is older than the log-in that they are from, of which a full phone has kept nothing else.
      if (record.id) SECRETS.forEach((secret, index) => (record[secret] ??= secrets[index]));
      if (fromOlderVersion) await write({ ...record, unsaved }).catch((error) => log('Secure store error:', error));
      return { record, unsaved: isRecord(unsaved) ? unsaved : {} };
    }),

  write({ account, unsaved }: { account: Account; unsaved: Unsaved }) {
    const record = { ...account, unsaved };
    return inTurn(async () => void ((await replaceUnread(record)) && (await write(record))));
  },

  clearSecrets: () => inTurn(clearSecrets),

  /** Removes every key of the device, not only the account's. */
  clearAll: () =>
    inTurn(async () => {
      await Promise.all([clearSecrets(), storage.clear()]);
      isUnread = false;
    }),
};

import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { oneAtATime } from '@/rules/oneAtATime';
import { parseRecord } from '@/rules/records';
import { log } from '@/services/log';
import type { Account, ServerUser } from '@/types/account';

const KEY = '@Tavo:account';
const SECRETS = ['authentication_token', 'facebook', 'google', 'apple'] as const;
type Secret = (typeof SECRETS)[number];

const secureKey = (secret: Secret) => `tavo.${secret}`;

// What the secure store is known to hold. It is slow, so only changes are written.
const held = new Map<Secret, string>();

// A slow save must not land after the sign-out that followed it.
const inTurn = oneAtATime();

async function readSecret(secret: Secret): Promise<unknown> {
  try {
    const text = await secureStore.get(secureKey(secret));
    if (text === null) return null;
    held.set(secret, text);
    return JSON.parse(text);
  } catch (error) {
    log('Secure store error:', error);
    return null;
  }
}

async function write(record: Partial<Record<Secret, unknown>>): Promise<void> {
  const open = { ...record };
  for (const secret of SECRETS) {
    delete open[secret];
    const text = record[secret] == null ? undefined : JSON.stringify(record[secret]);
    if (text === held.get(secret)) continue;
    await (text ? secureStore.set(secureKey(secret), text) : secureStore.remove(secureKey(secret)));
    if (text) held.set(secret, text);
    else held.delete(secret);
  }
  await storage.set(KEY, JSON.stringify(open));
}

async function clearSecrets(): Promise<void> {
  // What couldn't be removed stays known, so that the next write tries again.
  await Promise.all(SECRETS.map((secret) => secureStore.remove(secureKey(secret)).then(() => held.delete(secret))));
}

/** The account on the device: its secrets in the secure store, the rest in the key-value store. */
export const deviceRecord = {
  /** Nothing on a first run, or when the record is damaged. */
  read: () =>
    inTurn(async (): Promise<ServerUser | undefined> => {
      const record = parseRecord(await storage.get(KEY));
      if (!record) return undefined;
      const fromOlderVersion = SECRETS.some((secret) => record[secret] != null);
      const secrets = await Promise.all(SECRETS.map(readSecret));
      SECRETS.forEach((secret, index) => (record[secret] ??= secrets[index]));
      if (fromOlderVersion) await write(record).catch((error) => log('Secure store error:', error));
      return record;
    }),

  write(account: Account) {
    const record = { ...account };
    return inTurn(() => write(record));
  },

  clearSecrets: () => inTurn(clearSecrets),

  /** Removes every key of the device, not only the account's. */
  clearAll: () => inTurn(async () => void (await Promise.all([clearSecrets(), storage.clear()]))),
};

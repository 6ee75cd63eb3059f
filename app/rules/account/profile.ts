import type { Account } from '@/types/account';

import { isEmail } from '../text/email';
import { hasPhoneLength } from './forms';

export type Details = Pick<Account, 'name' | 'email' | 'phone'>;

/** Only what was edited is tested, so an odd stored value never blocks a save. */
export const areValidChanges = ({ email, phone }: Partial<Details>) =>
  (email === undefined || isEmail(email)) && (phone === undefined || hasPhoneLength(phone ?? ''));

/** A picture chosen on this phone wins over the server's, whose address is cut behind the file's ending. */
export function photoOf(account: Pick<Account, 'avatar' | 'avatar_url' | 'full_avatar_url'>): string | undefined {
  const { avatar, avatar_url, full_avatar_url } = account;
  if (avatar) return avatar;
  if (!avatar_url || !full_avatar_url) return undefined;
  return /^.+?\.(?:png|jpe?g)/i.exec(full_avatar_url)?.[0] ?? full_avatar_url;
}

export const isConfirmation = (typed: string, word: string) =>
  typed.replace(/\s/g, '').toLowerCase() === word.toLowerCase();

import type { Account } from '@/types/account';

import { isEmail } from '../text/email';
import { hasPhoneLength } from './forms';

export type Details = Pick<Account, 'name' | 'email' | 'phone'>;

/** The key of the first complaint. Only what was edited is tested, so an odd stored value never blocks a save. */
export function detailsFault({ email, phone }: Partial<Details>) {
  if (email !== undefined && !isEmail(email)) return 'reservation.validation.wrong_email';
  if (phone !== undefined && !hasPhoneLength(phone ?? '')) return 'reservation.validation.phone';
  return undefined;
}

/** A picture chosen on this phone wins over the server's, whose address is cut behind the file's ending. */
export function photoOf(account: Pick<Account, 'avatar' | 'avatar_url' | 'full_avatar_url'>): string | undefined {
  const { avatar, avatar_url, full_avatar_url } = account;
  if (avatar) return avatar;
  if (!avatar_url || !full_avatar_url) return undefined;
  return /^.+?\.(?:png|jpe?g)/i.exec(full_avatar_url)?.[0] ?? full_avatar_url;
}

export const isConfirmation = (typed: string, word: string) =>
  typed.replace(/\s/g, '').toLowerCase() === word.toLowerCase();

import dayjs from 'dayjs';

import type { WalletEntry } from '@/types/payment';

import { latinDigits } from '../text/digits';

function dateText({ created_at }: WalletEntry, pattern: string): string {
  const date = dayjs(created_at || null);
  return date.isValid() ? date.format(pattern) : '';
}

const dayOf = (entry: WalletEntry) => dateText(entry, 'DD MMMM YYYY');

/** The log in the server's order. An entry has a `heading` when its day isn't that of the entry before it. */
export const walletRows = (log: readonly WalletEntry[]) =>
  log.map((entry, index) => {
    const before = log[index - 1];
    const continuesDay = !!before && dayOf(before) === dayOf(entry);
    return { ...entry, heading: continuesDay ? '' : dayOf(entry), time: dateText(entry, 'DD MMMM YYYY HH:mm') };
  });

export type WalletRow = ReturnType<typeof walletRows>[number];

/** The whole number that the text begins with, if it is above 0. */
export function topUpAmount(text: string): number | null {
  const amount = Number.parseInt(latinDigits(text), 10);
  return Number.isSafeInteger(amount) && amount > 0 ? amount : null;
}

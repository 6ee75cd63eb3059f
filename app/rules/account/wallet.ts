import type { WalletEntry } from '@/types/payment';

import { dateText } from '../dates/day';
import { latinDigits } from '../text/digits';

const dayOf = (entry: WalletEntry) => dateText(entry.created_at, 'DD MMMM YYYY');

/** The log in the server's order. An entry has a `heading` when its day isn't that of the entry before it. */
export const walletRows = (log: readonly WalletEntry[]) =>
  log.map((entry, index) => {
    const before = log[index - 1];
    const continuesDay = !!before && dayOf(before) === dayOf(entry);
    return {
      ...entry,
      heading: continuesDay ? '' : dayOf(entry),
      time: dateText(entry.created_at, 'DD MMMM YYYY HH:mm'),
    };
  });

export type WalletRow = ReturnType<typeof walletRows>[number];

/** The whole number that the text begins with, if it is above 0. */
export function topUpAmount(text: string): number | null {
  const amount = Number.parseInt(latinDigits(text), 10);
  return Number.isSafeInteger(amount) && amount > 0 ? amount : null;
}
